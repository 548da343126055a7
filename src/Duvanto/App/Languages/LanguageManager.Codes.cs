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

    private string CurrentCode => GetCountryCode(SystemLanguage.Unknown);

    /// <summary>For AUTO the chosen language, or the device's when that is AUTO as well.</summary>
    public SystemLanguage GetGameLanguage(GameLanguages language) => (language == GameLanguages.AUTO ? gameLanguage : language) switch
    {
        GameLanguages.CHINESE => SystemLanguage.ChineseSimplified,
        GameLanguages.DUTCH => SystemLanguage.Dutch,
        GameLanguages.ENGLISH => SystemLanguage.English,
        GameLanguages.FRENCH => SystemLanguage.French,
        GameLanguages.GERMAN => SystemLanguage.German,
        GameLanguages.INDONESIAN => SystemLanguage.Indonesian,
        GameLanguages.ITALIAN => SystemLanguage.Italian,
        GameLanguages.JAPANESE => SystemLanguage.Japanese,
        GameLanguages.KOREAN => SystemLanguage.Korean,
        GameLanguages.POLISH => SystemLanguage.Polish,
        GameLanguages.PORTUGUESE => SystemLanguage.Portuguese,
        GameLanguages.RUSSIAN => SystemLanguage.Russian,
        GameLanguages.SPANISH => SystemLanguage.Spanish,
        GameLanguages.THAI => SystemLanguage.Thai,
        GameLanguages.TURKISH => SystemLanguage.Turkish,
        _ => Device.Language,
    };

    /// <summary>The code in the names of a language's files. Unknown asks for the current language.</summary>
    public string GetCountryCode(SystemLanguage language) =>
        (language == SystemLanguage.Unknown ? GetGameLanguage(GameLanguages.AUTO) : language) switch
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

    /// <summary>The country that stands for the current language, in that language.</summary>
    public string GetCountryName()
    {
        var code = CurrentCode;
        return GetLangStringWithDefault($"{code}_country", code switch
        {
            "zh-rCN" => "China",
            "nl" => "Netherlands",
            "fr" => "France",
            "de" => "Germany",
            "id" => "Indonesia",
            "it" => "Italy",
            "ja" => "Japan",
            "ko" => "South Korea",
            "pl" => "Poland",
            "pt" => "Portugal",
            "ru" => "Russia",
            "es" => "Spain",
            "th" => "Thailand",
            "tr" => "Turkey",
            _ => "United Kingdom",
        });
    }
}
