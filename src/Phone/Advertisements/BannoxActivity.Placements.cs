using System.Numerics;

namespace Phone;

/// <summary>The places for advertisements: loading, showing, counting.</summary>
internal sealed partial class BannoxActivity
{
    private const double LoadSeconds = 1;
    private const double BannerSeconds = 30;

    /// <summary>The game asks for a full-screen one twice after a match.</summary>
    private const double RestSeconds = 120;

    private const double RewardSeconds = 3;

    private readonly Dictionary<string, Placement> placements = [];
    private readonly BannerLayer banners;
    private int shown = Random.Shared.Next(CompanionGame.Keys.Length);

    /// <summary>Gives its size in pixels, "960x150".</summary>
    public string BannoxCreatePlacement(string name, int size)
    {
        var placement = placements[name] = new Placement(name, (PlacementSize)size);
        if (!placement.Size.FillsScreen())
            banners.Add(placement);
        var pixels = placement.Size.InPixels();
        return $"{pixels.X}x{pixels.Y}";
    }

    public void BannoxCreateAppOpenAdPlacement(string name) => BannoxCreatePlacement(name, (int)PlacementSize.Fullscreen);

    public void BannoxAddPlacementToView(string name) => With(name, it => it.IsInView = true);

    public void BannoxRemovePlacementFromView(string name) => With(name, it => it.IsInView = false);

    public bool BannoxReloadPlacement(string name) => BannoxReloadPlacementForced(name, false);

    /// <summary>Answers whether something is being loaded. A full-screen one that nobody has seen stays, unless it is forced out.</summary>
    public bool BannoxReloadPlacementForced(string name, bool forced)
    {
        if (!placements.TryGetValue(name, out var it) || it.IsLoading || it.Size.FillsScreen() && it.Loaded is not null && !forced)
            return false;
        Load(it);
        return true;
    }

    public void BannoxStartPlacementAutoReload(string name) =>
        With(name, it => StartReloading(it, it.Size.FillsScreen() ? RestSeconds : BannerSeconds));

    public void BannoxStartPlacementAutoReloadWithSeconds(string name, int seconds) => With(name, it => StartReloading(it, Math.Max(seconds, LoadSeconds)));

    public void BannoxStopPlacementAutoReload(string name) => With(name, it => it.ReloadsEvery = null);

    public bool BannoxHasAdForPlacement(string name) => placements.TryGetValue(name, out var it) && it.Loaded is not null;

    /// <summary>House advertisements have no cap.</summary>
    public bool BannoxIsFrequencyCapReachedForPlacement(string name) => false;

    public void BannoxSetImpressionListener(string name) => With(name, it => it.TellsImpressions = true);

    /// <summary>Shows a full-screen advertisement; false when there is none, or something else lies above the game.</summary>
    public bool BannoxShowPlacement(string name)
    {
        if (!placements.TryGetValue(name, out var it) || !it.Size.FillsScreen() || it.Loaded is not { } game || !phone.Sheets.IsFree)
            return false;
        it.Loaded = null;
        Tell("OnPauseForAd", name);
        FullScreenAdvertisement.Open(phone.Sheets, game, opened: () => CountImpression(it), look: () => Follow(it, game), closed: seconds => Close(it, seconds));
        return true;
    }

    /// <summary>A banner has its time from now on.</summary>
    private void See(Placement it)
    {
        it.NextLoad = phone.Clock + (it.ReloadsEvery ?? 0);
        CountImpression(it);
    }

    private void Close(Placement it, double seconds)
    {
        it.NextLoad = phone.Clock + RestSeconds;
        Tell("OnResumeAfterAd", it.Name);
        if (it.Size == PlacementSize.Rewarded && seconds >= RewardSeconds)
            Tell("OnUserEarnedIncentive", JsonLine.Of(("PlacementName", it.Name), ("Reward", new Dictionary<string, object> { ["Name"] = "coins", ["Value"] = "1" })));
    }

    private void StartReloading(Placement it, double every)
    {
        it.ReloadsEvery = every;
        LoadIfDue(it);
    }

    /// <summary>Loads anew what is due, for as long as the program runs.</summary>
    private void Reload()
    {
        foreach (var it in placements.Values)
            LoadIfDue(it);
        phone.After(LoadSeconds, Reload);
    }

    private void LoadIfDue(Placement it)
    {
        if (it.ReloadsEvery is not null && !it.IsLoading && it.NextLoad <= phone.Clock)
            Load(it);
    }

    private void Load(Placement it)
    {
        it.IsLoading = true;
        Tell("countedAdSpace", it.Name);
        Tell("countedMediationCycle", it.Name);
        Count("countedRequest", it);
        // The splash waits for the first one.
        phone.After(it.HasEverLoaded ? LoadSeconds : 0, () => Take(it));
        it.HasEverLoaded = true;
    }

    private void Take(Placement it)
    {
        it.IsLoading = false;
        var games = IsEnabled(Network) ? CompanionGames.Listed : [];
        if (games.Count == 0)
        {
            it.NextLoad = phone.Clock + (it.ReloadsEvery ?? 0);
            Tell("OnNoAd", it.Name);
            return;
        }
        it.Loaded = games[shown++ % games.Count];
        (it.IsSeen, it.NextLoad) = (false, double.PositiveInfinity);
        Count("countedResponse", it);
        Tell(it.Size == PlacementSize.MultiSizeBanner ? "OnHaveAdOnMultiSizeBanner" : "OnHaveAd", it.Name);
    }

    private void CountImpression(Placement it)
    {
        Count("countedImpression", it);
        if (!it.TellsImpressions)
            return;
        var size = it.Size.InPixels();
        Tell("didCountImpression", JsonLine.Of(
            ("PlacementName", it.Name),
            ("BannerSize", it.Size.FillsScreen() ? "fullscreen" : $"{size.X}x{size.Y}"),
            ("MediationTypeName", "house"),
            ("MediationType", "house"),
            ("AdNetworkName", "VELMAR"),
            ("NetworkKey", "house"),
            ("AdNetwork", Network),
            ("Price", isTest ? 2.5 : 0),
            ("CurrencyCode", "EUR"),
            ("Precision", "exact")));
    }

    /// <summary>Somebody wants to see the advertised game.</summary>
    private void Follow(Placement it, CompanionGame game)
    {
        Count("countedClick", it);
        Links.Open(game.Address);
    }

    private void Count(string operation, Placement it) =>
        Tell(operation, JsonLine.Of(("PlacementName", it.Name), ("AdNetwork", Network)));

    private void With(string name, Action<Placement> action)
    {
        if (placements.TryGetValue(name, out var it))
            action(it);
        else
            Log.Warning($"There is no placement {name}.");
    }
}
