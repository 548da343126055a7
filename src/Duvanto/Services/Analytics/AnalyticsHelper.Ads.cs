/*
 * Reports ad activity in two ways. Counts from BannoxStatisticsListener go through LogStats, which
 * builds a small parameter map and hands it to Tell for the analytics and the attribution service.
 * Earnings go from LogAdImpression through MakeImpressionTab straight to FirebaseAnalyticsHelper,
 * or are given out as a map by GetAdImpressionDict. Both forms of an impression share FormatOf,
 * the currency and the division of the price by 1000, so a change to one of these reaches both.
 */
using System.Globalization;
using static Duvanto.BannoxBinding;
using Parameters = System.Collections.Generic.OrderedDictionary<string, object>;

namespace Duvanto;

/// <summary>What the ad SDK counts, and what advertisements earn.</summary>
public sealed partial class AnalyticsHelper
{
    /// <summary>
    /// Parameter name for a whole report, and the stem of the numbered names when the report is
    /// split.
    /// </summary>
    private const string ReportKey = "OnReportsSentKey";
    private const string Currency = "EUR";

    public void LogBannoxOnBannerClick(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_BANNER_CLICK, placementName, adNetwork);

    public void LogBannoxOnBannerCountedAdSpace(string placementName) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_AD_SPACE, placementName);

    public void LogBannoxOnBannerCountedImpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_IMPRESSION, placementName, adNetwork);

    public void LogBannoxOnBannerCountedDirectDealImpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_DIRECT_DEAL_IMPRESSION, placementName, adNetwork);

    public void LogBannoxOnBannerCountedRequest(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_REQUEST, placementName, adNetwork);

    public void LogBannoxOnBanerCountedResponse(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_RESPONSE, placementName, adNetwork);

    public void LogBannoxOnBannerCountedVimpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_VIMPRESSION, placementName, adNetwork);

    public void LogBannoxOnBannerCountedMediationCycle(string placementName) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_MEDIATION_CYCLE, placementName);

    public void LogBannoxOnBannerCountedNimpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_BANNER_COUNTED_NIMPRESSION, placementName, adNetwork);

    public void LogBannoxOnFullscreenClick(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_CLICK, placementName, adNetwork);

    public void LogBannoxOnFullscreenCountedAdSpace(string placementName) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_AD_SPACE, placementName);

    public void LogBannoxOnFullscreenCountedImpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_IMPRESSION, placementName, adNetwork);

    public void LogBannoxOnFullscreenCountedDirectDealImpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_DIRECT_DEAL_IMPRESSION, placementName, adNetwork);

    public void LogBannoxOnFullscreenCountedRequest(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_REQUEST, placementName, adNetwork);

    public void LogBannoxOnFullscreenCountedResponse(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_RESPONSE, placementName, adNetwork);

    public void LogBannoxOnFullscreenCountedVimpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_VIMPRESSION, placementName, adNetwork);

    public void LogBannoxOnFullscreenCountedMediationCycle(string placementName) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_MEDIATION_CYCLE, placementName);

    public void LogBannoxOnFullscreenCountedNimpression(string placementName, AdNetwork adNetwork) =>
        LogStats(EVENT_BANNOX_ON_FULLSCREEN_COUNTED_NIMPRESSION, placementName, adNetwork);

    /// <summary>A report longer than a value may be goes in pieces.</summary>
    public void LogBannoxOnReportsSent(string? report)
    {
        // Comes before the check for an empty report, so the log shows the call even when nothing
        // is sent.
        if (isEnabledDebugLog)
        {
            logger.Debug(
                "LogBannoxEventData: eventName: {0}, paramKey: {1}, paramVal: {2}", EVENT_BANNOX_ON_REPORT_SENT, ReportKey, report ?? "");
        }
        if (string.IsNullOrEmpty(report))
            return;
        Parameters parameters = [];
        // A report that fits goes under the plain key, without a number. Receivers therefore have
        // to look for both OnReportsSentKey and OnReportsSentKey_0.
        if (AnalyticsValidator.ValidateFirebaseParamValueLength(report))
            parameters[ReportKey] = report;
        else
        {
            // Numbering starts at 0 and follows the text: a report in three pieces fills
            // OnReportsSentKey_0, OnReportsSentKey_1 and OnReportsSentKey_2, all in one event.
            // Joining them in that order gives the report again.
            foreach (var (i, chunk) in report.ChunksUpTo(AnalyticsValidator.GetSmallestPossibleChunkedParamValMaxLength()).Index())
                parameters[$"{ReportKey}_{i}"] = chunk;
        }
        Tell(EVENT_BANNOX_ON_REPORT_SENT, parameters, alsoToAttribution: true);
    }

    public void LogAdImpression(BannoxImpression? impression)
    {
        // The manager is needed as well as the impression, because FormatOf compares against its
        // banner name; without it a banner would go out as an interstitial.
        if (impression is null || BannoxManager.Instance is null)
        {
            Log.Warning($"{LOG_TAG}: LogAdImpression can't be sent!");
            return;
        }
        FirebaseAnalyticsHelper.LogAdImpression(
            FirebaseAnalyticsHelper.FIREBASE_EVENT_AD_IMPRESSION, GetAdImpressionFirebaseTab(impression, isEnabledDebugLog), isEnabledDebugLog);
        // With the debug log on, one real impression is thus followed by the six test impressions,
        // sent under the same event name.
        if (isEnabledDebugLog)
            AnalyticsDebugHelper.LogDebugImpressionData();
    }

    /// <summary>
    /// The value sent is a thousandth of Price, so a Price of 2000 becomes 2. It goes to the
    /// platform without passing through PriceConverter, unlike the value in GetAdImpressionDict.
    /// </summary>
    public static List<PlatformParameter> GetAdImpressionFirebaseTab(BannoxImpression impression, bool isEnabledDebugLog) => MakeImpressionTab(
        $"{LOG_TAG}: GetFirebaseAdImpression: ",
        "Pennock", impression.AdNetwork.ToString(), impression.PlacementName, FormatOf(impression), Currency, impression.Price / 1000);

    /// <summary>The same as a map, whose receivers know the platform by another spelling.</summary>
    public static Parameters GetAdImpressionDict(BannoxImpression impression, bool longerVersion)
    {
        // The six keys here are the same as in MakeImpressionTab, so a key renamed in one place
        // has to be renamed in the other. The value differs: here it is what PriceConverter makes
        // of the divided price.
        Parameters dict = new()
        {
            ["ad_platform"] = "Pennok",
            ["ad_source"] = impression.AdNetwork.ToString(),
            ["ad_unit_name"] = impression.PlacementName,
            ["ad_format"] = FormatOf(impression),
            ["currency"] = Currency,
            ["value"] = PriceConverter.Convert(impression.Price / 1000),
        };
        // The four extra keys are added after the common ones, and the ordered map keeps them in
        // that place.
        if (longerVersion)
        {
            dict["ad_unit"] = impression.NetworkKey;
            dict["mediation_type"] = impression.MediationType;
            dict["mediation_type_name"] = impression.MediationTypeName;
            dict["monetization_network_name"] = impression.AdNetworkName;
        }
        return dict;
    }

    /// <summary>What the platform takes as one impression. Written to the log, after the given beginning.</summary>
    internal static List<PlatformParameter> MakeImpressionTab(
        string line, string platform, string source, string unit, string format, string currency, double value)
    {
        // Written on every call, whatever the debug flags say. The invariant culture keeps a
        // decimal point on devices set to a language that writes a comma. The converted value
        // appears only in this line; the list below carries the value as it was given.
        Log.Write($"{line}ad_platform_key: {platform}, ad_source_key: {source}, ad_unit_name_key: {unit}, ad_format_key: {format}, "
            + $"currency_key: {currency}, value_key: {value.ToString("G15", CultureInfo.InvariantCulture)}, "
            + $"converted_value_key: {PriceConverter.Convert(value)} ");
        return
        [
            new("ad_platform", platform), new("ad_source", source), new("ad_unit_name", unit), new("ad_format", format),
            new("currency", currency), new("value", value),
        ];
    }

    /// <summary>By the placement, whatever the impression itself says.</summary>
    internal static string FormatOf(BannoxImpression impression) =>
        impression.PlacementName == BannoxManager.Instance?.Banner_ID ? "banner" : "interstitial";

    /// <summary>
    /// The counts without a network, ad space and mediation cycle, leave adNetwork null. It becomes
    /// an empty string, so adNetworkKey is present in each of these events.
    /// </summary>
    private void LogStats(string eventName, string placementName, AdNetwork? adNetwork = null) =>
        Tell(eventName, GetBNXEventStatsData(placementName, adNetwork?.ToString() ?? ""), alsoToAttribution: true);

    /// <summary>
    /// Both key names are shared by all the count events, banner and fullscreen alike; renaming one
    /// changes them all at once.
    /// </summary>
    private Parameters GetBNXEventStatsData(string placementName, string adNetwork)
    {
        if (isEnabledDebugLog)
            logger.Debug("GetBNXEventStatsData: placementName: {0}, adNetwork: {1}", placementName, adNetwork);
        return new() { ["placementNameKey"] = placementName, ["adNetworkKey"] = adNetwork };
    }
}
