/*
 * Nine counting calls, seven of which name the ad network; BannoxStatisticsListener answers each
 * with an optional log line and an optional analytics event for its placement.
 */
using static Duvanto.BannoxBinding;

namespace Duvanto;

/// <summary>Is told what the ad SDK counts for one placement.</summary>
public interface IBannoxStatisticsListener
{
    void CountedAdSpace();

    void CountedRequest(AdNetwork network);

    void CountedResponse(AdNetwork network);

    void CountedImpression(AdNetwork network);

    void CountedVimpression(AdNetwork network);

    void CountedNimpression(AdNetwork network);

    void CountedDirectDealImpression(AdNetwork network);

    void CountedClick(AdNetwork network);

    void CountedMediationCycle();
}
