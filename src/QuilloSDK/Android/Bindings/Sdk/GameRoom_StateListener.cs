// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameRoom_StateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoom$StateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnStateChange = ClassHandle.Handle.GetMethodHandle("onStateChange", "(Lcom/corvane/quillo/sdk/GameRoom;)V");

    public static GameRoom_StateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<GameRoom_StateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameRoom_StateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnStateChange(GameRoom gameRoom) =>
        InstanceHandle.CallRetVoid(methodOnStateChange, Args.Builder.New(1).addInstanceHandle(gameRoom.InstanceHandle).build());
    public override readonly string ToString() => nameof(GameRoom_StateListener);
}
