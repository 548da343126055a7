using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>Reports finished matches for the player's history.</summary>
public sealed class MatchHistoryManager(IMatchHistoryManagerImpl impl)
{
    public IMatchHistoryManagerImpl Impl { get; set; } = impl;

    [return: NotNullIfNotNull(nameof(impl))]
    public static MatchHistoryManager? Create(IMatchHistoryManagerImpl? impl) => impl is null ? null : new MatchHistoryManager(impl);

    /// <summary>Whether the local player won, and the score.</summary>
    public IPendingResult<object> ReportMatch(bool winner, long score) => Impl.ReportMatch(winner, score);

    public override string? ToString() => Impl.ToString();
}
