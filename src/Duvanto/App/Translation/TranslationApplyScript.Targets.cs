namespace Corvane.Utils.Translator;

/// <summary>The labels, and the rules for their sizes.</summary>
public sealed partial class TranslationApplyScript
{
    /// <summary>What differs in one language.</summary>
    public record struct SpecialRuleForLang()
    {
        public SystemLanguage language = SystemLanguage.Japanese;
        public bool forceSize;
        public int sizeToForce;
    }

    /// <summary>A label and the text that it shows.</summary>
    public record struct KeyText()
    {
        /// <summary>Name of a constant of <see cref="LanguageKeyConstants"/>. Empty: <see cref="KeyEnum"/> names it.</summary>
        public string Key = "";

        public LanguageKeyConstants.KeyName KeyEnum = LanguageKeyConstants.KeyName.ABOUT_KEY;
        public Label? Target;

        /// <summary>Keeps its own font size; its text is only cut.</summary>
        public bool SizeIgnore;

        /// <summary>Labels of a group end with one size.</summary>
        public int SizeGroup;

        public bool DontCutTooLong;

        /// <summary>Code writes its text; only its size is fitted.</summary>
        public bool DontApplyTranslation;

        /// <summary>Asked before all others.</summary>
        public List<SpecialRuleForLang> specialRules = [];

        /// <summary>The largest limit known for its size.</summary>
        public int maxSize;

        /// <summary>As designed; shown when there is no translation.</summary>
        public string defaultText = "";

        /// <summary>Before anything was cut.</summary>
        public string fullText = "";
    }

    public static KeyText NewKeyText() => new();

    public static SpecialRuleForLang NewSpecialRuleForLang() => new();

    public void ClearTargets() => translationTargets.Clear();

    public void AddLabelToTranslationTargets(
        Label title, int sizeGroup, LanguageKeyConstants.KeyName key, bool sizeIgnore, bool dontCutTooLong, bool dontApplyTranslation) =>
        AddLabelToTranslationTargets(new KeyText
        {
            Target = title,
            SizeGroup = sizeGroup,
            KeyEnum = key,
            SizeIgnore = sizeIgnore,
            DontCutTooLong = dontCutTooLong,
            DontApplyTranslation = dontApplyTranslation,
        });

    public void AddLabelToTranslationTargets(KeyText keyText) => translationTargets.Add(keyText);

    /// <summary>Answers whether the list has a rule for the language, and which size it forces; -1 for none.</summary>
    public static bool CheckSpecialRules(SystemLanguage currLang, List<SpecialRuleForLang>? specialRules, out int specialRuleSize)
    {
        specialRuleSize = -1;
        foreach (var rule in specialRules ?? [])
        {
            if (rule.language != currLang)
                continue;
            if (rule.forceSize)
                specialRuleSize = rule.sizeToForce;
            return true;
        }
        return false;
    }

    public bool CheckSpecialRules(List<SpecialRuleForLang>? specialRules, out int specialRuleSize)
    {
        specialRuleSize = -1;
        return LanguageManager.Instance is { } texts
            && CheckSpecialRules(texts.GetGameLanguage(LanguageManager.GameLanguages.AUTO), specialRules, out specialRuleSize);
    }

    /// <summary>Drops what an XML document can't hold: control characters, and all characters beyond the first 65,536.</summary>
    public static string RemoveInvalidXmlChars(string input) =>
        string.Concat(input.Where(unit => unit is '\t' or '\n' or '\r' or (>= ' ' and <= '\uD7FF') or (>= '\uE000' and <= '\uFFFD')));
}
