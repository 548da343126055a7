// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Pendingresult;

public record struct PendingResult(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/pendingresult/PendingResult";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCancel = ClassHandle.Handle.GetMethodHandle("cancel", "()V");
    private static readonly MethodHandle methodGetError = ClassHandle.Handle.GetMethodHandle("getError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly MethodHandle methodGetOnCancelListener = ClassHandle.Handle.GetMethodHandle("getOnCancelListener", "()Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnCancelListener;");
    private static readonly MethodHandle methodGetOnFinishListener = ClassHandle.Handle.GetMethodHandle("getOnFinishListener", "()Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnFinishListener;");
    private static readonly MethodHandle methodGetResult = ClassHandle.Handle.GetMethodHandle("getResult", "()Ljava/lang/Object;");
    private static readonly MethodHandle methodIsCancelled = ClassHandle.Handle.GetMethodHandle("isCancelled", "()Z");
    private static readonly MethodHandle methodIsDone = ClassHandle.Handle.GetMethodHandle("isDone", "()Z");
    private static readonly MethodHandle methodSetOnCancelListener = ClassHandle.Handle.GetMethodHandle("setOnCancelListener", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnCancelListener;)V");
    private static readonly MethodHandle methodSetOnFinishListener = ClassHandle.Handle.GetMethodHandle("setOnFinishListener", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnFinishListener;)V");

    public static PendingResult CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<PendingResult> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<PendingResult> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void Cancel() => InstanceHandle.CallRetVoid(methodCancel, Args.Empty);
    public Com.Corvane.Quillo.Sdk.Error GetError() =>
        Com.Corvane.Quillo.Sdk.Error.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetError, Args.Empty));
    public PendingResult_OnCancelListener GetOnCancelListener() =>
        PendingResult_OnCancelListener.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetOnCancelListener, Args.Empty));
    public PendingResult_OnFinishListener GetOnFinishListener() =>
        PendingResult_OnFinishListener.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetOnFinishListener, Args.Empty));
    public Java.Lang.Object GetResult() =>
        Java.Lang.Object.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetResult, Args.Empty));
    public bool IsCancelled() => InstanceHandle.CallRetBoolean(methodIsCancelled, Args.Empty);
    public bool IsDone() => InstanceHandle.CallRetBoolean(methodIsDone, Args.Empty);
    public void SetOnCancelListener(PendingResult_OnCancelListener onCancelListener) =>
        InstanceHandle.CallRetVoid(methodSetOnCancelListener, Args.Builder.New(1).addInstanceHandle(onCancelListener.InstanceHandle).build());
    public void SetOnFinishListener(PendingResult_OnFinishListener onFinishListener) =>
        InstanceHandle.CallRetVoid(methodSetOnFinishListener, Args.Builder.New(1).addInstanceHandle(onFinishListener.InstanceHandle).build());
    public override readonly string ToString() => nameof(PendingResult);
}
