using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class QuilloImpliOS : NSObject, IQuilloImpl
{
    private readonly MultiDelegateProxyManager connection, connectionFailed, connectionLost, login, loginError, logout;

    private QuilloImpliOS(InstanceHandle handle) : base(handle)
    {
        Method connect = Method.Handle("quilloDidConnect:"), fail = Method.Handle("quilloDidFailedToConnect:"), lose = Method.Handle("quilloDidLostConnection:");
        connection = new(this, "QlQuilloConnectionEventDelegateProxy", "ConnectionListener", connect, fail, lose);
        connectionFailed = new(this, "QlQuilloConnectionFailedEventDelegateProxy", "ConnectionListener", fail, connect, lose);
        connectionLost = new(this, "QlQuilloConnectionLostEventDelegateProxy", "ConnectionListener", lose, connect, fail);
        Method enter = Method.Handle("quilloDidLogIn:"), refuse = Method.HandleHandle("quilloDidFailToLogIn:error:"), leave = Method.Handle("quilloDidLogOut:");
        login = new(this, "QlQuilloLoginEventDelegateProxy", "AuthenticationListener", enter, refuse, leave);
        loginError = new(this, "QlQuilloLoginErrorEventDelegateProxy", "AuthenticationListener", refuse, enter, leave);
        logout = new(this, "QlQuilloLogoutEventDelegateProxy", "AuthenticationListener", leave, enter, refuse);
    }

    public event EventHandler? ConnectionEvent { add => connection.Add(value, _ => value!(Quillo, EventArgs.Empty)); remove => connection.Remove(value); }

    public event EventHandler? ConnectionFailedEvent { add => connectionFailed.Add(value, _ => value!(Quillo, EventArgs.Empty)); remove => connectionFailed.Remove(value); }

    public event EventHandler? ConnectionLostEvent { add => connectionLost.Add(value, _ => value!(Quillo, EventArgs.Empty)); remove => connectionLost.Remove(value); }

    public event EventHandler? LoginEvent { add => login.Add(value, _ => value!(Quillo, EventArgs.Empty)); remove => login.Remove(value); }

    public event EventHandler<LoginErrorEventArgs>? LoginErrorEvent
    {
        add => loginError.Add(value, it => value!(Quillo, new() { Error = Error.Create(ErrorImpliOS.Create(it.Second)) }));
        remove => loginError.Remove(value);
    }

    public event EventHandler? LogoutEvent { add => logout.Add(value, _ => value!(Quillo, EventArgs.Empty)); remove => logout.Remove(value); }

    public static string Version => NSString.TextOf(ClassHandle.ForClass("QlQuillo").CallRetHandle("version"))!;

    public override string ClassName => "QlQuillo";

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
