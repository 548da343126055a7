namespace Duvanto;

/// <summary>
/// The app's door to services of the phone: pages, the support mail, the volume, the store. What Android does not answer, nobody does.
/// </summary>
public sealed class PlatformHelper : Component
{
    private static readonly SingleInstance<PlatformHelper> registered = new();
    private static readonly Logger logger = new(typeof(PlatformHelper));

    public static PlatformHelper? instance => registered.Value;

    public static PlatformHelper? Instance => registered.Value;

    /// <summary>A template until the start, then the live helper.</summary>
    public AndroidPlatformHelper? AndroidPlatformHelper;

    public iOSPlatformHelper? iOSPlatformHelper;

    /// <summary>The game's name in the support mail.</summary>
    public string appName = "Duvanto";

    private AndroidPlatformHelper? Android => Device.Platform == DevicePlatform.Android ? AndroidPlatformHelper.OrNone() : null;

    protected override void OnCreated() => registered.Take(this);

    protected override void OnStart() =>
        AndroidPlatformHelper = AndroidPlatformHelper.Instance ?? AndroidPlatformHelper.OrNone()?.Object.Copy().Get<AndroidPlatformHelper>();

    public bool isAmazonVersion()
    {
        var isAmazon = Device.Identifier.Contains("amazon", StringComparison.OrdinalIgnoreCase);
        logger.Debug(isAmazon ? "PlatformHelper isAmazonVersion: amazon true" : "PlatformHelper isAmazonVersion: amazon false");
        return isAmazon;
    }

    public void LoadMoreGamesSite()
    {
        logger.Debug("LoadMoreGamesSite");
        if (isAmazonVersion())
            LoadMoreGamesSiteAmazon();
        else
            LoadMoreGamesSiteGooglePlay();
    }

    public void LoadMoreGamesSiteGooglePlay()
    {
        logger.Debug("LoadMoreGamesSiteGooglePlay");
        Android?.LoadMoreGamesSiteGooglePlay();
    }

    public void LoadMoreGamesSiteAmazon() => Android?.LoadMoreGamesSiteAmazon();

    public void LoadMoreGamesSiteiTunes() { }

    public void LoadRateThisGameSite()
    {
        if (Android is not { } android)
            return;
        if (isAmazonVersion())
            android.LoadMoreGamesSiteAmazon();
        else
            android.LoadRateThisGameSite();
    }

    public void LoadCorvaneSite() => Android?.LoadCorvaneSite();

    public void LoadCorvaneFacebookSite() => Android?.LoadCorvaneFacebookSite();

    public void LoadDirodUdeSite() => Android?.LoadDirodUdeSite();

    public void OpenFacebook() => Android?.OpenFacebook();

    /// <summary>The support mail's texts in the language of the game.</summary>
    public string GetMailFileName() =>
        $"mail_lang/{LanguageManager.Instance?.GetCountryCode(SystemLanguage.Unknown) ?? "en"}_strings_mail.xml";

    public void OpenMailbox() =>
        Android?.OpenMailbox(BannoxManager.Instance?.GetFullBannoxVersion() ?? "unknown", appName, GetMailFileName());

    public string GetAppVersion() => Device.Version;

    public string GetStoreName()
    {
        logger.Debug("GetStoreName");
        if (Device.Platform != DevicePlatform.Android)
            return "Store";
        return isAmazonVersion() ? "Amazon Store" : "Play Store";
    }

    /// <summary>-1 when it is not known.</summary>
    public int GetPhoneVolume()
    {
        logger.Debug("GetPhoneVolume");
        return Android?.GetPhoneVolume() ?? -1;
    }

    public bool PhoneVolumeIsEnabled() => GetPhoneVolume() > 0;

    /// <summary>No platform has kept any.</summary>
    public int GetPreviousStats(string statsKey)
    {
        logger.Debug("GetPreviousStats: {0}", statsKey);
        return 0;
    }
}
