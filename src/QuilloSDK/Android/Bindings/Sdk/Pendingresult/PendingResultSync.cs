// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Pendingresult;

public static class PendingResultSync
{
    public const string Signature = "com/corvane/quillo/sdk/pendingresult/PendingResultSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticCancel = ClassHandle.Handle.GetStaticMethodHandle("cancel", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;)V");
    private static readonly StaticMethodHandle methodStaticGetError = ClassHandle.Handle.GetStaticMethodHandle("getError", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;)Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticGetOnCancelListener = ClassHandle.Handle.GetStaticMethodHandle("getOnCancelListener", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnCancelListener;");
    private static readonly StaticMethodHandle methodStaticGetOnFinishListener = ClassHandle.Handle.GetStaticMethodHandle("getOnFinishListener", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnFinishListener;");
    private static readonly StaticMethodHandle methodStaticGetResult = ClassHandle.Handle.GetStaticMethodHandle("getResult", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;)Ljava/lang/Object;");
    private static readonly StaticMethodHandle methodStaticIsCancelled = ClassHandle.Handle.GetStaticMethodHandle("isCancelled", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;)Z");
    private static readonly StaticMethodHandle methodStaticIsDone = ClassHandle.Handle.GetStaticMethodHandle("isDone", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;)Z");
    private static readonly StaticMethodHandle methodStaticSetOnCancelListener = ClassHandle.Handle.GetStaticMethodHandle("setOnCancelListener", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnCancelListener;)V");
    private static readonly StaticMethodHandle methodStaticSetOnFinishListener = ClassHandle.Handle.GetStaticMethodHandle("setOnFinishListener", "(Lcom/corvane/quillo/sdk/pendingresult/PendingResult;Lcom/corvane/quillo/sdk/pendingresult/PendingResult$OnFinishListener;)V");
    private static readonly Mirror mirror = new(typeof(PendingResultSync), nameof(PendingResultSync), ClassHandle.Handle);

    public static void Cancel(PendingResult thizz) =>
        mirror.CallRetVoid(nameof(Cancel), methodStaticCancel, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Com.Corvane.Quillo.Sdk.Error GetError(PendingResult thizz) =>
        Com.Corvane.Quillo.Sdk.Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetError), methodStaticGetError, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static PendingResult_OnCancelListener GetOnCancelListener(PendingResult thizz) =>
        PendingResult_OnCancelListener.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetOnCancelListener), methodStaticGetOnCancelListener, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static PendingResult_OnFinishListener GetOnFinishListener(PendingResult thizz) =>
        PendingResult_OnFinishListener.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetOnFinishListener), methodStaticGetOnFinishListener, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Java.Lang.Object GetResult(PendingResult thizz) =>
        Java.Lang.Object.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetResult), methodStaticGetResult, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static bool IsCancelled(PendingResult thizz) =>
        mirror.CallRetBoolean(nameof(IsCancelled), methodStaticIsCancelled, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsDone(PendingResult thizz) =>
        mirror.CallRetBoolean(nameof(IsDone), methodStaticIsDone, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void SetOnCancelListener(PendingResult thizz, PendingResult_OnCancelListener onCancelListener) =>
        mirror.CallRetVoid(nameof(SetOnCancelListener), methodStaticSetOnCancelListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(onCancelListener.InstanceHandle).build());
    public static void SetOnFinishListener(PendingResult thizz, PendingResult_OnFinishListener onFinishListener) =>
        mirror.CallRetVoid(nameof(SetOnFinishListener), methodStaticSetOnFinishListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(onFinishListener.InstanceHandle).build());
}
