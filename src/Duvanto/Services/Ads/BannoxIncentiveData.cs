namespace Duvanto;

/// <summary>What watching an advertisement to its end has earned, as the ad SDK sends it.</summary>
public sealed class BannoxIncentiveData
{
    public string PlacementName = "";
    public BannoxReward? Reward;

    public override string ToString() =>
        $"PlacementName: {PlacementName}" + (Reward is { } reward ? $" Reward.Name: {reward.Name} Reward.Value: {reward.Value}" : "");
}
