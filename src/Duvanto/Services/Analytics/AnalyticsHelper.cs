using Parameters = System.Collections.Generic.OrderedDictionary<string, object>;

namespace Duvanto;

/// <summary>
/// Tells what players do to the services that count it: the analytics platform, the attribution service, and the engine's own one if the
/// scene wants that. There is none without a phone, and then nothing is told.
/// </summary>
public sealed partial class AnalyticsHelper : Component
{
    public const string LOG_TAG = nameof(AnalyticsHelper);

    private static readonly SingleInstance<AnalyticsHelper> registered = new();
    private static readonly Logger logger = new(typeof(AnalyticsHelper));

    /// <summary>Chattier log lines, and made-up impressions after each real one.</summary>
    public bool isEnabledDebugLog;

    public bool sendLogsToVelmarAnalytics;

    /// <summary>What asked for a new match.</summary>
    public enum GameStartRequest
    {
        BUTTON_MAIN_MENU = 0,
        BUTTON_IN_GAME = 1,
        BUTTON_SUMMARY = 2,
        QUILLO_CREATE = 3,
        QUILLO_JOIN = 4,
        BUTTON_TUTORIAL = 5,
    }

    /// <summary>How the game was shared.</summary>
    public enum SocialType
    {
        INVITE_MAIL = 0,
        INVITE_FACEBOOK = 1,
        SHARE_FACEBOOK = 2,
        TWITTER = 3,
        INSTAGRAM = 4,
        WHATSAPP = 5,
        IMESSAGE = 6,
        TELEGRAM = 7,
        LINE = 8,
    }

    /// <summary>The one that there is, or none.</summary>
    public static AnalyticsHelper? instance => registered.Value;

    /// <summary>Makes one when there is none.</summary>
    public static AnalyticsHelper Instance => registered.Demand(typeof(AnalyticsHelper).FullName!);

    protected override void OnCreated()
    {
        if (!registered.Take(this))
            return;
        LoadSessionPrefsValues();
        ApplySessionStart();
        BannoxManager.OnBannerImpression += LogAdImpression;
        BannoxManager.OnMainInterstitialImpression += LogAdImpression;
        BannoxManager.OnStartInterstitialImpression += LogAdImpression;
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SaveSessionPrefsValues();
    }

    protected override void OnQuit() => SaveSessionPrefsValues();

    protected override void OnDestroyed()
    {
        BannoxManager.OnBannerImpression -= LogAdImpression;
        BannoxManager.OnMainInterstitialImpression -= LogAdImpression;
        BannoxManager.OnStartInterstitialImpression -= LogAdImpression;
    }

    /// <summary>The one way out. The platform gets nothing before it is ready, and nothing is repeated.</summary>
    public void LogCustomEvent(string eventName, Parameters gameAttrDict, bool sendLogsToFirebase, bool sendLogsToAppsflyer)
    {
        if (isEnabledDebugLog)
        {
            logger.Debug(
                "LogCustomEvent: eventName: {0}, sendLogsToVelmarAnalytics: {1}, sendLogsToFirebase: {2}, sendLogsToAppsflyer: {3}",
                eventName, sendLogsToVelmarAnalytics, sendLogsToFirebase, sendLogsToAppsflyer);
        }
        if (sendLogsToVelmarAnalytics && Platform.EngineAnalytics?.CustomEvent(eventName, gameAttrDict) is var result and not AnalyticsResult.Ok)
            logger.Warning("Sending {0} event failed. result: {1}", eventName, result);
        if (CrashlyticsInit.Instance.IsServiceInitialized && sendLogsToFirebase)
            Platform.Analytics?.LogEvent(eventName, FirebaseAnalyticsHelper.ConvertToParameteresTab(gameAttrDict));
        if (sendLogsToAppsflyer)
            AppsFlyerManager.Instance.LogAppsFlyerRichEvent(eventName, gameAttrDict);
    }

    private void Tell(string eventName, Parameters parameters, bool alsoToAttribution = false) =>
        LogCustomEvent(eventName, parameters, sendLogsToFirebase: true, alsoToAttribution);

    private static string YesNo(bool flag) => flag ? "Yes" : "No";
}
