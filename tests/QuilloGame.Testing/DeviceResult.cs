using QuilloSDK;

namespace QuilloGame.Testing;

/// <summary>An answer of the server that comes some frames later, or never when the device goes offline before.</summary>
internal sealed class DeviceResult<ResultType> : IPendingResult<ResultType>
{
    private readonly TestDevice device;

    public DeviceResult(TestDevice device, Func<ResultType?> answer)
    {
        this.device = device;
        device.Request(() => Finish(answer()), device.Match.ResultDelay);
    }

    public EventHandler<PendingResultOnFinishEventArgs<ResultType>>? OnFinishDelegate { get; set; }

    public EventHandler<PendingResultOnCancelEventArgs>? OnCancelDelegate { get; set; }

    public bool Done { get; private set; }

    public bool Cancelled { get; private set; }

    public ResultType? Result { get; private set; }

    public Error? Error => null;

    public void Cancel()
    {
        if (Done || Cancelled)
            return;
        Cancelled = true;
        device.Notify(() => OnCancelDelegate?.Invoke(null, new()));
    }

    private void Finish(ResultType? result)
    {
        if (Cancelled)
            return;
        (Done, Result) = (true, result);
        device.Notify(() => OnFinishDelegate?.Invoke(null, new() { Result = result }));
    }
}
