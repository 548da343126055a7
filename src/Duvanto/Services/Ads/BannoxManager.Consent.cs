/*
 * Leads the player through consent and keeps the banner out of the dialog's way. When the SDK
 * needs the dialog, OnManagedConsentNeedsUserInterface raises an event that BannoxManager itself
 * hears; after a pause it shows the dialog and takes down a visible banner. The answer arrives in
 * OnManagedConsentCMPFinished, which brings the banner back. A stored flag remembers that the
 * first question is settled.
 */
using static Duvanto.Delayed;

namespace Duvanto;

/// <summary>The question for consent: asked by the ad SDK's own dialog, at the start and from the settings.</summary>
public sealed partial class BannoxManager
{
    private const float SecondsToConsentDialog = 2;

    /// <summary>As far as it is known here.</summary>
    public bool IsConsentDisplayed { get; private set; }

    /// <summary>
    /// Every stored number other than 0 counts as shown.
    /// </summary>
    public static bool GetFirstConsentPopUpShown() => Prefs.GetInt(PREF_FIRST_CONSENT_POPUP_SHOWN_KEY) != 0;

    public static void SetFirstConsentPopUpShown(bool newValue)
    {
        Prefs.SetInt(PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, newValue ? 1 : 0);
        Prefs.SaveSoon();
    }

    /// <summary>Lets the player change the answer.</summary>
    public void ShowConsentDialog()
    {
        Debug("ShowConsentDialog: initialized: {0}", initialized);
        if (!IsOnPhone || !initialized)
            return;
        BannoxBinding.EditConsent();
        // Set without waiting for the SDK to confirm; the finished and failed messages clear it
        // again.
        IsConsentDisplayed = true;
    }

    /// <summary>Asks who has not answered yet. Answers whether the dialog is there.</summary>
    public bool ShowConsentDialogIfNeeded()
    {
        DebugState();
        if (!IsOnPhone || !initialized)
            return false;
        IsConsentDisplayed = BannoxBinding.ShowConsentDialogIfNeeded();
        // If no dialog came up, the first question counts as settled. If one did, the flag waits
        // for OnManagedConsentCMPFinished.
        if (!IsConsentDisplayed && !GetFirstConsentPopUpShown())
            SetFirstConsentPopUpShown(true);
        DebugState();
        return IsConsentDisplayed;

        void DebugState() => Debug(
            "ShowConsentDialogIfNeeded: initialized: {0}, GetFirstConsentPopUpShown: {1}", initialized, GetFirstConsentPopUpShown());
    }

    public void OnManagedConsentNeedsUserInterface()
    {
        Debug("OnManagedConsentNeedsUserInterface, GetFirstConsentPopUpShown: {0}", GetFirstConsentPopUpShown());
        OnManagedConsentNeedsUserInterfaceEvent?.Invoke();
    }

    public void OnManagedConsentCompletion()
    {
        Debug("OnManagedConsentCompletion");
        OnManagedConsentCompletionEvent?.Invoke();
    }

    /// <summary>The banner comes with the answer, whatever the answer and the screen.</summary>
    public void OnManagedConsentCMPFinished(BannoxBinding.ManagedConsentState state)
    {
        Debug("OnManagedConsentCMPFinished: state: {0}", state);
        SetFirstConsentPopUpShown(true);
        // Cleared before the event, so subscribers already see the dialog as gone; the banner is
        // added only after they have run.
        IsConsentDisplayed = false;
        OnManagedConsentCMPFinishedEvent?.Invoke(state);
        AddBannerPlacementToView();
    }

    public void OnManagedConsentCMPFailedToLoad(string error)
    {
        Warn($"OnManagedConsentCMPFailedToLoad: error: {error}, consent reloading");
        IsConsentDisplayed = false;
        // The reload is requested before subscribers hear of the failure.
        BannoxBinding.ReloadConsent();
        OnManagedConsentCMPFailedToLoadEvent?.Invoke(error);
    }

    public void OnManagedConsentCMPFailedToShow(string error)
    {
        Warn($"OnManagedConsentCMPFailedToShow: error: {error}");
        IsConsentDisplayed = false;
        OnManagedConsentCMPFailedToShowEvent?.Invoke(error);
    }

    private void OnHandleShowConsentDialogsIfNeeded() => StartRoutine(WaitAndDoAction(SecondsToConsentDialog, () =>
    {
        Log.Write($"{LOG_TAG}: OnHandleShowConsentDialogsIfNeededImpl: starts");
        var isShown = ShowConsentDialogIfNeeded();
        Log.Write($"{LOG_TAG}: OnHandleShowConsentDialogsIfNeededImpl: {isShown}");
        // ShowConsentDialogIfNeeded must come first: the banner goes only if the dialog really
        // appeared.
        if (isShown && bannerIsShown)
            RemoveBannerPlacementFromView();
    }));
}
