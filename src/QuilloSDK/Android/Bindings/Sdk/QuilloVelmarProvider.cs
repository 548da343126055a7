// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct QuilloVelmarProvider(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/QuilloVelmarProvider";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticInitialize = ClassHandle.Handle.GetStaticMethodHandle("initialize", "(Ljava/lang/String;ILjava/lang/String;ILjava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticGetInstance = ClassHandle.Handle.GetStaticMethodHandle("getInstance", "()Lcom/corvane/quillo/sdk/QuilloVelmarProvider;");
    private static readonly MethodHandle methodGetQuillo = ClassHandle.Handle.GetMethodHandle("getQuillo", "()Lcom/corvane/quillo/sdk/Quillo;");
    private static readonly MethodHandle methodContainsGameCreateListener = ClassHandle.Handle.GetMethodHandle("containsGameCreateListener", "(Lcom/corvane/quillo/sdk/GameCreateListener;)Z");
    private static readonly MethodHandle methodAddGameCreateListener = ClassHandle.Handle.GetMethodHandle("addGameCreateListener", "(Lcom/corvane/quillo/sdk/GameCreateListener;)V");
    private static readonly MethodHandle methodRemoveGameCreateListener = ClassHandle.Handle.GetMethodHandle("removeGameCreateListener", "(Lcom/corvane/quillo/sdk/GameCreateListener;)V");
    private static readonly MethodHandle methodContainsGameJoinListener = ClassHandle.Handle.GetMethodHandle("containsGameJoinListener", "(Lcom/corvane/quillo/sdk/GameJoinListener;)Z");
    private static readonly MethodHandle methodAddGameJoinListener = ClassHandle.Handle.GetMethodHandle("addGameJoinListener", "(Lcom/corvane/quillo/sdk/GameJoinListener;)V");
    private static readonly MethodHandle methodRemoveGameJoinListener = ClassHandle.Handle.GetMethodHandle("removeGameJoinListener", "(Lcom/corvane/quillo/sdk/GameJoinListener;)V");
    private static readonly MethodHandle methodShowUserProfile = ClassHandle.Handle.GetMethodHandle("showUserProfile", "()V");
    private static readonly MethodHandle methodShowMatchMakingCreateAndJoinLobby = ClassHandle.Handle.GetMethodHandle("showMatchMakingCreateAndJoinLobby", "(Lcom/corvane/quillo/sdk/GameSettings;Ljava/util/List;)V");
    private static readonly MethodHandle methodShowMatchMakingJoinLobby = ClassHandle.Handle.GetMethodHandle("showMatchMakingJoinLobby", "(ILjava/lang/String;)V");
    private static readonly MethodHandle methodShowLeaderboard = ClassHandle.Handle.GetMethodHandle("showLeaderboard", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodShowMatchHistory = ClassHandle.Handle.GetMethodHandle("showMatchHistory", "()V");
    private static readonly MethodHandle methodShowPlayers = ClassHandle.Handle.GetMethodHandle("showPlayers", "()V");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static QuilloVelmarProvider CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<QuilloVelmarProvider> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<QuilloVelmarProvider> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static void Initialize(string? serverAddress, int serverPort, string? zoneName, int gameProtocolVersion, string? notificationIconName) =>
        ClassHandle.Handle.CallStaticRetVoid(methodStaticInitialize, Args.Builder.New(5).addString(serverAddress).addInt(serverPort).addString(zoneName).addInt(gameProtocolVersion).addString(notificationIconName).build());
    public static QuilloVelmarProvider GetInstance() =>
        QuilloVelmarProvider.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticGetInstance, Args.Empty));
    public Quillo GetQuillo() => Quillo.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetQuillo, Args.Empty));
    public bool ContainsGameCreateListener(GameCreateListener gameCreateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsGameCreateListener, Args.Builder.New(1).addInstanceHandle(gameCreateListener.InstanceHandle).build());
    public void AddGameCreateListener(GameCreateListener gameCreateListener) =>
        InstanceHandle.CallRetVoid(methodAddGameCreateListener, Args.Builder.New(1).addInstanceHandle(gameCreateListener.InstanceHandle).build());
    public void RemoveGameCreateListener(GameCreateListener gameCreateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveGameCreateListener, Args.Builder.New(1).addInstanceHandle(gameCreateListener.InstanceHandle).build());
    public bool ContainsGameJoinListener(GameJoinListener gameJoinListener) =>
        InstanceHandle.CallRetBoolean(methodContainsGameJoinListener, Args.Builder.New(1).addInstanceHandle(gameJoinListener.InstanceHandle).build());
    public void AddGameJoinListener(GameJoinListener gameJoinListener) =>
        InstanceHandle.CallRetVoid(methodAddGameJoinListener, Args.Builder.New(1).addInstanceHandle(gameJoinListener.InstanceHandle).build());
    public void RemoveGameJoinListener(GameJoinListener gameJoinListener) =>
        InstanceHandle.CallRetVoid(methodRemoveGameJoinListener, Args.Builder.New(1).addInstanceHandle(gameJoinListener.InstanceHandle).build());
    public void ShowUserProfile() => InstanceHandle.CallRetVoid(methodShowUserProfile, Args.Empty);
    public void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, Java.Util.List inviteesIds) =>
        InstanceHandle.CallRetVoid(methodShowMatchMakingCreateAndJoinLobby, Args.Builder.New(2).addInstanceHandle(gameSettings.InstanceHandle).addInstanceHandle(inviteesIds.InstanceHandle).build());
    public void ShowMatchMakingJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) =>
        InstanceHandle.CallRetVoid(methodShowMatchMakingJoinLobby, Args.Builder.New(2).addInt(lobbyRoomId).addString(lobbyRoomPassword).build());
    public void ShowLeaderboard(string? leaderboardIdentifier) =>
        InstanceHandle.CallRetVoid(methodShowLeaderboard, Args.Builder.New(1).addString(leaderboardIdentifier).build());
    public void ShowMatchHistory() => InstanceHandle.CallRetVoid(methodShowMatchHistory, Args.Empty);
    public void ShowPlayers() => InstanceHandle.CallRetVoid(methodShowPlayers, Args.Empty);
    public override readonly string ToString() => nameof(QuilloVelmarProvider);
}
