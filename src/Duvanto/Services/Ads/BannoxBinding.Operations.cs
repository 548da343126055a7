/*
 * Forwards the game's ad requests to the SDK by method name. Tell sends an order, Ask also brings
 * back an answer, and both are given a log line first. Init has to come before the rest, since it
 * names the object that receives the answers. Listeners and impression actions are entered in
 * Wires, where the callbacks look them up by placement name. The SDK's method names are plain text
 * and the arguments loose values, so the compiler does not notice a wrong name or order.
 */
using System.Globalization;
using System.Numerics;

namespace Duvanto;

/// <summary>What the game asks of the ad SDK.</summary>
public sealed partial class BannoxBinding
{
    private const string CSVSeparator = ";";
    private const string NewLine = "\n";

    /// <summary>Starts the SDK. From then on its answers go to the registered component's object, so there must be one.</summary>
    public static void Init(BannoxConfiguration configuration)
    {
        // Read first: without a registered component this throws before anything is changed or
        // sent.
        var objectName = Instance!.Object.Name;
        // Connected before bannoxInit is called, so a report that arrives early already finds its
        // receiver. A later Init replaces it.
        Wires.ReportsSent = configuration.OnReportsSentDelegate;
        var json = Json.Write(configuration);
        Tell($"Init objectName: {objectName} configuration: {json}", "bannoxInit", objectName, json);
    }

    /// <summary>
    /// Sends only the JSON; the report receiver stays the one that Init took.
    /// </summary>
    public static void ReconfigureUsingConfiguration(BannoxConfiguration configuration)
    {
        var json = Json.Write(configuration);
        Tell($"ReconfigureUsingConfiguration configuration: {json}", "bannoxReconfigureUsingConfiguration", json);
    }

    public static string GetVersion() => Ask("GetVersion", "unknown", "bannoxGetVersion");

    public static string GetDebugInfo() => Ask("GetDebugInfo", "unknown", "bannoxGetDebugInfo");

    public static void SetDebugEnabled() => Tell("SetDebugEnabled", "bannoxSetDebugEnabled");

    public static void SetDebugShakeEnabled(bool enabled) =>
        Tell($"SetDebugShakeEnabled enabled: {enabled}", "bannoxSetDebugShakeEnabled", enabled);

    /// <summary>A second listener for one placement is an error.</summary>
    public static Vector2 CreatePlacement(string placementName, PlacementSize placementSize, IBannoxStatisticsListener statisticsListener)
    {
        // Entered before the SDK creates the placement, so counts reported during creation reach
        // the listener. When Add throws for a name already entered, the SDK is not asked.
        Wires.StatisticsListeners.Add(placementName, statisticsListener);
        return CreatePlacement(placementName, placementSize);
    }

    /// <summary>Gives the placement's size in pixels, or none when there is no proper answer.</summary>
    public static Vector2 CreatePlacement(string placementName, PlacementSize placementSize)
    {
        try
        {
            // An answer of "320x53" splits into "320" and "53" and becomes (320, 53). The text
            // "0x0" gives the same zero size as the catch below, so the caller cannot tell the two
            // apart.
            var size = Ask(
                $"CreatePlacement placementName:{placementName} placementSize: {placementSize}",
                "0x0", "bannoxCreatePlacement", placementName, (int)placementSize).Split('x');
            // A text without an x has no second part, and "53.5" is not an int; both throw and end
            // in the catch, which logs and returns zero. The invariant culture keeps the device's
            // language out of the reading.
            return new Vector2(int.Parse(size[0], CultureInfo.InvariantCulture), int.Parse(size[1], CultureInfo.InvariantCulture));
        }
        catch (Exception failure)
        {
            Engine.Log.Failure(failure, "CreatePlacement");
            return Vector2.Zero;
        }
    }

    public static void CreateAppOpenAdPlacement(string placementName) =>
        Tell($"CreateAppOpenAdPlacement placementName:{placementName}", "bannoxCreateAppOpenAdPlacement", placementName);

    public static void AddPlacementToView(string placementName) =>
        Tell($"AddPlacementToView placementName:{placementName}", "bannoxAddPlacementToView", placementName);

    public static void RemovePlacementFromView(string placementName) =>
        Tell($"RemovePlacementFromView placementName:{placementName}", "bannoxRemovePlacementFromView", placementName);

    public static void StartPlacementAutoReload(string placementName) =>
        Tell($"StartPlacementAutoReload placementName:{placementName}", "bannoxStartPlacementAutoReload", placementName);

    public static void StartPlacementAutoReloadWithSeconds(string placementName, int seconds) => Tell(
        $"StartPlacementAutoReloadWithSeconds placementName:{placementName} seconds: {seconds}",
        "bannoxStartPlacementAutoReloadWithSeconds", placementName, seconds);

    public static void StopPlacementAutoReload(string placementName) =>
        Tell($"StopPlacementAutoReload placementName:{placementName}", "bannoxStopPlacementAutoReload", placementName);

    public static bool ReloadPlacement(string placementName) =>
        Ask($"ReloadPlacement placementName:{placementName}", false, "bannoxReloadPlacement", placementName);

    public static bool ReloadPlacementForced(string placementName, bool forced) => Ask(
        $"ReloadPlacementForced placementName:{placementName} forced: {forced}", false, "bannoxReloadPlacementForced", placementName, forced);

    public static bool HasAdForPlacement(string placementName) =>
        Ask($"HasAdForPlacement placementName:{placementName}", false, "bannoxHasAdForPlacement", placementName);

    public static bool IsFrequencyCapReachedForPlacement(string placementName) => Ask(
        $"IsFrequencyCapReachedForPlacement placementName:{placementName}", false, "bannoxIsFrequencyCapReachedForPlacement", placementName);

    /// <summary>Answers whether there was an advertisement to show.</summary>
    public static bool ShowPlacement(string placementName) =>
        Ask($"ShowPlacement placementName:{placementName}", false, "bannoxShowPlacement", placementName);

    /// <summary>Called for every impression of that placement. A second action for one placement is an error.</summary>
    public static void SetImpressionAction(string placementName, Action<BannoxImpression> action)
    {
        // Entered before the SDK is told to report, so didCountImpression finds the action for the
        // very first impression. A repeated name throws here, and the SDK is not called again.
        Wires.ImpressionActions.Add(placementName, action);
        Tell($"SetImpressionAction placementName: {placementName}", "bannoxSetImpressionListener", placementName);
    }

    public static bool ShowConsentDialogIfNeeded() => Ask("ShowConsentDialogIfNeeded", false, "bannoxShowConsentDialogIfNeeded");

    public static void EditConsent() => Tell("EditConsentDialog", "bannoxEditConsentDialog");

    public static void ReloadConsent() => Tell("ReloadConsent", "bannoxReloadConsent");

    public static bool IsConsentOptIn() => Ask("IsConsentOptIn", false, "bannoxIsConsentOptIn");

    /// <summary>
    /// The network crosses as its AdNetwork number while the log line shows its name: DFP is logged
    /// as DFP and sent as 9.
    /// </summary>
    public static bool IsNetworkEnabled(AdNetwork network) =>
        Ask($"IsNetworkEnabled network: {network}", false, "bannoxIsNetworkEnable", (int)network);

    public static void SetNetworkEnabled(AdNetwork network, bool enabled) =>
        Tell($"SetNetworkEnabled network: {network} enabled: {enabled}", "bannoxSetNetworkEnabled", (int)network, enabled);

    public static void SetIsChildDirected(bool enabled) =>
        Tell($"SetIsChildDirected enabled: {enabled}", "bannoxSetIsChildDirected", enabled);

    public static void MuteVideoAds(bool mute) => Tell($"MuteVideoAds mute: {mute}", "bannoxMuteVideoAds", mute);

    public static void SetPublisherProvidedId(string providerId) =>
        Tell($"SetPublisherProvidedId providerId: {providerId}", "bannoxSetPublisherProvidedId", providerId);

    public static void AddAdNetworkForKeywordTargeting(AdNetwork network) =>
        Tell($"AddAdNetworkForKeywordTargeting network: {network}", "bannoxAddAdNetworkForKeywordTargeting", (int)network);

    public static void RemoveAdNetworkForKeywordTargeting(AdNetwork network) =>
        Tell($"RemoveAdNetworkForKeywordTargeting network: {network}", "bannoxRemoveAdNetworkForKeywordTargeting", (int)network);

    /// <summary>
    /// The log gets the flat string from Text, the SDK gets the map from ToJava. The dictionary
    /// must not be null, since Text would throw before anything is sent.
    /// </summary>
    public static void SetTargetingInfo(Dictionary<string, List<string>> info) =>
        Tell($"SetTargetingInfo info: {Text(info)}", "bannoxSetTargetingInfo", ToJava(info));

    /// <summary>
    /// Shares its SDK method name with the overload above; the extra first argument tells the two
    /// apart.
    /// </summary>
    public static void SetTargetingInfo(string placementName, Dictionary<string, List<string>> info) => Tell(
        $"SetTargetingInfo placementName:{placementName} info: {Text(info)}", "bannoxSetTargetingInfo", placementName, ToJava(info));

    public static void SetContentTargetingUrl(string url) =>
        Tell($"SetContentTargetingUrl url: {url}", "bannoxSetContentTargetingUrl", url);

    public static void SetContentTargetingUrl(string placementName, string url) =>
        Tell($"SetContentTargetingUrl placementName:{placementName} url: {url}", "bannoxSetContentTargetingUrl", placementName, url);

    // What follows has no counterpart on this platform.
    public static float GetScale()
    {
        // The result is a fixed 0, which BannoxBannerCalcScript shows in its debug display; it is
        // no factor to multiply or divide by.
        Log("GetScale");
        return 0;
    }

    public static float GetNativeScale()
    {
        Log("GetNativeScale");
        return 0;
    }

    /// <summary>
    /// Writes one line per key: "sport" with the values "ball" and "net" gives "sport;ball;net" and
    /// a line break. Separators inside a value are not escaped, so the text suits reading, not
    /// splitting back.
    /// </summary>
    private static string Text(Dictionary<string, List<string>> info) =>
        string.Concat(info.Select(entry => $"{entry.Key}{CSVSeparator}{string.Join(CSVSeparator, entry.Value)}{NewLine}"));

    /// <summary>A hash map of linked lists, which is what the SDK reads.</summary>
    private static object? ToJava(Dictionary<string, List<string>> info)
    {
        using var map = Java.New("java.util.HashMap");
        foreach (var (key, values) in info)
        {
            // A new list for each key; one shared list would also carry the values of earlier
            // keys.
            using var list = Java.New("java.util.LinkedList");
            foreach (var value in values)
                list.Call("add", value);
            map.Call("put", key, list);
        }
        return map.Target;
    }
}
