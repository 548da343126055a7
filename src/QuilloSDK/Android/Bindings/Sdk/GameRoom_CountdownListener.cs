// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameRoom_CountdownListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoom$CountdownListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnTick = ClassHandle.Handle.GetMethodHandle("onTick", "(Lcom/corvane/quillo/sdk/GameRoom;)V");

    public static GameRoom_CountdownListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<GameRoom_CountdownListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameRoom_CountdownListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnTick(GameRoom gameRoom) =>
        InstanceHandle.CallRetVoid(methodOnTick, Args.Builder.New(1).addInstanceHandle(gameRoom.InstanceHandle).build());
    public override readonly string ToString() => nameof(GameRoom_CountdownListener);
}
