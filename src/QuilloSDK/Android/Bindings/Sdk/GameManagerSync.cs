// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class GameManagerSync
{
    public const string Signature = "com/corvane/quillo/sdk/GameManagerSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticAddStateListener = ClassHandle.Handle.GetStaticMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/GameManager;Lcom/corvane/quillo/sdk/GameManager$StateListener;)V");
    private static readonly StaticMethodHandle methodStaticCancel = ClassHandle.Handle.GetStaticMethodHandle("cancel", "(Lcom/corvane/quillo/sdk/GameManager;)V");
    private static readonly StaticMethodHandle methodStaticContainsStateListener = ClassHandle.Handle.GetStaticMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/GameManager;Lcom/corvane/quillo/sdk/GameManager$StateListener;)Z");
    private static readonly StaticMethodHandle methodStaticCreateAndJoinLobby = ClassHandle.Handle.GetStaticMethodHandle("createAndJoinLobby", "(Lcom/corvane/quillo/sdk/GameManager;Lcom/corvane/quillo/sdk/GameSettings;)V");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/GameManager;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetGameRoom = ClassHandle.Handle.GetStaticMethodHandle("getGameRoom", "(Lcom/corvane/quillo/sdk/GameManager;)Lcom/corvane/quillo/sdk/GameRoom;");
    private static readonly StaticMethodHandle methodStaticGetKeepAliveVoting = ClassHandle.Handle.GetStaticMethodHandle("getKeepAliveVoting", "(Lcom/corvane/quillo/sdk/GameManager;)Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting;");
    private static readonly StaticMethodHandle methodStaticGetLobbyRoom = ClassHandle.Handle.GetStaticMethodHandle("getLobbyRoom", "(Lcom/corvane/quillo/sdk/GameManager;)Lcom/corvane/quillo/sdk/LobbyRoom;");
    private static readonly StaticMethodHandle methodStaticGetLobbyRoomPassword = ClassHandle.Handle.GetStaticMethodHandle("getLobbyRoomPassword", "(Lcom/corvane/quillo/sdk/GameManager;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetQuillo = ClassHandle.Handle.GetStaticMethodHandle("getQuillo", "(Lcom/corvane/quillo/sdk/GameManager;)Lcom/corvane/quillo/sdk/Quillo;");
    private static readonly StaticMethodHandle methodStaticGetState = ClassHandle.Handle.GetStaticMethodHandle("getState", "(Lcom/corvane/quillo/sdk/GameManager;)Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/GameManager;)I");
    private static readonly StaticMethodHandle methodStaticJoinLobby = ClassHandle.Handle.GetStaticMethodHandle("joinLobby", "(Lcom/corvane/quillo/sdk/GameManager;ILjava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/GameManager;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/GameManager;)V");
    private static readonly StaticMethodHandle methodStaticRemoveStateListener = ClassHandle.Handle.GetStaticMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/GameManager;Lcom/corvane/quillo/sdk/GameManager$StateListener;)V");
    private static readonly StaticMethodHandle methodStaticReset = ClassHandle.Handle.GetStaticMethodHandle("reset", "(Lcom/corvane/quillo/sdk/GameManager;)V");
    private static readonly StaticMethodHandle methodStaticStartAutomatching = ClassHandle.Handle.GetStaticMethodHandle("startAutomatching", "(Lcom/corvane/quillo/sdk/GameManager;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/GameManager;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(GameManagerSync), nameof(GameManagerSync), ClassHandle.Handle);

    public static void AddStateListener(GameManager thizz, GameManager_StateListener stateListener) =>
        mirror.CallRetVoid(nameof(AddStateListener), methodStaticAddStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static void Cancel(GameManager thizz) =>
        mirror.CallRetVoid(nameof(Cancel), methodStaticCancel, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool ContainsStateListener(GameManager thizz, GameManager_StateListener stateListener) =>
        mirror.CallRetBoolean(nameof(ContainsStateListener), methodStaticContainsStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static void CreateAndJoinLobby(GameManager thizz, GameSettings gameSettings) =>
        mirror.CallRetVoid(nameof(CreateAndJoinLobby), methodStaticCreateAndJoinLobby, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gameSettings.InstanceHandle).build());
    public static bool Equals(GameManager thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static GameRoom GetGameRoom(GameManager thizz) =>
        GameRoom.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetGameRoom), methodStaticGetGameRoom, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting GetKeepAliveVoting(GameManager thizz) =>
        Com.Corvane.Quillo.Sdk.Internal.Utils.UnanimousVoting.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetKeepAliveVoting), methodStaticGetKeepAliveVoting, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static LobbyRoom GetLobbyRoom(GameManager thizz) =>
        LobbyRoom.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetLobbyRoom), methodStaticGetLobbyRoom, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static string? GetLobbyRoomPassword(GameManager thizz) =>
        mirror.CallRetString(nameof(GetLobbyRoomPassword), methodStaticGetLobbyRoomPassword, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build(), isQuiet: true);
    public static Quillo GetQuillo(GameManager thizz) =>
        Quillo.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetQuillo), methodStaticGetQuillo, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static GameManager_State GetState(GameManager thizz) =>
        GameManager_State.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetState), methodStaticGetState, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int HashCode(GameManager thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void JoinLobby(GameManager thizz, int lobbyRoomId, string? lobbyRoomPassword) =>
        mirror.CallRetVoid(nameof(JoinLobby), methodStaticJoinLobby, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addInt(lobbyRoomId).addString(lobbyRoomPassword).build());
    public static void Notify(GameManager thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(GameManager thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void RemoveStateListener(GameManager thizz, GameManager_StateListener stateListener) =>
        mirror.CallRetVoid(nameof(RemoveStateListener), methodStaticRemoveStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static void Reset(GameManager thizz) =>
        mirror.CallRetVoid(nameof(Reset), methodStaticReset, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void StartAutomatching(GameManager thizz) =>
        mirror.CallRetVoid(nameof(StartAutomatching), methodStaticStartAutomatching, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? ToString(GameManager thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
