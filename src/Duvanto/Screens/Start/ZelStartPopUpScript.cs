using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>The start menu's panel with the settings of the next match.</summary>
public sealed class ZelStartPopUpScript : MenuWaysScript
{
    /// <summary>The first one below it unless set.</summary>
    public TranslationApplyScript? translatorScript;

    public SceneObject? mainPopUpObj;
    public ZelStartMenuController? sceneController;

    public List<SceneObject> objsToEnableOnVsCpu = [];
    public List<ButtonScript> buttonsToInteractiveOnVsCpu = [];

    // A check mark shows the opponent.
    public ButtonScript? hotSeatButton;
    public ButtonScript? vsCpuButton;

    public ButtonScript? opponentNameButton;
    public TextInput? oppNameInputField;

    // Each shows a value, and the next one when it is pressed.
    public ButtonScript? difficultyButton;
    public ButtonScript? timeLimitButton;
    public ButtonScript? firstMoveButton;

    /// <summary>Its check mark shows that the pop-up is switched off.</summary>
    public ButtonScript? dontShowButton;
    public ButtonScript? defaultButton;
    public ButtonScript? standardRulesButton;

    public List<string> strDifficulties = [];
    public List<string> strTimes = [];
    public List<string> strFirstMove = [];
    public bool inited;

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
        ZelMenusManager.Instance.SetBeforeSettingSceneName(SceneNames.Start);
        if (PrefsManager.instance is not { } settings)
            return;
        var vsCpu = settings.HumanOpponent == YesNoValue.NO;
        hotSeatButton.OrNone()?.SetCheckObjActive(!vsCpu);
        vsCpuButton.OrNone()?.SetCheckObjActive(vsCpu);
        objsToEnableOnVsCpu.ForEach(it => it.SetActive(vsCpu));
        buttonsToInteractiveOnVsCpu.ForEach(button => button.SetInteractibility(vsCpu));
        SetButtonTexts(difficultyButton, strDifficulties.ElementAtOrDefault((int)settings.Difficulty));
        SetButtonTexts(opponentNameButton, settings.OpponentName);
        oppNameInputField.OrNone()?.ShowOpponentName(settings);
        SetButtonTexts(timeLimitButton, strTimes.ElementAtOrDefault((int)settings.Timer));
        SetButtonTexts(firstMoveButton, strFirstMove.ElementAtOrDefault((int)settings.FirstMove));
        dontShowButton.OrNone()?.SetCheckObjActive(settings.DontShowStartPopUp);
        defaultButton.OrNone()?.SetInteractibility(!settings.AreStartPopUpDefaultRules());
        standardRulesButton.OrNone()?.SetInteractibility(!settings.AreStandardRules());
        translatorScript.OrNone()?.UpdateFieldsAndApplyTranslations();
    }

    public void SetHumanOpponent(bool value) => SetHumanOpponent(value ? YesNoValue.YES : YesNoValue.NO);

    public void SetHumanOpponent(YesNoValue value) => Change(settings => settings.HumanOpponent = value);

    public void SetDefaultRules() => Change(settings => settings.SetStartPopUpDefaultSettings());

    public void SetStandardRules() => Change(settings =>
    {
        settings.StandardRules = YesNoValue.YES;
        settings.SetStandardRulesPrefs();
    });

    public void IncreaseDifficulty() => Change(settings => settings.Difficulty = settings.Difficulty.Next());

    /// <summary>Two seconds a move are offered on the page of all times only.</summary>
    public void IncreaseTime() => Change(settings =>
    {
        settings.Timer = settings.Timer == ZelRulesSet.TimerValue.TIMER_OFF
            ? ZelRulesSet.TimerValue.TIMER_FIVE_SEC_MOVE
            : settings.Timer.Next();
        settings.UpdateTimerMode();
        settings.StandardRules = YesNoValue.NO;
    });

    public void IncreaseFirstMove() => Change(settings =>
    {
        settings.FirstMove = settings.FirstMove.Next();
        settings.StandardRules = YesNoValue.NO;
    });

    public void OnOppFieldEditEnd() => SetOppName(oppNameInputField!.Text);

    public void SetOppName(string newName) => Change(settings => settings.RenameOpponent(newName));

    public void SwitchDontShowValue() => Change(settings => settings.DontShowStartPopUp = !settings.DontShowStartPopUp);

    /// <summary>What was changed takes effect on the start menu at once.</summary>
    public void ClosePopUp()
    {
        PopUp.Close(mainPopUpObj);
        sceneController.OrNone()?.RefreshScene();
    }

    /// <summary>Called by its name.</summary>
    public void OnLanguageChange(string newLangName)
    {
        if (Object.Active)
            ReadTexts();
    }

    public void SetButtonTexts(ButtonScript? button, string? targetText) => button.WriteValue(targetText);

    public void SetButtonTexts(Button? button, string? targetText) => button.WriteValue(targetText);

    private void Change(Action<PrefsManager> change)
    {
        if (PrefsManager.instance is { } settings)
        {
            change(settings);
            // Also for when the program dies before it loses the focus.
            settings.SaveSettings();
        }
        LoadSettings();
    }

    private void ReadTexts()
    {
        translatorScript = translatorScript.OrNone() ?? Object.GetBelow<TranslationApplyScript>(inactiveToo: true);
        if (LanguageManager.Instance is { } texts)
        {
            strDifficulties = ValueNames.Difficulties.In(texts);
            strTimes = ValueNames.Times.In(texts);
            strFirstMove = ValueNames.FirstMoves.In(texts);
        }
        if (oppNameInputField.Exists())
        {
            oppNameInputField.EditEnded.Remove(SetOppName);
            oppNameInputField.EditEnded.Add(SetOppName);
        }
        inited = true;
        LoadSettings();
    }
}
