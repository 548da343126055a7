using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class StatisticsManagerImplAndroid(Sdk.StatisticsManager obj, EventLoopHandler eventLoopHandler) : IStatisticsManagerImpl
{
    public GlobalRef<Sdk.StatisticsManager> Obj { get; } = obj.CreateGlobalRef();

    public static IStatisticsManagerImpl? Create(Sdk.StatisticsManager obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new StatisticsManagerImplAndroid(obj, eventLoopHandler);

    public IPendingResult<UserStatistics> GetMyStatistics() => PendingResultAndroid<UserStatistics>.Create(
        Sdk.StatisticsManagerSync.GetMyStatistics(Obj.Handle),
        eventLoopHandler,
        static it => UserStatistics.Create(UserStatisticsImplAndroid.Create(Sdk.UserStatistics.CreateFromInstanceHandle(it))))!;

    public override string? ToString() => Sdk.StatisticsManagerSync.ToString(Obj.Handle);
}
