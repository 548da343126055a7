namespace Engine;

/// <summary>The short names of languages, in locales and in the names of files.</summary>
public static class LanguageCodes
{
    private const string Chinese = "zh-rCN";

    private static readonly Dictionary<string, SystemLanguage> languages = new()
    {
        ["af"] = SystemLanguage.Afrikaans,
        ["ar"] = SystemLanguage.Arabic,
        ["eu"] = SystemLanguage.Basque,
        ["be"] = SystemLanguage.Belarusian,
        ["bg"] = SystemLanguage.Bulgarian,
        ["ca"] = SystemLanguage.Catalan,
        ["cs"] = SystemLanguage.Czech,
        ["da"] = SystemLanguage.Danish,
        ["nl"] = SystemLanguage.Dutch,
        ["en"] = SystemLanguage.English,
        ["c"] = SystemLanguage.English,
        ["posix"] = SystemLanguage.English,
        ["et"] = SystemLanguage.Estonian,
        ["fo"] = SystemLanguage.Faroese,
        ["fi"] = SystemLanguage.Finnish,
        ["fr"] = SystemLanguage.French,
        ["de"] = SystemLanguage.German,
        ["el"] = SystemLanguage.Greek,
        ["he"] = SystemLanguage.Hebrew,
        ["iw"] = SystemLanguage.Hebrew,
        ["hu"] = SystemLanguage.Hungarian,
        ["is"] = SystemLanguage.Icelandic,
        ["id"] = SystemLanguage.Indonesian,
        ["in"] = SystemLanguage.Indonesian,
        ["it"] = SystemLanguage.Italian,
        ["ja"] = SystemLanguage.Japanese,
        ["ko"] = SystemLanguage.Korean,
        ["lv"] = SystemLanguage.Latvian,
        ["lt"] = SystemLanguage.Lithuanian,
        ["no"] = SystemLanguage.Norwegian,
        ["nb"] = SystemLanguage.Norwegian,
        ["nn"] = SystemLanguage.Norwegian,
        ["pl"] = SystemLanguage.Polish,
        ["pt"] = SystemLanguage.Portuguese,
        ["ro"] = SystemLanguage.Romanian,
        ["ru"] = SystemLanguage.Russian,
        ["sr"] = SystemLanguage.SerboCroatian,
        ["hr"] = SystemLanguage.SerboCroatian,
        ["bs"] = SystemLanguage.SerboCroatian,
        ["sh"] = SystemLanguage.SerboCroatian,
        ["sk"] = SystemLanguage.Slovak,
        ["sl"] = SystemLanguage.Slovenian,
        ["es"] = SystemLanguage.Spanish,
        ["sv"] = SystemLanguage.Swedish,
        ["th"] = SystemLanguage.Thai,
        ["tr"] = SystemLanguage.Turkish,
        ["uk"] = SystemLanguage.Ukrainian,
        ["vi"] = SystemLanguage.Vietnamese,
    };

    private static readonly Dictionary<SystemLanguage, string> codes =
        languages.GroupBy(entry => entry.Value, entry => entry.Key).ToDictionary(group => group.Key, group => group.First());

    /// <summary>The language of a locale such as "pt-BR", "zh_Hant_TW" or "de_DE.UTF-8".</summary>
    public static SystemLanguage LanguageOf(string locale)
    {
        var parts = locale.Split('-', '_', '.', '@');
        var code = parts[0].ToLowerInvariant();
        if (code != "zh")
            return languages.GetValueOrDefault(code, SystemLanguage.Unknown);
        return parts.Intersect(["Hant", "TW", "HK", "MO"]).Any() ? SystemLanguage.ChineseTraditional
            : parts.Intersect(["Hans", "CN", "SG"]).Any() ? SystemLanguage.ChineseSimplified
            : SystemLanguage.Chinese;
    }

    /// <summary>What the user of a Unix system has chosen, most binding first; unknown when nothing says so.</summary>
    public static SystemLanguage Chosen(Func<string, string?> variable)
    {
        string[] wishes = [.. (variable("LANGUAGE") ?? "").Split(':'), .. new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(name => variable(name) ?? "")];
        return wishes.Select(LanguageOf).FirstOrDefault(language => language != SystemLanguage.Unknown, SystemLanguage.Unknown);
    }

    /// <summary>The code in the names of a language's text assets; "en" when the language has none.</summary>
    /// <param name="language">What the player reads.</param>
    /// <param name="path">Of one of these assets, with {0} for the code.</param>
    public static string OfTexts(SystemLanguage language, string path)
    {
        var code = language is SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional
            ? Chinese
            : codes.GetValueOrDefault(language, "en");
        return World.Current.Resources.Has(string.Format(path, code)) ? code : "en";
    }
}
