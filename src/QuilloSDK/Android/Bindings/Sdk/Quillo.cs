// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Quillo(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/Quillo";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticProtocolVersion = ClassHandle.Handle.GetStaticFieldHandle("PROTOCOL_VERSION", "I");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Ljava/lang/String;ILjava/lang/String;ILcom/corvane/quillo/sdk/UserAccountType;Lcom/corvane/quillo/sdk/internal/utils/EventLoop$Handler;Lcom/corvane/quillo/sdk/internal/utils/DataStore;)V");
    private static readonly MethodHandle methodAddAdminMessageListener = ClassHandle.Handle.GetMethodHandle("addAdminMessageListener", "(Lcom/corvane/quillo/sdk/AdminMessageListener;)V");
    private static readonly MethodHandle methodAddAuthenticationListener = ClassHandle.Handle.GetMethodHandle("addAuthenticationListener", "(Lcom/corvane/quillo/sdk/AuthenticationListener;)V");
    private static readonly MethodHandle methodAddConnectionListener = ClassHandle.Handle.GetMethodHandle("addConnectionListener", "(Lcom/corvane/quillo/sdk/ConnectionListener;)V");
    private static readonly MethodHandle methodContainsAdminMessageListener = ClassHandle.Handle.GetMethodHandle("containsAdminMessageListener", "(Lcom/corvane/quillo/sdk/AdminMessageListener;)Z");
    private static readonly MethodHandle methodContainsAuthenticationListener = ClassHandle.Handle.GetMethodHandle("containsAuthenticationListener", "(Lcom/corvane/quillo/sdk/AuthenticationListener;)Z");
    private static readonly MethodHandle methodContainsConnectionListener = ClassHandle.Handle.GetMethodHandle("containsConnectionListener", "(Lcom/corvane/quillo/sdk/ConnectionListener;)Z");
    private static readonly MethodHandle methodDisconnect = ClassHandle.Handle.GetMethodHandle("disconnect", "()V");
    private static readonly MethodHandle methodGetAuthenticationError = ClassHandle.Handle.GetMethodHandle("getAuthenticationError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly MethodHandle methodGetAutologinVoting = ClassHandle.Handle.GetMethodHandle("getAutologinVoting", "()Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly MethodHandle methodGetAutoreconnectVoting = ClassHandle.Handle.GetMethodHandle("getAutoreconnectVoting", "()Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly MethodHandle methodGetBuddyManager = ClassHandle.Handle.GetMethodHandle("getBuddyManager", "()Lcom/corvane/quillo/sdk/BuddyManager;");
    private static readonly MethodHandle methodGetErrorHandler = ClassHandle.Handle.GetMethodHandle("getErrorHandler", "()Lcom/corvane/quillo/sdk/ErrorHandler;");
    private static readonly MethodHandle methodGetGameManager = ClassHandle.Handle.GetMethodHandle("getGameManager", "()Lcom/corvane/quillo/sdk/GameManager;");
    private static readonly MethodHandle methodGetGameProtocolVersion = ClassHandle.Handle.GetMethodHandle("getGameProtocolVersion", "()I");
    private static readonly MethodHandle methodGetHandler = ClassHandle.Handle.GetMethodHandle("getHandler", "()Lcom/corvane/quillo/sdk/internal/utils/EventLoop$Handler;");
    private static readonly MethodHandle methodGetInvitationManager = ClassHandle.Handle.GetMethodHandle("getInvitationManager", "()Lcom/corvane/quillo/sdk/InvitationManager;");
    private static readonly MethodHandle methodGetKeepAliveVoting = ClassHandle.Handle.GetMethodHandle("getKeepAliveVoting", "()Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly MethodHandle methodGetLeaderboardManager = ClassHandle.Handle.GetMethodHandle("getLeaderboardManager", "()Lcom/corvane/quillo/sdk/LeaderboardManager;");
    private static readonly MethodHandle methodGetMatchHistoryManager = ClassHandle.Handle.GetMethodHandle("getMatchHistoryManager", "()Lcom/corvane/quillo/sdk/MatchHistoryManager;");
    private static readonly MethodHandle methodGetMySelf = ClassHandle.Handle.GetMethodHandle("getMySelf", "()Lcom/corvane/quillo/sdk/User;");
    private static readonly MethodHandle methodGetRequestSender = ClassHandle.Handle.GetMethodHandle("getRequestSender", "()Lcom/corvane/quillo/sdk/RequestSender;");
    private static readonly MethodHandle methodGetRoomManager = ClassHandle.Handle.GetMethodHandle("getRoomManager", "()Lcom/corvane/quillo/sdk/RoomManager;");
    private static readonly MethodHandle methodGetSmartFox = ClassHandle.Handle.GetMethodHandle("getSmartFox", "()Lsfs2x/client/SmartFox;");
    private static readonly MethodHandle methodGetSmartFoxEventDispatcher = ClassHandle.Handle.GetMethodHandle("getSmartFoxEventDispatcher", "()Lcom/corvane/quillo/sdk/SmartFoxSyncedEventDispatcher;");
    private static readonly MethodHandle methodGetStatisticsManager = ClassHandle.Handle.GetMethodHandle("getStatisticsManager", "()Lcom/corvane/quillo/sdk/StatisticsManager;");
    private static readonly MethodHandle methodGetTaskManager = ClassHandle.Handle.GetMethodHandle("getTaskManager", "()Lcom/corvane/quillo/sdk/internal/tasks/TaskManager;");
    private static readonly MethodHandle methodGetUserAccountManager = ClassHandle.Handle.GetMethodHandle("getUserAccountManager", "()Lcom/corvane/quillo/sdk/UserAccountManager;");
    private static readonly MethodHandle methodGetUserManager = ClassHandle.Handle.GetMethodHandle("getUserManager", "()Lcom/corvane/quillo/sdk/UserManager;");
    private static readonly StaticMethodHandle methodStaticGetVersion = ClassHandle.Handle.GetStaticMethodHandle("getVersion", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetZoneName = ClassHandle.Handle.GetMethodHandle("getZoneName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodIsAuthenticated = ClassHandle.Handle.GetMethodHandle("isAuthenticated", "()Z");
    private static readonly MethodHandle methodIsAutologinEnabled = ClassHandle.Handle.GetMethodHandle("isAutologinEnabled", "()Z");
    private static readonly MethodHandle methodIsAutoreconnectEnabled = ClassHandle.Handle.GetMethodHandle("isAutoreconnectEnabled", "()Z");
    private static readonly MethodHandle methodIsConnected = ClassHandle.Handle.GetMethodHandle("isConnected", "()Z");
    private static readonly MethodHandle methodIsKeepAliveEnabled = ClassHandle.Handle.GetMethodHandle("isKeepAliveEnabled", "()Z");
    private static readonly MethodHandle methodIsOnline = ClassHandle.Handle.GetMethodHandle("isOnline", "()Z");
    private static readonly MethodHandle methodKillConnection = ClassHandle.Handle.GetMethodHandle("killConnection", "()V");
    private static readonly MethodHandle methodRemoveAdminMessageListener = ClassHandle.Handle.GetMethodHandle("removeAdminMessageListener", "(Lcom/corvane/quillo/sdk/AdminMessageListener;)V");
    private static readonly MethodHandle methodRemoveAuthenticationListener = ClassHandle.Handle.GetMethodHandle("removeAuthenticationListener", "(Lcom/corvane/quillo/sdk/AuthenticationListener;)V");
    private static readonly MethodHandle methodRemoveConnectionListener = ClassHandle.Handle.GetMethodHandle("removeConnectionListener", "(Lcom/corvane/quillo/sdk/ConnectionListener;)V");
    private static readonly MethodHandle methodSetAutologinEnabled = ClassHandle.Handle.GetMethodHandle("setAutologinEnabled", "(Z)V");
    private static readonly MethodHandle methodSetAutoreconnectEnabled = ClassHandle.Handle.GetMethodHandle("setAutoreconnectEnabled", "(Z)V");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Quillo CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Quillo> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Quillo> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static int ProtocolVersion => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticProtocolVersion);
    public static Quillo Create(string? serverAddress, int serverPort, string? zoneName, int gameProtocolVersion, InstanceHandle userAccountType, InstanceHandle handler, InstanceHandle dataStore) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(7).addString(serverAddress).addInt(serverPort).addString(zoneName).addInt(gameProtocolVersion).addInstanceHandle(userAccountType).addInstanceHandle(handler).addInstanceHandle(dataStore).build()));
    public void AddAdminMessageListener(AdminMessageListener adminMessageListener) =>
        InstanceHandle.CallRetVoid(methodAddAdminMessageListener, Args.Builder.New(1).addInstanceHandle(adminMessageListener.InstanceHandle).build());
    public void AddAuthenticationListener(AuthenticationListener authenticationListener) =>
        InstanceHandle.CallRetVoid(methodAddAuthenticationListener, Args.Builder.New(1).addInstanceHandle(authenticationListener.InstanceHandle).build());
    public void AddConnectionListener(ConnectionListener connectionListener) =>
        InstanceHandle.CallRetVoid(methodAddConnectionListener, Args.Builder.New(1).addInstanceHandle(connectionListener.InstanceHandle).build());
    public bool ContainsAdminMessageListener(AdminMessageListener adminMessageListener) =>
        InstanceHandle.CallRetBoolean(methodContainsAdminMessageListener, Args.Builder.New(1).addInstanceHandle(adminMessageListener.InstanceHandle).build());
    public bool ContainsAuthenticationListener(AuthenticationListener authenticationListener) =>
        InstanceHandle.CallRetBoolean(methodContainsAuthenticationListener, Args.Builder.New(1).addInstanceHandle(authenticationListener.InstanceHandle).build());
    public bool ContainsConnectionListener(ConnectionListener connectionListener) =>
        InstanceHandle.CallRetBoolean(methodContainsConnectionListener, Args.Builder.New(1).addInstanceHandle(connectionListener.InstanceHandle).build());
    public void Disconnect() => InstanceHandle.CallRetVoid(methodDisconnect, Args.Empty);
    public Error GetAuthenticationError() =>
        Error.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetAuthenticationError, Args.Empty));
    public Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetAutologinVoting() =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetAutologinVoting, Args.Empty));
    public Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetAutoreconnectVoting() =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetAutoreconnectVoting, Args.Empty));
    public BuddyManager GetBuddyManager() =>
        BuddyManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBuddyManager, Args.Empty));
    public ErrorHandler GetErrorHandler() =>
        ErrorHandler.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetErrorHandler, Args.Empty));
    public GameManager GetGameManager() =>
        GameManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetGameManager, Args.Empty));
    public int GetGameProtocolVersion() => InstanceHandle.CallRetInt(methodGetGameProtocolVersion, Args.Empty);
    public InstanceHandle GetHandler() => InstanceHandle.CallRetInstanceHandle(methodGetHandler, Args.Empty);
    public InvitationManager GetInvitationManager() =>
        InvitationManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetInvitationManager, Args.Empty));
    public Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetKeepAliveVoting() =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetKeepAliveVoting, Args.Empty));
    public LeaderboardManager GetLeaderboardManager() =>
        LeaderboardManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLeaderboardManager, Args.Empty));
    public MatchHistoryManager GetMatchHistoryManager() =>
        MatchHistoryManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetMatchHistoryManager, Args.Empty));
    public User GetMySelf() => User.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetMySelf, Args.Empty));
    public InstanceHandle GetRequestSender() => InstanceHandle.CallRetInstanceHandle(methodGetRequestSender, Args.Empty);
    public RoomManager GetRoomManager() =>
        RoomManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetRoomManager, Args.Empty));
    public InstanceHandle GetSmartFox() => InstanceHandle.CallRetInstanceHandle(methodGetSmartFox, Args.Empty);
    public InstanceHandle GetSmartFoxEventDispatcher() =>
        InstanceHandle.CallRetInstanceHandle(methodGetSmartFoxEventDispatcher, Args.Empty);
    public StatisticsManager GetStatisticsManager() =>
        StatisticsManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetStatisticsManager, Args.Empty));
    public Com.Corvane.Quillo.Sdk.Internal.Tasks.TaskManager GetTaskManager() =>
        Com.Corvane.Quillo.Sdk.Internal.Tasks.TaskManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetTaskManager, Args.Empty));
    public InstanceHandle GetUserAccountManager() => InstanceHandle.CallRetInstanceHandle(methodGetUserAccountManager, Args.Empty);
    public UserManager GetUserManager() =>
        UserManager.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUserManager, Args.Empty));
    public static string? GetVersion() => ClassHandle.Handle.CallStaticRetString(methodStaticGetVersion, Args.Empty);
    public string? GetZoneName() => InstanceHandle.CallRetString(methodGetZoneName, Args.Empty);
    public bool IsAuthenticated() => InstanceHandle.CallRetBoolean(methodIsAuthenticated, Args.Empty);
    public bool IsAutologinEnabled() => InstanceHandle.CallRetBoolean(methodIsAutologinEnabled, Args.Empty);
    public bool IsAutoreconnectEnabled() => InstanceHandle.CallRetBoolean(methodIsAutoreconnectEnabled, Args.Empty);
    public bool IsConnected() => InstanceHandle.CallRetBoolean(methodIsConnected, Args.Empty);
    public bool IsKeepAliveEnabled() => InstanceHandle.CallRetBoolean(methodIsKeepAliveEnabled, Args.Empty);
    public bool IsOnline() => InstanceHandle.CallRetBoolean(methodIsOnline, Args.Empty);
    public void KillConnection() => InstanceHandle.CallRetVoid(methodKillConnection, Args.Empty);
    public void RemoveAdminMessageListener(AdminMessageListener adminMessageListener) =>
        InstanceHandle.CallRetVoid(methodRemoveAdminMessageListener, Args.Builder.New(1).addInstanceHandle(adminMessageListener.InstanceHandle).build());
    public void RemoveAuthenticationListener(AuthenticationListener authenticationListener) =>
        InstanceHandle.CallRetVoid(methodRemoveAuthenticationListener, Args.Builder.New(1).addInstanceHandle(authenticationListener.InstanceHandle).build());
    public void RemoveConnectionListener(ConnectionListener connectionListener) =>
        InstanceHandle.CallRetVoid(methodRemoveConnectionListener, Args.Builder.New(1).addInstanceHandle(connectionListener.InstanceHandle).build());
    public void SetAutologinEnabled(bool enabled) =>
        InstanceHandle.CallRetVoid(methodSetAutologinEnabled, Args.Builder.New(1).addBoolean(enabled).build());
    public void SetAutoreconnectEnabled(bool enabled) =>
        InstanceHandle.CallRetVoid(methodSetAutoreconnectEnabled, Args.Builder.New(1).addBoolean(enabled).build());
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
