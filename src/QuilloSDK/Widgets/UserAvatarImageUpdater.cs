using QuilloSDK.Internal.Utils;
using QuilloSDK.Internal.Utils.StateMachine;
using Args = QuilloSDK.Internal.Utils.StateMachine.StateMachineEventArgs<QuilloSDK.UserAvatarImageUpdaterEventType>;
using Command = QuilloSDK.Internal.Utils.StateMachine.StateMachineCommand<
    QuilloSDK.UserAvatarImageUpdaterState, QuilloSDK.UserAvatarImageUpdaterEventType>;
using EventType = QuilloSDK.UserAvatarImageUpdaterEventType;
using State = QuilloSDK.UserAvatarImageUpdaterState;

namespace QuilloSDK;

/// <summary>Shows the logged-in user's avatar in the raw image beside it, and the offline avatar while nobody is logged in.</summary>
public sealed class UserAvatarImageUpdater : Component
{
    private static readonly Logger logger = new(typeof(UserAvatarImageUpdater));

    public ResourceSize size;

    private RawImage image = null!;
    private StateMachine<State, EventType> stateMachine = null!;
    private Quillo quillo = null!;
    private ResourcesProvider resourcesProvider = null!;

    // Kept, because after a log-out the session has no user any more to ask for it.
    private UserProfile? followed;

    protected override void OnCreated()
    {
        image = Get<RawImage>()!;
        stateMachine = new(this, Handle);
        quillo = QuilloProvider.Instance!.Quillo;
        resourcesProvider = new ResourcesProvider();
    }

    protected override void OnEnabled()
    {
        var mask = resourcesProvider.GetBuddyStateAvatarAlphaMaskTexture2D(size);
        logger.Debug("Mask w: {0}, h: {1}", mask?.Width, mask?.Height);
        image.AlphaMask = mask;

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

    protected override void OnDisabled()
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
                ShowOwnAvatar();
                Follow(quillo.MySelf?.Profile);
                return Command.Noop();
            case (State.Ready, null):
                StopRoutines();
                Follow(null);
                return Command.Noop();
            case (State.Ready, EventType.ProfileUpdate):
                ShowOwnAvatar();
                return Command.Noop();

            case (State.NotAuthenticated or State.NotConnected, null):
                if (args.Enter)
                    Show(resourcesProvider.GetAvatarForOfflineUsageResource(size));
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

    private void ShowOwnAvatar() => Show(resourcesProvider.GetAvatarResource(quillo.MySelf?.Profile, size));

    private void Show(Resource avatar)
    {
        // A picture asked for earlier must not arrive after this one.
        StopRoutines();
        StartRoutine(avatar.Load(texture =>
        {
            logger.Debug("Tex w: {0}, h: {1}", texture?.Width, texture?.Height);
            if (texture is not null)
                image.Picture = texture;
        }));
    }
}
