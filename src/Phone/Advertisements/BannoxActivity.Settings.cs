namespace Phone;

/// <summary>What the game sets. Most of it means nothing to house advertisements, but all of it is kept and told.</summary>
internal sealed partial class BannoxActivity
{
    private readonly SortedDictionary<string, string> settings = [];
    private readonly HashSet<int> disabledNetworks = [];

    /// <summary>All settings and placements, one a line.</summary>
    public string BannoxGetDebugInfo() => string.Join('\n', [
        $"version: {BannoxGetVersion()}",
        $"consent: {consent.State}",
        .. placements.Values.Select(it => $"{it.Name}: {it.Size}, {(it.Loaded is { } game ? game.Key : it.IsLoading ? "loading" : "empty")}"),
        .. settings.Select(it => $"{it.Key}: {it.Value}"),
    ]);

    public void BannoxSetDebugEnabled() => Keep("debug", true);

    public void BannoxSetDebugShakeEnabled(bool enabled) => Keep("debug shake", enabled);

    public bool BannoxIsNetworkEnable(int network) => IsEnabled(network);

    /// <summary>Without their network there are no house advertisements.</summary>
    public void BannoxSetNetworkEnabled(int network, bool enabled)
    {
        if (enabled)
            disabledNetworks.Remove(network);
        else
            disabledNetworks.Add(network);
        Keep($"network {network}", enabled);
    }

    public void BannoxSetIsChildDirected(bool enabled) => Keep("child directed", enabled);

    public void BannoxMuteVideoAds(bool mute) => Keep("mute videos", mute);

    public void BannoxSetPublisherProvidedId(string id) => Keep("publisher's id", id);

    public void BannoxAddAdNetworkForKeywordTargeting(int network) => Keep($"keywords for network {network}", true);

    public void BannoxRemoveAdNetworkForKeywordTargeting(int network) => settings.Remove($"keywords for network {network}");

    public void BannoxSetTargetingInfo(JavaMap info) => Keep("keywords", Text(info));

    public void BannoxSetTargetingInfo(string name, JavaMap info) => Keep($"keywords of {name}", Text(info));

    public void BannoxSetContentTargetingUrl(string url) => Keep("content", url);

    public void BannoxSetContentTargetingUrl(string name, string url) => Keep($"content of {name}", url);

    public void BannoxSetPlacementContentGravity(string name, int gravity) => Keep($"gravity of {name}", gravity);

    private static string Text(JavaMap info) => string.Join("; ", info.Entries.Select(it => $"{it.Key}={string.Join(',', ((JavaList)it.Value!).Elements)}"));

    private bool IsEnabled(int network) => !disabledNetworks.Contains(network);

    private void Keep(string name, object value) => settings[name] = value.ToString() ?? "";
}
