/*
 * Describes one seen advertisement to the actions that BannoxManager sets for each placement in
 * use, which log it and hand it to the subscribers of that kind of advertisement.
 */
namespace Duvanto;

/// <summary>An advertisement was seen. What it earned is told for a thousand of them.</summary>
public sealed class BannoxImpression(
    string placementName, string bannerSize, string mediationTypeName, string mediationType, string adNetworkName, string networkKey,
    BannoxBinding.AdNetwork adNetwork, double price, string currencyCode, string precision)
{
    public string PlacementName { get; set; } = placementName;

    public string BannerSize { get; set; } = bannerSize;

    public string MediationTypeName { get; set; } = mediationTypeName;

    public string MediationType { get; set; } = mediationType;

    public string AdNetworkName { get; set; } = adNetworkName;

    public string NetworkKey { get; set; } = networkKey;

    public BannoxBinding.AdNetwork AdNetwork { get; set; } = adNetwork;

    /// <summary>
    /// In units of CurrencyCode for a thousand views: a price of 2.5 stands for 0.0025 earned by
    /// this one.
    /// </summary>
    public double Price { get; set; } = price;

    public string CurrencyCode { get; set; } = currencyCode;

    public string Precision { get; set; } = precision;
}
