using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class MatchHistoryManagerImpliOS(InstanceHandle handle) : NSObject(handle), IMatchHistoryManagerImpl
{
    public override string ClassName => "QlMatchHistoryManager";

    public static MatchHistoryManagerImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public IPendingResult<object> ReportMatch(bool winner, long score) =>
        PendingResultiOS<object>.Create(InstanceHandle.CallRetHandle("reportMatchWithWinner:score:", winner, score), static _ => null)!;
}
