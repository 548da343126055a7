namespace Duvanto;

/// <summary>Holds every text that the player reads, in one language at a time.</summary>
public sealed partial class LanguageManager : Component
{
    public const string DEFAULT_LANG_FOLDER_NAME = "InGameTranslations";
    public const string DEFAULT_RTG_LANG_FOLDER_NAME = "RTGTranslations";
    public const string DEFAULT_ABOUT_LANG_FOLDER_NAME = "AboutTranslations";
    public const string DEFAULT_SOCIAL_LANG_FOLDER_NAME = "SocialTranslations";
    public const string DEFAULT_COMMONS_LANG_FOLDER_NAME = "CommonTranslations";

    private static readonly SingleInstance<LanguageManager> registered = new();
    private static readonly Logger logger = new(typeof(LanguageManager));

    private readonly TextTable texts = new(static line => logger.Warning("{0}", line));

    public static LanguageManager? instance => registered.Value;

    public static LanguageManager? Instance => registered.Value;

    /// <summary>Takes the entries that stand directly in a table's root. Otherwise all named "string", wherever they stand.</summary>
    public bool isEnabledNanoXML = true;

    /// <summary>Writes a line for every entry.</summary>
    public bool isEnabledDebugLog;

    /// <summary>The chosen language. After a change, <see cref="ReInit"/> loads its texts.</summary>
    public GameLanguages gameLanguage;

    protected override void OnCreated()
    {
        if (registered.Take(this))
            LoadLanguageFile();
    }

    public void ReInit()
    {
        texts.Texts.Clear();
        LoadLanguageFile();
    }

    /// <summary>Adds the texts of the current language. A key that stands in two tables ends the load there.</summary>
    public void LoadLanguageFile()
    {
        Fonts.Language = GetGameLanguage(GameLanguages.AUTO);
        string[] tables =
        [
            $"{DEFAULT_LANG_FOLDER_NAME}/{GetLanguageFileName()}",
            $"{DEFAULT_RTG_LANG_FOLDER_NAME}/{GetRTGLanguageFileName()}",
            $"{DEFAULT_ABOUT_LANG_FOLDER_NAME}/{GetAboutLanguageFileName()}",
            $"{DEFAULT_SOCIAL_LANG_FOLDER_NAME}/{GetSocialLanguageFileName()}",
            $"{DEFAULT_COMMONS_LANG_FOLDER_NAME}/{GetCommonLanguageFileName()}",
        ];
        // All are read before the first entry is added.
        var entries = Array.ConvertAll(tables, table => StringTable.Load(table, anyDepth: !isEnabledNanoXML));
        texts.Add(entries.SelectMany(table => table), isEnabledNanoXML, isEnabledDebugLog ? static line => logger.Debug("{0}", line) : null);
        logger.Debug("LoadLanguageFile: {0}, SystemLanguage: {1}", GetLangString("lang_abbr"), Device.Language);
    }

    public string GetLanguageFileName() => $"{CurrentCode}_strings";

    public string GetRTGLanguageFileName() => $"{CurrentCode}_rtg_strings";

    public string GetAboutLanguageFileName() => $"{CurrentCode}_about_strings";

    public string GetSocialLanguageFileName() => $"{CurrentCode}_social_strings";

    public string GetCommonLanguageFileName() => $"{CurrentCode}_Manually input";

    /// <summary>The text in the current language, or the default while there are no languages at all.</summary>
    public static string Text(string key, string defaultValue) => Instance?.GetLangStringWithDefault(key, defaultValue) ?? defaultValue;

    public string GetLangStringWithDefault(string key, string defaultValue) => texts.Get(key, defaultValue);

    public string GetLangString(string key) => texts.Get(key);

    /// <summary>Answers whether there is a label.</summary>
    public bool TranslateTextWithDefault(Label? label, string key, string defaultVal) => texts.Write(label, key, defaultVal, name: defaultVal);

    /// <summary>Leaves the label as it is when there is no text, or an empty one.</summary>
    public bool TranslateText(Label? label, string key) => texts.Write(label, key);

    /// <summary>For texts whose line breaks are written as a backslash and a letter.</summary>
    public string TurnSlashToBr(string value) => value.Replace("\\n", "<br>").Replace("\\r", "<br>");

    public string TurnNewLineToBr(string value) => value.Replace(Environment.NewLine, "<br>");
}
