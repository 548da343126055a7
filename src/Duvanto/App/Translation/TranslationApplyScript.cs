using static Corvane.Utils.KzEventManager;

namespace Corvane.Utils.Translator;

/// <summary>Puts the current language on a screen's labels and finds sizes at which the texts fit.</summary>
public sealed partial class TranslationApplyScript : Component
{
    private const int NoSizeYet = 400000;
    private const int LargestGroupSize = 9999;

    private static readonly Logger logger = new(typeof(TranslationApplyScript));

    public bool translateOnStart = true;

    /// <summary>Catches up when the language changed while the screen was hidden.</summary>
    public bool translateOnEnableWhenLangIsChanged = true;

    public bool translateOnLangChange = true;

    /// <summary>Ends a text that had to be shortened.</summary>
    public string tooLongEnd = "...";

    /// <summary>For labels that keep their size and have no rule of their own.</summary>
    public List<SpecialRuleForLang> sizeIgnoreDefSpecialRules = [];

    /// <summary>Asked last.</summary>
    public List<SpecialRuleForLang> defaultSpecialRules = [];

    public List<KeyText> translationTargets = [];

    private bool inited;
    private bool translationCalled;
    private LanguageManager.GameLanguages appliedLang;

    protected override void OnEnabled()
    {
        if (translateOnEnableWhenLangIsChanged && LanguageManager.Instance is { } texts && texts.gameLanguage != appliedLang)
            UpdateFieldsAndApplyTranslations();
    }

    protected override void OnStart()
    {
        if (inited)
            return;
        StartListening(GameEvents.UPDATE_FIELDS_AND_APPLY_TRANSLATIONS, UpdateFieldsAndApplyTranslations);
        StartListening(GameEvents.APPLY_TRANSLATIONS, ApplyTranslations);
        ForEachTarget((ref target, label) =>
        {
            target.maxSize = 1;
            target.defaultText = target.fullText = RemoveInvalidXmlChars(label.Text);
        });
        inited = true;
        if (!translationCalled && translateOnStart)
            ApplyTranslations();
    }

    protected override void OnDestroyed()
    {
        StopListening(GameEvents.UPDATE_FIELDS_AND_APPLY_TRANSLATIONS, UpdateFieldsAndApplyTranslations);
        StopListening(GameEvents.APPLY_TRANSLATIONS, ApplyTranslations);
    }

    public void UpdateFieldsAndApplyTranslations()
    {
        UpdateNoTranslationsFields();
        ApplyTranslations();
    }

    /// <summary>Takes over what code has written into the labels that are not translated.</summary>
    public void UpdateNoTranslationsFields() => ForEachTarget((ref target, label) =>
    {
        if (target.DontApplyTranslation)
            target.fullText = RemoveInvalidXmlChars(label.Text);
    });

    public void ApplyTranslations()
    {
        translationCalled = true;
        if (!inited)
            OnStart();
        if (LanguageManager.Instance is not { } texts)
            return;
        appliedLang = texts.gameLanguage;
        Dictionary<int, int> smallestSizes = [];
        ForEachTarget((ref target, label) =>
        {
            if (!target.DontApplyTranslation)
            {
                var name = string.IsNullOrEmpty(target.Key) ? target.KeyEnum.ToString() : target.Key;
                if (!texts.TranslateText(label, LanguageKeyConstants.Instance.GetKeyValue(name)))
                    label.Text = target.defaultText;
                target.fullText = RemoveInvalidXmlChars(label.Text);
            }
            var forcedSize = ForcedSize(target);
            if (forcedSize >= 1)
                label.FontSize = forcedSize;
            ApplySizeIgnoreParam(ref target, smallestSizes, target.SizeIgnore || forcedSize >= 1);
        });
        // A group's size wins over one that a rule forced.
        ForEachTarget((ref target, label) =>
        {
            if (target.SizeIgnore || !smallestSizes.TryGetValue(target.SizeGroup, out var size) || size > LargestGroupSize)
                return;
            label.FontSize = size;
            label.BestFit = false;
        });
    }

    /// <summary>Cuts the label's text if need be and, unless it keeps its size, enters the largest fitting one for its group.</summary>
    public void ApplySizeIgnoreParam(ref KeyText currKeyText, Dictionary<int, int> smallestSizes, bool sizeIgnore)
    {
        var label = currKeyText.Target!;
        if (!sizeIgnore)
        {
            label.BestFit = true;
            // An earlier pass has lowered the label's own limit.
            currKeyText.maxSize = label.BestFitMax = Math.Max(currKeyText.maxSize, label.BestFitMax);
        }
        if (!currKeyText.DontCutTooLong)
            CutTextToSize(label, tooLongEnd, currKeyText.fullText);
        if (sizeIgnore)
            return;
        SetTextFieldsMaxSize(label);
        label.BestFitMax--;
        var groupSize = smallestSizes.GetValueOrDefault(currKeyText.SizeGroup, NoSizeYet);
        smallestSizes[currKeyText.SizeGroup] = Math.Min(groupSize, label.BestFitMax);
    }

    /// <summary>Switches the whole game to the language of that name, "French" for example.</summary>
    public void OnLanguageChange(string newLangName)
    {
        var name = newLangName.ToUpperInvariant();
        var language = Array.IndexOf(Enum.GetNames<LanguageManager.GameLanguages>(), name);
        if (language < 0)
        {
            logger.Warning("TranslationApplyScript.OnLanguageChange: Could not find language corresponding to {0}", name);
            return;
        }
        if (LanguageManager.Instance is { } texts)
        {
            texts.gameLanguage = (LanguageManager.GameLanguages)language;
            texts.ReInit();
        }
        if (translateOnLangChange)
            ApplyTranslations();
        logger.Debug("TranslationApplyScript: OnLangChange called with newLang = {0}", name);
    }

    private delegate void TargetAction(ref KeyText target, Label label);

    /// <summary>Targets are values: each is written back after it was changed.</summary>
    private void ForEachTarget(TargetAction action)
    {
        for (var i = 0; i < translationTargets.Count; i++)
        {
            var target = translationTargets[i];
            if (target.Target.OrNone() is not { } label)
                continue;
            action(ref target, label);
            translationTargets[i] = target;
        }
    }

    /// <summary>The first list with a rule for the language decides; 0 or less forces nothing.</summary>
    private int ForcedSize(in KeyText target)
    {
        if (!CheckSpecialRules(target.specialRules, out var size)
            && !(target.SizeIgnore && CheckSpecialRules(sizeIgnoreDefSpecialRules, out size)))
            CheckSpecialRules(defaultSpecialRules, out size);
        return size;
    }
}
