namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="UserStatistics"/>.</summary>
public interface IUserStatisticsImpl
{
    int Wins { get; }

    int Losses { get; }

    int Ties { get; }
}
