namespace Duvanto;

/// <summary>Play time as the analytics platform is told of it.</summary>
public sealed class FirebaseTimeEvent(string eventName, int timeInSeconds) : AnalyticsTimeEvent(eventName, timeInSeconds)
{
    public new const string LOG_TAG = nameof(FirebaseTimeEvent);
    public const string FIREBASE_EVENT_OVER_THIRTY_MINUTES_PLAYED = "overThirtyMinutesPlay_Firebase";
    public const string FIREBASE_EVENT_OVER_TEN_MINUTES_PLAYED = "overTenMinutesPlay_Firebase";
    public const string FIREBASE_EVENT_ABOVE_MEDIAN_LENGTH_SESSION_PLAYED = "aboveMedianLengthSession_Firebase";
    public const string FIREBASE_EVENT_FULL_HOUR_PLAYED = "fullHourPlay_Firebase";
    public const string FIREBASE_EVENT_FULL_FIVE_MINUTES_PLAYED = "fullFiveMinutesPlay_Firebase";

    private static readonly PerRun<PlayTimeEvents> all = new(() => new PlayTimeEvents(
        (name, seconds) => new FirebaseTimeEvent(name, seconds), FIREBASE_EVENT_OVER_THIRTY_MINUTES_PLAYED, FIREBASE_EVENT_OVER_TEN_MINUTES_PLAYED,
        FIREBASE_EVENT_ABOVE_MEDIAN_LENGTH_SESSION_PLAYED, FIREBASE_EVENT_FULL_HOUR_PLAYED, FIREBASE_EVENT_FULL_FIVE_MINUTES_PLAYED));

    public static AnalyticsTimeEvent OVER_THIRTY_MINUTES_PLAYED => All.OverThirtyMinutes;

    public static AnalyticsTimeEvent OVER_TEN_MINUTES_PLAYED => All.OverTenMinutes;

    public static AnalyticsTimeEvent ABOVE_MEDIAN_LENGTH_SESSION_PLAYED => All.AboveMedian;

    public static AnalyticsTimeEvent FULL_HOUR_PLAYED_EVENT => All.FullHour;

    public static AnalyticsTimeEvent FULL_FIVE_MINUTES_PLAYED_EVENT => All.FullFiveMinutes;

    internal static PlayTimeEvents All => all.Value!;

    public static void TestFirebaseTimeEventsName() => AnalyticsValidator.ValidateFirebaseCustomEventsNames(All.Names);

    public override void LogEvent(string eventDescription)
    {
        WriteLog(LOG_TAG, eventDescription);
        FirebaseAnalyticsHelper.LogDescription(eventName, eventDescription);
    }
}
