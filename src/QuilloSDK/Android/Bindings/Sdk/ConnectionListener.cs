// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct ConnectionListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/ConnectionListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnConnection = ClassHandle.Handle.GetMethodHandle("onConnection", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodOnConnectionFailed = ClassHandle.Handle.GetMethodHandle("onConnectionFailed", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodOnConnectionLost = ClassHandle.Handle.GetMethodHandle("onConnectionLost", "(Lcom/corvane/quillo/sdk/Quillo;)V");

    public static ConnectionListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<ConnectionListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<ConnectionListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnConnection(Quillo quillo) =>
        InstanceHandle.CallRetVoid(methodOnConnection, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build());
    public void OnConnectionFailed(Quillo quillo) =>
        InstanceHandle.CallRetVoid(methodOnConnectionFailed, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build());
    public void OnConnectionLost(Quillo quillo) =>
        InstanceHandle.CallRetVoid(methodOnConnectionLost, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build());
    public override readonly string ToString() => nameof(ConnectionListener);
}
