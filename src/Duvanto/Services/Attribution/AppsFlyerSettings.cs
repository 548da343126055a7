namespace Duvanto;

/// <summary>How this build is known to the attribution service.</summary>
public sealed class AppsFlyerSettings
{
    public const string ASSET_NAME = "AppsFlyer/AppsFlyerSettings";

    /// <summary>The developer's key. It belongs into no log.</summary>
    public string APPS_FLYER_DEV_KEY = "";
}
