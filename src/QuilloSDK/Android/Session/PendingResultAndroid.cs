using QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Pendingresult;
using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <param name="resultCreator">Makes the result of Java's, on any thread. It gets none as well.</param>
public sealed class PendingResultAndroid<T>(PendingResult obj, EventLoopHandler eventLoopHandler, Func<InstanceHandle, T?> resultCreator) : IPendingResult<T>
{
    private static readonly Internal.Utils.Logger logger = new(typeof(PendingResultAndroid<T>));

    private readonly Notices notices = new(eventLoopHandler, logger);

    public GlobalRef<PendingResult> Obj { get; } = obj.CreateGlobalRef();

    public EventHandler<PendingResultOnFinishEventArgs<T>>? OnFinishDelegate
    {
        get
        {
            var listener = PendingResultSync.GetOnFinishListener(Obj.Handle).InstanceHandle;
            return listener.Null ? null : (EventHandler<PendingResultOnFinishEventArgs<T>>?)Sdk.PendingResultOnFinishListenerOnFinishVelmar
                .CreateFromInstanceHandle(listener).DelegateCallback.DelegateCallbackBaseInterface.DelegateData?.UserData;
        }
        set => PendingResultSync.SetOnFinishListener(
            Obj.Handle, value is null ? default : CreatePendingResultOnFinishListenerOnFinishVelmar(value).OnFinishListenerInterface);
    }

    public EventHandler<PendingResultOnCancelEventArgs>? OnCancelDelegate
    {
        get
        {
            var listener = PendingResultSync.GetOnCancelListener(Obj.Handle).InstanceHandle;
            return listener.Null ? null : (EventHandler<PendingResultOnCancelEventArgs>?)Sdk.PendingResultOnCancelListenerOnCancelVelmar
                .CreateFromInstanceHandle(listener).DelegateCallback.DelegateCallbackBaseInterface.DelegateData?.UserData;
        }
        set => PendingResultSync.SetOnCancelListener(
            Obj.Handle, value is null ? default : CreatePendingResultOnFinishListenerOnFinishVelmar(value).OnCancelListenerInterface);
    }

    public bool Done => PendingResultSync.IsDone(Obj.Handle);

    public bool Cancelled => PendingResultSync.IsCancelled(Obj.Handle);

    public T? Result => resultCreator(PendingResultSync.GetResult(Obj.Handle).InstanceHandle);

    public Error? Error => ErrorOf(PendingResultSync.GetError(Obj.Handle));

    public static PendingResultAndroid<T>? Create(PendingResult obj, EventLoopHandler eventLoopHandler, Func<InstanceHandle, T?> resultCreator) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler, resultCreator);

    public void Cancel() => PendingResultSync.Cancel(Obj.Handle);

    public override string ToString() => Obj.Handle.ToString();

    private Sdk.PendingResultOnFinishListenerOnFinishVelmar CreatePendingResultOnFinishListenerOnFinishVelmar(
        EventHandler<PendingResultOnFinishEventArgs<T>> handler) => Sdk.PendingResultOnFinishListenerOnFinishVelmar.Create(
        HandlerHash.Of(handler),
        notices.Of("PendingResult.OnFinish", handler, (InstanceHandle result, InstanceHandle error) =>
            (null, new PendingResultOnFinishEventArgs<T> { Result = resultCreator(result), Error = ErrorOf(Sdk.Error.CreateFromInstanceHandle(error)) })));

    private Sdk.PendingResultOnCancelListenerOnCancelVelmar CreatePendingResultOnFinishListenerOnFinishVelmar(
        EventHandler<PendingResultOnCancelEventArgs> handler) => Sdk.PendingResultOnCancelListenerOnCancelVelmar.Create(
        HandlerHash.Of(handler), notices.Of("PendingResult.OnCancel", handler, () => (null, new PendingResultOnCancelEventArgs())));

    private static Error? ErrorOf(Sdk.Error error) => Error.Create(ErrorImplAndroid.Create(error));
}
