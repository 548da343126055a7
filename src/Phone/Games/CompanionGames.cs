using System.Text.Json;

namespace Phone;

/// <summary>The companion games that the feed of recommended games lists, in its order.</summary>
internal static class CompanionGames
{
    private const string Feed = "Feeds/server/Duvanto/appsInfoConfig";

    private static readonly PerRun<IReadOnlyList<CompanionGame>> listed = new(Load);

    public static IReadOnlyList<CompanionGame> Listed => listed.Value!;

    /// <summary>The one whose page in the store that is.</summary>
    public static CompanionGame? Find(Uri address) =>
        Listed.FirstOrDefault(game => address.AbsoluteUri == game.Address || address.Scheme == "market" && address.Query == $"?id={game.Key}");

    private static IReadOnlyList<CompanionGame> Load()
    {
        try
        {
            var games = JsonTree.Parse(Resources.Text(Feed) ?? "{}")["RecommendedGames"];
            return [.. games["appsAndroid"].Children.Select(tile => games[tile.Text]).Select(Read).OfType<CompanionGame>()];
        }
        catch (JsonException failure)
        {
            Log.Failure(failure, "Reading the list of games");
            return [];
        }
    }

    private static CompanionGame? Read(JsonTree entry)
    {
        var address = entry["androidStoreUrl"].Text;
        var names = entry["appName"];
        var name = names[PhoneTexts.LanguageCode[..2]].Text;
        return Array.Find(CompanionGame.Keys, key => address == CompanionGame.Store + key) is { } key
            ? new CompanionGame(key, name.Length > 0 ? name : names["en"].Text)
            : null;
    }
}
