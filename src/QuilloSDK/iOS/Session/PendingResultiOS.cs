using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class PendingResultiOS<T> : NSObject, IPendingResult<T>
{
    private readonly SingleDelegateProxyManager onFinishDelegateProxyManager, onCancelDelegateProxyManager;

    private PendingResultiOS(InstanceHandle pendingResult, Func<InstanceHandle?, T?> resultCreator)
    {
        InstanceHandle = InstanceHandle.CallRetHandle("initWithPendingResult:", pendingResult)!;
        ResultCreator = resultCreator;
        onFinishDelegateProxyManager = new(InstanceHandle, "QlPendingResultWrapperOnFinishDelegateProxy",
            new Method.HandleHandleHandle.MethodProxyFactory("pendingResult:didFinishWithResult:error:"));
        onCancelDelegateProxyManager = new(InstanceHandle, "QlPendingResultWrapperOnCancelDelegateProxy",
            new Method.Handle.MethodProxyFactory("pendingResultDidCancel:"));
    }

    public override string ClassName => "QlPendingResultWrapper";

    /// <summary>Makes the result of its object, which may be none.</summary>
    public Func<InstanceHandle?, T?> ResultCreator { get; }

    public EventHandler<PendingResultOnFinishEventArgs<T>>? OnFinishDelegate
    {
        get => (EventHandler<PendingResultOnFinishEventArgs<T>>?)onFinishDelegateProxyManager.Get("onFinishDelegate");
        set => onFinishDelegateProxyManager.Set("setOnFinishDelegate:", value, Method.HandleHandleHandle.MethodProxy.On(
            "pendingResult:didFinishWithResult:error:", (_, result, error) =>
            {
                End();
                value!(this, new() { Result = ResultCreator(result), Error = Error.Create(ErrorImpliOS.Create(error)) });
            }));
    }

    public EventHandler<PendingResultOnCancelEventArgs>? OnCancelDelegate
    {
        get => (EventHandler<PendingResultOnCancelEventArgs>?)onCancelDelegateProxyManager.Get("onCancelDelegate");
        set => onCancelDelegateProxyManager.Set("setOnCancelDelegate:", value, Method.Handle.MethodProxy.On("pendingResultDidCancel:", _ =>
        {
            End();
            value!(this, new());
        }));
    }

    public bool Done => InstanceHandle.CallRetBool("done");

    public bool Cancelled => InstanceHandle.CallRetBool("cancelled");

    public T? Result => ResultCreator(InstanceHandle.CallRetHandle("result"));

    public Error? Error => Error.Create(ErrorImpliOS.Create(InstanceHandle.CallRetHandle("error")));

    public static PendingResultiOS<T>? Create(InstanceHandle? pendingResult, Func<InstanceHandle?, T?> resultCreator) =>
        pendingResult is null ? null : new(pendingResult, resultCreator);

    public void Cancel() => InstanceHandle.CallRetVoid("cancel");

    /// <summary>Listeners live for ever: they let the handlers go, and with them a whole match perhaps.</summary>
    private void End()
    {
        onFinishDelegateProxyManager.Finish();
        onCancelDelegateProxyManager.Finish();
    }
}
