// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct AdminMessageListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/AdminMessageListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnAdminMessage = ClassHandle.Handle.GetMethodHandle("onAdminMessage", "(Lcom/corvane/quillo/sdk/Quillo;Ljava/lang/String;)V");

    public static AdminMessageListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<AdminMessageListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<AdminMessageListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnAdminMessage(Quillo quillo, string? message) =>
        InstanceHandle.CallRetVoid(methodOnAdminMessage, Args.Builder.New(2).addInstanceHandle(quillo.InstanceHandle).addString(message).build());
    public override readonly string ToString() => nameof(AdminMessageListener);
}
