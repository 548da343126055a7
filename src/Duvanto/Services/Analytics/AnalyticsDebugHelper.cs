/*
 * Sends six test impressions through the same table builder and Firebase call as real ones.
 * AnalyticsHelper.LogAdImpression starts this after a real impression when its debug log is on.
 */
namespace Duvanto;

/// <summary>Sends made-up impressions of ever smaller value, to see what the analytics platform makes of them.</summary>
public static class AnalyticsDebugHelper
{
    public const string LOG_TAG = nameof(AnalyticsDebugHelper);

    public static bool isEnabledDebugLog = true;

    /// <summary>
    /// Falls from 1 to 0.00003 and then ends with 0.0002, so the last value is larger than the one
    /// before it.
    /// </summary>
    private static readonly double[] values = [1, 0.5, 0.2, 0.002, 0.00003, 0.0002];

    public static void LogDebugImpressionData()
    {
        foreach (var (i, value) in values.Index())
        {
            var impression = new AdImpressionDebugData("USD", value);
            // The number tells the impressions apart: value 1 goes out as Test_Pennock_3 and
            // 0.0002 as Test_Pennock_8. Each pass has a new object, so suffixes don't pile up.
            impression.ad_platform += $"_{i + 3}";
            FirebaseAnalyticsHelper.LogAdImpression(
                FirebaseAnalyticsHelper.FIREBASE_EVENT_AD_IMPRESSION, GetAdImpressionFirebaseDebugTab(impression), isEnabledDebugLog);
        }
    }

    public static List<PlatformParameter> GetAdImpressionFirebaseDebugTab(AdImpressionDebugData impression) => AnalyticsHelper.MakeImpressionTab(
        $"{LOG_TAG}: GetFirebaseAdImpressionDebugData: ",
        impression.ad_platform, impression.ad_source, impression.ad_unit_name, impression.ad_format, impression.currency, impression.value);
}
