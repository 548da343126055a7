// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameRoom_UserResourcesLoadedListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoom$UserResourcesLoadedListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnUserResourcesLoaded = ClassHandle.Handle.GetMethodHandle("onUserResourcesLoaded", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/User;)V");

    public static GameRoom_UserResourcesLoadedListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<GameRoom_UserResourcesLoadedListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameRoom_UserResourcesLoadedListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnUserResourcesLoaded(GameRoom gameRoom, User user) =>
        InstanceHandle.CallRetVoid(methodOnUserResourcesLoaded, Args.Builder.New(2).addInstanceHandle(gameRoom.InstanceHandle).addInstanceHandle(user.InstanceHandle).build());
    public override readonly string ToString() => nameof(GameRoom_UserResourcesLoadedListener);
}
