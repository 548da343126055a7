using System.Globalization;

namespace Duvanto;

/// <summary>The attribution service's own events: who comes back, who plays long, and what advertisements earn.</summary>
public static partial class AppsflyerAnalyticsHelper
{
    public const string LOG_TAG = nameof(AppsflyerAnalyticsHelper);
    public const string APPSFLYER_EVENT_SESSIONS_IN_DAYS = "sessionsWithinDays_AF";
    public const string APPSFLYER_EVENT_PLAYED_ON_DAYS = "playedOnDays_AF";
    public const string APPSFLYER_EVENT_ROLLINGRETENTION = "rollingRetention_AF";
    public const string TEST_APPSFLYER_EVENT = "TestAppsFlyerEvent";

    private static readonly Logger logger = new(typeof(AppsflyerAnalyticsHelper));

    public static string[] TabWithGameCustomEventNames { get; } =
    [
        APPSFLYER_EVENT_WIN_ONE_ONLINE_GAME, APPSFLYER_EVENT_WIN_THREE_ONLINE_GAME, APPSFLYER_EVENT_WIN_ONE_OFFLINE_GAME,
        APPSFLYER_EVENT_WIN_THREE_OFFLINE_GAME, APPSFLYER_EVENT_CONQUER_THREE_FROM_FOUR_CORNERS, APPSFLYER_EVENT_CONQUER_ALL_FOUR_CORNERS,
        APPSFLYER_EVENT_WIN_AGAINST_HIGHEST_DIFFICULTY, APPSFLYER_ONLINE_WINS, APPSFLYER_OFFLINE_WINS,
    ];

    public static string[] TabWithTimeCustomEventNames { get; } =
        [APPSFLYER_EVENT_SESSIONS_IN_DAYS, APPSFLYER_EVENT_PLAYED_ON_DAYS, APPSFLYER_EVENT_ROLLINGRETENTION];

    public static string[] TabWithTestCustomEventNames { get; } = [TEST_APPSFLYER_EVENT];

    public static bool WasSessionsWithinDaysSent() => Prefs.GetInt(APPSFLYER_EVENT_SESSIONS_IN_DAYS) != 0;

    public static bool WasPlayedOnDaysSent() => Prefs.GetInt(APPSFLYER_EVENT_PLAYED_ON_DAYS) != 0;

    public static bool WasRollingRetentionSent() => Prefs.GetInt(APPSFLYER_EVENT_ROLLINGRETENTION) != 0;

    public static void LogSessionsWithinDays(bool isEnabledDebugLog) => LogRetention(
        APPSFLYER_EVENT_SESSIONS_IN_DAYS, "sessionsWithinDays", RetentionTexts.SessionsWithinDays, isEnabledDebugLog);

    public static void LogPlayedOnDays(bool isEnabledDebugLog)
    {
        WriteDebugLine(isEnabledDebugLog, nameof(LogPlayedOnDays));
        LogRetention(APPSFLYER_EVENT_PLAYED_ON_DAYS, "playedOnDays", RetentionTexts.PlayedOnDays, isEnabledDebugLog);
    }

    public static void LogRollingRetention(bool isEnabledDebugLog)
    {
        WriteDebugLine(isEnabledDebugLog, nameof(LogRollingRetention));
        LogRetention(APPSFLYER_EVENT_ROLLINGRETENTION, "rollingRetention", RetentionTexts.RollingRetention, isEnabledDebugLog);
    }

    public static void TryToLogMinutesPlayedOncePerGame(int playTimeAll, bool isEnabledDebugLog)
    {
        foreach (var timeEvent in AppsFlyerTimeEvent.All.DueOncePerGame(playTimeAll))
            LogMinutesPlayedOnce(timeEvent, oncePerGame: true, isEnabledDebugLog);
    }

    public static void TryToLogMinutesPlayedOncePerSession(bool firstSession, int playCurrentTimeSession, bool isEnabledDebugLog)
    {
        foreach (var timeEvent in AppsFlyerTimeEvent.All.DueOncePerSession(firstSession, playCurrentTimeSession))
            LogMinutesPlayedOnce(timeEvent, oncePerGame: false, isEnabledDebugLog);
    }

    public static void LogMinutesPlayedOnce(AnalyticsTimeEvent timeEvent, bool oncePerGame, bool isEnabledDebugLog)
    {
        WriteDebugLine(isEnabledDebugLog, $"LogMinutesPlayedOnce: {timeEvent.eventName}");
        timeEvent.LogOnce(oncePerGame);
    }

    /// <summary>The impression's price is that of a thousand.</summary>
    public static void LogAdRevenue(BannoxImpression? impression)
    {
        if (impression is null || BannoxManager.Instance is null)
        {
            Log.Warning($"{LOG_TAG}: LogAdRevenue can't be sent!");
            return;
        }
        const string currency = "EUR";
        var (network, revenue) = (impression.AdNetwork.ToString(), impression.Price / 1000);
        OrderedDictionary<string, string> additional = new()
        {
            ["ad_unit"] = impression.NetworkKey,
            ["ad_type"] = AnalyticsHelper.FormatOf(impression),
            ["placement"] = impression.PlacementName,
            ["mediation_type"] = impression.MediationType,
            ["mediation_type_name"] = impression.MediationTypeName,
            ["monetization_network_name"] = impression.AdNetworkName,
        };
        Log.Write($"{LOG_TAG}: LogAdRevenue: monetization_network: {network}, mediation_network: {MediationNetwork.CustomMediation}, "
            + $"event_revenue: {revenue.ToString("G15", CultureInfo.InvariantCulture)}, event_revenue_currency: {currency}, "
            + string.Join(", ", additional.Select(entry => $"{entry.Key}: {entry.Value}")));
        Platform.AdRevenue?.Log(network, MediationNetwork.CustomMediation, revenue, currency, additional);
    }

    public static void LogAppsFlyerRichEvent(string eventName, IReadOnlyDictionary<string, object> values) => LogAppsFlyerRichEvent(
        eventName,
        new OrderedDictionary<string, string>(values.Select(entry => KeyValuePair.Create(entry.Key, FirebaseAnalyticsHelper.TextOf(entry.Value)))));

    public static void LogAppsFlyerRichEvent(string eventName, IReadOnlyDictionary<string, string> values) =>
        Platform.Attribution?.SendEvent(eventName, values);

    public static void LogTestDebugCustomEvent() => LogAppsFlyerRichEvent(
        $"{TEST_APPSFLYER_EVENT}_2", new Dictionary<string, string> { ["TestKey"] = "TestValue", ["TestKey2"] = "TestValue2" });

    public static void TestAppsflyerEventsName()
    {
        foreach (var names in (string[][])[TabWithGameCustomEventNames, TabWithTimeCustomEventNames, TabWithTestCustomEventNames])
            AnalyticsValidator.ValidateAppsflyerCustomEventsNames(names);
    }

    /// <summary>Once since the game was installed.</summary>
    private static void LogRetention(string eventName, string kind, string description, bool isEnabledDebugLog)
    {
        if (Prefs.GetInt(eventName) != 0)
            return;
        WriteDebugLine(isEnabledDebugLog, $"Sending appsflyer {kind}");
        AppsFlyerManager.Instance.LogAppsFlyerRichEvent(eventName, new Dictionary<string, string> { ["Description"] = description });
        Prefs.SetInt(eventName, 1);
    }

    private static void WriteDebugLine(bool isEnabledDebugLog, string text)
    {
        if (isEnabledDebugLog)
            Log.Write($"{LOG_TAG}: {text}");
    }
}
