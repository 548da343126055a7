// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class QuilloVelmarProviderSync
{
    public const string Signature = "com/corvane/quillo/sdk/QuilloVelmarProviderSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticInitialize = ClassHandle.Handle.GetStaticMethodHandle("initialize", "(Ljava/lang/String;ILjava/lang/String;ILjava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticGetInstance = ClassHandle.Handle.GetStaticMethodHandle("getInstance", "()Lcom/corvane/quillo/sdk/QuilloVelmarProvider;");
    private static readonly StaticMethodHandle methodStaticGetQuillo = ClassHandle.Handle.GetStaticMethodHandle("getQuillo", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;)Lcom/corvane/quillo/sdk/Quillo;");
    private static readonly StaticMethodHandle methodStaticContainsGameCreateListener = ClassHandle.Handle.GetStaticMethodHandle("containsGameCreateListener", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Lcom/corvane/quillo/sdk/GameCreateListener;)Z");
    private static readonly StaticMethodHandle methodStaticAddGameCreateListener = ClassHandle.Handle.GetStaticMethodHandle("addGameCreateListener", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Lcom/corvane/quillo/sdk/GameCreateListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveGameCreateListener = ClassHandle.Handle.GetStaticMethodHandle("removeGameCreateListener", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Lcom/corvane/quillo/sdk/GameCreateListener;)V");
    private static readonly StaticMethodHandle methodStaticContainsGameJoinListener = ClassHandle.Handle.GetStaticMethodHandle("containsGameJoinListener", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Lcom/corvane/quillo/sdk/GameJoinListener;)Z");
    private static readonly StaticMethodHandle methodStaticAddGameJoinListener = ClassHandle.Handle.GetStaticMethodHandle("addGameJoinListener", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Lcom/corvane/quillo/sdk/GameJoinListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveGameJoinListener = ClassHandle.Handle.GetStaticMethodHandle("removeGameJoinListener", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Lcom/corvane/quillo/sdk/GameJoinListener;)V");
    private static readonly StaticMethodHandle methodStaticShowUserProfile = ClassHandle.Handle.GetStaticMethodHandle("showUserProfile", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;)V");
    private static readonly StaticMethodHandle methodStaticShowMatchMakingCreateAndJoinLobby = ClassHandle.Handle.GetStaticMethodHandle("showMatchMakingCreateAndJoinLobby", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Lcom/corvane/quillo/sdk/GameSettings;Ljava/util/List;)V");
    private static readonly StaticMethodHandle methodStaticShowMatchMakingJoinLobby = ClassHandle.Handle.GetStaticMethodHandle("showMatchMakingJoinLobby", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;ILjava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticShowLeaderboard = ClassHandle.Handle.GetStaticMethodHandle("showLeaderboard", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;Ljava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticShowMatchHistory = ClassHandle.Handle.GetStaticMethodHandle("showMatchHistory", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;)V");
    private static readonly StaticMethodHandle methodStaticShowPlayers = ClassHandle.Handle.GetStaticMethodHandle("showPlayers", "(Lcom/corvane/quillo/sdk/QuilloVelmarProvider;)V");
    private static readonly Mirror mirror = new(typeof(QuilloVelmarProvider), nameof(QuilloVelmarProviderSync), ClassHandle.Handle);

    public static void Initialize(string? serverAddress, int serverPort, string? zoneName, int gameProtocolVersion, string? notificationIconName) =>
        mirror.CallRetVoid(nameof(Initialize), methodStaticInitialize, Args.Builder.New(5).addString(serverAddress).addInt(serverPort).addString(zoneName).addInt(gameProtocolVersion).addString(notificationIconName).build());
    public static QuilloVelmarProvider GetInstance() =>
        QuilloVelmarProvider.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetInstance), methodStaticGetInstance, Args.Empty, isQuiet: true));
    public static Quillo GetQuillo(QuilloVelmarProvider thizz) =>
        Quillo.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetQuillo), methodStaticGetQuillo, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static bool ContainsGameCreateListener(QuilloVelmarProvider thizz, GameCreateListener gameCreateListener) =>
        mirror.CallRetBoolean(nameof(ContainsGameCreateListener), methodStaticContainsGameCreateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameCreateListener.InstanceHandle).build());
    public static void AddGameCreateListener(QuilloVelmarProvider thizz, GameCreateListener gameCreateListener) =>
        mirror.CallRetVoid(nameof(AddGameCreateListener), methodStaticAddGameCreateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameCreateListener.InstanceHandle).build());
    public static void RemoveGameCreateListener(QuilloVelmarProvider thizz, GameCreateListener gameCreateListener) =>
        mirror.CallRetVoid(nameof(RemoveGameCreateListener), methodStaticRemoveGameCreateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameCreateListener.InstanceHandle).build());
    public static bool ContainsGameJoinListener(QuilloVelmarProvider thizz, GameJoinListener gameJoinListener) =>
        mirror.CallRetBoolean(nameof(ContainsGameJoinListener), methodStaticContainsGameJoinListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameJoinListener.InstanceHandle).build());
    public static void AddGameJoinListener(QuilloVelmarProvider thizz, GameJoinListener gameJoinListener) =>
        mirror.CallRetVoid(nameof(AddGameJoinListener), methodStaticAddGameJoinListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameJoinListener.InstanceHandle).build());
    public static void RemoveGameJoinListener(QuilloVelmarProvider thizz, GameJoinListener gameJoinListener) =>
        mirror.CallRetVoid(nameof(RemoveGameJoinListener), methodStaticRemoveGameJoinListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameJoinListener.InstanceHandle).build());
    public static void ShowUserProfile(QuilloVelmarProvider thizz) =>
        mirror.CallRetVoid(nameof(ShowUserProfile), methodStaticShowUserProfile, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void ShowMatchMakingCreateAndJoinLobby(QuilloVelmarProvider thizz, GameSettings gameSettings, Java.Util.List inviteesIds) =>
        mirror.CallRetVoid(nameof(ShowMatchMakingCreateAndJoinLobby), methodStaticShowMatchMakingCreateAndJoinLobby, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameSettings.InstanceHandle).addInstanceHandle(inviteesIds.InstanceHandle).build());
    public static void ShowMatchMakingJoinLobby(QuilloVelmarProvider thizz, int lobbyRoomId, string? lobbyRoomPassword) =>
        mirror.CallRetVoid(nameof(ShowMatchMakingJoinLobby), methodStaticShowMatchMakingJoinLobby, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addInt(lobbyRoomId).addString(lobbyRoomPassword).build());
    public static void ShowLeaderboard(QuilloVelmarProvider thizz, string? leaderboardIdentifier) =>
        mirror.CallRetVoid(nameof(ShowLeaderboard), methodStaticShowLeaderboard, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(leaderboardIdentifier).build());
    public static void ShowMatchHistory(QuilloVelmarProvider thizz) =>
        mirror.CallRetVoid(nameof(ShowMatchHistory), methodStaticShowMatchHistory, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void ShowPlayers(QuilloVelmarProvider thizz) =>
        mirror.CallRetVoid(nameof(ShowPlayers), methodStaticShowPlayers, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
