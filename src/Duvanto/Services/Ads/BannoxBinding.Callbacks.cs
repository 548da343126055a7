/*
 * Receives the ad SDK's answers as text, logs them, converts them where needed and passes them to
 * what the game has connected in Wires. Deliver invokes a delegate, didCountImpression first finds
 * its action by placement name, and the Count overloads find a statistics listener the same way.
 * The properties at the top connect most delegates; Init sets the report receiver, while
 * SetImpressionAction and CreatePlacement enter the actions and listeners. An answer that nobody
 * listens for ends in the log without an error.
 */
namespace Duvanto;

/// <summary>What the ad SDK answers. It calls these operations by their names, with a text.</summary>
public sealed partial class BannoxBinding
{
    /// <summary>
    /// Returns a reference to the field in Wires, so a caller can assign with = or add a receiver
    /// with += through the property. Plain assignment replaces the receivers already there. The
    /// properties below work alike.
    /// </summary>
    public static ref Action<string>? OnHaveAdDelegate => ref Wires.HaveAd;

    public static ref Action<string>? OnHaveAdOnMultiSizeBannerDelegate => ref Wires.HaveAdOnMultiSizeBanner;

    public static ref Action<string>? OnNoAdDelegate => ref Wires.NoAd;

    public static ref Action<string>? OnPauseForAdDelegate => ref Wires.PauseForAd;

    public static ref Action<string>? OnResumeAfterAdDelegate => ref Wires.ResumeAfterAd;

    public static ref Action<string>? OnShowingEmptyDelegate => ref Wires.ShowingEmpty;

    public static ref Action<BannoxIncentiveData>? OnUserEarnedIncentiveDelegate => ref Wires.UserEarnedIncentive;

    public static ref Action<bool>? OnObtainedAdRulesDelegate => ref Wires.ObtainedAdRules;

    public static ref Action? OnManagedConsentNeedsUserInterfaceDelegate => ref Wires.ConsentNeedsUserInterface;

    public static ref Action<ManagedConsentState>? OnManagedConsentCMPFinishedDelegate => ref Wires.ConsentFinished;

    public static ref Action<string>? OnManagedConsentCMPFailedToLoadDelegate => ref Wires.ConsentFailedToLoad;

    public static ref Action<string>? OnManagedConsentCMPFailedToShowDelegate => ref Wires.ConsentFailedToShow;

    public void OnHaveAd(string placementName) =>
        Deliver($"OnHaveAd placementName: {placementName}", Wires.HaveAd, placementName);

    public void OnHaveAdOnMultiSizeBanner(string placementName) =>
        Deliver($"OnHaveAdOnMultiSizeBanner placementName: {placementName}", Wires.HaveAdOnMultiSizeBanner, placementName);

    public void OnNoAd(string placementName) =>
        Deliver($"OnNoAd placementName: {placementName}", Wires.NoAd, placementName);

    public void OnPauseForAd(string placementName) =>
        Deliver($"OnPauseForAd placementName: {placementName}", Wires.PauseForAd, placementName);

    public void OnResumeAfterAd(string placementName) =>
        Deliver($"OnResumeAfterAd placementName: {placementName}", Wires.ResumeAfterAd, placementName);

    public void OnShowingEmpty(string placementName) =>
        Deliver($"OnShowingEmpty placementName: {placementName}", Wires.ShowingEmpty, placementName);

    public void OnUserEarnedIncentive(string json)
    {
        // Logged before the conversion, so the raw text is on record even if Json.Read fails. The
        // conversion runs whether or not a receiver is connected.
        Log($"OnUserEarnedIncentive event: {json}");
        Deliver(Wires.UserEarnedIncentive, Json.Read<BannoxIncentiveData>(json));
    }

    /// <summary>
    /// Only the exact text "true" gives true; "True" or "1" gives false.
    /// </summary>
    public void OnObtainedAdRules(string fromTheServer) =>
        Deliver($"OnObtainedAdRules fromTheServer: {fromTheServer}", Wires.ObtainedAdRules, fromTheServer == "true");

    /// <summary>
    /// This callback has no value, so the parameterless delegate is wrapped to ignore the text
    /// passed along. The wrapper is made only when there are receivers; otherwise Deliver would see
    /// a delegate, log a call and run into the null inside it.
    /// </summary>
    public void OnManagedConsentNeedsUserInterface() => Deliver(
        "OnManagedConsentNeedsUserInterface",
        Wires.ConsentNeedsUserInterface is { } receivers ? _ => receivers() : null, "");

    /// <summary>
    /// The match is exact and case-sensitive, so "obtained" or a new state name becomes Unknown
    /// instead of failing.
    /// </summary>
    public void OnManagedConsentCMPFinished(string state) => Deliver(
        $"OnManagedConsentCMPFinished state: {state}",
        Wires.ConsentFinished,
        state switch
        {
            "Withheld" => ManagedConsentState.Withheld,
            "Custom" => ManagedConsentState.Custom,
            "Obtained" => ManagedConsentState.Obtained,
            _ => ManagedConsentState.Unknown,
        });

    public void OnManagedConsentCMPFailedToLoad(string error) =>
        Deliver($"OnManagedConsentCMPFailedToLoad error: {error}", Wires.ConsentFailedToLoad, error);

    public void OnManagedConsentCMPFailedToShow(string error) =>
        Deliver($"OnManagedConsentCMPFailedToShow error: {error}", Wires.ConsentFailedToShow, error);

    public void onReportsSent(string report) =>
        Deliver($"onReportsSent report: {report}", Wires.ReportsSent, report);

    /// <summary>Impressions of a placement without an action go unheard.</summary>
    public void didCountImpression(string jsonData)
    {
        Log($"didCountImpression jsonData: {jsonData}");
        var it = Json.Read<BannoxImpressionData>(jsonData);
        if (!Wires.ImpressionActions.TryGetValue(it.PlacementName, out var action))
            return;
        // The network arrives as a number and is cast without a check: 1 becomes ADMOB, while a
        // number the enum does not list stays a nameless value and raises no exception.
        Deliver(action, new BannoxImpression(
            it.PlacementName, it.BannerSize, it.MediationTypeName, it.MediationType, it.AdNetworkName, it.NetworkKey,
            (AdNetwork)it.AdNetwork, it.Price, it.CurrencyCode, it.Precision));
    }

    /// <summary>
    /// The SDK sends the bare placement name here, while countedRequest and those after it get JSON
    /// that also holds the network. The lambda's parameter count decides which Count overload is
    /// taken.
    /// </summary>
    public void countedAdSpace(string placementName) =>
        Count($"countedAdSpace placementName: {placementName}", placementName, listener => listener.CountedAdSpace());

    public void countedMediationCycle(string placementName) =>
        Count($"countedMediationCycle placementName: {placementName}", placementName, listener => listener.CountedMediationCycle());

    public void countedRequest(string jsonData) =>
        Count(nameof(countedRequest), jsonData, (listener, network) => listener.CountedRequest(network));

    public void countedResponse(string jsonData) =>
        Count(nameof(countedResponse), jsonData, (listener, network) => listener.CountedResponse(network));

    public void countedImpression(string jsonData) =>
        Count(nameof(countedImpression), jsonData, (listener, network) => listener.CountedImpression(network));

    public void countedVimpression(string jsonData) =>
        Count(nameof(countedVimpression), jsonData, (listener, network) => listener.CountedVimpression(network));

    public void countedNimpression(string jsonData) =>
        Count(nameof(countedNimpression), jsonData, (listener, network) => listener.CountedNimpression(network));

    public void countedDirectDealImpression(string jsonData) =>
        Count(nameof(countedDirectDealImpression), jsonData, (listener, network) => listener.CountedDirectDealImpression(network));

    public void countedClick(string jsonData) =>
        Count(nameof(countedClick), jsonData, (listener, network) => listener.CountedClick(network));

    /// <summary>
    /// Reads placement and network from the JSON, then binds the network into a one-parameter
    /// action so that the shared lookup can call it. With placement "main" and network 9,
    /// countedClick ends in CountedClick(DFP) on the listener entered for "main".
    /// </summary>
    private static void Count(string callback, string jsonData, Action<IBannoxStatisticsListener, AdNetwork> count)
    {
        Log($"{callback} jsonData: {jsonData}");
        var it = Json.Read<BannoxStatisticsData>(jsonData);
        Count(it.PlacementName, listener => count(listener, (AdNetwork)it.AdNetwork));
    }

    private static void Count(string line, string placementName, Action<IBannoxStatisticsListener> count)
    {
        Log(line);
        Count(placementName, count);
    }

    /// <summary>
    /// A placement can be created without a listener, so a missing entry is passed over quietly;
    /// the second log line appears only when a listener was found.
    /// </summary>
    private static void Count(string placementName, Action<IBannoxStatisticsListener> count)
    {
        if (!Wires.StatisticsListeners.TryGetValue(placementName, out var listener))
            return;
        Log("Calling StatisticsListener's method.");
        count(listener);
    }

    private static void Deliver<T>(string line, Action<T>? receivers, T value)
    {
        Log(line);
        Deliver(receivers, value);
    }

    /// <summary>
    /// Receivers run before this method returns, and an exception from one of them skips those
    /// behind it and passes on to the caller.
    /// </summary>
    private static void Deliver<T>(Action<T>? receivers, T value)
    {
        Log(receivers is null ? "Not calling delegate. Delegate is null." : "Calling delegate.");
        receivers?.Invoke(value);
    }
}
