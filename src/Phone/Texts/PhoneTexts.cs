using System.Collections.Concurrent;

namespace Phone;

/// <summary>The phone's own words, in the language that the phone speaks.</summary>
internal static class PhoneTexts
{
    private static readonly PerRun<ConcurrentDictionary<string, Dictionary<string, string>>> tables = new(() => []);

    /// <summary>A text by its key; one that a table lacks is said in English.</summary>
    public static string Of(string key) => Find(LanguageCode, key) ?? Find("en", key) ?? throw new KeyNotFoundException($"The phone has no text {key}.");

    /// <summary>A text with a name or a number in place of its placeholder.</summary>
    public static string Of(string key, string placeholder, string value) => Of(key).Replace(placeholder, value);

    /// <summary>The code that files of this phone's language carry.</summary>
    public static string LanguageCode => Device.Language switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional => "zh-rCN",
        SystemLanguage.Dutch => "nl",
        SystemLanguage.French => "fr",
        SystemLanguage.German => "de",
        SystemLanguage.Indonesian => "id",
        SystemLanguage.Italian => "it",
        SystemLanguage.Japanese => "ja",
        SystemLanguage.Korean => "ko",
        SystemLanguage.Polish => "pl",
        SystemLanguage.Portuguese => "pt",
        SystemLanguage.Russian => "ru",
        SystemLanguage.Spanish => "es",
        SystemLanguage.Thai => "th",
        SystemLanguage.Turkish => "tr",
        _ => "en",
    };

    /// <summary>Reads the texts. From any thread.</summary>
    public static void Prepare() => Find(LanguageCode, "");

    private static string? Find(string language, string key) => tables.Value!.GetOrAdd(language, Load).GetValueOrDefault(key);

    private static Dictionary<string, string> Load(string language)
    {
        string[] paths = [$"PhoneTranslations/{language}_phone_strings", $"AchievementTranslations/{language}_achievement_strings"];
        return paths.SelectMany(path => StringTable.Load(path)).ToDictionary();
    }
}
