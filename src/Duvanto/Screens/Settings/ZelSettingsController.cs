using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>Shows every setting with its present value, and changes those that need no page of their own.</summary>
public sealed partial class ZelSettingsController : SettingPageScript
{
    public const string sceneName = SceneNames.Settings;

    // Each of them may be missing.
    public ButtonScript? difficultyButton;
    public ButtonScript? opponentNameButton;
    public ButtonScript? humanOpponentButton;
    public ButtonScript? boardStyleButton;
    public ButtonScript? stoneColorButton;
    public ButtonScript? stoneSetButton;
    public ButtonScript? liveScoresButton;
    public ButtonScript? showMovesButton;
    public ButtonScript? noMoveWarningButton;
    public ButtonScript? animationButton;
    public ButtonScript? musicButton;
    public ButtonScript? soundButton;
    public ButtonScript? showStartPopUpButton;
    public ButtonScript? standardRulesButton;
    public ButtonScript? timeLimitButton;
    public ButtonScript? playerColorButton;
    public ButtonScript? consentButton;
    public ButtonScript? firstMoveButton;
    public ButtonScript? startingFormationButton;

    /// <summary>The first one below it unless set.</summary>
    public TranslationApplyScript? translatorScript;

    /// <summary>The language may have changed meanwhile.</summary>
    protected override void OnEnabled() => ReadTexts();

    /// <summary>Shows the settings as they are.</summary>
    public void LoadSettings()
    {
        if (!inited)
        {
            ReadTexts();
            return;
        }
        ZelMenusManager.Instance.SetBeforeSettingSceneName(sceneName);
        if (PrefsManager.instance is not { } settings)
            return;
        ShowValues(settings);
        var isStandard = settings.StandardRules == YesNoValue.YES;
        difficultyButton.OrNone()?.SetInteractibility(settings.HumanOpponent == YesNoValue.NO);
        foreach (var rule in (ButtonScript?[])[timeLimitButton, playerColorButton, firstMoveButton, startingFormationButton])
            rule.OrNone()?.SetInteractibility(!isStandard);
        translatorScript.OrNone()?.UpdateFieldsAndApplyTranslations();
    }

    /// <summary>Changes what the pressed button stands for.</summary>
    public void OnButtonClicked(ButtonScript sender)
    {
        if (PrefsManager.instance is not { } settings)
            return;
        if (sender == difficultyButton)
            settings.Difficulty = settings.Difficulty.Next();
        else if (sender == animationButton)
            settings.AnimationSpeed = settings.AnimationSpeed.Next();
        else if (sender == consentButton)
            OpenCMPDialog();
        else
            Array.Find(Switches(settings), it => it.Button == sender).Turn?.Invoke();
        LoadSettings();
        SaveSettings();
    }

    public void ToStartMenu() => ZelMenusManager.Instance.ToStartMenu();

    public void OpenCMPDialog()
    {
        BannoxManager.Instance?.ShowConsentDialog();
        AnalyticsHelper.instance?.LogCMPUserCall();
    }

    /// <summary>Only for the moment: the stored board stays what it is.</summary>
    public void SetSkin(int skinId) => SkinsManager.instance?.SwitchSkin(skinId);

    /// <summary>Asks the screenshot tool for pictures in all sizes and languages.</summary>
    public void TakeScreenshots()
    {
        if (ScreenshotScript.Instance is { } tool)
            tool.inputTakeUltScreenshots = true;
    }

    /// <summary>Called by its name.</summary>
    public void OnLanguageChange(string newLangName)
    {
        if (Object.Active)
            ReadTexts();
    }

    /// <summary>All that is on or off, and what a press does to it.</summary>
    private (ButtonScript? Button, bool IsOn, Action? Turn)[] Switches(PrefsManager settings) =>
    [
        (soundButton, settings.Sound == YesNoValue.YES, () => settings.Sound = settings.Sound.Next()),
        (musicButton, settings.Music == YesNoValue.YES, () => SwitchMusic(settings)),
        (showMovesButton, settings.ShowPossibleMovesMode == YesNoValue.YES, () => settings.ShowPossibleMovesMode = settings.ShowPossibleMovesMode.Next()),
        (liveScoresButton, settings.LiveScores == YesNoValue.YES, () => settings.LiveScores = settings.LiveScores.Next()),
        (noMoveWarningButton, settings.NoMoveWarning == YesNoValue.YES, () => settings.NoMoveWarning = settings.NoMoveWarning.Next()),
        (humanOpponentButton, settings.HumanOpponent == YesNoValue.YES, () => settings.HumanOpponent = settings.HumanOpponent.Next()),
        (standardRulesButton, settings.StandardRules == YesNoValue.YES, () => SwitchRules(settings)),
        (showStartPopUpButton, !settings.DontShowStartPopUp, () => settings.DontShowStartPopUp = !settings.DontShowStartPopUp),
    ];

    private static void SwitchMusic(PrefsManager settings)
    {
        settings.Music = settings.Music.Next();
        if (settings.Music == YesNoValue.YES)
            AudioManager.instance?.PlayBackgroundMusic();
        else
            AudioManager.instance?.StopBackgroundMusic();
    }

    private static void SwitchRules(PrefsManager settings)
    {
        settings.StandardRules = settings.StandardRules.Next();
        if (settings.StandardRules == YesNoValue.YES)
            settings.EnableStandardRulesPrefs();
        else
            settings.DisableStandardRulesPrefs();
    }
}
