namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="LeaderboardManager"/>.</summary>
public interface ILeaderboardManagerImpl
{
    IPendingResult<object> SubmitScore(string leaderboardIdentifier, long score);
}
