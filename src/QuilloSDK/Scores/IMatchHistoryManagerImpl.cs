namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="MatchHistoryManager"/>.</summary>
public interface IMatchHistoryManagerImpl
{
    IPendingResult<object> ReportMatch(bool winner, long score);
}
