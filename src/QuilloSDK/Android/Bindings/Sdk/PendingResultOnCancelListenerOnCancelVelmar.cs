// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct PendingResultOnCancelListenerOnCancelVelmar(Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult_OnCancelListener OnCancelListenerInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/pendingresult/PendingResultOnCancelListenerOnCancelVelmar";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(ILcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallback;)V");
    private static readonly MethodHandle methodGetDelegate = ClassHandle.Handle.GetMethodHandle("getDelegate", "()Lcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallback;");

    public readonly InstanceHandle InstanceHandle => OnCancelListenerInterface.InstanceHandle;
    public static PendingResultOnCancelListenerOnCancelVelmar CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult_OnCancelListener.CreateFromInstanceHandle(handle));

    public static PendingResultOnCancelListenerOnCancelVelmar Create(int hashCode, DelegateCallback delegateCallback) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInt(hashCode).addInstanceHandle(delegateCallback.ObjectInterface.InstanceHandle).build()));
    public DelegateCallback DelegateCallback =>
        DelegateCallback.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDelegate, Args.Empty));
    public override readonly string ToString() => nameof(PendingResultOnCancelListenerOnCancelVelmar);
}
