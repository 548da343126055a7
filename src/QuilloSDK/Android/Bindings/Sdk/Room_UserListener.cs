// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Room_UserListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/Room$UserListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnUserEnterRoom = ClassHandle.Handle.GetMethodHandle("onUserEnterRoom", "(Lcom/corvane/quillo/sdk/Room;Lcom/corvane/quillo/sdk/User;)V");
    private static readonly MethodHandle methodOnUserExitRoom = ClassHandle.Handle.GetMethodHandle("onUserExitRoom", "(Lcom/corvane/quillo/sdk/Room;Lcom/corvane/quillo/sdk/User;)V");

    public static Room_UserListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<Room_UserListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Room_UserListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnUserEnterRoom(Room room, User user) =>
        InstanceHandle.CallRetVoid(methodOnUserEnterRoom, Args.Builder.New(2).addInstanceHandle(room.InstanceHandle).addInstanceHandle(user.InstanceHandle).build());
    public void OnUserExitRoom(Room room, User user) =>
        InstanceHandle.CallRetVoid(methodOnUserExitRoom, Args.Builder.New(2).addInstanceHandle(room.InstanceHandle).addInstanceHandle(user.InstanceHandle).build());
    public override readonly string ToString() => nameof(Room_UserListener);
}
