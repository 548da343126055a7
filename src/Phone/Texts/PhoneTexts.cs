using System.Collections.Concurrent;

namespace Phone;

/// <summary>The phone's own words, in the language that the phone speaks.</summary>
internal static class PhoneTexts
{
    private const string TextsPath = "PhoneTranslations/{0}_phone_strings";

    private static readonly PerRun<ConcurrentDictionary<string, Dictionary<string, string>>> tables = new(() => []);

    /// <summary>A text by its key; one that a table lacks is said in English.</summary>
    public static string Of(string key) => Find(key) ?? throw new KeyNotFoundException($"The phone has no text {key}.");

    /// <summary>A text with a name or a number in place of its placeholder.</summary>
    public static string Of(string key, string placeholder, string value) => Of(key).Replace(placeholder, value);

    /// <summary>What a service says: the key of a text, and behind tabs each placeholder and its value. Anything else it has said itself, a name for example.</summary>
    public static string Say(string words)
    {
        var parts = words.Split('\t');
        var text = Find(parts[0]) ?? parts[0];
        for (var i = 1; i + 1 < parts.Length; i += 2)
            text = text.Replace(parts[i], parts[i + 1]);
        return text;
    }

    /// <summary>The code that files of this phone's language carry.</summary>
    public static string LanguageCode => LanguageCodes.OfTexts(Device.Language, TextsPath);

    /// <summary>Reads the texts. From any thread.</summary>
    public static void Prepare() => Find(LanguageCode, "");

    private static string? Find(string key) => Find(LanguageCode, key) ?? Find("en", key);

    private static string? Find(string language, string key) => tables.Value!.GetOrAdd(language, Load).GetValueOrDefault(key);

    private static Dictionary<string, string> Load(string language)
    {
        string[] paths = [string.Format(TextsPath, language), $"AchievementTranslations/{language}_achievement_strings"];
        return paths.SelectMany(path => StringTable.Load(path)).ToDictionary();
    }
}
