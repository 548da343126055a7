using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class PendingResultiOS<T> : NSObject, IPendingResult<T>
{
    private readonly Func<InstanceHandle?, T?> resultCreator;
    private EventHandler<PendingResultOnFinishEventArgs<T>>? onFinish;
    private EventHandler<PendingResultOnCancelEventArgs>? onCancel;

    private PendingResultiOS(InstanceHandle pendingResult, Func<InstanceHandle?, T?> resultCreator)
    {
        InstanceHandle = InstanceHandle.CallRetHandle("initWithPendingResult:", pendingResult)!;
        this.resultCreator = resultCreator;
    }

    public override string ClassName => "QlPendingResultWrapper";

    public EventHandler<PendingResultOnFinishEventArgs<T>>? OnFinishDelegate
    {
        get => onFinish;
        set
        {
            onFinish = value;
            var method = Method.HandleHandleHandle("pendingResult:didFinishWithResult:error:");
            Set("setOnFinishDelegate:", "QlPendingResultWrapperOnFinishDelegateProxy", method, value is null ? null : it =>
                value(this, new() { Result = resultCreator(it.Second), Error = Error.Create(ErrorImpliOS.Create(it.Third)) }));
        }
    }

    public EventHandler<PendingResultOnCancelEventArgs>? OnCancelDelegate
    {
        get => onCancel;
        set
        {
            onCancel = value;
            Set("setOnCancelDelegate:", "QlPendingResultWrapperOnCancelDelegateProxy", Method.Handle("pendingResultDidCancel:"), value is null ? null : _ => value(this, new()));
        }
    }

    public bool Done => InstanceHandle.CallRetBool("done");

    public bool Cancelled => InstanceHandle.CallRetBool("cancelled");

    public T? Result => resultCreator(InstanceHandle.CallRetHandle("result"));

    public Error? Error => Error.Create(ErrorImpliOS.Create(InstanceHandle.CallRetHandle("error")));

    public static PendingResultiOS<T>? Create(InstanceHandle? pendingResult, Func<InstanceHandle?, T?> resultCreator) =>
        pendingResult is null ? null : new(pendingResult, resultCreator);

    public void Cancel() => InstanceHandle.CallRetVoid("cancel");

    private void Set(string selector, string className, Method method, Action<Message>? callback)
    {
        ObjectProxy? proxy = null;
        if (callback is not null)
        {
            ObjectProxy.DefineClass(className, [method]);
            // Told once, it lets the handler go, and with it all that the handler holds.
            proxy = new ObjectProxy(className, method.Selector, it =>
            {
                proxy!.Callback = null;
                callback(it);
            });
        }
        InstanceHandle.CallRetVoid(selector, ToInstanceHandle(proxy));
    }
}
