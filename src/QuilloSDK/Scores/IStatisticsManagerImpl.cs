namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="StatisticsManager"/>.</summary>
public interface IStatisticsManagerImpl
{
    IPendingResult<UserStatistics> GetMyStatistics();
}
