// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Pendingresult;

public record struct PendingResult_OnCancelListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/pendingresult/PendingResult$OnCancelListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnCancel = ClassHandle.Handle.GetMethodHandle("onCancel", "()V");

    public static PendingResult_OnCancelListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<PendingResult_OnCancelListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<PendingResult_OnCancelListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnCancel() => InstanceHandle.CallRetVoid(methodOnCancel, Args.Empty);
    public override readonly string ToString() => nameof(PendingResult_OnCancelListener);
}
