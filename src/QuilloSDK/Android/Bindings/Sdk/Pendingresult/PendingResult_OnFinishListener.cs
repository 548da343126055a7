// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Pendingresult;

public record struct PendingResult_OnFinishListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/pendingresult/PendingResult$OnFinishListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnFinish = ClassHandle.Handle.GetMethodHandle("onFinish", "(Ljava/lang/Object;Lcom/corvane/quillo/sdk/Error;)V");

    public static PendingResult_OnFinishListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<PendingResult_OnFinishListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<PendingResult_OnFinishListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnFinish(Java.Lang.Object result, Com.Corvane.Quillo.Sdk.Error error) =>
        InstanceHandle.CallRetVoid(methodOnFinish, Args.Builder.New(2).addInstanceHandle(result.InstanceHandle).addInstanceHandle(error.InstanceHandle).build());
    public override readonly string ToString() => nameof(PendingResult_OnFinishListener);
}
