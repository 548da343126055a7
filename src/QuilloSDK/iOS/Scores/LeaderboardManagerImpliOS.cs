using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class LeaderboardManagerImpliOS(InstanceHandle handle) : NSObject(handle), ILeaderboardManagerImpl
{
    public override string ClassName => "QlLeaderboardManager";

    public static LeaderboardManagerImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public IPendingResult<object> SubmitScore(string leaderboardIdentifier, long score)
    {
        using var identifier = NSString.CreateFromString(leaderboardIdentifier);
        return PendingResultiOS<object>.Create(
            InstanceHandle.CallRetHandle("submitScoreToLeaderboardWithIdentifier:score:", ToInstanceHandle(identifier), score), static _ => null)!;
    }
}
