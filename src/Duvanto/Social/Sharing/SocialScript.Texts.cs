namespace SocialManager;

/// <summary>The words, and what stands in them for names and addresses.</summary>
public sealed partial class SocialScript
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

    /// <summary>Where the game's own texts hold the list of its languages.</summary>
    public const string LANGUAGES_LIST_KEY = "supported_languages_list";

    private const string TablePath = "SocialTranslations/{0}_social_strings";

    private readonly TextTable texts = new(Log.Write);

    public GameLanguages gameLanguage;

    /// <summary>Takes the entries that stand directly in a table's root. Otherwise all named "string", wherever they stand.</summary>
    public bool isEnabledNanoXML = true;

    /// <summary>Writes a line for every entry.</summary>
    public bool isEnabledDebugLog;

    public Dictionary<string, string> socialTranslationsDict => texts.Texts;

    public SystemLanguage GetGameLanguage() => LanguageManager.LanguageOf(gameLanguage);

    public string GetCountryCode() => LanguageCodes.OfTexts(GetGameLanguage(), TablePath);

    public void ReInitLanguageValues()
    {
        texts.Texts.Clear();
        LoadLanguageFile();
    }

    public void LoadLanguageFile() => texts.Add(
        StringTable.Load(string.Format(TablePath, GetCountryCode()), anyDepth: !isEnabledNanoXML), isEnabledNanoXML,
        isEnabledDebugLog ? Log.Write : null);

    public string GetLangString(string key) => texts.Get(key);

    public string GetLangStringWithDefault(string key, string defaultValue) => texts.Get(key, defaultValue);

    /// <summary>Answers whether there is a label.</summary>
    public bool TranslateTextWithDefault(Label? textLabel, string key, string defaultVal) => texts.Write(textLabel, key, defaultVal);

    /// <summary>Leaves the label as it is when there is no text, or an empty one.</summary>
    public bool TranslateText(Label? textLabel, string key) => texts.Write(textLabel, key);

    public string CleanStringValueByReplacements(string value) => StringTable.Clean(value);

    /// <summary>Replaces a placeholder as it is written, in capitals and in small letters, but not in any other mixture.</summary>
    public string ApplyAllLetterSizes(string source, string fromText, string toText) => source.ReplaceInAllSizes(fromText, toText);

    public string ApplyAppName(string source) => ApplyAllLetterSizes(source, appNameRegex, appName.Length > 0 ? appName : Device.Product);

    public string ApplyLanguagesNr(string source) => ApplyAllLetterSizes(source, languagesNrRegex, supportedLanguagesNr.ToString());

    public string ApplyLanguagesList(string source) => ApplyAllLetterSizes(source, languagesListRegex, languagesList);

    public string ApplyCorvaneSite(string source) => ApplyAllLetterSizes(source, corvaneSiteRegex, corvaneSite);

    public string ApplyGameSite(string source) => ApplyAllLetterSizes(source, gameSiteRegex, gameSite);

    public string ApplyUsername(string source)
    {
        if (playerName.Length == 0)
            playerName = Device.Name;
        return ApplyAllLetterSizes(source, usernameRegex, playerName);
    }

    public string ApplyOpponentName(string source)
    {
        if (opponentName.Length == 0)
            opponentName = "Opponent";
        return ApplyAllLetterSizes(source, opponentNameRegex, opponentName);
    }

    public string ApplyAllRegex(string source) => ApplyOpponentName(ApplyUsername(
        ApplyGameSite(ApplyCorvaneSite(ApplyLanguagesList(ApplyLanguagesNr(ApplyAppName(source)))))));

    /// <summary>For texts whose line breaks are written as a backslash and a letter.</summary>
    public string TurnSlashToBr(string value) => value.Replace("\\n", "<br>").Replace("\\r", "<br>");

    public string TurnNewLineToBr(string value) => value.Replace("\n", "<br>");
}
