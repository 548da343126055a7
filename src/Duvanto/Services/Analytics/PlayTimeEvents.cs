namespace Duvanto;

/// <summary>The play-time events of one service, and when they are due.</summary>
internal sealed record PlayTimeEvents(
    AnalyticsTimeEvent OverThirtyMinutes, AnalyticsTimeEvent OverTenMinutes, AnalyticsTimeEvent AboveMedian,
    AnalyticsTimeEvent FullHour, AnalyticsTimeEvent FullFiveMinutes)
{
    /// <summary>Those that were never raised since the game was installed.</summary>
    public IEnumerable<AnalyticsTimeEvent> DueOncePerGame(int playTimeAll) =>
        new[] { OverThirtyMinutes, OverTenMinutes }.Where(it => playTimeAll >= it.eventTimeInSeconds && Prefs.GetInt(it.eventName) == 0);

    /// <summary>Those that were not yet raised in this run. Who plays for the first time says nothing of the usual length.</summary>
    public IEnumerable<AnalyticsTimeEvent> DueOncePerSession(bool firstSession, int playCurrentTimeSession) =>
        new[] { AboveMedian, OverTenMinutes, OverThirtyMinutes }.Where(it =>
            playCurrentTimeSession >= it.eventTimeInSeconds && !it.wasOnceTriggeredInSession && !(firstSession && it == AboveMedian));
}
