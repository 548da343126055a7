namespace Duvanto;

/// <summary>Calls the native Java helper. Without it, or on another platform, nothing happens.</summary>
public sealed class AndroidPlatformHelper : Component
{
    public const string HelperClass = "com.dirodude.velmarmarlohelper.PlatformHelper";

    private static readonly SingleInstance<AndroidPlatformHelper> registered = new();
    private static readonly Logger logger = new(typeof(AndroidPlatformHelper));

    // Obtained once and shared.
    private static readonly PerRun<JavaHandle> _plugin = new();

    public static AndroidPlatformHelper? Instance => registered.Value;

    private static JavaHandle? Plugin => Device.Platform == DevicePlatform.Android ? _plugin.Value : null;

    protected override void OnCreated() => registered.Take(this);

    protected override void OnStart()
    {
        if (Device.Platform != DevicePlatform.Android || _plugin.Value is not null)
            return;
        using var helper = Java.Class(HelperClass);
        _plugin.Value = helper.Call<JavaHandle>("instance");
    }

    public void LoadSite(string url) => Plugin?.Call("loadSite", url);

    public void LoadMoreGamesSiteGooglePlay()
    {
        logger.Debug("LoadMoreGamesSite");
        LoadSite(PlatformLinks.Current.MORE_GAMES_SITE_GP);
    }

    public void LoadMoreGamesSiteAmazon() => LoadSite(PlatformLinks.Current.MORE_GAMES_SITE_GP_AMAZON);

    public void LoadRateThisGameSite() => LoadSite(PlatformLinks.Current.RTG_SITE_GP);

    public void LoadCorvaneSite() => LoadSite(PlatformLinks.Current.CORVANE_SITE);

    public void LoadCorvaneFacebookSite() => LoadSite(PlatformLinks.Current.CORVANE_FB_SITE);

    public void LoadDirodUdeSite() => LoadSite(PlatformLinks.Current.MARLO_SITE);

    public void OpenFacebook() => Plugin?.Call("openCorvaneFacebook");

    public void OpenMailbox(string bnxVersion, string appName, string mailFileName) =>
        Plugin?.Call("openMailbox", mailFileName, bnxVersion, PlatformLinks.Current.ANDROID_MAIL_ADRESS, appName);

    /// <summary>-1 when it is not known.</summary>
    public int GetPhoneVolume() => Plugin?.Call<int>("getCurrentVolumeInfo") ?? -1;

    /// <summary>Nothing was kept.</summary>
    public int GetPreviousStats(string statsKey)
    {
        const int prevStatsValue = 0;
        if (Device.Platform == DevicePlatform.Android)
            Log.Write($"AndroidPlatformHelper: GetPreviousStats: statsKey: {statsKey}, prevStatsValue: {prevStatsValue}");
        return prevStatsValue;
    }
}
