using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class QuilloImpliOS : NSObject, IQuilloImpl
{
    // What the listeners of each kind answer.
    private static readonly Method.MethodProxyFactory[] connection =
    [
        new Method.Handle.MethodProxyFactory("quilloDidConnect:"),
        new Method.Handle.MethodProxyFactory("quilloDidFailedToConnect:"),
        new Method.Handle.MethodProxyFactory("quilloDidLostConnection:"),
    ];
    private static readonly Method.MethodProxyFactory[] authentication =
    [
        new Method.Handle.MethodProxyFactory("quilloDidLogIn:"),
        new Method.HandleHandle.MethodProxyFactory("quilloDidFailToLogIn:error:"),
        new Method.Handle.MethodProxyFactory("quilloDidLogOut:"),
    ];

    private readonly MultiDelegateProxyManager connectionEventDelegateProxyManager, connectionFailedEventDelegateProxyManager;
    private readonly MultiDelegateProxyManager connectionLostEventDelegateProxyManager;
    private readonly MultiDelegateProxyManager loginEventDelegateProxyManager, loginErrorEventDelegateProxyManager, logoutEventDelegateProxyManager;

    private QuilloImpliOS(InstanceHandle handle) : base(handle)
    {
        connectionEventDelegateProxyManager = new(handle, "QlQuilloConnectionEventDelegateProxy", connection);
        connectionFailedEventDelegateProxyManager = new(handle, "QlQuilloConnectionFailedEventDelegateProxy", connection);
        connectionLostEventDelegateProxyManager = new(handle, "QlQuilloConnectionLostEventDelegateProxy", connection);
        loginEventDelegateProxyManager = new(handle, "QlQuilloLoginEventDelegateProxy", authentication);
        loginErrorEventDelegateProxyManager = new(handle, "QlQuilloLoginErrorEventDelegateProxy", authentication);
        logoutEventDelegateProxyManager = new(handle, "QlQuilloLogoutEventDelegateProxy", authentication);
    }

    public event EventHandler? ConnectionEvent
    {
        add => connectionEventDelegateProxyManager.Add(
            "addConnectionListener:", value, Method.Handle.MethodProxy.On("quilloDidConnect:", _ => value!(Quillo, EventArgs.Empty)));
        remove => connectionEventDelegateProxyManager.Remove("removeConnectionListener:", value, it => it.Clear());
    }

    public event EventHandler? ConnectionFailedEvent
    {
        add => connectionFailedEventDelegateProxyManager.Add(
            "addConnectionListener:", value, Method.Handle.MethodProxy.On(
                "quilloDidFailedToConnect:", _ => value!(Quillo, EventArgs.Empty)));
        remove => connectionFailedEventDelegateProxyManager.Remove("removeConnectionListener:", value, it => it.Clear());
    }

    public event EventHandler? ConnectionLostEvent
    {
        add => connectionLostEventDelegateProxyManager.Add(
            "addConnectionListener:", value, Method.Handle.MethodProxy.On(
                "quilloDidLostConnection:", _ => value!(Quillo, EventArgs.Empty)));
        remove => connectionLostEventDelegateProxyManager.Remove("removeConnectionListener:", value, it => it.Clear());
    }

    public event EventHandler? LoginEvent
    {
        add => loginEventDelegateProxyManager.Add(
            "addAuthenticationListener:", value, Method.Handle.MethodProxy.On("quilloDidLogIn:", _ => value!(Quillo, EventArgs.Empty)));
        remove => loginEventDelegateProxyManager.Remove("removeAuthenticationListener:", value, it => it.Clear());
    }

    public event EventHandler<LoginErrorEventArgs>? LoginErrorEvent
    {
        add => loginErrorEventDelegateProxyManager.Add(
            "addAuthenticationListener:", value, Method.HandleHandle.MethodProxy.On(
                "quilloDidFailToLogIn:error:", (_, error) => value!(Quillo, new() { Error = Error.Create(ErrorImpliOS.Create(error)) })));
        remove => loginErrorEventDelegateProxyManager.Remove("removeAuthenticationListener:", value, it => it.Clear());
    }

    public event EventHandler? LogoutEvent
    {
        add => logoutEventDelegateProxyManager.Add(
            "addAuthenticationListener:", value, Method.Handle.MethodProxy.On("quilloDidLogOut:", _ => value!(Quillo, EventArgs.Empty)));
        remove => logoutEventDelegateProxyManager.Remove("removeAuthenticationListener:", value, it => it.Clear());
    }

    public static string Version => NSString.TextOf(ClassHandle.ForClass("QlQuillo").CallRetHandle("version"))!;

    public Quillo? Quillo { get; set; }

    public int GameProtocolVersion => InstanceHandle.CallRetInt("gameProtocolVersion");

    public bool Connected => InstanceHandle.CallRetBool("connected");

    public bool Authenticated => InstanceHandle.CallRetBool("authenticated");

    public User? MySelf => User.Create(UserImpliOS.Create(InstanceHandle.CallRetHandle("mySelf")));

    public GameManager? GameManager => GameManager.Create(GameManagerImpliOS.Create(InstanceHandle.CallRetHandle("gameManager")));

    public LeaderboardManager? LeaderboardManager => LeaderboardManager.Create(LeaderboardManagerImpliOS.Create(InstanceHandle.CallRetHandle("leaderboardManager")));

    public MatchHistoryManager? MatchHistoryManager => MatchHistoryManager.Create(MatchHistoryManagerImpliOS.Create(InstanceHandle.CallRetHandle("matchHistoryManager")));

    public StatisticsManager? StatisticsManager => StatisticsManager.Create(StatisticsManagerImpliOS.Create(InstanceHandle.CallRetHandle("statisticsManager")));

    public BuddyManager? BuddyManager => BuddyManager.Create(BuddyManagerImpliOS.Create(InstanceHandle.CallRetHandle("buddyManager")));

    public static QuilloImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);
}
