/*
 * Forwards a score to the platform's implementation and hands back its pending result, on which
 * the caller sets the finish handler right after the call. Create turns a missing implementation
 * into a missing manager, so callers check for null once.
 */
using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>Sends scores to the server's leaderboards.</summary>
public sealed class LeaderboardManager(ILeaderboardManagerImpl impl)
{
    public ILeaderboardManagerImpl Impl { get; set; } = impl;

    [return: NotNullIfNotNull(nameof(impl))]
    public static LeaderboardManager? Create(ILeaderboardManagerImpl? impl) => impl is null ? null : new LeaderboardManager(impl);

    public IPendingResult<object> SubmitScore(string leaderboardIdentifier, long score) => Impl.SubmitScore(leaderboardIdentifier, score);

    public override string? ToString() => Impl.ToString();
}
