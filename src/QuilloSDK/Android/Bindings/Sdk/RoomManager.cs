// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct RoomManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/RoomManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodAddRoomListener = ClassHandle.Handle.GetMethodHandle("addRoomListener", "(Lcom/corvane/quillo/sdk/RoomManager$RoomListener;)V");
    private static readonly MethodHandle methodContainsRoomListener = ClassHandle.Handle.GetMethodHandle("containsRoomListener", "(Lcom/corvane/quillo/sdk/RoomManager$RoomListener;)Z");
    private static readonly MethodHandle methodCreateAndJoinLobbyRoom = ClassHandle.Handle.GetMethodHandle("createAndJoinLobbyRoom", "(Ljava/lang/String;Ljava/lang/String;Lcom/corvane/quillo/sdk/GameSettings;)V");
    private static readonly MethodHandle methodGetRoomById = ClassHandle.Handle.GetMethodHandle("getRoomById", "(I)Lcom/corvane/quillo/sdk/Room;");
    private static readonly MethodHandle methodJoinLobbyRoom = ClassHandle.Handle.GetMethodHandle("joinLobbyRoom", "(ILjava/lang/String;)V");
    private static readonly MethodHandle methodLeaveRoom = ClassHandle.Handle.GetMethodHandle("leaveRoom", "(Lcom/corvane/quillo/sdk/Room;)V");
    private static readonly MethodHandle methodRemoveRoomListener = ClassHandle.Handle.GetMethodHandle("removeRoomListener", "(Lcom/corvane/quillo/sdk/RoomManager$RoomListener;)V");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static RoomManager CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<RoomManager> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<RoomManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static RoomManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public void AddRoomListener(RoomManager_RoomListener roomListener) =>
        InstanceHandle.CallRetVoid(methodAddRoomListener, Args.Builder.New(1).addInstanceHandle(roomListener.InstanceHandle).build());
    public bool ContainsRoomListener(RoomManager_RoomListener roomListener) =>
        InstanceHandle.CallRetBoolean(methodContainsRoomListener, Args.Builder.New(1).addInstanceHandle(roomListener.InstanceHandle).build());
    public void CreateAndJoinLobbyRoom(string? name, string? password, GameSettings gameSettings) =>
        InstanceHandle.CallRetVoid(methodCreateAndJoinLobbyRoom, Args.Builder.New(3).addString(name).addString(password).addInstanceHandle(gameSettings.InstanceHandle).build());
    public Room GetRoomById(int id) =>
        Room.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetRoomById, Args.Builder.New(1).addInt(id).build()));
    public void JoinLobbyRoom(int lobbyRoomId, string? lobbyRoomPassword) =>
        InstanceHandle.CallRetVoid(methodJoinLobbyRoom, Args.Builder.New(2).addInt(lobbyRoomId).addString(lobbyRoomPassword).build());
    public void LeaveRoom(Room room) =>
        InstanceHandle.CallRetVoid(methodLeaveRoom, Args.Builder.New(1).addInstanceHandle(room.InstanceHandle).build());
    public void RemoveRoomListener(RoomManager_RoomListener roomListener) =>
        InstanceHandle.CallRetVoid(methodRemoveRoomListener, Args.Builder.New(1).addInstanceHandle(roomListener.InstanceHandle).build());
    public override readonly string ToString() => nameof(RoomManager);
}
