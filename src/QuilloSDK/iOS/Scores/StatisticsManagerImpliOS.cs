using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class StatisticsManagerImpliOS(InstanceHandle handle) : NSObject(handle), IStatisticsManagerImpl
{
    public override string ClassName => "QlStatisticsManager";

    public static StatisticsManagerImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public IPendingResult<UserStatistics> GetMyStatistics() => PendingResultiOS<UserStatistics>.Create(
        InstanceHandle.CallRetHandle("myStatistics"), static it => UserStatistics.Create(UserStatisticsImpliOS.Create(it)))!;
}
