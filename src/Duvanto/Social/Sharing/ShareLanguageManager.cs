using System.Xml.Linq;

namespace ShareModule;

/// <summary>Holds the texts of posts and invitations in the social network, in the device's language.</summary>
public sealed class ShareLanguageManager : Component
{
    public enum ShareGameLanguages
    {
        /// <summary>The device's language.</summary>
        AUTO = 0,
        DUTCH = 1,
        ENGLISH = 2,
        FRENCH = 3,
        GERMAN = 4,
        ITALIAN = 5,
        JAPANESE = 6,
        POLISH = 7,
        PORTUGUESE = 8,
        RUSSIAN = 9,
        SPANISH = 10,
        KOREAN = 11,
        TURKISH = 12,
        THAI = 13,
        CHINESE = 14,
        INDONESIAN = 15,
    }

    public const string DEFAULT_FB_SHARE_FOLDER_PATH = "FBShareTexts/";

    private static readonly SingleInstance<ShareLanguageManager> registered = new();

    private readonly TextTable texts = new(Log.Warning);

    public ShareGameLanguages gameLanguage;

    /// <summary>Takes the entries that stand directly in a table's root, and leaves what XML escapes in them as it is written.</summary>
    public bool isEnabledNanoXML = true;

    /// <summary>Writes a line for every entry.</summary>
    public bool isEnabledDebugLog;

    public static ShareLanguageManager? instance => registered.Value;

    public static ShareLanguageManager? Instance => registered.Value;

    public Dictionary<string, string> dictionary => texts.Texts;

    protected override void OnCreated()
    {
        if (registered.Take(this))
            LoadShareLanguageFile();
    }

    public void LoadShareLanguageFile()
    {
        var table = StringTable.TextOf(DEFAULT_FB_SHARE_FOLDER_PATH + GetFBShareFileName());
        if (isEnabledNanoXML)
            InitWithNanoXML(XmlText.Parse(table.Replace("&", "&amp;")));
        else
            InitWithStandardXml(XmlText.Parse(table));
        Log.Write($"LoadShareLanguageFile: {GetLangString(ShareLanguageKeyConstants.FB_ABBR_KEY)}, SystemLanguage: {Device.Language}");
    }

    public void InitWithNanoXML(XElement documentInGame) => Add(documentInGame, isCompact: true);

    public void InitWithStandardXml(XElement documentInGame) => Add(documentInGame, isCompact: false);

    public string GetFBShareFileName() => $"{GetCountryCode()}_fb_share";

    public SystemLanguage GetGameLanguage() => LanguageManager.LanguageOf(gameLanguage);

    public string GetCountryCode() => LanguageCodes.OfTexts(GetGameLanguage(), DEFAULT_FB_SHARE_FOLDER_PATH + "{0}_fb_share");

    public string GetLangString(string key) => texts.Get(key);

    public string GetLangStringWithDefault(string key, string defaultValue) => texts.Get(key, defaultValue);

    /// <summary>Answers whether there is a label.</summary>
    public bool TranslateTextWithDefault(Label? textLabel, string key, string defaultVal) => texts.Write(textLabel, key, defaultVal);

    /// <summary>Leaves the label as it is when there is no text, or an empty one.</summary>
    public bool TranslateText(Label? textLabel, string key) => texts.Write(textLabel, key);

    public string CleanStringValueByReplacements(string value) => value.Replace("\\\"", "\"").Replace("\\'", "'");

    private void Add(XElement document, bool isCompact)
    {
        var entries = StringTable.Read(document, anyDepth: !isCompact, CleanStringValueByReplacements);
        if (isEnabledDebugLog && !isCompact)
            Log.Write($"Language count: {entries.Count}");
        texts.Add(entries, isCompact, isEnabledDebugLog ? Log.Write : null);
    }
}
