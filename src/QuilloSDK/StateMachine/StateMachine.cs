namespace QuilloSDK.Internal.Utils.StateMachine;

/// <summary>
/// Delivers events one at a time to its owner's handler. Events that arrive meanwhile wait until the current one,
/// with every switch it leads to, is done.
/// </summary>
public class StateMachine<TState, TEvent>(
    object owner, StateMachineEventHandler<TState, TEvent> eventHandler)
    where TState : struct
    where TEvent : struct
{
    private static readonly Logger logger = new(typeof(StateMachine<TState, TEvent>));

    /// <summary>Raised after the handler has seen the enter event; not for the initial state.</summary>
    public event EventHandler<StateMachineStateEventArgs<TState>>? StateEnterEvent;

    /// <summary>Raised before the handler sees the exit event; not by <see cref="Stop"/>.</summary>
    public event EventHandler<StateMachineStateEventArgs<TState>>? StateExitEvent;

    public StateMachineEventHandler<TState, TEvent> EventHandler { get; set; } = eventHandler;

    public object Owner { get; set; } = owner;

    /// <summary>The current state; the default value before <see cref="Start"/> and after <see cref="Stop"/>.</summary>
    public TState State { get; set; }

    public Queue<(object? Sender, StateMachineEventArgs<TEvent> Args)> EventQueue { get; set; } = new();

    public bool ProcessingEventQueue { get; set; }

    public void Start(TState initialState)
    {
        State = initialState;
        HandleEvent(this, StateMachineEventArgs<TEvent>.EnterEvent(null));
    }

    public void Stop()
    {
        HandleEvent(this, StateMachineEventArgs<TEvent>.ExitEvent());
        State = default;
    }

    public void HandleEvent(object? sender, StateMachineEventArgs<TEvent> args)
    {
        logger.Verbose("Event. owner: {0}, sender: {1}, args: {2}", Owner, sender, args);
        EventQueue.Enqueue((sender, args));
        if (ProcessingEventQueue)
            return;

        ProcessingEventQueue = true;
        try
        {
            while (EventQueue.TryDequeue(out var next))
                ProcessEvent(next.Sender, next.Args);
        }
        finally
        {
            // After a failure, what still waits goes first when the next event comes.
            ProcessingEventQueue = false;
        }
    }

    public override string ToString() => $"[{nameof(StateMachine<,>)}: state={State}]";

    private void ProcessEvent(object? sender, StateMachineEventArgs<TEvent> args)
    {
        var command = CallHandler(sender, args);
        while (command.Type == StateMachineCommandType.SwitchState && !command.State.Equals(State))
            command = SwitchState(command.State, sender, command.Data);

        if (command.Type == StateMachineCommandType.UnexpectedEvent)
            logger.Error("Unexpected event. owner: {0}, state: {1}, sender: {2}, args: {3}", Owner, command.State, command.Sender, command.Args);
        else if (command.Type == StateMachineCommandType.UnexpectedState)
            logger.Error("Unexpected state. owner: {0}, state: {1}", Owner, command.State);
    }

    private StateMachineCommand<TState, TEvent> SwitchState(TState target, object? sender, object? enterData)
    {
        logger.Verbose("Notify state exit. owner: {0}, state: {1}", Owner, State);
        StateExitEvent?.Invoke(this, new(State));
        CallHandler(sender, StateMachineEventArgs<TEvent>.ExitEvent());

        State = target;
        var next = CallHandler(sender, StateMachineEventArgs<TEvent>.EnterEvent(enterData));
        logger.Verbose("Notify state enter. owner: {0}, state: {1}", Owner, State);
        StateEnterEvent?.Invoke(this, new(State));
        return next;
    }

    private StateMachineCommand<TState, TEvent> CallHandler(object? sender, StateMachineEventArgs<TEvent> args)
    {
        logger.Verbose("Process event. owner: {0}, state: {1}, sender: {2}, args: {3}", Owner, State, sender, args);
        return EventHandler(State, sender, args);
    }
}
