/*
 * Places the ad banner as the orientation controller wishes and keeps the frame around it in step.
 * UpdateBannerPosition reads the wished place, then sends either an alignment or, when
 * PrefsManager reports the tall resolution, a corner calculated by CornerOf. Both ways end in a
 * BannoxBinding call that is made only once the ad manager is initialised. The position and debug
 * methods first pass through StartIfNeeded, because StartMethods sets the divisor that the exact
 * position uses.
 */
using System.Globalization;
using System.Numerics;
using static Duvanto.BannoxBinding;
using Place = Duvanto.OrientationControllerScript.BannerPlacement;

namespace Duvanto;

/// <summary>Turns the layout's wish for the banner into an edge of the screen, or into exact pixels on a tall one.</summary>
public sealed class BannoxBannerCalcScript : Component
{
    private static readonly SingleInstance<BannoxBannerCalcScript> registered = new();

    /// <summary>Frames the banner.</summary>
    public BannerBorderScript? bannerBorderScript;

    public DebugDisplayerScript? displayerScript;
    public bool showAllDebugLogs;

    private bool startMethodsCalled;

    public static BannoxBannerCalcScript? Instance => registered.Value;

    private static bool IsScreenHorizontal => Screen.Width > Screen.Height;

    protected override void OnCreated()
    {
        if (registered.Take(this))
            WriteLog("BannoxBannerCalcScript registered.");
    }

    public void StartMethods()
    {
        // Must be set before UpdateDebugDisplays below, which calls StartIfNeeded itself; with the
        // flag still false the two would call each other without end.
        startMethodsCalled = true;
        WriteLog("BannoxBannerCalcScript.StartMethods called!");
        // SetExactPosition divides by this value; at 1 the calculated pixels go out unscaled.
        PrefsManager.Instance.phoneScreenMultiplier = 1;
        UpdateDebugDisplays();
    }

    /// <summary>Puts the banner where the layout wants it; without a layout, to the middle of the lower edge.</summary>
    public void UpdateBannerPosition(string bannerId)
    {
        StartIfNeeded();
        var layout = OrientationControllerScript.Instance;
        var place = layout?.bannerPlacement ?? Place.BOT_CENTER;
        WriteLog($"BannoxBannerCalcScript.UpdateBannerPosition called with banner placement = {place}");
        if (PrefsManager.Instance.IsIphoneXRes())
        {
            UpdateDebugDisplays();
            SetExactPosition(bannerId, place);
        }
        else
        {
            UpdateBannerPosition(bannerId, AlignmentFor(place));
        }
        if (bannerBorderScript.OrNone() is { } border)
        {
            // The cast carries over the number, not the name, so both BannerPlacement enums must
            // number their places alike.
            border.currBannerPlace = (BannerBorderScript.BannerPlacement)place;
            border.UpdateParams();
        }
    }

    /// <summary>
    /// Takes the edge from the caller, so neither the layout's wish nor the tall screen's exact
    /// position is consulted, and the frame is left as it was.
    /// </summary>
    public void UpdateBannerPosition(string bannerId, BannerAlignment chosenAlignment)
    {
        StartIfNeeded();
        SetBannerAlignment(bannerId, chosenAlignment);
    }

    public void LegacyUpdateBannerPosition(string bannerId) => UpdateBannerPosition(bannerId);

    public void SetBannerAlignment(string bannerId, BannerAlignment bannerAlignment)
    {
        StartIfNeeded();
        // Before the ad manager is initialised the request is dropped, not queued, so the position
        // has to be asked for again afterwards.
        if (BannoxManager.Instance is { } ads && ads.IsInitialized())
            SetPlacementAlignment(bannerId, bannerAlignment);
    }

    public void UpdateDebugDisplays()
    {
        StartIfNeeded();
        if (displayerScript.OrNone() is not { } displayer)
            return;
        displayer.DisplayValue("DPI", Text(Screen.Dpi));
        displayer.DisplayValue("CurRes", $"{Screen.Width}:{Screen.Height}");
        displayer.DisplayValue("Size", $"{Screen.Width}:{Screen.Height}");
        displayer.DisplayValue("Scale", Text(GetScale()));
        displayer.DisplayValue("NatScale", Text(GetNativeScale()));

        static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// BOT_CENTER has no line of its own and reaches BottomCenter through the last case, as does an
    /// unlisted value.
    /// </summary>
    private static BannerAlignment AlignmentFor(Place place) => place switch
    {
        Place.BOT_RIGHT => BannerAlignment.BottomRight,
        Place.BOT_LEFT => BannerAlignment.BottomLeft,
        Place.TOP_CENTER => BannerAlignment.TopCenter,
        Place.TOP_RIGHT => BannerAlignment.TopRight,
        Place.TOP_LEFT => BannerAlignment.TopLeft,
        _ => BannerAlignment.BottomCenter,
    };

    private static void SetExactPosition(string bannerId, Place place)
    {
        if (BannoxManager.Instance is not { } ads || !ads.IsInitialized())
            return;
        var corner = CornerOf(place) / PrefsManager.Instance.phoneScreenMultiplier;
        SetPlacementPosition(bannerId, (int)corner.X, (int)corner.Y);
    }

    /// <summary>Its upper left corner in pixels, y counted downwards.</summary>
    private static Vector2 CornerOf(Place place)
    {
        var banner = PrefsManager.Instance;
        var offset = IsScreenHorizontal ? banner.bannerPixelHorizPos : banner.bannerPixelPos;
        var side = IsScreenHorizontal ? banner.bannerPixelHorizSideExtra : banner.bannerPixelSideExtra;
        var size = banner.bannerPixelSize;
        // On a 1080 by 2340 screen with size 960 by 150, offset (0, 100) and side (20, 10), middle
        // is 0 + 540 - 480 = 60, right is 1080 - 20 - 960 = 100 and bottom is 2340 - 150 - 100 =
        // 2090. The corner places move a further side.Y away from their edge, so BOT_RIGHT gives
        // (100, 2080) and TOP_RIGHT (100, 110).
        var (middle, right) = (offset.X + Screen.Width / 2f - size.X / 2, Screen.Width - side.X - size.X);
        var bottom = Screen.Height - size.Y - offset.Y;
        return place switch
        {
            Place.BOT_CENTER => new Vector2(middle, bottom),
            Place.BOT_RIGHT => new Vector2(right, bottom - side.Y),
            Place.BOT_LEFT => new Vector2(side.X, bottom - side.Y),
            Place.TOP_CENTER => new Vector2(middle, offset.Y),
            Place.TOP_RIGHT => new Vector2(right, offset.Y + side.Y),
            Place.TOP_LEFT => new Vector2(side.X, offset.Y + side.Y),
            _ => Vector2.Zero,
        };
    }

    private void StartIfNeeded()
    {
        if (!startMethodsCalled)
            StartMethods();
    }

    private void WriteLog(string text)
    {
        if (showAllDebugLogs)
            Log.Write(text);
    }
}
