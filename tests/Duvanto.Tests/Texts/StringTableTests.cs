using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Duvanto.Tests.Texts;

public sealed partial class StringTableTests
{
    // The game merges these five into one dictionary, so a key may stand in only one of them.
    private static readonly string[] MergedTables =
    [
        "InGameTranslations/{0}_strings", "RTGTranslations/{0}_rtg_strings", "AboutTranslations/{0}_about_strings",
        "SocialTranslations/{0}_social_strings", "CommonTranslations/{0}_Manually input",
    ];

    private static readonly string[] SeparateTables =
    [
        "GDPRTranslations/{0}_gdpr_strings", "FBShareTexts/{0}_fb_share",
        "ShareMailTranslations/{0}_strings_share_mail", "mail_lang/{0}_strings_mail",
        "PhoneTranslations/{0}_phone_strings", "AchievementTranslations/{0}_achievement_strings",
    ];

    private static readonly HashSet<string> Placeholders =
    [
        "@Gametitle", "@NrOfLanguages", "@LanguagesList", "@CorvaneSite", "@GameSite", "@PlayerName", "@OpponentName",
        "@Player", "@Counter", "@GameVersion", "@DeviceName", "@AdsVersion",
    ];

    private static readonly string Assets = Path.Combine(ProjectRoot(), "assets");

    /// <summary>A language is there as soon as it has the menus' texts.</summary>
    public static TheoryData<string> Languages =>
        [.. Directory.EnumerateFiles(Path.Combine(Assets, "InGameTranslations")).Select(file => Path.GetFileName(file).Replace("_strings.xml", ""))];

    [Theory]
    [MemberData(nameof(Languages))]
    public void A_language_is_complete_and_can_be_drawn(string code)
    {
        var faults = new List<string>();
        var merged = new HashSet<string>();
        using var fonts = new Fonts(code);
        foreach (string table in MergedTables.Concat(SeparateTables))
        {
            var keys = MergedTables.Contains(table) ? merged : [];
            var english = Read(table, "en").ToLookup(entry => entry.Key, entry => entry.Text);
            var found = new HashSet<string>();
            foreach (var (key, text) in Read(table, code))
            {
                found.Add(key);
                if (!keys.Add(key))
                    faults.Add($"{key}: double key");
                if (!english.Contains(key))
                    faults.Add($"{key}: not in the English table {string.Format(table, "en")}");
                else
                    faults.AddRange(FaultsOf(text, english[key].First(), fonts).Select(fault => $"{key}: {fault}"));
            }

            faults.AddRange(english.Select(entry => entry.Key).Except(found).Select(key => $"{key}: missing in {string.Format(table, code)}"));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static IEnumerable<string> FaultsOf(string text, string english, Fonts fonts)
    {
        if (string.IsNullOrWhiteSpace(text))
            yield return "empty";
        if (text.Contains('\\'))
            yield return "backslash";
        var placeholders = PlaceholdersOf(text);
        if (!placeholders.SequenceEqual(PlaceholdersOf(english)) || !placeholders.All(Placeholders.Contains))
            yield return $"placeholders {string.Join(' ', placeholders)} instead of {string.Join(' ', PlaceholdersOf(english))}";
        string missing = fonts.MissingFrom(text);
        if (missing.Length > 0)
            yield return $"not in the fonts: {missing}";
        if (UnbreakableThai().IsMatch(text))
            yield return "Thai without zero-width spaces between the words";
    }

    private static string[] PlaceholdersOf(string text) =>
        [.. Placeholder().Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal)];

    // Digits and braces belong to no placeholder of ours; finding them here reports "@Player2" and "{0}".
    [GeneratedRegex(@"@[A-Za-z0-9_]*|\{\w*\}")]
    private static partial Regex Placeholder();

    [GeneratedRegex(@"[\u0E00-\u0E7F]{26}")]
    private static partial Regex UnbreakableThai();

    private static List<(string Key, string Text)> Read(string table, string code)
    {
        string path = TablePath(table, code);
        return File.Exists(path)
            ? [.. XDocument.Load(path).Root!.Elements().Select(entry => (entry.Attribute("name")!.Value, entry.Value))]
            : [];
    }

    private static string TablePath(string table, string code) => Path.Combine(Assets, string.Format(table, code) + ".xml");

    private static string ProjectRoot()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Duvanto.slnx")))
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("Duvanto.slnx");
        return folder;
    }

    /// <summary>The fonts meant for one language: a Chinese text drawn with the Japanese font would show Japanese forms.</summary>
    private sealed class Fonts(string code) : IDisposable
    {
        private readonly SKFont[][] _styles = [.. new[] { "Regular", "Bold" }.Select(style => Load(code, style))];

        public string MissingFrom(string text)
        {
            var missing = text.EnumerateRunes().Where(rune => rune.Value != '\n')
                .Where(rune => !_styles.All(fonts => fonts.Any(font => font.ContainsGlyph(rune.Value))));
            return string.Join(' ', missing.Distinct().Select(rune => $"{rune} U+{rune.Value:X4}"));
        }

        public void Dispose()
        {
            foreach (var font in _styles.SelectMany(fonts => fonts))
                font.Dispose();
        }

        private static SKFont[] Load(string code, string style)
        {
            string? own = code switch
            {
                "zh-rCN" => $"NotoSansSC-{style}.otf",
                "ja" => $"NotoSansJP-{style}.otf",
                "ko" => $"NotoSansKR-{style}.otf",
                "th" => $"NotoSansThai-{style}.ttf",
                _ => null,
            };
            string[] files = own is null ? [$"NotoSans-{style}.ttf"] : [$"NotoSans-{style}.ttf", own];
            return [.. files.Select(file => new SKFont(SKTypeface.FromFile(Path.Combine(Assets, "Fonts", file))))];
        }
    }
}
