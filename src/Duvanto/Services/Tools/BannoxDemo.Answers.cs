using static Duvanto.BannoxBinding;

namespace Duvanto;

/// <summary>What the SDK answers, one line for each.</summary>
public sealed partial class BannoxDemo
{
    public void OnHaveAd(string placementName) => Log.Write($"onHaveAd event: {placementName}");

    public void OnHaveAdOnMultiSizeBanner(string placementName) => Log.Write($"onHaveAdOnMultiSizeBanner event: {placementName}");

    public void OnNoAd(string placementName) => Log.Write($"onNoAd event: {placementName}");

    public void OnPauseForAd(string placementName) => Log.Write($"onPauseForAd event: {placementName}");

    public void OnResumeAfterAd(string placementName) => Log.Write($"onResumeAfterAd event: {placementName}");

    public void OnShowingEmpty(string placementName) => Log.Write($"onShowingEmpty event: {placementName}");

    public void OnUserEarnedIncentive(BannoxIncentiveData incentiveData) => Log.Write($"onUserEarnedIncentive event: {incentiveData}");

    public void OnObtainedAdRules(bool fromTheServer) => Log.Write($"onObtainedAdRules event: {fromTheServer}");

    public void OnManagedConsentNeedsUserInterface()
    {
        Log.Write("onManagedConsentNeedsUserInterface");
        ShowConsentDialogIfNeeded();
    }

    public void OnManagedConsentCMPFinished(ManagedConsentState state) => Log.Write($"onManagedConsentCMPFinished state: {state}");

    public void OnManagedConsentCMPFailedToLoad(string error) => Log.Write($"onManagedConsentCMPFailedToLoad error: {error}");

    public void OnManagedConsentCMPFailedToShow(string error) => Log.Write($"onManagedConsentCMPFailedToShow error: {error}");

    private void RegisterBannoxDelegates()
    {
        OnHaveAdDelegate += OnHaveAd;
        OnHaveAdOnMultiSizeBannerDelegate += OnHaveAdOnMultiSizeBanner;
        OnNoAdDelegate += OnNoAd;
        OnPauseForAdDelegate += OnPauseForAd;
        OnResumeAfterAdDelegate += OnResumeAfterAd;
        OnShowingEmptyDelegate += OnShowingEmpty;
        OnUserEarnedIncentiveDelegate += OnUserEarnedIncentive;
        OnObtainedAdRulesDelegate += OnObtainedAdRules;
        OnManagedConsentNeedsUserInterfaceDelegate += OnManagedConsentNeedsUserInterface;
        OnManagedConsentCMPFinishedDelegate += OnManagedConsentCMPFinished;
        OnManagedConsentCMPFailedToLoadDelegate += OnManagedConsentCMPFailedToLoad;
        OnManagedConsentCMPFailedToShowDelegate += OnManagedConsentCMPFailedToShow;
    }

    public sealed class StatisticsListener(string placementName) : IBannoxStatisticsListener
    {
        public readonly string placementName = placementName;

        public void CountedAdSpace() => Write(nameof(CountedAdSpace));

        public void CountedRequest(AdNetwork network) => Write(nameof(CountedRequest), network);

        public void CountedResponse(AdNetwork network) => Write(nameof(CountedResponse), network);

        public void CountedImpression(AdNetwork network) => Write(nameof(CountedImpression), network);

        public void CountedVimpression(AdNetwork network) => Write(nameof(CountedVimpression), network);

        public void CountedNimpression(AdNetwork network) => Write(nameof(CountedNimpression), network);

        public void CountedDirectDealImpression(AdNetwork network) => Write(nameof(CountedDirectDealImpression), network);

        public void CountedClick(AdNetwork network) => Write(nameof(CountedClick), network);

        public void CountedMediationCycle() => Write(nameof(CountedMediationCycle));

        public void CountedMediationCycle(AdNetwork adNetwork) => Write(nameof(CountedMediationCycle), adNetwork);

        private void Write(string count, AdNetwork? network = null) => Log.Write(
            $"[StatisticsListener] {count} placementName:{placementName}{(network is { } it ? $" adNetwork: {it}" : "")}");
    }
}
