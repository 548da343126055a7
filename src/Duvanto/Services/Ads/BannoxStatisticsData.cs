namespace Duvanto;

/// <summary>Something that an ad network did for a placement was counted, as the ad SDK sends it.</summary>
public sealed class BannoxStatisticsData
{
    public string PlacementName = "";
    public int AdNetwork = -1;

    public override string ToString() => $"BannoxStatisticsData PlacementName: {PlacementName} AdNetwork: {AdNetwork}";
}
