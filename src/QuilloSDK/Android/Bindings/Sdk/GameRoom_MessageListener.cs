// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameRoom_MessageListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoom$MessageListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnMessage = ClassHandle.Handle.GetMethodHandle("onMessage", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/Data;Lcom/corvane/quillo/sdk/User;)V");

    public static GameRoom_MessageListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<GameRoom_MessageListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameRoom_MessageListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnMessage(GameRoom gameRoom, Data message, User user) =>
        InstanceHandle.CallRetVoid(methodOnMessage, Args.Builder.New(3).addInstanceHandle(gameRoom.InstanceHandle).addInstanceHandle(message.InstanceHandle).addInstanceHandle(user.InstanceHandle).build());
    public override readonly string ToString() => nameof(GameRoom_MessageListener);
}
