using System.Numerics;

namespace Duvanto;

/// <summary>A frame around the advertising banner, which the phone draws itself. Without a banner it has no size.</summary>
public sealed class BannerBorderScript : Component
{
    private static readonly PerRun<BannerBorderScript> registered = new();

    /// <summary>The nearest around it unless set.</summary>
    public Canvas? myCanvas;

    // Its own ones unless set.
    public Image? myImage;
    public SceneObject? myRTransform;

    public SceneObject? myBaseObj;

    /// <summary>How much larger than the banner it is: shares of the camera's picture, and pixels.</summary>
    public Vector2 screenPartBorder;

    public Vector2 screenTotalBorder = new(10);
    public bool showDebugLogs;

    /// <summary>Set by the advertising from the layout's place of the same value.</summary>
    public BannerPlacement currBannerPlace;

    public enum BannerPlacement { BOT_CENTER = 0, BOT_RIGHT = 1, BOT_LEFT = 2, TOP_CENTER = 3, TOP_RIGHT = 4, TOP_LEFT = 5 }

    public static BannerBorderScript? instance => registered.Value;

    protected override void OnCreated()
    {
        if (instance is not null)
            Object.Destroy();
        else
            registered.Value = this;
    }

    protected override void OnStart() => UpdateParams();

    public void OnLanguageChange(string newLangName) => UpdateParams();

    /// <summary>Puts the frame around the banner as it is now.</summary>
    public void UpdateParams()
    {
        Log.Write("BannerBorderScript UpdateParams called.");
        if ((myRTransform.OrNone() ?? Object).Rect is not { } area)
            return;
        var canvas = myCanvas = myCanvas.OrNone() ?? Object.GetAbove<Canvas>();
        myImage = myImage.OrNone() ?? Get<Image>();
        if (PrefsManager.instance is not { } banner || banner.bannerPixelSize.LengthSquared() < 1e-10f || canvas is null || !myImage.Exists())
        {
            area.SizeDelta = Vector2.Zero;
            return;
        }
        var view = Camera.Main?.PixelSize ?? Screen.Size;
        var size = banner.bannerPixelSize + view * screenPartBorder + screenTotalBorder;
        var (anchor, place) = PlaceOf(banner);
        area.Place(anchor, place / canvas.ScaleFactor, size / canvas.ScaleFactor);
        if (showDebugLogs)
        {
            Log.Write($"BannerBorderScript: part {Text(screenPartBorder)}, border {Text(screenTotalBorder)}, view {Text(view)}, "
                + $"banner {Text(banner.bannerPixelSize)} at {Text(place)}, result {Text(size)}");
        }

        static string Text(Vector2 it) => $"{it.X}/{it.Y}";
    }

    public bool IsScreenHorizontal() => Screen.Width > Screen.Height;

    public void SetBaseObjActive(bool newActive) => myBaseObj.OrNone()?.SetActive(newActive);

    /// <summary>The edge or corner that the banner keeps to, and where its centre is from there, in pixels.</summary>
    private (Vector2 Anchor, Vector2 Centre) PlaceOf(PrefsManager banner)
    {
        var (offset, side) = IsScreenHorizontal()
            ? (banner.bannerPixelHorizPos.Y, banner.bannerPixelHorizSideExtra)
            : (banner.bannerPixelPos.Y, banner.bannerPixelSideExtra);
        var (x, inward) = currBannerPlace switch
        {
            BannerPlacement.BOT_LEFT or BannerPlacement.TOP_LEFT => (0, 1),
            BannerPlacement.BOT_RIGHT or BannerPlacement.TOP_RIGHT => (1, -1),
            _ => (0.5f, 0),
        };
        var fromEdge = banner.bannerPixelSize / 2 + side * Math.Abs(inward) + new Vector2(0, offset);
        return currBannerPlace >= BannerPlacement.TOP_CENTER
            ? (new Vector2(x, 1), new Vector2(inward * fromEdge.X, -fromEdge.Y))
            : (new Vector2(x, 0), new Vector2(inward * fromEdge.X, fromEdge.Y));
    }
}
