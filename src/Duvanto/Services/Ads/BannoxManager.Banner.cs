/*
 * Shows, hides and places the one banner, whose name is Banner_ID. The field bannerIsShown pairs
 * each adding with one removal, and automatic reloading runs only between the two. Positions are
 * worked out by BannoxBannerCalcScript, which gets the banner's size and margins by way of
 * PrefsManager from CalculateCustomBannerParams. When the screen changes, the position is set at
 * once and once more after a delay.
 */
using System.Collections;
using System.Numerics;

namespace Duvanto;

/// <summary>The banner at the edge of the screen.</summary>
public sealed partial class BannoxManager
{
    /// <summary>Height to width from which a screen has room for it.</summary>
    public const float SCREEN_RATIO_BANNOX_AVAILABLE_BANNER = 1.5f;

    /// <summary>
    /// Does nothing before the SDK is initialized or while the banner is shown, so repeated calls
    /// don't add it twice.
    /// </summary>
    public void AddBannerPlacementToView()
    {
        if (!initialized || bannerIsShown)
            return;
        Debug("AddBannerPlacementToView");
        BannoxBinding.AddPlacementToView(Banner_ID);
        bannerIsShown = true;
        BannoxBinding.StartPlacementAutoReload(Banner_ID);
    }

    /// <summary>
    /// Undoes AddBannerPlacementToView in reverse order: reloading stops before the placement
    /// leaves the view.
    /// </summary>
    public void RemoveBannerPlacementFromView()
    {
        if (!initialized || !bannerIsShown)
            return;
        Debug("RemoveBannerPlacementFromView");
        bannerIsShown = false;
        BannoxBinding.StopPlacementAutoReload(Banner_ID);
        BannoxBinding.RemovePlacementFromView(Banner_ID);
    }

    /// <summary>Puts it where the layout wants it.</summary>
    public void UpdateBannerPosition()
    {
        if (!IsReady("UpdateBannerPosition:"))
            return;
        Debug("UpdateBannerPosition");
        // Without a layout component nothing is moved and no warning is written. Whether the
        // banner is shown isn't asked, so a hidden one can be placed too.
        BannoxBannerCalcScript.Instance?.UpdateBannerPosition(Banner_ID);
    }

    public void UpdateBannerPosition(BannoxBinding.BannerAlignment chosenAlignment)
    {
        if (!IsReady($"UpdateBannerPosition: chosenAlignment: {chosenAlignment}."))
            return;
        Debug("UpdateBannerPosition: {0}", chosenAlignment);
        BannoxBannerCalcScript.Instance?.UpdateBannerPosition(Banner_ID, chosenAlignment);
    }

    public void SetBannerAlignment(BannoxBinding.BannerAlignment bannerAlignment)
    {
        if (!IsReady("SetBannerAlignment:"))
            return;
        Debug("SetBannerAlignment");
        BannoxBannerCalcScript.Instance?.SetBannerAlignment(Banner_ID, bannerAlignment);
    }

    // For the layout engine's events.
    public void OnOrientationChange()
    {
        Debug("OnOrientationChange");
        UpdateBannerTwice();
    }

    public void OnOrientationEnable() => UpdateBannerTwice();

    public void OnOrientationNewScene() => UpdateBannerTwice();

    public IEnumerator DelayedUpdateBannerPosition(float delayValue)
    {
        // A delay of zero or less skips the wait, and the position is set in the routine's first
        // step.
        if (delayValue > 0)
            yield return Wait.Seconds(delayValue);
        UpdateBannerPosition();
    }

    public bool IsBannerAvailableForScreenRatio()
    {
        // The cast keeps the fraction: 1920 by 1080 gives 1.78 and passes, while whole numbers
        // would give 1 and fail. The same screen held sideways gives 0.56 and has no room.
        var ratio = (float)Screen.Height / Screen.Width;
        var isAvailable = ratio >= SCREEN_RATIO_BANNOX_AVAILABLE_BANNER;
        Debug(
            "IsBannerAvailableForScreenRatio: {0}. ScreenWidth: {1}, ScreenHeight: {2}, Ratio: {3}",
            isAvailable, Screen.Width, Screen.Height, ratio);
        return isAvailable;
    }

    /// <summary>Tells the layout how large the banner is, and how far tall screens hold it from their rounded corners.</summary>
    public void CalculateCustomBannerParams(float sizeBanner_x, float sizeBanner_y)
    {
        // On a tall screen the margins are (0, 100), (0, 60) and (130, 0); on others they are all
        // zero. offsetSideExtra is zero on both.
        var isTall = PrefsManager.Instance.IsIphoneXRes();
        var offset = new Vector2(0, isTall ? 100 : 0);
        var offsetHorizontal = new Vector2(0, isTall ? 60 : 0);
        var offsetSideExtra = Vector2.Zero;
        var offsetHorizontalSideExtra = new Vector2(isTall ? 130 : 0, 0);
        Debug(
            "CalculateCustomBannerParams: \nBanner size: {0} x {1} y, \noffset: {2} x {3} y, \noffsetHorizontal: {4} x {5} y, \n"
            + "offsetSideExtra: {6} x {7} y, \noffsetHorizontalSideExtra: {8} x {9} y, \nextraOffsetSize: 0 x 0 y ",
            sizeBanner_x, sizeBanner_y, offset.X, offset.Y, offsetHorizontal.X, offsetHorizontal.Y,
            offsetSideExtra.X, offsetSideExtra.Y, offsetHorizontalSideExtra.X, offsetHorizontalSideExtra.Y);
        PrefsManager.Instance.InitBannerSize(
            new Vector2(sizeBanner_x, sizeBanner_y), offset, offsetHorizontal, offsetSideExtra, offsetHorizontalSideExtra);
    }

    /// <summary>At once, and again when the screen has come to rest.</summary>
    private void UpdateBannerTwice()
    {
        UpdateBannerPosition();
        // Each change starts its own routine and stops no earlier one, so two quick changes lead
        // to two delayed updates.
        StartRoutine(DelayedUpdateBannerPosition(bannerUpdateAfterOrientationDelay));
    }
}
