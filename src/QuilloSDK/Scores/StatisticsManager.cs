/*
 * Forwards the request for the player's statistics to the platform's implementation. The record is
 * not returned directly but through the pending result, whose finish handler gets either the
 * statistics or an error.
 */
using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>Fetches the local player's record.</summary>
public sealed class StatisticsManager(IStatisticsManagerImpl impl)
{
    public IStatisticsManagerImpl Impl { get; set; } = impl;

    [return: NotNullIfNotNull(nameof(impl))]
    public static StatisticsManager? Create(IStatisticsManagerImpl? impl) => impl is null ? null : new StatisticsManager(impl);

    public IPendingResult<UserStatistics> GetMyStatistics() => Impl.GetMyStatistics();

    public override string? ToString() => Impl.ToString();
}
