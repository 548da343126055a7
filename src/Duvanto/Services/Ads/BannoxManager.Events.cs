/*
 * Turns messages from BannoxBinding into events of the manager, so that screens can subscribe here
 * and leave the binding alone. RegisterBannoxDelegates attaches the handlers during InitBannox;
 * from then on a message runs its handler, which writes a debug line and raises the matching event
 * on the same call. The consent messages are attached here as well, but their handlers also change
 * the manager's state.
 */
namespace Duvanto;

/// <summary>Passes on what the ad SDK tells.</summary>
public sealed partial class BannoxManager
{
    /// <summary>
    /// The manager subscribes to this one itself in OnStart and answers it by showing the dialog,
    /// so other subscribers share it with that handler.
    /// </summary>
    public event Action? OnManagedConsentNeedsUserInterfaceEvent;

    public event Action? OnManagedConsentCompletionEvent;

    /// <summary>The consent dialog has been answered or closed.</summary>
    public event Action<BannoxBinding.ManagedConsentState>? OnManagedConsentCMPFinishedEvent;

    public event Action<string>? OnManagedConsentCMPFailedToLoadEvent;

    public event Action<string>? OnManagedConsentCMPFailedToShowEvent;

    // These come with the name of the placement.
    public event Action<string>? OnHaveAdEvent;

    public event Action<string>? OnHaveAdOnMultiSizeBannerEvent;

    public event Action<string>? OnNoAdEvent;

    public event Action<string>? OnPauseForAdEvent;

    public event Action<string>? OnResumeAfterAdEvent;

    public event Action<string>? OnShowingEmptyEvent;

    public event Action<bool>? OnObtainedAdRulesEvent;

    /// <summary>
    /// Raised by OnUserEarnedIncentive; the names differ, but it is the same message.
    /// </summary>
    public event Action<BannoxIncentiveData>? OnRewardedAdSucceedEvent;

    public void OnHaveAd(string placementName)
    {
        Debug("OnHaveAd event: {0}", placementName);
        OnHaveAdEvent?.Invoke(placementName);
    }

    public void OnHaveAdOnMultiSizeBanner(string placementName)
    {
        Debug("OnHaveAdOnMultiSizeBanner event: {0}", placementName);
        OnHaveAdOnMultiSizeBannerEvent?.Invoke(placementName);
    }

    public void OnNoAd(string placementName)
    {
        Debug("OnNoAd event: {0}", placementName);
        OnNoAdEvent?.Invoke(placementName);
    }

    public void OnPauseForAd(string placementName)
    {
        Debug("OnPauseForAd event: {0}", placementName);
        OnPauseForAdEvent?.Invoke(placementName);
    }

    public void OnResumeAfterAd(string placementName)
    {
        Debug("OnResumeAfterAd event: {0}", placementName);
        OnResumeAfterAdEvent?.Invoke(placementName);
    }

    public void OnShowingEmpty(string placementName)
    {
        Debug("OnShowingEmpty event: {0}", placementName);
        OnShowingEmptyEvent?.Invoke(placementName);
    }

    public void OnObtainedAdRules(bool fromTheServer)
    {
        Debug("OnObtainedAdRules event: {0}", fromTheServer);
        OnObtainedAdRulesEvent?.Invoke(fromTheServer);
    }

    public void OnUserEarnedIncentive(BannoxIncentiveData incentiveData)
    {
        // The data is turned into text only when debuggerEnabled is set, because Debug formats its
        // values after that check.
        Debug("OnUserEarnedIncentive event: {0}", incentiveData);
        OnRewardedAdSucceedEvent?.Invoke(incentiveData);
    }

    /// <summary>
    /// Must run once for each manager: attaching a handler twice would raise every event twice.
    /// InitBannox sees to this by returning early when initialized is set, and ReInitConfig doesn't
    /// come through here.
    /// </summary>
    private void RegisterBannoxDelegates()
    {
        Debug("RegisterBannoxDelegates");
        // Adding with += keeps handlers that others have attached.
        BannoxBinding.OnHaveAdDelegate += OnHaveAd;
        BannoxBinding.OnHaveAdOnMultiSizeBannerDelegate += OnHaveAdOnMultiSizeBanner;
        BannoxBinding.OnNoAdDelegate += OnNoAd;
        BannoxBinding.OnPauseForAdDelegate += OnPauseForAd;
        BannoxBinding.OnResumeAfterAdDelegate += OnResumeAfterAd;
        BannoxBinding.OnShowingEmptyDelegate += OnShowingEmpty;
        BannoxBinding.OnObtainedAdRulesDelegate += OnObtainedAdRules;
        BannoxBinding.OnUserEarnedIncentiveDelegate += OnUserEarnedIncentive;
        BannoxBinding.OnManagedConsentNeedsUserInterfaceDelegate += OnManagedConsentNeedsUserInterface;
        BannoxBinding.OnManagedConsentCMPFinishedDelegate += OnManagedConsentCMPFinished;
        BannoxBinding.OnManagedConsentCMPFailedToLoadDelegate += OnManagedConsentCMPFailedToLoad;
        BannoxBinding.OnManagedConsentCMPFailedToShowDelegate += OnManagedConsentCMPFailedToShow;
    }
}
