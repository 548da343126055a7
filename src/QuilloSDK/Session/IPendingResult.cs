namespace QuilloSDK;

/// <summary>
/// An operation of the native SDK that is under way. Set the finish handler right after starting it:
/// whether one that is set after the end is still called is up to the native SDK.
/// </summary>
public interface IPendingResult<ResultType>
{
    /// <summary>The one finish handler, called once on the main thread.</summary>
    EventHandler<PendingResultOnFinishEventArgs<ResultType>>? OnFinishDelegate { get; set; }

    /// <summary>The one handler of a cancellation.</summary>
    EventHandler<PendingResultOnCancelEventArgs>? OnCancelDelegate { get; set; }

    bool Done { get; }

    bool Cancelled { get; }

    void Cancel();

    ResultType? Result { get; }

    Error? Error { get; }
}
