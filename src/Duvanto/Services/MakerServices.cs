namespace Duvanto;

/// <summary>
/// Builds the services that serve the game's maker: advertising, analytics, attribution, messages. The first scene calls it, and only
/// where the device has them: without them nobody waits for anything.
/// </summary>
public static class MakerServices
{
    public static bool AreThere => Platform.Analytics is not null;

    /// <summary>In the order in which they need each other.</summary>
    public static void Build()
    {
        Add<CrashlyticsInit>();
        Add<AppsFlyerManager>();
        BuildAds();
        Add<PushNotificationsController>().isPersistant = true;
    }

    /// <summary>
    /// Begins the session that the analytics count. Called by the start menu's scene, which comes after the first one: by then the
    /// platform has said whether it can be used.
    /// </summary>
    public static void BuildAnalytics() => Add<AnalyticsHelper>();

    /// <summary>Only the advertising, for a scene that tries it out.</summary>
    public static BannoxManager BuildAds()
    {
        Add<BannoxBinding>();
        Add<BannoxBannerCalcScript>().bannerBorderScript = BuildBorder();
        var ads = Add<BannoxManager>();
        ads.testMode = false;
        ads.startInterstitialEnabled = true;
        ads.IsSendingAnalyticsLogsEnabled = true;
        return ads;
    }

    /// <summary>The room that the banner takes. Nothing is to be seen of it.</summary>
    private static BannerBorderScript BuildBorder()
    {
        var it = Make.Box("BannerBorder", Make.Canvas("BannerCanvas"));
        it.Add<Image>(image => (image.Color, image.IsTouchTarget) = (Color.Clear, false));
        return it.Add<BannerBorderScript>();
    }

    private static T Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();
}
