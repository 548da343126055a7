using static Duvanto.AnalyticsTimeEvent;

namespace Duvanto;

/// <summary>The play-time events of one service, and when they are due.</summary>
internal sealed class PlayTimeEvents(
    Func<string, int, AnalyticsTimeEvent> make, string overThirtyMinutes, string overTenMinutes, string aboveMedian, string fullHour,
    string fullFiveMinutes)
{
    public AnalyticsTimeEvent OverThirtyMinutes { get; } = make(overThirtyMinutes, THIRTY_MINUTES);

    public AnalyticsTimeEvent OverTenMinutes { get; } = make(overTenMinutes, TEN_MINUTES);

    public AnalyticsTimeEvent AboveMedian { get; } = make(aboveMedian, TWELVE_MINUTES);

    public AnalyticsTimeEvent FullHour { get; } = make(fullHour, ONE_HOUR);

    public AnalyticsTimeEvent FullFiveMinutes { get; } = make(fullFiveMinutes, FIVE_MINUTES);

    public string[] Names { get; } = [overThirtyMinutes, overTenMinutes, aboveMedian, fullHour, fullFiveMinutes];

    /// <summary>Those that were never raised since the game was installed.</summary>
    public IEnumerable<AnalyticsTimeEvent> DueOncePerGame(int playTimeAll) =>
        new[] { OverThirtyMinutes, OverTenMinutes }.Where(it => playTimeAll >= it.eventTimeInSeconds && Prefs.GetInt(it.eventName) == 0);

    /// <summary>Those that were not yet raised in this run. Who plays for the first time says nothing of the usual length.</summary>
    public IEnumerable<AnalyticsTimeEvent> DueOncePerSession(bool firstSession, int playCurrentTimeSession) =>
        new[] { AboveMedian, OverTenMinutes, OverThirtyMinutes }.Where(it =>
            playCurrentTimeSession >= it.eventTimeInSeconds && !it.wasOnceTriggeredInSession && !(firstSession && it == AboveMedian));
}
