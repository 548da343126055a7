namespace QuilloSDK.Internal;

public sealed class StatisticsManagerImplVelmar : IStatisticsManagerImpl
{
    public static StatisticsManagerImplVelmar Create() => new();

    public IPendingResult<UserStatistics> GetMyStatistics() => throw new NotSupportedException("There are no statistics offline.");
}
