namespace Duvanto;

/// <summary>What the lower edge of every screen keeps free, in canvas units.</summary>
public static class ScreenFoot
{
    private const float BannerHeight = 150;

    /// <summary>How far the advertising banner reaches up from the lower edge. Tall screens hold it above their rounded corners.</summary>
    public static float BannerTop => BannerHeight + Edge;

    /// <summary>What tall screens keep free below everything.</summary>
    public static float Edge => PrefsManager.Instance.IsIphoneXRes() ? 100 : 0;
}
