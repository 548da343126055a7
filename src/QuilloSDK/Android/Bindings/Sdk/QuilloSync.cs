// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class QuilloSync
{
    public const string Signature = "com/corvane/quillo/sdk/QuilloSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticAddAdminMessageListener = ClassHandle.Handle.GetStaticMethodHandle("addAdminMessageListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/AdminMessageListener;)V");
    private static readonly StaticMethodHandle methodStaticAddAuthenticationListener = ClassHandle.Handle.GetStaticMethodHandle("addAuthenticationListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/AuthenticationListener;)V");
    private static readonly StaticMethodHandle methodStaticAddConnectionListener = ClassHandle.Handle.GetStaticMethodHandle("addConnectionListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/ConnectionListener;)V");
    private static readonly StaticMethodHandle methodStaticContainsAdminMessageListener = ClassHandle.Handle.GetStaticMethodHandle("containsAdminMessageListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/AdminMessageListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsAuthenticationListener = ClassHandle.Handle.GetStaticMethodHandle("containsAuthenticationListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/AuthenticationListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsConnectionListener = ClassHandle.Handle.GetStaticMethodHandle("containsConnectionListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/ConnectionListener;)Z");
    private static readonly StaticMethodHandle methodStaticDisconnect = ClassHandle.Handle.GetStaticMethodHandle("disconnect", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/Quillo;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetAuthenticationError = ClassHandle.Handle.GetStaticMethodHandle("getAuthenticationError", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticGetAutologinVoting = ClassHandle.Handle.GetStaticMethodHandle("getAutologinVoting", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly StaticMethodHandle methodStaticGetAutoreconnectVoting = ClassHandle.Handle.GetStaticMethodHandle("getAutoreconnectVoting", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly StaticMethodHandle methodStaticGetBuddyManager = ClassHandle.Handle.GetStaticMethodHandle("getBuddyManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/BuddyManager;");
    private static readonly StaticMethodHandle methodStaticGetErrorHandler = ClassHandle.Handle.GetStaticMethodHandle("getErrorHandler", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/ErrorHandler;");
    private static readonly StaticMethodHandle methodStaticGetGameManager = ClassHandle.Handle.GetStaticMethodHandle("getGameManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/GameManager;");
    private static readonly StaticMethodHandle methodStaticGetGameProtocolVersion = ClassHandle.Handle.GetStaticMethodHandle("getGameProtocolVersion", "(Lcom/corvane/quillo/sdk/Quillo;)I");
    private static readonly StaticMethodHandle methodStaticGetHandler = ClassHandle.Handle.GetStaticMethodHandle("getHandler", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/internal/utils/EventLoop$Handler;");
    private static readonly StaticMethodHandle methodStaticGetInvitationManager = ClassHandle.Handle.GetStaticMethodHandle("getInvitationManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/InvitationManager;");
    private static readonly StaticMethodHandle methodStaticGetKeepAliveVoting = ClassHandle.Handle.GetStaticMethodHandle("getKeepAliveVoting", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly StaticMethodHandle methodStaticGetLeaderboardManager = ClassHandle.Handle.GetStaticMethodHandle("getLeaderboardManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/LeaderboardManager;");
    private static readonly StaticMethodHandle methodStaticGetMatchHistoryManager = ClassHandle.Handle.GetStaticMethodHandle("getMatchHistoryManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/MatchHistoryManager;");
    private static readonly StaticMethodHandle methodStaticGetMySelf = ClassHandle.Handle.GetStaticMethodHandle("getMySelf", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/User;");
    private static readonly StaticMethodHandle methodStaticGetRequestSender = ClassHandle.Handle.GetStaticMethodHandle("getRequestSender", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/RequestSender;");
    private static readonly StaticMethodHandle methodStaticGetRoomManager = ClassHandle.Handle.GetStaticMethodHandle("getRoomManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/RoomManager;");
    private static readonly StaticMethodHandle methodStaticGetSmartFox = ClassHandle.Handle.GetStaticMethodHandle("getSmartFox", "(Lcom/corvane/quillo/sdk/Quillo;)Lsfs2x/client/SmartFox;");
    private static readonly StaticMethodHandle methodStaticGetSmartFoxEventDispatcher = ClassHandle.Handle.GetStaticMethodHandle("getSmartFoxEventDispatcher", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/SmartFoxSyncedEventDispatcher;");
    private static readonly StaticMethodHandle methodStaticGetStatisticsManager = ClassHandle.Handle.GetStaticMethodHandle("getStatisticsManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/StatisticsManager;");
    private static readonly StaticMethodHandle methodStaticGetTaskManager = ClassHandle.Handle.GetStaticMethodHandle("getTaskManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/internal/tasks/TaskManager;");
    private static readonly StaticMethodHandle methodStaticGetUserAccountManager = ClassHandle.Handle.GetStaticMethodHandle("getUserAccountManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/UserAccountManager;");
    private static readonly StaticMethodHandle methodStaticGetUserManager = ClassHandle.Handle.GetStaticMethodHandle("getUserManager", "(Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/UserManager;");
    private static readonly StaticMethodHandle methodStaticGetVersion = ClassHandle.Handle.GetStaticMethodHandle("getVersion", "()Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetZoneName = ClassHandle.Handle.GetStaticMethodHandle("getZoneName", "(Lcom/corvane/quillo/sdk/Quillo;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/Quillo;)I");
    private static readonly StaticMethodHandle methodStaticIsAuthenticated = ClassHandle.Handle.GetStaticMethodHandle("isAuthenticated", "(Lcom/corvane/quillo/sdk/Quillo;)Z");
    private static readonly StaticMethodHandle methodStaticIsAutologinEnabled = ClassHandle.Handle.GetStaticMethodHandle("isAutologinEnabled", "(Lcom/corvane/quillo/sdk/Quillo;)Z");
    private static readonly StaticMethodHandle methodStaticIsAutoreconnectEnabled = ClassHandle.Handle.GetStaticMethodHandle("isAutoreconnectEnabled", "(Lcom/corvane/quillo/sdk/Quillo;)Z");
    private static readonly StaticMethodHandle methodStaticIsConnected = ClassHandle.Handle.GetStaticMethodHandle("isConnected", "(Lcom/corvane/quillo/sdk/Quillo;)Z");
    private static readonly StaticMethodHandle methodStaticIsKeepAliveEnabled = ClassHandle.Handle.GetStaticMethodHandle("isKeepAliveEnabled", "(Lcom/corvane/quillo/sdk/Quillo;)Z");
    private static readonly StaticMethodHandle methodStaticIsOnline = ClassHandle.Handle.GetStaticMethodHandle("isOnline", "(Lcom/corvane/quillo/sdk/Quillo;)Z");
    private static readonly StaticMethodHandle methodStaticKillConnection = ClassHandle.Handle.GetStaticMethodHandle("killConnection", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly StaticMethodHandle methodStaticRemoveAdminMessageListener = ClassHandle.Handle.GetStaticMethodHandle("removeAdminMessageListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/AdminMessageListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveAuthenticationListener = ClassHandle.Handle.GetStaticMethodHandle("removeAuthenticationListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/AuthenticationListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveConnectionListener = ClassHandle.Handle.GetStaticMethodHandle("removeConnectionListener", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/ConnectionListener;)V");
    private static readonly StaticMethodHandle methodStaticSetAutologinEnabled = ClassHandle.Handle.GetStaticMethodHandle("setAutologinEnabled", "(Lcom/corvane/quillo/sdk/Quillo;Z)V");
    private static readonly StaticMethodHandle methodStaticSetAutoreconnectEnabled = ClassHandle.Handle.GetStaticMethodHandle("setAutoreconnectEnabled", "(Lcom/corvane/quillo/sdk/Quillo;Z)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/Quillo;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(QuilloSync), nameof(QuilloSync), ClassHandle.Handle);

    public static void AddAdminMessageListener(Quillo thizz, AdminMessageListener adminMessageListener) =>
        mirror.CallRetVoid(nameof(AddAdminMessageListener), methodStaticAddAdminMessageListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(adminMessageListener.InstanceHandle).build());
    public static void AddAuthenticationListener(Quillo thizz, AuthenticationListener authenticationListener) =>
        mirror.CallRetVoid(nameof(AddAuthenticationListener), methodStaticAddAuthenticationListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(authenticationListener.InstanceHandle).build());
    public static void AddConnectionListener(Quillo thizz, ConnectionListener connectionListener) =>
        mirror.CallRetVoid(nameof(AddConnectionListener), methodStaticAddConnectionListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(connectionListener.InstanceHandle).build());
    public static bool ContainsAdminMessageListener(Quillo thizz, AdminMessageListener adminMessageListener) =>
        mirror.CallRetBoolean(nameof(ContainsAdminMessageListener), methodStaticContainsAdminMessageListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(adminMessageListener.InstanceHandle).build());
    public static bool ContainsAuthenticationListener(Quillo thizz, AuthenticationListener authenticationListener) =>
        mirror.CallRetBoolean(nameof(ContainsAuthenticationListener), methodStaticContainsAuthenticationListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(authenticationListener.InstanceHandle).build());
    public static bool ContainsConnectionListener(Quillo thizz, ConnectionListener connectionListener) =>
        mirror.CallRetBoolean(nameof(ContainsConnectionListener), methodStaticContainsConnectionListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(connectionListener.InstanceHandle).build());
    public static void Disconnect(Quillo thizz) =>
        mirror.CallRetVoid(nameof(Disconnect), methodStaticDisconnect, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool Equals(Quillo thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static Error GetAuthenticationError(Quillo thizz) =>
        Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetAuthenticationError), methodStaticGetAuthenticationError, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetAutologinVoting(Quillo thizz) =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetAutologinVoting), methodStaticGetAutologinVoting, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetAutoreconnectVoting(Quillo thizz) =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetAutoreconnectVoting), methodStaticGetAutoreconnectVoting, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static BuddyManager GetBuddyManager(Quillo thizz) =>
        BuddyManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetBuddyManager), methodStaticGetBuddyManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static ErrorHandler GetErrorHandler(Quillo thizz) =>
        ErrorHandler.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetErrorHandler), methodStaticGetErrorHandler, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static GameManager GetGameManager(Quillo thizz) =>
        GameManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetGameManager), methodStaticGetGameManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int GetGameProtocolVersion(Quillo thizz) =>
        mirror.CallRetInt(nameof(GetGameProtocolVersion), methodStaticGetGameProtocolVersion, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static InstanceHandle GetHandler(Quillo thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetHandler), methodStaticGetHandler, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static InvitationManager GetInvitationManager(Quillo thizz) =>
        InvitationManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetInvitationManager), methodStaticGetInvitationManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetKeepAliveVoting(Quillo thizz) =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetKeepAliveVoting), methodStaticGetKeepAliveVoting, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static LeaderboardManager GetLeaderboardManager(Quillo thizz) =>
        LeaderboardManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetLeaderboardManager), methodStaticGetLeaderboardManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static MatchHistoryManager GetMatchHistoryManager(Quillo thizz) =>
        MatchHistoryManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetMatchHistoryManager), methodStaticGetMatchHistoryManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static User GetMySelf(Quillo thizz) =>
        User.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetMySelf), methodStaticGetMySelf, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static InstanceHandle GetRequestSender(Quillo thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetRequestSender), methodStaticGetRequestSender, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static RoomManager GetRoomManager(Quillo thizz) =>
        RoomManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetRoomManager), methodStaticGetRoomManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static InstanceHandle GetSmartFox(Quillo thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetSmartFox), methodStaticGetSmartFox, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static InstanceHandle GetSmartFoxEventDispatcher(Quillo thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetSmartFoxEventDispatcher), methodStaticGetSmartFoxEventDispatcher, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static StatisticsManager GetStatisticsManager(Quillo thizz) =>
        StatisticsManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetStatisticsManager), methodStaticGetStatisticsManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Com.Corvane.Quillo.Sdk.Internal.Tasks.TaskManager GetTaskManager(Quillo thizz) =>
        Com.Corvane.Quillo.Sdk.Internal.Tasks.TaskManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetTaskManager), methodStaticGetTaskManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static InstanceHandle GetUserAccountManager(Quillo thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetUserAccountManager), methodStaticGetUserAccountManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static UserManager GetUserManager(Quillo thizz) =>
        UserManager.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetUserManager), methodStaticGetUserManager, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static string? GetVersion() => mirror.CallRetString(nameof(GetVersion), methodStaticGetVersion, Args.Empty);
    public static string? GetZoneName(Quillo thizz) =>
        mirror.CallRetString(nameof(GetZoneName), methodStaticGetZoneName, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static int HashCode(Quillo thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsAuthenticated(Quillo thizz) =>
        mirror.CallRetBoolean(nameof(IsAuthenticated), methodStaticIsAuthenticated, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsAutologinEnabled(Quillo thizz) =>
        mirror.CallRetBoolean(nameof(IsAutologinEnabled), methodStaticIsAutologinEnabled, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsAutoreconnectEnabled(Quillo thizz) =>
        mirror.CallRetBoolean(nameof(IsAutoreconnectEnabled), methodStaticIsAutoreconnectEnabled, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsConnected(Quillo thizz) =>
        mirror.CallRetBoolean(nameof(IsConnected), methodStaticIsConnected, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsKeepAliveEnabled(Quillo thizz) =>
        mirror.CallRetBoolean(nameof(IsKeepAliveEnabled), methodStaticIsKeepAliveEnabled, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsOnline(Quillo thizz) =>
        mirror.CallRetBoolean(nameof(IsOnline), methodStaticIsOnline, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void KillConnection(Quillo thizz) =>
        mirror.CallRetVoid(nameof(KillConnection), methodStaticKillConnection, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(Quillo thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(Quillo thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void RemoveAdminMessageListener(Quillo thizz, AdminMessageListener adminMessageListener) =>
        mirror.CallRetVoid(nameof(RemoveAdminMessageListener), methodStaticRemoveAdminMessageListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(adminMessageListener.InstanceHandle).build());
    public static void RemoveAuthenticationListener(Quillo thizz, AuthenticationListener authenticationListener) =>
        mirror.CallRetVoid(nameof(RemoveAuthenticationListener), methodStaticRemoveAuthenticationListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(authenticationListener.InstanceHandle).build());
    public static void RemoveConnectionListener(Quillo thizz, ConnectionListener connectionListener) =>
        mirror.CallRetVoid(nameof(RemoveConnectionListener), methodStaticRemoveConnectionListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(connectionListener.InstanceHandle).build());
    public static void SetAutologinEnabled(Quillo thizz, bool enabled) =>
        mirror.CallRetVoid(nameof(SetAutologinEnabled), methodStaticSetAutologinEnabled, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addBoolean(enabled).build());
    public static void SetAutoreconnectEnabled(Quillo thizz, bool enabled) =>
        mirror.CallRetVoid(nameof(SetAutoreconnectEnabled), methodStaticSetAutoreconnectEnabled, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addBoolean(enabled).build());
    public static string? ToString(Quillo thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
