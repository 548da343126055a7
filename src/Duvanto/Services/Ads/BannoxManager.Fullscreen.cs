/*
 * Shows and reloads interstitials and rewarded advertisements, and reports impressions of all
 * placements, the banner included. Public operations first ask IsReady, which warns and refuses
 * before InitBannox has run; those that show something also need a phone. The enabled flags decide
 * which interstitials take part. Impressions go from the action set for each placement to static
 * subscriber lists, which exist apart from any manager.
 */
namespace Duvanto;

/// <summary>Advertisements that fill the screen, and what is seen of all. Whether there is one is the ad SDK's business, when to ask the caller's.</summary>
public sealed partial class BannoxManager
{
    private static readonly PerRun<Impressions> impressions = new(() => new Impressions());

    /// <summary>
    /// Returned by reference so that callers can add and remove handlers with += and -=, though the
    /// field itself lives in the Impressions object.
    /// </summary>
    public static ref Action<BannoxImpression>? OnBannerImpression => ref impressions.Value!.Banner;

    public static ref Action<BannoxImpression>? OnMainInterstitialImpression => ref impressions.Value!.Main;

    public static ref Action<BannoxImpression>? OnStartInterstitialImpression => ref impressions.Value!.Start;

    public static ref Action<BannoxImpression>? OnRewardedAdImpression => ref impressions.Value!.Rewarded;

    /// <summary>The result of the last try to show the advertisement of the start.</summary>
    public bool PromoWasShown { get; set; }

    /// <summary>How often it was tried.</summary>
    public int PromoCounter { get; set; }

    /// <summary>The one after a match. Answers whether it was shown.</summary>
    public bool ShowMainInterstitial()
    {
        if (!IsReady("ShowMainInterstitial."))
            return false;
        Debug("ShowMainInterstitial: {0}.", mainInterstitialEnabled);
        // A disabled interstitial answers false without asking the SDK.
        return mainInterstitialEnabled && ShowInterstitial(Interstitial_Main_ID);
    }

    /// <summary>Answers whether it was shown.</summary>
    public bool ShowStartInterstitial()
    {
        if (!IsReady("ShowStartInterstitial."))
            return false;
        Debug("ShowStartInterstitial: {0}.", startInterstitialEnabled);
        return startInterstitialEnabled && ShowInterstitial(Interstitial_Start_Id);
    }

    /// <summary>Tries twice.</summary>
    public bool ShowPromoOrInterstitialPlacement(string placementName)
    {
        if (!IsReady($"ShowPromoOrInterstitialPlacement: {placementName}.") || !IsOnPhone)
            return false;
        // A success ends the method, so the placement isn't shown twice in a row. After a failure
        // the second answer goes straight to the caller, and PromoWasShown keeps the first.
        PromoWasShown = ShowInterstitial(placementName);
        if (!PromoWasShown)
            return ShowInterstitial(placementName);
        Debug("ShowPromoOrInterstitialPlacement: {0}. BannoxPromo was shown.", placementName);
        return true;
    }

    /// <summary>
    /// Takes any placement name and doesn't compare it with the two interstitials, unlike the
    /// methods for automatic reloading.
    /// </summary>
    public void ReloadInterstitial(string interstitialId)
    {
        if (!IsReady($"ReloadInterstitial: {interstitialId}."))
            return;
        Debug("ReloadInterstitial: {0}.", interstitialId);
        BannoxBinding.ReloadPlacement(interstitialId);
    }

    /// <summary>Answers whether the name is one of an interstitial that is in use.</summary>
    public bool EnableInterstitialAutoReloadingIfNeeded(string placementName) =>
        IsReady($"EnableInterstitialAutoReloadingIfNeeded: False for placement: {placementName}.")
        && ForInterstitial(placementName, BannoxBinding.StartPlacementAutoReload);

    public bool DisableInterstitialAutoReloadingIfNeeded(string placementName) =>
        IsReady($"DisableInterstitialAutoReloadingIfNeeded: False for placement: {placementName}.")
        && ForInterstitial(placementName, BannoxBinding.StopPlacementAutoReload);

    /// <summary>The reward comes later, with <see cref="OnRewardedAdSucceedEvent"/>.</summary>
    public bool ShowRewardedAd()
    {
        if (!IsReady($"ShowRewardedAd: {Rewarded_Ad_Id}.") || !IsOnPhone)
            return false;
        Debug("ShowRewardedAd: {0}.", Rewarded_Ad_Id);
        return BannoxBinding.ShowPlacement(Rewarded_Ad_Id);
    }

    public void ReloadRewardedAd()
    {
        if (!IsReady($"ReloadRewardedAd: {Rewarded_Ad_Id}."))
            return;
        Debug("ReloadRewardedAd: {0}.", Rewarded_Ad_Id);
        BannoxBinding.ReloadPlacement(Rewarded_Ad_Id);
    }

    public void EnableRewardedAdAutoReloading() => SetRewardedAdAutoReloading(true);

    public void DisableRewardedAdAutoReloading() => SetRewardedAdAutoReloading(false);

    /// <summary>
    /// Doesn't look at rewardedInterstitialEnabled, so a caller that cares must check it first, as
    /// InitAdsPlacements does.
    /// </summary>
    private void SetRewardedAdAutoReloading(bool isEnabled)
    {
        if (!IsReady($"EnableRewardedAdAutoReloading: isEnabled: {isEnabled}, placement: {Rewarded_Ad_Id}.") || !IsOnPhone)
            return;
        if (isEnabled)
            BannoxBinding.StartPlacementAutoReload(Rewarded_Ad_Id);
        else
            BannoxBinding.StopPlacementAutoReload(Rewarded_Ad_Id);
    }

    private bool ShowInterstitial(string placementName)
    {
        if (!IsReady($"ShowInterstitial: {placementName}.") || !IsOnPhone)
            return false;
        Debug("ShowInterstitial: {0}.", placementName);
        return BannoxBinding.ShowPlacement(placementName);
    }

    /// <summary>
    /// Runs the operation only if the name belongs to an interstitial that is enabled, on a phone.
    /// With only main enabled, its name gives true and one call, while the start's name gives false
    /// and none. If both placements share a name and are enabled, the operation runs twice.
    /// </summary>
    private bool ForInterstitial(string placementName, Action<string> operation)
    {
        var isMain = IsOnPhone && mainInterstitialEnabled && placementName == Interstitial_Main_ID;
        var isStart = IsOnPhone && startInterstitialEnabled && placementName == Interstitial_Start_Id;
        if (isMain)
            operation(Interstitial_Main_ID);
        if (isStart)
            operation(Interstitial_Start_Id);
        return isMain || isStart;
    }

    /// <summary>
    /// Gives each placement in use its own action. Disabled ones get none, matching
    /// CreatePlacements, which doesn't create them either.
    /// </summary>
    private void SetPlacementImpressions()
    {
        // The lambda reads the subscriber list when an impression arrives, not now, so handlers
        // added later are called too. With no subscriber the impression is only logged.
        Set(Banner_ID, true, "banner", it => OnBannerImpression?.Invoke(it));
        Set(Interstitial_Main_ID, mainInterstitialEnabled, "interstitial_Main", it => OnMainInterstitialImpression?.Invoke(it));
        Set(Interstitial_Start_Id, startInterstitialEnabled, "interstitial_Start", it => OnStartInterstitialImpression?.Invoke(it));
        Set(Rewarded_Ad_Id, rewardedInterstitialEnabled, "_rewarded_Ad_Id", it => OnRewardedAdImpression?.Invoke(it));

        static void Set(string placementName, bool isWanted, string kind, Action<BannoxImpression> raise)
        {
            if (!isWanted)
                return;
            BannoxBinding.SetImpressionAction(placementName, impression =>
            {
                Log.Write($"{LOG_TAG}: ImpressionAction {kind} impression: {impression}, network: {impression.AdNetwork}");
                raise(impression);
            });
        }
    }

    /// <summary>Who hears of what was seen; an instance isn't needed for that.</summary>
    private sealed class Impressions
    {
        public Action<BannoxImpression>? Banner;
        public Action<BannoxImpression>? Main;
        public Action<BannoxImpression>? Start;
        public Action<BannoxImpression>? Rewarded;
    }
}
