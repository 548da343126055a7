using System.Globalization;

namespace Duvanto;

/// <summary>
/// How often, on which days and how long the game is played. A session begins with the program; what it counted is kept whenever the
/// program loses the focus.
/// </summary>
public sealed partial class AnalyticsHelper
{
    public const string TOTAL_PLAYTIME_FOR_ONE_HOUR_EVENT = "totalPlaytime";
    public const string TOTAL_PLAYTIME_FOR_FIVE_MINUTES_EVENT = "totalPlaytimeForFiveMinutes";
    public const string NR_OF_SESSIONS_ON_DAY_KEY = "SessionsOnDay";
    public const string LAST_RECORDED_DAY_KEY = "LastRecordedDay";
    public const string FIRST_LOGIN_DATE_KEY = "FirstLoginDay";
    public const string FIRST_SESSION = "FirstSession";

    private const int DaysKept = 7;

    /// <summary>In seconds of the engine's clock: the start of the session, or the last save.</summary>
    public float thisSessionStartTime;

    /// <summary>Nothing has been kept yet since the game was installed.</summary>
    public bool firstSession;

    /// <summary>Sessions of each day: today's, yesterday's and so on.</summary>
    public List<int> playCalendar = [];

    public DateTime firstLoginDate;
    public DateTime currentLoginDate;
    public DateTime lastRecordedDate;

    public static int DayDiff(DateTime firstDate, DateTime secondDate) => Math.Abs((secondDate.Date - firstDate.Date).Days);

    public void LoadSessionPrefsValues()
    {
        Log.Write("AnalyticsHelper: LoadTimeValues() called.");
        currentLoginDate = World.Current.Options.Clock.GetLocalNow().DateTime;
        firstLoginDate = StoredDate(FIRST_LOGIN_DATE_KEY) ?? currentLoginDate;
        var lastRecorded = StoredDate(LAST_RECORDED_DAY_KEY);
        lastRecordedDate = lastRecorded ?? currentLoginDate;
        var gap = DayDiff(lastRecordedDate, currentLoginDate);
        playCalendar = lastRecorded is null || gap > DaysKept
            ? [0]
            : [.. Enumerable.Repeat(0, gap).Concat(StoredSessions()).Take(DaysKept)];
        foreach (var (i, sessions) in playCalendar.Index())
            Log.Write($"AnalyticsHelper: playCalendar[{i}] = {sessions}");
    }

    public void ApplySessionStart()
    {
        thisSessionStartTime = Time.SinceStart;
        firstSession = Prefs.GetInt(FIRST_SESSION) == 0;
        if (firstSession)
        {
            Prefs.SetInt(FIRST_SESSION, 1);
            Prefs.SaveSoon();
        }
        if (playCalendar.Count > 0)
            playCalendar[0]++;
        if (!WasRollingRetentionSent() && DayDiff(firstLoginDate, currentLoginDate) >= 4)
            LogRollingRetention();
        if (!WasPlayedOnDaysSent() && playCalendar.Count(sessions => sessions > 0) >= 4)
            LogPlayedOnDays();
        if (!WasSessionsWithinDaysSent() && playCalendar.Take(3).Where(sessions => sessions > 0).Sum() >= 10)
            LogSessionsWithinDays();
    }

    public void SaveSessionPrefsValues()
    {
        Log.Write("AnalyticsHelper: SaveTimeValues() called.");
        Prefs.SetText(FIRST_LOGIN_DATE_KEY, firstLoginDate.ToString("G", CultureInfo.InvariantCulture));
        Prefs.SetText(LAST_RECORDED_DAY_KEY, currentLoginDate.ToString("G", CultureInfo.InvariantCulture));
        for (var i = 0; i <= DaysKept; i++)
            Prefs.Delete(KeyOfDay(i));
        foreach (var (i, sessions) in playCalendar.Index())
            Prefs.SetInt(KeyOfDay(i), sessions);
        CalculateUserTimeInGamePerEvent(TOTAL_PLAYTIME_FOR_ONE_HOUR_EVENT, AnalyticsTimeEvent.ONE_HOUR, () =>
        {
            LogMinutesPlayed(AppsFlyerTimeEvent.FULL_HOUR_PLAYED_EVENT);
            LogMinutesPlayed(FirebaseTimeEvent.FULL_HOUR_PLAYED_EVENT);
        });
        CalculateUserTimeInGamePerEvent(TOTAL_PLAYTIME_FOR_FIVE_MINUTES_EVENT, AnalyticsTimeEvent.FIVE_MINUTES, () =>
        {
            LogMinutesPlayed(AppsFlyerTimeEvent.FULL_FIVE_MINUTES_PLAYED_EVENT);
            LogMinutesPlayed(FirebaseTimeEvent.FULL_FIVE_MINUTES_PLAYED_EVENT);
        });
        thisSessionStartTime = Time.SinceStart;
        firstSession = Prefs.GetInt(FIRST_SESSION) == 0;
        Prefs.SaveSoon();
    }

    /// <summary>Adds the time since the last save to what was carried over, and raises the event for each full span in it.</summary>
    public void CalculateUserTimeInGamePerEvent(string eventName, int eventTimeValueInSeconds, Action? logAction)
    {
        var total = Prefs.GetFloat(eventName);
        Write("loaded");
        total += Time.SinceStart - thisSessionStartTime;
        Write("added");
        for (; total >= eventTimeValueInSeconds; total -= eventTimeValueInSeconds)
            logAction?.Invoke();
        Write("saved");
        Prefs.SetFloat(eventName, total);

        void Write(string step) => Log.Write(
            string.Create(CultureInfo.InvariantCulture, $"Event: {eventName}, {step} totalPlaytime: {total}, totalPlaytimeInMinutes: {total / 60}"));
    }

    /// <summary>Called once a second with the seconds played in this session.</summary>
    public void LogMinutesPlayedOncePerSessionIfPossible(int playCurrentTimeSession)
    {
        AppsflyerAnalyticsHelper.TryToLogMinutesPlayedOncePerSession(firstSession, playCurrentTimeSession, isEnabledDebugLog);
        FirebaseAnalyticsHelper.TryToLogMinutesPlayedOncePerSession(firstSession, playCurrentTimeSession, isEnabledDebugLog);
    }

    public void LogMinutesPlayedOncePerGameIfPossible(int playTimeAll)
    {
        AppsflyerAnalyticsHelper.TryToLogMinutesPlayedOncePerGame(playTimeAll, isEnabledDebugLog);
        FirebaseAnalyticsHelper.TryToLogMinutesPlayedOncePerGame(playTimeAll, isEnabledDebugLog);
    }

    public bool WasSessionsWithinDaysSent() =>
        AppsflyerAnalyticsHelper.WasSessionsWithinDaysSent() && FirebaseAnalyticsHelper.WasSessionsWithinDaysSent();

    public bool WasPlayedOnDaysSent() => AppsflyerAnalyticsHelper.WasPlayedOnDaysSent() && FirebaseAnalyticsHelper.WasPlayedOnDaysSent();

    public bool WasRollingRetentionSent() =>
        AppsflyerAnalyticsHelper.WasRollingRetentionSent() && FirebaseAnalyticsHelper.WasRollingRetentionSent();

    public void LogSessionsWithinDays()
    {
        WriteDebugLine(nameof(LogSessionsWithinDays));
        AppsflyerAnalyticsHelper.LogSessionsWithinDays(isEnabledDebugLog);
        FirebaseAnalyticsHelper.LogSessionsWithinDays(isEnabledDebugLog);
    }

    public void LogPlayedOnDays()
    {
        WriteDebugLine(nameof(LogPlayedOnDays));
        AppsflyerAnalyticsHelper.LogPlayedOnDays(isEnabledDebugLog);
        FirebaseAnalyticsHelper.LogPlayedOnDays(isEnabledDebugLog);
    }

    public void LogRollingRetention()
    {
        WriteDebugLine(nameof(LogRollingRetention));
        AppsflyerAnalyticsHelper.LogRollingRetention(isEnabledDebugLog);
        FirebaseAnalyticsHelper.LogRollingRetention(isEnabledDebugLog);
    }

    public void LogMinutesPlayed(AnalyticsTimeEvent timeEvent)
    {
        if (isEnabledDebugLog)
            logger.Debug("LogMinutesPlayed: {0}", timeEvent.eventName);
        timeEvent.LogEvent($"user spent another {timeEvent.eventTimeInSeconds / 60} minutes in the game");
    }

    public void LogMinutesPlayedOnce(AnalyticsTimeEvent timeEvent, bool oncePerGame)
    {
        if (isEnabledDebugLog)
            logger.Debug("LogMinutesPlayedOnce: {0}", timeEvent.eventName);
        timeEvent.LogOnce(oncePerGame);
    }

    private static string KeyOfDay(int daysAgo) => NR_OF_SESSIONS_ON_DAY_KEY + daysAgo;

    private static IEnumerable<int> StoredSessions() =>
        Enumerable.Range(0, DaysKept).Select(KeyOfDay).Where(Prefs.Has).Select(key => Prefs.GetInt(key));

    private static DateTime? StoredDate(string key) =>
        DateTime.TryParseExact(Prefs.GetText(key), "G", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;

    private void WriteDebugLine(string operation)
    {
        if (isEnabledDebugLog)
            Log.Write($"{LOG_TAG}:{operation}");
    }
}
