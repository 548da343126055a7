// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/GameManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodAddStateListener = ClassHandle.Handle.GetMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/GameManager$StateListener;)V");
    private static readonly MethodHandle methodCancel = ClassHandle.Handle.GetMethodHandle("cancel", "()V");
    private static readonly MethodHandle methodContainsStateListener = ClassHandle.Handle.GetMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/GameManager$StateListener;)Z");
    private static readonly MethodHandle methodCreateAndJoinLobby = ClassHandle.Handle.GetMethodHandle("createAndJoinLobby", "(Lcom/corvane/quillo/sdk/GameSettings;)V");
    private static readonly MethodHandle methodGetGameRoom = ClassHandle.Handle.GetMethodHandle("getGameRoom", "()Lcom/corvane/quillo/sdk/GameRoom;");
    private static readonly MethodHandle methodGetKeepAliveVoting = ClassHandle.Handle.GetMethodHandle("getKeepAliveVoting", "()Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly MethodHandle methodGetLobbyRoom = ClassHandle.Handle.GetMethodHandle("getLobbyRoom", "()Lcom/corvane/quillo/sdk/LobbyRoom;");
    private static readonly MethodHandle methodGetLobbyRoomPassword = ClassHandle.Handle.GetMethodHandle("getLobbyRoomPassword", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetQuillo = ClassHandle.Handle.GetMethodHandle("getQuillo", "()Lcom/corvane/quillo/sdk/Quillo;");
    private static readonly MethodHandle methodGetState = ClassHandle.Handle.GetMethodHandle("getState", "()Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly MethodHandle methodJoinLobby = ClassHandle.Handle.GetMethodHandle("joinLobby", "(ILjava/lang/String;)V");
    private static readonly MethodHandle methodRemoveStateListener = ClassHandle.Handle.GetMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/GameManager$StateListener;)V");
    private static readonly MethodHandle methodReset = ClassHandle.Handle.GetMethodHandle("reset", "()V");
    private static readonly MethodHandle methodStartAutomatching = ClassHandle.Handle.GetMethodHandle("startAutomatching", "()V");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static GameManager CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<GameManager> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static GameManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public void AddStateListener(GameManager_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodAddStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void Cancel() => InstanceHandle.CallRetVoid(methodCancel, Args.Empty);
    public bool ContainsStateListener(GameManager_StateListener stateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void CreateAndJoinLobby(GameSettings gameSettings) =>
        InstanceHandle.CallRetVoid(methodCreateAndJoinLobby, Args.Builder.New(1).addInstanceHandle(gameSettings.InstanceHandle).build());
    public GameRoom GetGameRoom() => GameRoom.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetGameRoom, Args.Empty));
    public Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetKeepAliveVoting() =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetKeepAliveVoting, Args.Empty));
    public LobbyRoom GetLobbyRoom() =>
        LobbyRoom.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLobbyRoom, Args.Empty));
    public string? GetLobbyRoomPassword() => InstanceHandle.CallRetString(methodGetLobbyRoomPassword, Args.Empty);
    public Quillo GetQuillo() => Quillo.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetQuillo, Args.Empty));
    public GameManager_State GetState() =>
        GameManager_State.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetState, Args.Empty));
    public void JoinLobby(int lobbyRoomId, string? lobbyRoomPassword) =>
        InstanceHandle.CallRetVoid(methodJoinLobby, Args.Builder.New(2).addInt(lobbyRoomId).addString(lobbyRoomPassword).build());
    public void RemoveStateListener(GameManager_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void Reset() => InstanceHandle.CallRetVoid(methodReset, Args.Empty);
    public void StartAutomatching() => InstanceHandle.CallRetVoid(methodStartAutomatching, Args.Empty);
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
