/*
 * Receives an impression in plain fields, with the network still a number where BannoxImpression
 * has the AdNetwork enum.
 */
namespace Duvanto;

/// <summary>A <see cref="BannoxImpression"/> as the ad SDK sends it.</summary>
public sealed class BannoxImpressionData
{
    public string PlacementName = "";
    public string BannerSize = "";
    public string MediationTypeName = "";
    public string MediationType = "";
    public string AdNetworkName = "";
    public string NetworkKey = "";
    /// <summary>
    /// Stays at -1 when nothing sets it, which keeps a missing network apart from number 0.
    /// </summary>
    public int AdNetwork = -1;
    public double Price;
    public string CurrencyCode = "";
    public string Precision = "";

    /// <summary>
    /// Price is written in the current culture, so 1.5 can appear as 1,5.
    /// </summary>
    public override string ToString() =>
        $"BannoxImpressionData PlacementName: {PlacementName} BannerSize: {BannerSize} MediationTypeName: {MediationTypeName} "
        + $"MediationType: {MediationType} AdNetworkName: {AdNetworkName} NetworkKey: {NetworkKey} AdNetwork: {AdNetwork} Price: {Price} "
        + $"CurrencyCode: {CurrencyCode} Precision: {Precision}";
}
