namespace QuilloSDK.Internal.Utils.StateMachine;

/// <summary>A handler's answer to one event.</summary>
public class StateMachineCommand<TState, TEvent>(StateMachineCommandType type)
    where TState : struct
    where TEvent : struct
{
    public StateMachineCommandType Type { get; set; } = type;

    public TState State { get; set; }

    public object? Sender { get; set; }

    public StateMachineEventArgs<TEvent>? Args { get; set; }

    public object? Data { get; set; }

    public static StateMachineCommand<TState, TEvent> Noop() => new(StateMachineCommandType.Noop);

    /// <summary>Switches to a state, whose enter event carries the data. Switching to the current state does nothing.</summary>
    public static StateMachineCommand<TState, TEvent> SwitchState(TState newState, object? enterEventData) =>
        new(StateMachineCommandType.SwitchState) { State = newState, Data = enterEventData };

    public static StateMachineCommand<TState, TEvent> UnexpectedEvent(
        TState state, object? sender, StateMachineEventArgs<TEvent> args) =>
        new(StateMachineCommandType.UnexpectedEvent) { State = state, Sender = sender, Args = args };

    public static StateMachineCommand<TState, TEvent> UnexpectedState(TState state) =>
        new(StateMachineCommandType.UnexpectedState) { State = state };
}
