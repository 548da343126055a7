using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class LeaderboardManagerImplAndroid(Sdk.LeaderboardManager obj, EventLoopHandler eventLoopHandler) : ILeaderboardManagerImpl
{
    public GlobalRef<Sdk.LeaderboardManager> Obj { get; } = obj.CreateGlobalRef();

    public static ILeaderboardManagerImpl? Create(Sdk.LeaderboardManager obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new LeaderboardManagerImplAndroid(obj, eventLoopHandler);

    public IPendingResult<object> SubmitScore(string leaderboardIdentifier, long score) => PendingResultAndroid<object>.Create(
        Sdk.LeaderboardManagerSync.SubmitScore(Obj.Handle, leaderboardIdentifier, score), eventLoopHandler, static _ => null)!;

    public override string? ToString() => Sdk.LeaderboardManagerSync.ToString(Obj.Handle);
}
