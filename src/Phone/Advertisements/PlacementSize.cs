using System.Numerics;

namespace Phone;

/// <summary>The kinds of places for advertisements, by the ad SDK's numbers.</summary>
internal enum PlacementSize
{
    Banner320x53 = 0,
    Banner768x90 = 1,
    Banner300x250 = 2,
    Fullscreen = 3,
    MultiSizeBanner = 6,
    Rewarded = 7,
    Banner320x50 = 8,
    BannerAuto = 10,
}

internal static class PlacementSizes
{
    /// <summary>How many units the shorter side of a phone's screen measures.</summary>
    private const float ScreenUnits = 360;

    public static bool FillsScreen(this PlacementSize size) => size is PlacementSize.Fullscreen or PlacementSize.Rewarded;

    /// <summary>In pixels of the screen.</summary>
    public static Vector2 InPixels(this PlacementSize size) => size.FillsScreen()
        ? Screen.Size
        : Vector2.Round(size.InUnits() * Math.Min(Screen.Width, Screen.Height) / ScreenUnits);

    private static Vector2 InUnits(this PlacementSize size) => size switch
    {
        PlacementSize.Banner320x53 => new Vector2(320, 53),
        PlacementSize.Banner768x90 => new Vector2(768, 90),
        PlacementSize.Banner300x250 or PlacementSize.MultiSizeBanner => new Vector2(300, 250),
        _ => new Vector2(320, 50),
    };
}
