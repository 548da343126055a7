using System.Globalization;

namespace Duvanto;

/// <summary>Languages, the codes of their files, and the countries that stand for them.</summary>
public sealed partial class LanguageManager
{
    public enum GameLanguages
    {
        /// <summary>The device's language.</summary>
        AUTO = 0,
        CHINESE = 1,
        DUTCH = 2,
        ENGLISH = 3,
        FRENCH = 4,
        GERMAN = 5,
        INDONESIAN = 6,
        ITALIAN = 7,
        JAPANESE = 8,
        KOREAN = 9,
        POLISH = 10,
        PORTUGUESE = 11,
        RUSSIAN = 12,
        SPANISH = 13,
        THAI = 14,
        TURKISH = 15,
    }

    /// <summary>The device's name of each language, and the country that stands for it.</summary>
    private static readonly Dictionary<GameLanguages, (SystemLanguage Texts, string Country)> languages = new()
    {
        [GameLanguages.CHINESE] = (SystemLanguage.ChineseSimplified, "China"),
        [GameLanguages.DUTCH] = (SystemLanguage.Dutch, "Netherlands"),
        [GameLanguages.ENGLISH] = (SystemLanguage.English, "United Kingdom"),
        [GameLanguages.FRENCH] = (SystemLanguage.French, "France"),
        [GameLanguages.GERMAN] = (SystemLanguage.German, "Germany"),
        [GameLanguages.INDONESIAN] = (SystemLanguage.Indonesian, "Indonesia"),
        [GameLanguages.ITALIAN] = (SystemLanguage.Italian, "Italy"),
        [GameLanguages.JAPANESE] = (SystemLanguage.Japanese, "Japan"),
        [GameLanguages.KOREAN] = (SystemLanguage.Korean, "South Korea"),
        [GameLanguages.POLISH] = (SystemLanguage.Polish, "Poland"),
        [GameLanguages.PORTUGUESE] = (SystemLanguage.Portuguese, "Portugal"),
        [GameLanguages.RUSSIAN] = (SystemLanguage.Russian, "Russia"),
        [GameLanguages.SPANISH] = (SystemLanguage.Spanish, "Spain"),
        [GameLanguages.THAI] = (SystemLanguage.Thai, "Thailand"),
        [GameLanguages.TURKISH] = (SystemLanguage.Turkish, "Turkey"),
    };

    /// <summary>How the current language writes fractions: with a comma, except for these.</summary>
    public NumberFormatInfo Numbers => new() { NumberDecimalSeparator = CurrentCode[..2] is "en" or "ja" or "ko" or "th" or "zh" ? "." : "," };

    private string CurrentCode => GetCountryCode(SystemLanguage.Unknown);

    /// <summary>For AUTO the chosen language, or the device's when that is AUTO as well.</summary>
    public SystemLanguage GetGameLanguage(GameLanguages language) => LanguageOf(language == GameLanguages.AUTO ? gameLanguage : language);

    /// <param name="choice">A member of this list of languages or of one with the same names. AUTO is the device's.</param>
    internal static SystemLanguage LanguageOf(Enum choice) =>
        languages.TryGetValue(Enum.Parse<GameLanguages>(choice.ToString()), out var known) ? known.Texts : Device.Language;

    /// <summary>The code in the names of a language's files. Unknown asks for the current language.</summary>
    public string GetCountryCode(SystemLanguage language) => LanguageCodes.OfTexts(
        language == SystemLanguage.Unknown ? GetGameLanguage(GameLanguages.AUTO) : language, $"{DEFAULT_LANG_FOLDER_NAME}/{{0}}_strings");

    private string CountryOf(string code) =>
        languages.Values.FirstOrDefault(known => GetCountryCode(known.Texts) == code, languages[GameLanguages.ENGLISH]).Country;

    /// <summary>The country that stands for the current language, in that language.</summary>
    public string GetCountryName()
    {
        var code = CurrentCode;
        return GetLangStringWithDefault($"{code}_country", CountryOf(code));
    }
}
