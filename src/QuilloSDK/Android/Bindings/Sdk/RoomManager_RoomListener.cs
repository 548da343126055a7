// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct RoomManager_RoomListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/RoomManager$RoomListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnRoomJoin = ClassHandle.Handle.GetMethodHandle("onRoomJoin", "(Lcom/corvane/quillo/sdk/RoomManager;Lcom/corvane/quillo/sdk/Room;)V");
    private static readonly MethodHandle methodOnRoomJoinError = ClassHandle.Handle.GetMethodHandle("onRoomJoinError", "(Lcom/corvane/quillo/sdk/RoomManager;Lcom/corvane/quillo/sdk/Error;)V");
    private static readonly MethodHandle methodOnRoomLeave = ClassHandle.Handle.GetMethodHandle("onRoomLeave", "(Lcom/corvane/quillo/sdk/RoomManager;Lcom/corvane/quillo/sdk/Room;)V");

    public static RoomManager_RoomListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<RoomManager_RoomListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<RoomManager_RoomListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnRoomJoin(RoomManager roomManager, Room room) =>
        InstanceHandle.CallRetVoid(methodOnRoomJoin, Args.Builder.New(2).addInstanceHandle(roomManager.InstanceHandle).addInstanceHandle(room.InstanceHandle).build());
    public void OnRoomJoinError(RoomManager roomManager, Error error) =>
        InstanceHandle.CallRetVoid(methodOnRoomJoinError, Args.Builder.New(2).addInstanceHandle(roomManager.InstanceHandle).addInstanceHandle(error.InstanceHandle).build());
    public void OnRoomLeave(RoomManager roomManager, Room room) =>
        InstanceHandle.CallRetVoid(methodOnRoomLeave, Args.Builder.New(2).addInstanceHandle(roomManager.InstanceHandle).addInstanceHandle(room.InstanceHandle).build());
    public override readonly string ToString() => nameof(RoomManager_RoomListener);
}
