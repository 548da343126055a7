namespace Duvanto;

/// <summary>Play time as the attribution service is told of it.</summary>
public sealed class AppsFlyerTimeEvent(string eventName, int timeInSeconds) : AnalyticsTimeEvent(eventName, timeInSeconds)
{
    public new const string LOG_TAG = nameof(AppsFlyerTimeEvent);
    public const string APPSFLYER_EVENT_OVER_THIRTY_MINUTES_PLAYED = "overThirtyMinutesPlay_AF_RichEvent";
    public const string APPSFLYER_EVENT_OVER_TEN_MINUTES_PLAYED = "overTenMinutesPlay_AF_RichEvent";
    public const string APPSFLYER_EVENT_ABOVE_MEDIAN_LENGTH_SESSION_PLAYED = "aboveMedianLengthSession_AF_RichEvent";
    public const string APPSFLYER_EVENT_FULL_HOUR_PLAYED = "fullHourPlay_AF_RichEvent";
    public const string APPSFLYER_EVENT_FULL_FIVE_MINUTES_PLAYED = "fullFiveMinutesPlay_AF_RichEvent";

    private static readonly PerRun<PlayTimeEvents> all = new(() => new PlayTimeEvents(
        (name, seconds) => new AppsFlyerTimeEvent(name, seconds), APPSFLYER_EVENT_OVER_THIRTY_MINUTES_PLAYED, APPSFLYER_EVENT_OVER_TEN_MINUTES_PLAYED,
        APPSFLYER_EVENT_ABOVE_MEDIAN_LENGTH_SESSION_PLAYED, APPSFLYER_EVENT_FULL_HOUR_PLAYED, APPSFLYER_EVENT_FULL_FIVE_MINUTES_PLAYED));

    public static AnalyticsTimeEvent OVER_THIRTY_MINUTES_PLAYED => All.OverThirtyMinutes;

    public static AnalyticsTimeEvent OVER_TEN_MINUTES_PLAYED => All.OverTenMinutes;

    public static AnalyticsTimeEvent ABOVE_MEDIAN_LENGTH_SESSION_PLAYED => All.AboveMedian;

    public static AnalyticsTimeEvent FULL_HOUR_PLAYED_EVENT => All.FullHour;

    public static AnalyticsTimeEvent FULL_FIVE_MINUTES_PLAYED_EVENT => All.FullFiveMinutes;

    internal static PlayTimeEvents All => all.Value!;

    public static void TestAppsflyerTimeEventsName() => AnalyticsValidator.ValidateAppsflyerCustomEventsNames(All.Names);

    public override void LogEvent(string eventDescription)
    {
        WriteLog(LOG_TAG, eventDescription);
        AppsFlyerManager.Instance.LogAppsFlyerRichEvent(eventName, new Dictionary<string, string> { ["time"] = eventDescription });
    }
}
