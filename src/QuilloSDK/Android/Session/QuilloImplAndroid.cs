using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class QuilloImplAndroid(Sdk.Quillo obj, EventLoopHandler eventLoopHandler) : IQuilloImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(QuilloImplAndroid));

    private readonly Notices notices = new(eventLoopHandler, logger);

    public event EventHandler? ConnectionEvent
    {
        add => Sdk.QuilloSync.AddConnectionListener(Obj.Handle, CreateConnectionListenerOnConnectionVelmar(value!));
        remove => Sdk.QuilloSync.RemoveConnectionListener(Obj.Handle, CreateConnectionListenerOnConnectionVelmar(value!));
    }

    public event EventHandler? ConnectionFailedEvent
    {
        add => Sdk.QuilloSync.AddConnectionListener(Obj.Handle, CreateConnectionListenerOnConnectionFailed(value!));
        remove => Sdk.QuilloSync.RemoveConnectionListener(Obj.Handle, CreateConnectionListenerOnConnectionFailed(value!));
    }

    public event EventHandler? ConnectionLostEvent
    {
        add => Sdk.QuilloSync.AddConnectionListener(Obj.Handle, CreateConnectionListenerOnConnectionLostVelmar(value!));
        remove => Sdk.QuilloSync.RemoveConnectionListener(Obj.Handle, CreateConnectionListenerOnConnectionLostVelmar(value!));
    }

    public event EventHandler? LoginEvent
    {
        add => Sdk.QuilloSync.AddAuthenticationListener(Obj.Handle, CreateAuthenticationListenerOnLoginVelmar(value!));
        remove => Sdk.QuilloSync.RemoveAuthenticationListener(Obj.Handle, CreateAuthenticationListenerOnLoginVelmar(value!));
    }

    public event EventHandler<LoginErrorEventArgs>? LoginErrorEvent
    {
        add => Sdk.QuilloSync.AddAuthenticationListener(Obj.Handle, CreateAuthenticationListenerOnLoginErrorVelmar(value!));
        remove => Sdk.QuilloSync.RemoveAuthenticationListener(Obj.Handle, CreateAuthenticationListenerOnLoginErrorVelmar(value!));
    }

    public event EventHandler? LogoutEvent
    {
        add => Sdk.QuilloSync.AddAuthenticationListener(Obj.Handle, CreateAuthenticationListenerOnLogoutVelmar(value!));
        remove => Sdk.QuilloSync.RemoveAuthenticationListener(Obj.Handle, CreateAuthenticationListenerOnLogoutVelmar(value!));
    }

    public static string Version => Sdk.QuilloSync.GetVersion()!;

    public GlobalRef<Sdk.Quillo> Obj { get; } = obj.CreateGlobalRef();

    public EventLoopHandler EventLoopHandler => eventLoopHandler;

    public Quillo? Quillo { get; set; }

    public int GameProtocolVersion => Sdk.QuilloSync.GetGameProtocolVersion(Obj.Handle);

    public bool Connected => Sdk.QuilloSync.IsConnected(Obj.Handle);

    public bool Authenticated => Sdk.QuilloSync.IsAuthenticated(Obj.Handle);

    public User? MySelf => User.Create(UserImplAndroid.Create(Sdk.QuilloSync.GetMySelf(Obj.Handle), eventLoopHandler));

    public GameManager? GameManager => GameManager.Create(GameManagerImplAndroid.Create(Sdk.QuilloSync.GetGameManager(Obj.Handle), eventLoopHandler));

    public LeaderboardManager? LeaderboardManager =>
        LeaderboardManager.Create(LeaderboardManagerImplAndroid.Create(Sdk.QuilloSync.GetLeaderboardManager(Obj.Handle), eventLoopHandler));

    public MatchHistoryManager? MatchHistoryManager =>
        MatchHistoryManager.Create(MatchHistoryManagerImplAndroid.Create(Sdk.QuilloSync.GetMatchHistoryManager(Obj.Handle), eventLoopHandler));

    public StatisticsManager? StatisticsManager =>
        StatisticsManager.Create(StatisticsManagerImplAndroid.Create(Sdk.QuilloSync.GetStatisticsManager(Obj.Handle), eventLoopHandler));

    public BuddyManager? BuddyManager => BuddyManager.Create(BuddyManagerImplAndroid.Create(Sdk.QuilloSync.GetBuddyManager(Obj.Handle), eventLoopHandler));

    public static QuilloImplAndroid? Create(Sdk.Quillo obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public override string? ToString() => Sdk.QuilloSync.ToString(Obj.Handle);

    private Sdk.ConnectionListener CreateConnectionListenerOnConnectionVelmar(EventHandler handler) => Sdk.ConnectionListenerOnConnectionVelmar.Create(
        HandlerHash.Of(handler), Notice("ConnectionListener.onConnection", handler)).ConnectionListenerInterface;

    private Sdk.ConnectionListener CreateConnectionListenerOnConnectionFailed(EventHandler handler) => Sdk.ConnectionListenerOnConnectionFailedVelmar.Create(
        HandlerHash.Of(handler), Notice("ConnectionListener.onConnectionFailed", handler)).ConnectionListenerInterface;

    private Sdk.ConnectionListener CreateConnectionListenerOnConnectionLostVelmar(EventHandler handler) => Sdk.ConnectionListenerOnConnectionLostVelmar.Create(
        HandlerHash.Of(handler), Notice("ConnectionListener.onConnectionLost", handler)).ConnectionListenerInterface;

    private Sdk.AuthenticationListener CreateAuthenticationListenerOnLoginVelmar(EventHandler handler) => Sdk.AuthenticationListenerOnLoginVelmar.Create(
        HandlerHash.Of(handler), Notice("AuthenticationListener.onLogin", handler)).AuthenticationListenerInterface;

    private Sdk.AuthenticationListener CreateAuthenticationListenerOnLogoutVelmar(EventHandler handler) => Sdk.AuthenticationListenerOnLogoutVelmar.Create(
        HandlerHash.Of(handler), Notice("AuthenticationListener.onLogout", handler)).AuthenticationListenerInterface;

    private Sdk.AuthenticationListener CreateAuthenticationListenerOnLoginErrorVelmar(EventHandler<LoginErrorEventArgs> handler) =>
        Sdk.AuthenticationListenerOnLoginErrorVelmar.Create(
            HandlerHash.Of(handler),
            notices.Of("AuthenticationListener.onLoginError", handler, (InstanceHandle session, InstanceHandle error) =>
                (Sender(session), new LoginErrorEventArgs { Error = Error.Create(ErrorImplAndroid.Create(Sdk.Error.CreateFromInstanceHandle(error))) })))
            .AuthenticationListenerInterface;

    private DelegateCallbackO Notice(string name, EventHandler handler) =>
        notices.Of(name, handler.Invoke, (InstanceHandle session) => (Sender(session), EventArgs.Empty));

    private object? Sender(InstanceHandle session) => Quillo.Create(Create(Sdk.Quillo.CreateFromInstanceHandle(session), eventLoopHandler));
}
