using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class MatchHistoryManagerImplAndroid(Sdk.MatchHistoryManager obj, EventLoopHandler eventLoopHandler) : IMatchHistoryManagerImpl
{
    public GlobalRef<Sdk.MatchHistoryManager> Obj { get; } = obj.CreateGlobalRef();

    public static IMatchHistoryManagerImpl? Create(Sdk.MatchHistoryManager obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new MatchHistoryManagerImplAndroid(obj, eventLoopHandler);

    public IPendingResult<object> ReportMatch(bool winner, long score) => PendingResultAndroid<object>.Create(
        Sdk.MatchHistoryManagerSync.ReportMatch(Obj.Handle, winner, score), eventLoopHandler, static _ => null)!;

    public override string? ToString() => Sdk.MatchHistoryManagerSync.ToString(Obj.Handle);
}
