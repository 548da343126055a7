using QuilloSDK.Internal.Utils.StateMachine;
using Args = QuilloSDK.Internal.Utils.StateMachine.StateMachineEventArgs<QuilloSDK.UserDisplayNameControllerEventType>;
using Command = QuilloSDK.Internal.Utils.StateMachine.StateMachineCommand<
    QuilloSDK.UserDisplayNameControllerState, QuilloSDK.UserDisplayNameControllerEventType>;
using EventType = QuilloSDK.UserDisplayNameControllerEventType;
using State = QuilloSDK.UserDisplayNameControllerState;

namespace QuilloSDK;

/// <summary>Shows the logged-in user's display name in the label beside it, and nothing while nobody is logged in.</summary>
public sealed class UserDisplayNameController : Component
{
    private Label text = null!;
    private StateMachine<State, EventType> stateMachine = null!;
    private Quillo quillo = null!;

    // Kept, because after a log-out the session has no user any more to ask for it.
    private UserProfile? followed;

    protected override void OnCreated()
    {
        text = Get<Label>()!;
        stateMachine = new(this, Handle);
        quillo = QuilloProvider.Instance!.Quillo;

        stateMachine.Start(quillo switch
        {
            { Connected: false } => State.NotConnected,
            { Authenticated: true } => State.Ready,
            _ => State.NotAuthenticated,
        });
        quillo.ConnectionEvent += OnConnection;
        quillo.ConnectionLostEvent += OnConnectionLost;
        quillo.LoginEvent += OnLogin;
        quillo.LogoutEvent += OnLogout;
    }

    protected override void OnDestroyed()
    {
        stateMachine.Stop();
        quillo.ConnectionEvent -= OnConnection;
        quillo.ConnectionLostEvent -= OnConnectionLost;
        quillo.LoginEvent -= OnLogin;
        quillo.LogoutEvent -= OnLogout;
    }

    private void OnConnection(object? sender, EventArgs args) => Feed(EventType.Connection);

    private void OnConnectionLost(object? sender, EventArgs args) => Feed(EventType.ConnectionLost);

    private void OnLogin(object? sender, EventArgs args) => Feed(EventType.Login);

    private void OnLogout(object? sender, EventArgs args) => Feed(EventType.Logout);

    private void OnProfileUpdate(object? sender, EventArgs args) => Feed(EventType.ProfileUpdate);

    private void Feed(EventType type) => stateMachine.HandleEvent(this, Args.CreateEvent(type, null));

    private Command Handle(State state, object? sender, Args args)
    {
        var type = args is { Enter: false, Exit: false } ? args.Type : (EventType?)null;
        switch (state, type)
        {
            case (_, EventType.Logout):
                return Command.SwitchState(State.NotAuthenticated, null);
            case (_, EventType.ConnectionLost):
                return Command.SwitchState(State.NotConnected, null);

            case (State.Ready, null) when args.Enter:
                ShowOwnName();
                Follow(quillo.MySelf?.Profile);
                return Command.Noop();
            case (State.Ready, null):
                Follow(null);
                return Command.Noop();
            case (State.Ready, EventType.ProfileUpdate):
                ShowOwnName();
                return Command.Noop();

            case (State.NotAuthenticated or State.NotConnected, null):
                if (args.Enter)
                    text.Text = "";
                return Command.Noop();
            case (State.NotAuthenticated, EventType.Login):
                return Command.SwitchState(State.Ready, null);
            case (State.NotConnected, EventType.Connection):
                return Command.SwitchState(State.NotAuthenticated, null);

            case (State.Ready or State.NotAuthenticated or State.NotConnected, _):
                return Command.UnexpectedEvent(state, sender, args);
            default:
                return Command.UnexpectedState(state);
        }
    }

    private void Follow(UserProfile? profile)
    {
        followed?.UpdateEvent -= OnProfileUpdate;
        followed = profile;
        followed?.UpdateEvent += OnProfileUpdate;
    }

    private void ShowOwnName() => text.Text = quillo.MySelf?.Profile?.DisplayName ?? "";
}
