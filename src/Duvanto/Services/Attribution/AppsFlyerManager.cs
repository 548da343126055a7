namespace Duvanto;

/// <summary>Starts the attribution service, which finds out what brought a player here, and sends it what the game tells.</summary>
public sealed class AppsFlyerManager : Component, IConversionListener
{
    public const string LOG_TAG = nameof(AppsFlyerManager);

    private static readonly SingleInstance<AppsFlyerManager> registered = new();

    public bool debugLogsEnabled;

    /// <summary>Makes one when there is none.</summary>
    public static AppsFlyerManager Instance => registered.Demand(nameof(AppsFlyerManager));

    protected override void OnCreated() => registered.Take(this);

    protected override void OnStart()
    {
        var settings = Resources.Settings<AppsFlyerSettings>(AppsFlyerSettings.ASSET_NAME) ?? new AppsFlyerSettings();
        Platform.Attribution?.SetAnonymizeUser(false);
        Platform.Attribution?.SetDebug(debugLogsEnabled);
        Platform.Attribution?.Init(settings.APPS_FLYER_DEV_KEY, null, this);
        Platform.Attribution?.Start();
        Platform.Analytics?.TokenReceived += OnTokenReceived;
        Platform.AdRevenue?.Start();
        Platform.AdRevenue?.SetDebug(debugLogsEnabled);
        BannoxManager.OnBannerImpression += LogAdRevenue;
        BannoxManager.OnMainInterstitialImpression += LogAdRevenue;
        BannoxManager.OnStartInterstitialImpression += LogAdRevenue;
    }

    protected override void OnDestroyed()
    {
        BannoxManager.OnBannerImpression -= LogAdRevenue;
        BannoxManager.OnMainInterstitialImpression -= LogAdRevenue;
        BannoxManager.OnStartInterstitialImpression -= LogAdRevenue;
    }

    public void LogAppsFlyerRichEvent(string eventName, IReadOnlyDictionary<string, object> values) =>
        AppsflyerAnalyticsHelper.LogAppsFlyerRichEvent(eventName, values);

    public void LogAppsFlyerRichEvent(string eventName, IReadOnlyDictionary<string, string> values) =>
        AppsflyerAnalyticsHelper.LogAppsFlyerRichEvent(eventName, values);

    public void LogAdRevenue(BannoxImpression? impression) => AppsflyerAnalyticsHelper.LogAdRevenue(impression);

    public void LogTestDebugEvents() => AppsflyerAnalyticsHelper.LogTestDebugCustomEvent();

    /// <summary>By this token the service notices when the game is removed from a device.</summary>
    public void OnTokenReceived(object? sender, string token) => Platform.Attribution?.UpdateUninstallToken(token);

    public void onConversionDataSuccess(string conversionData) =>
        Note(nameof(onConversionDataSuccess), "conversionData", conversionData);

    public void onConversionDataFail(string error) => Note(nameof(onConversionDataFail), "error", error);

    public void onAppOpenAttribution(string attributionData) => Note(nameof(onAppOpenAttribution), "attributionData", attributionData);

    public void onAppOpenAttributionFailure(string error) => Note(nameof(onAppOpenAttributionFailure), "error", error);

    private void Note(string callback, string kind, string text)
    {
        Platform.Attribution?.Log(callback, text);
        if (debugLogsEnabled)
            Log.Write($"{LOG_TAG}:{callback}: {kind}: {text}");
    }
}
