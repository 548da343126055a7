namespace QuilloSDK;

/// <summary>How an operation ended: with a result, or with the error that stopped it.</summary>
public sealed class PendingResultOnFinishEventArgs<ResultType> : EventArgs
{
    public ResultType? Result { get; set; }

    /// <summary>None when the operation succeeded.</summary>
    public Error? Error { get; set; }
}
