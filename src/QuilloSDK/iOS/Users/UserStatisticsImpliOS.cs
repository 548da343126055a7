using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class UserStatisticsImpliOS(InstanceHandle handle) : NSObject(handle), IUserStatisticsImpl
{
    public override string ClassName => "QlUserStatistics";

    public int Wins => InstanceHandle.CallRetInt("wins");

    public int Losses => InstanceHandle.CallRetInt("losses");

    public int Ties => InstanceHandle.CallRetInt("ties");

    public static UserStatisticsImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);
}
