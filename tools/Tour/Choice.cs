using System.Globalization;
using static Duvanto.LanguageManager;

namespace Tour;

/// <summary>What there are to be pictures of.</summary>
/// <param name="Stops">
/// The way to each: the name of a scene, settings that aren't as at first ("stoneSet=2"), and what to press there. "wait" presses nothing.
/// </param>
/// <param name="Skins">Their numbers.</param>
/// <param name="HasPhone">Advertisements and all else that a phone brings.</param>
internal sealed record Choice(
    IReadOnlyDictionary<string, string> Stops, GameLanguages[] Languages, int[] Skins, (int Width, int Height)[] Sizes, bool HasPhone)
{
    public static readonly string[] SkinNames = [.. Enum.GetNames<PrefsValues.BoardStyle>().Select(name => name.ToLowerInvariant())];

    /// <summary>The shortest match there is: black turns all white discs in five moves.</summary>
    private const string Match = ZelGameSceneController.SceneName + " 3,2 2,2 1,2 4,2 5,2 5,3 5,4 1,1 0,0";

    /// <summary>Beside the menus' screens, which need no way of their own.</summary>
    private static readonly Dictionary<string, string> more = new()
    {
        ["StartPopUp"] = SceneNames.Start + " dontShowStartPopUp=0 Play",
        ["Match"] = Match[..^8],
        ["NewMatch"] = Match[..^8] + " New",
        ["Winner"] = Match + " wait wait",
        [SceneNames.Summary] = Match + " Continue",
    };

    /// <summary>Takes all of a kind that no word names.</summary>
    public static Choice Read(string[] words)
    {
        var (stops, languages, skins, sizes) = (new Dictionary<string, string>(), new List<GameLanguages>(), new List<int>(), new List<(int, int)>());
        foreach (var word in words.Except(["phone"]))
        {
            if (!word.Contains(',') && Enum.TryParse<GameLanguages>(word, ignoreCase: true, out var language))
                languages.Add(language);
            else if (Array.IndexOf(SkinNames, word) is >= 0 and var skin)
                skins.Add(skin);
            else if (word.Split('x') is [var width, var height] && int.TryParse(width, CultureInfo.InvariantCulture, out var x))
                sizes.Add((x, int.Parse(height, CultureInfo.InvariantCulture)));
            else
                stops[word] = word.Split(' ', 2) is [var name, ..] && more.TryGetValue(name, out var way) ? way + word[name.Length..] : word;
        }
        return new Choice(
            stops.Count > 0 ? stops : SceneNames.MenuSet.ToDictionary(name => name).Concat(more).ToDictionary(),
            languages.Count > 0 ? [.. languages] : Enum.GetValues<GameLanguages>()[1..],
            skins.Count > 0 ? [.. skins] : [.. Enumerable.Range(0, SkinNames.Length)],
            sizes.Count > 0 ? [.. sizes] : [(540, 960), (540, 1170)],
            words.Contains("phone"));
    }
}
