namespace GDPRPopUpNS;

/// <summary>The words, in the device's language. A is the panel for who must agree, B the one for who may choose.</summary>
public sealed partial class GDPRDialogControllerScript
{
    /// <summary>The languages are those of <see cref="SocialScript.GameLanguages"/>.</summary>
    public enum GameLanguages
    {
        AUTO, CHINESE, DUTCH, ENGLISH, FRENCH, GERMAN, INDONESIAN, ITALIAN, JAPANESE, KOREAN, POLISH, PORTUGUESE, RUSSIAN, SPANISH, THAI, TURKISH,
    }

    public const string DEFAULT_TRANSLATIONS_FOLDER_NAME = "GDPRTranslations";

    private const string TablePath = DEFAULT_TRANSLATIONS_FOLDER_NAME + "/{0}_gdpr_strings";

    private readonly TextTable texts = new(Log.Write);

    public string gdprTextAKey = "gdpr_a_ver";
    public string gdprTextBKey = "gdpr_b_ver";
    public string termsKey = "terms_and_conditions";
    public string privacyKey = "privacy_policy";
    public string velmarDataPrivacyKey = "velmar_data_privacy";
    public string openVelmarPageKey = "open_velmar_data_privacy_page";
    public string okLetsPlayKey = "ok_lets_play";
    public string leaveKey = "leave";
    public string settingsKey = "settings";
    public string disagreeKey = "disagree";

    // Each label may be missing.
    public Label? gdprTextA;
    public Label? termsLabelTextA;
    public Label? termsLinkTextA;
    public Label? privacyLabelTextA;
    public Label? privacyLinkTextA;
    public Label? velmarOptOutLabelTextA;
    public Label? velmarOptOutButtonTextA;
    public Label? okButtonLabelA;
    public Label? LeaveButtonLabelA;
    public Label? gdprTextB;
    public Label? termsLabelTextB;
    public Label? termsLinkTextB;
    public Label? privacyLabelTextB;
    public Label? privacyLinkTextB;
    public Label? velmarOptOutLabelTextB;
    public Label? velmarOptOutButtonTextB;
    public Label? okButtonLabelB;
    public Label? LeaveButtonLabelB;

    public SizeAdjusterScript? sizeAdjuster;
    public GameLanguages gameLanguage;

    /// <summary>Takes the entries that stand directly in a table's root. Otherwise all named "string", wherever they stand.</summary>
    public bool isEnabledNanoXML = true;

    /// <summary>Writes a line for every entry.</summary>
    public bool isEnabledDebugLog;

    /// <summary>The product's when it is empty.</summary>
    public string appName = "";

    public string appNameRegex = "@Gametitle";

    public Dictionary<string, string> gdprTranslationsDict => texts.Texts;

    public void ReInitLanguageValues()
    {
        texts.Texts.Clear();
        LoadLanguageFile();
    }

    public void LoadLanguageFile() => texts.Add(
        StringTable.Load(string.Format(TablePath, GetCountryCode()), anyDepth: !isEnabledNanoXML), isEnabledNanoXML,
        isEnabledDebugLog ? Log.Write : null);

    public void ApplyTranslations()
    {
        Write(gdprTextAKey, gdprTextA);
        Write(gdprTextBKey, gdprTextB);
        Write(termsKey, termsLabelTextA, termsLabelTextB);
        Write(privacyKey, privacyLabelTextA, privacyLabelTextB);
        Write(velmarDataPrivacyKey, velmarOptOutLabelTextA, velmarOptOutLabelTextB);
        Write(openVelmarPageKey, velmarOptOutButtonTextA, velmarOptOutButtonTextB);
        Write(okLetsPlayKey, okButtonLabelA, okButtonLabelB);
        Write(leaveKey, LeaveButtonLabelA);
        Write(settingsKey, LeaveButtonLabelB);
        foreach (var text in (Label?[])[gdprTextA, gdprTextB])
        {
            if (text.Exists())
                text.Text = ApplyAppName(text.Text);
        }
        if (sizeAdjuster.OrNone() is not { } adjuster)
            return;
        adjuster.UpdateNoTranslationsFields();
        adjuster.ApplyTranslations();
    }

    public string GetLangString(string key) => texts.Get(key);

    public string GetLangStringWithDefault(string key, string defaultValue) => texts.Get(key, defaultValue);

    /// <summary>Leaves the label as it is when there is no text, or an empty one.</summary>
    public bool TranslateText(Label? textLabel, string key) => texts.Write(textLabel, key);

    /// <summary>Answers whether there is a label.</summary>
    public bool TranslateTextWithDefault(Label? textLabel, string key, string defaultVal) => texts.Write(textLabel, key, defaultVal);

    public string CleanStringValueByReplacements(string value) => StringTable.Clean(value);

    public string ApplyAppName(string source) => ApplyAllLetterSizes(source, appNameRegex, appName.Length > 0 ? appName : Device.Product);

    /// <summary>Replaces a placeholder as it is written, in capitals and in small letters, but not in any other mixture.</summary>
    public string ApplyAllLetterSizes(string source, string fromText, string toText) => source.ReplaceInAllSizes(fromText, toText);

    public SystemLanguage GetGameLanguage() => LanguageManager.LanguageOf(gameLanguage);

    /// <summary>English where there is no table.</summary>
    public string GetCountryCode() => LanguageCodes.OfTexts(GetGameLanguage(), TablePath);

    public bool DoesFileExist(string file) => File.Exists(file);

    private void Write(string key, params ReadOnlySpan<Label?> labels)
    {
        foreach (var label in labels)
        {
            if (label.Exists())
                texts.Write(label, key, label.Text);
        }
    }
}
