using QuilloSDK.Internal.Utils.StateMachine;
using Args = QuilloSDK.Internal.Utils.StateMachine.StateMachineEventArgs<QuilloSDK.Tests.StateMachineTests.Event>;
using Command = QuilloSDK.Internal.Utils.StateMachine.StateMachineCommand<
    QuilloSDK.Tests.StateMachineTests.State, QuilloSDK.Tests.StateMachineTests.Event>;

namespace QuilloSDK.Tests;

public class StateMachineTests
{
    private readonly List<string> seen = [];
    private readonly StateMachine<State, Event> machine;

    public StateMachineTests()
    {
        machine = new(this, Handle);
        machine.StateExitEvent += (_, e) => seen.Add($"left {e.State}");
        machine.StateEnterEvent += (_, e) => seen.Add($"entered {e.State}");
    }

    public enum State { None, Idle, Busy, Done }

    public enum Event { Work, Feed, Fail, Unknown }

    [Fact]
    public void Switches_states_in_order()
    {
        machine.Start(State.Idle);
        Send(Event.Work);
        Send(Event.Work);
        machine.Stop();

        Assert.Equal(
            ["Idle: Enter", "Idle: Work", "left Idle", "Idle: Exit", "Busy: Enter payload", "entered Busy", "Busy: Work", "Busy: Exit"], seen);
        Assert.Equal(State.None, machine.State);
    }

    [Fact]
    public void Finishes_a_chain_of_switches_before_the_next_event()
    {
        machine.Start(State.Idle);
        seen.Clear();

        Send(Event.Feed);

        // The handler fed in Work and then asked for a switch to Done, whose enter event leads on to Busy.
        Assert.Equal(
            [
                "Idle: Feed", "left Idle", "Idle: Exit", "Done: Enter chain", "entered Done",
                "left Done", "Done: Exit", "Busy: Enter payload", "entered Busy", "Busy: Work",
            ], seen);
    }

    [Fact]
    public void Goes_on_after_a_handler_failed()
    {
        machine.Start(State.Idle);

        Assert.Throws<InvalidOperationException>(() => Send(Event.Fail));
        Send(Event.Work);

        Assert.Equal(State.Busy, machine.State);
    }

    [Fact]
    public void Logs_what_it_did_not_expect_and_stays()
    {
        var errors = new List<string>();
        void OnWritten(LogEntry entry) => errors.AddRange(entry.Level == LogLevel.Error ? [entry.Text] : []);
        Log.Written += OnWritten;
        machine.Start(State.Idle);

        Send(Event.Unknown);
        Log.Written -= OnWritten;

        Assert.EndsWith(
            "Unexpected event. owner: test, state: Idle, sender: test, args: [StateMachineEventArgs: Type=Unknown, Data=]", Assert.Single(errors));
        Assert.Equal(State.Idle, machine.State);
    }

    public override string ToString() => "test";

    private void Send(Event type) => machine.HandleEvent(this, Args.CreateEvent(type, null));

    private Command Handle(State state, object? sender, Args args)
    {
        seen.Add($"{state}: {(args.Enter ? "Enter" : args.Exit ? "Exit" : args.Type)} {args.Data}".TrimEnd());
        if (args.Enter)
            return args.Data is "chain" ? Command.SwitchState(State.Busy, "payload") : Command.Noop();
        if (args.Exit)
            return Command.Noop();

        switch (args.Type)
        {
            case Event.Work:
                return Command.SwitchState(State.Busy, "payload");
            case Event.Feed:
                Send(Event.Work);
                return Command.SwitchState(State.Done, "chain");
            case Event.Fail:
                throw new InvalidOperationException();
            default:
                return Command.UnexpectedEvent(state, sender, args);
        }
    }
}
