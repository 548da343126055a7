using System.Globalization;
using Parameters = System.Collections.Generic.OrderedDictionary<string, object>;

namespace Duvanto;

/// <summary>Writes to the analytics platform, once that is ready.</summary>
public static class FirebaseAnalyticsHelper
{
    public const string LOG_TAG = nameof(FirebaseAnalyticsHelper);
    public const string FIREBASE_EVENT_NEW_USER = "newUser_Firebase";
    public const string FIREBASE_EVENT_AD_IMPRESSION = "ad_impression";
    public const string FIREBASE_EVENT_SESSIONS_IN_DAYS = "sessionsWithinDays_Firebase";
    public const string FIREBASE_EVENT_PLAYED_ON_DAYS = "playedOnDays_Firebase";
    public const string FIREBASE_EVENT_ROLLINGRETENTION = "rollingRetention_Firebase";

    public static string[] TabWithGameCustomEventNames { get; } = [FIREBASE_EVENT_NEW_USER];

    public static string[] TabWithRevenueCustomEventNames { get; } = [FIREBASE_EVENT_AD_IMPRESSION];

    public static string[] TabWithTimeCustomEventNames { get; } =
        [FIREBASE_EVENT_SESSIONS_IN_DAYS, FIREBASE_EVENT_PLAYED_ON_DAYS, FIREBASE_EVENT_ROLLINGRETENTION];

    private static bool IsReady => CrashlyticsInit.Instance.IsServiceInitialized;

    public static List<PlatformParameter> ConvertToParameteresTab(Parameters gameAttrDict) =>
        [.. gameAttrDict.Select(entry => new PlatformParameter(entry.Key, TextOf(entry.Value)))];

    public static bool WasSessionsWithinDaysSent() => Prefs.GetInt(FIREBASE_EVENT_SESSIONS_IN_DAYS) != 0;

    public static bool WasPlayedOnDaysSent() => Prefs.GetInt(FIREBASE_EVENT_PLAYED_ON_DAYS) != 0;

    public static bool WasRollingRetentionSent() => Prefs.GetInt(FIREBASE_EVENT_ROLLINGRETENTION) != 0;

    public static void LogSessionsWithinDays(bool isEnabledDebugLog) => LogRetention(
        FIREBASE_EVENT_SESSIONS_IN_DAYS, "sessionsWithinDays", RetentionTexts.SessionsWithinDays, isEnabledDebugLog);

    public static void LogPlayedOnDays(bool isEnabledDebugLog)
    {
        WriteDebugLine(isEnabledDebugLog, nameof(LogPlayedOnDays));
        LogRetention(FIREBASE_EVENT_PLAYED_ON_DAYS, "playedOnDays", RetentionTexts.PlayedOnDays, isEnabledDebugLog);
    }

    public static void LogRollingRetention(bool isEnabledDebugLog)
    {
        WriteDebugLine(isEnabledDebugLog, nameof(LogRollingRetention));
        LogRetention(FIREBASE_EVENT_ROLLINGRETENTION, "rollingRetention", RetentionTexts.RollingRetention, isEnabledDebugLog);
    }

    public static void LogFirebaseNewUser(bool isEnabledDebugLog)
    {
        WriteDebugLine(isEnabledDebugLog, nameof(LogFirebaseNewUser));
        LogDescription(FIREBASE_EVENT_NEW_USER, "new user open the game");
    }

    public static void TryToLogMinutesPlayedOncePerGame(int playTimeAll, bool isEnabledDebugLog)
    {
        foreach (var timeEvent in FirebaseTimeEvent.All.DueOncePerGame(playTimeAll))
            LogMinutesPlayedOnce(timeEvent, oncePerGame: true, isEnabledDebugLog);
    }

    public static void TryToLogMinutesPlayedOncePerSession(bool firstSession, int playCurrentTimeSession, bool isEnabledDebugLog)
    {
        foreach (var timeEvent in FirebaseTimeEvent.All.DueOncePerSession(firstSession, playCurrentTimeSession))
            LogMinutesPlayedOnce(timeEvent, oncePerGame: false, isEnabledDebugLog);
    }

    public static void LogMinutesPlayedOnce(AnalyticsTimeEvent timeEvent, bool oncePerGame, bool isEnabledDebugLog)
    {
        WriteDebugLine(isEnabledDebugLog, $"LogMinutesPlayedOnce: {timeEvent.eventName}");
        timeEvent.LogOnce(oncePerGame);
    }

    public static void LogAdImpression(string eventName, List<PlatformParameter> parameters, bool isEnabledDebugLog)
    {
        if (IsReady)
            Platform.Analytics?.LogEvent(eventName, parameters);
        else
            Log.Warning($"{LOG_TAG}: LogAdImpression: {eventName} can't be sent! IsServiceInitialized: False");
    }

    public static void LogAdImpression(string eventName, Parameters dict, bool isEnabledDebugLog)
    {
        var data = string.Concat(dict.Select(entry => $"{entry.Key}: {TextOf(entry.Value)}, "));
        WriteDebugLine(isEnabledDebugLog, $"LogAdImpression: event: {eventName}, impressionData: {data}");
        LogAdImpression(eventName, ConvertToParameteresTab(dict), isEnabledDebugLog);
    }

    public static void TestFirebaseEventsName()
    {
        foreach (var names in (string[][])[TabWithGameCustomEventNames, TabWithRevenueCustomEventNames, TabWithTimeCustomEventNames])
            AnalyticsValidator.ValidateFirebaseCustomEventsNames(names);
    }

    /// <summary>How every service gets a value as text.</summary>
    internal static string TextOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    /// <summary>An event whose one parameter is named as it reads. Answers whether the platform was ready for it.</summary>
    internal static bool LogDescription(string eventName, string description)
    {
        if (!IsReady)
            return false;
        Platform.Analytics?.LogEvent(eventName, [new PlatformParameter(description, description)]);
        return true;
    }

    /// <summary>Once since the game was installed. What finds the platform not ready stays due.</summary>
    private static void LogRetention(string eventName, string kind, string description, bool isEnabledDebugLog)
    {
        if (Prefs.GetInt(eventName) != 0)
            return;
        WriteDebugLine(isEnabledDebugLog, $"Sending firebase {kind}");
        if (LogDescription(eventName, description))
            Prefs.SetInt(eventName, 1);
    }

    private static void WriteDebugLine(bool isEnabledDebugLog, string text)
    {
        if (isEnabledDebugLog)
            Log.Write($"{LOG_TAG}: {text}");
    }
}
