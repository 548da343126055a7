/*
 * Turns each counting call for one placement into a debug line, an analytics event, both or
 * neither, as the two constructor flags say. Every public method hands Count the text and two ways
 * of reporting, one for banners and one for fullscreen placements. Count picks between them by a
 * field that is set once, when the listener is built. The event itself is then sent by the
 * matching method of AnalyticsHelper.
 */
using static Duvanto.BannoxBinding;
using static Duvanto.BNXDebugUtils;

namespace Duvanto;

/// <summary>Passes what the ad SDK counts for one placement on to the analytics.</summary>
public sealed class BannoxStatisticsListener(string placementName, bool debuggerEnabled, bool sendAnalyticsLogs) : IBannoxStatisticsListener
{
    public const string LOG_TAG = nameof(BannoxStatisticsListener);

    /// <summary>
    /// Compared only once, so BannoxManager.Instance must exist and know its banner before a
    /// banner's listener is built. Without a manager the left side is null, and a named placement
    /// is reported as fullscreen from then on.
    /// </summary>
    private readonly bool isBannerPlacementType = BannoxManager.Instance?.Banner_ID == placementName;

    public void CountedAdSpace() => Count(
        $"CountedAdSpace: placementName: {placementName}",
        it => it.LogBannoxOnBannerCountedAdSpace(placementName),
        it => it.LogBannoxOnFullscreenCountedAdSpace(placementName));

    public void CountedMediationCycle() => Count(
        $"CountedMediationCycle: {placementName}",
        it => it.LogBannoxOnBannerCountedMediationCycle(placementName),
        it => it.LogBannoxOnFullscreenCountedMediationCycle(placementName));

    public void CountedRequest(AdNetwork network) => Count(
        Line(nameof(CountedRequest), network),
        it => it.LogBannoxOnBannerCountedRequest(placementName, network),
        it => it.LogBannoxOnFullscreenCountedRequest(placementName, network));

    public void CountedResponse(AdNetwork network) => Count(
        Line(nameof(CountedResponse), network),
        it => it.LogBannoxOnBanerCountedResponse(placementName, network),
        it => it.LogBannoxOnFullscreenCountedResponse(placementName, network));

    public void CountedImpression(AdNetwork network) => Count(
        Line(nameof(CountedImpression), network),
        it => it.LogBannoxOnBannerCountedImpression(placementName, network),
        it => it.LogBannoxOnFullscreenCountedImpression(placementName, network));

    public void CountedVimpression(AdNetwork network) => Count(
        Line(nameof(CountedVimpression), network),
        it => it.LogBannoxOnBannerCountedVimpression(placementName, network),
        it => it.LogBannoxOnFullscreenCountedVimpression(placementName, network));

    public void CountedNimpression(AdNetwork network) => Count(
        Line(nameof(CountedNimpression), network),
        it => it.LogBannoxOnBannerCountedNimpression(placementName, network),
        it => it.LogBannoxOnFullscreenCountedNimpression(placementName, network));

    public void CountedDirectDealImpression(AdNetwork network) => Count(
        Line(nameof(CountedDirectDealImpression), network),
        it => it.LogBannoxOnBannerCountedDirectDealImpression(placementName, network),
        it => it.LogBannoxOnFullscreenCountedDirectDealImpression(placementName, network));

    public void CountedClick(AdNetwork network) => Count(
        Line(nameof(CountedClick), network),
        it => it.LogBannoxOnBannerClick(placementName, network),
        it => it.LogBannoxOnFullscreenClick(placementName, network));

    /// <summary>
    /// Shared by the calls that carry a network. The two calls without one write their own text.
    /// </summary>
    private string Line(string count, AdNetwork network) => $"{count}: placementName: {placementName}, adNetwork: {network}";

    /// <summary>
    /// Both lambdas are passed in but at most one runs, so a new count needs a banner and a
    /// fullscreen version in AnalyticsHelper. The line is put together by the caller even when
    /// debuggerEnabled is false.
    /// </summary>
    private void Count(string line, Action<AnalyticsHelper> asBanner, Action<AnalyticsHelper> asFullscreen)
    {
        if (debuggerEnabled)
            BNXDebugUtils.Log(LOG_TAG, line, MessageType.Normal);
        // Independent of the debug flag: events can be sent without being logged and logged
        // without being sent. AnalyticsHelper.Instance is fetched at each count, not kept.
        if (sendAnalyticsLogs)
            (isBannerPlacementType ? asBanner : asFullscreen)(AnalyticsHelper.Instance);
    }
}
