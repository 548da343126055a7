using QuilloSDK.Internal.Utils.StateMachine;

namespace QuilloSDK;

/// <summary>Shows something of the user who is logged in, and follows the session and the user's profile for it.</summary>
/// <typeparam name="TState">Not connected, not authenticated, ready: 0 to 2.</typeparam>
/// <typeparam name="TEvent">Connection, connection lost, login, logout, profile update: 0 to 4.</typeparam>
public abstract class SessionFollower<TState, TEvent> : Component
    where TState : struct, Enum
    where TEvent : struct, Enum
{
    private const int NotConnected = 0, NotAuthenticated = 1, Ready = 2;
    private const int Connection = 0, ConnectionLost = 1, Login = 2, Logout = 3, ProfileUpdate = 4;

    private readonly StateMachine<TState, TEvent> stateMachine;
    private Quillo quillo = null!;

    // Kept, because after a log-out the session has no user any more to ask for it.
    private UserProfile? followed;

    protected SessionFollower() => stateMachine = new(this, Handle);

    protected override void OnCreated() => quillo = QuilloProvider.Instance!.Quillo;

    protected void Follow()
    {
        // Listens before it asks: a session may log in at this very moment, on a thread of its own.
        quillo.ConnectionEvent += OnConnection;
        quillo.ConnectionLostEvent += OnConnectionLost;
        quillo.LoginEvent += OnLogin;
        quillo.LogoutEvent += OnLogout;
        stateMachine.Start(StateOf(!quillo.Connected ? NotConnected : quillo.Authenticated ? Ready : NotAuthenticated));
    }

    protected void Unfollow()
    {
        stateMachine.Stop();
        quillo.ConnectionEvent -= OnConnection;
        quillo.ConnectionLostEvent -= OnConnectionLost;
        quillo.LoginEvent -= OnLogin;
        quillo.LogoutEvent -= OnLogout;
    }

    /// <summary>Of the user who is logged in, now and whenever it changes.</summary>
    protected abstract void Show(UserProfile? profile);

    protected abstract void ShowNobody();

    private static TState StateOf(int number) => (TState)(object)number;

    private void OnConnection(object? sender, EventArgs args) => Feed(Connection);

    private void OnConnectionLost(object? sender, EventArgs args) => Feed(ConnectionLost);

    private void OnLogin(object? sender, EventArgs args) => Feed(Login);

    private void OnLogout(object? sender, EventArgs args) => Feed(Logout);

    private void OnProfileUpdate(object? sender, EventArgs args) => Feed(ProfileUpdate);

    private void Feed(int type) => stateMachine.HandleEvent(this, StateMachineEventArgs<TEvent>.CreateEvent((TEvent)(object)type, null));

    private StateMachineCommand<TState, TEvent> Handle(TState state, object? sender, StateMachineEventArgs<TEvent> args)
    {
        var type = args is { Enter: false, Exit: false } ? (int)(object)args.Type : (int?)null;
        switch ((int)(object)state, type)
        {
            case (_, Logout):
                return SwitchTo(NotAuthenticated);
            case (_, ConnectionLost):
                return SwitchTo(NotConnected);

            case (Ready, null):
                var profile = args.Enter ? quillo.MySelf?.Profile : null;
                FollowProfile(profile);
                if (args.Enter)
                    Show(profile);
                return StateMachineCommand<TState, TEvent>.Noop();
            case (Ready, ProfileUpdate):
                Show(quillo.MySelf?.Profile);
                return StateMachineCommand<TState, TEvent>.Noop();

            case (NotAuthenticated or NotConnected, null):
                if (args.Enter)
                    ShowNobody();
                return StateMachineCommand<TState, TEvent>.Noop();
            case (NotAuthenticated, Login):
                return SwitchTo(Ready);
            case (NotConnected, Connection):
                return SwitchTo(NotAuthenticated);
            // Known already when the news came.
            case (Ready, Connection or Login) or (NotAuthenticated, Connection):
                return StateMachineCommand<TState, TEvent>.Noop();

            case (Ready or NotAuthenticated or NotConnected, _):
                return StateMachineCommand<TState, TEvent>.UnexpectedEvent(state, sender, args);
            default:
                return StateMachineCommand<TState, TEvent>.UnexpectedState(state);
        }
    }

    private static StateMachineCommand<TState, TEvent> SwitchTo(int state) =>
        StateMachineCommand<TState, TEvent>.SwitchState(StateOf(state), null);

    private void FollowProfile(UserProfile? profile)
    {
        followed?.UpdateEvent -= OnProfileUpdate;
        followed = profile;
        followed?.UpdateEvent += OnProfileUpdate;
    }
}
