/*
 * Carries the fields of one test impression, which AnalyticsDebugHelper alters and sends like a
 * real one.
 */
namespace Duvanto;

/// <summary>A made-up impression.</summary>
public sealed class AdImpressionDebugData
{
    public string ad_platform = "";
    public string ad_source = "";
    public string ad_unit_name = "";
    public string ad_format = "";
    public string currency = "";
    public double value;

    public AdImpressionDebugData() => Init();

    /// <summary>
    /// The other constructor runs first and fills in every field through Init; only then are
    /// currency and value replaced. Calling Init later puts both back to USD and 0.
    /// </summary>
    public AdImpressionDebugData(string currency, double value) : this() => (this.currency, this.value) = (currency, value);

    public void Init()
    {
        ad_platform = "Test_Pennock";
        ad_source = "Admob";
        ad_unit_name = "Duvanto_BannerPlacement";
        ad_format = "banner";
        currency = "USD";
        value = 0;
    }
}
