using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>The start menu's panel with the settings of the next match. It changes them in memory only.</summary>
public sealed partial class ZelStartPopUpScript : Component
{
    private static readonly string[] difficultyKeys =
    [
        "difficulty_easier_btn", "difficulty_easiest_btn", "difficulty_easy_btn", "difficulty_normal_btn", "difficulty_hard_btn",
        "difficulty_very_hard_btn",
    ];

    private static readonly string[] timeKeys =
    [
        "timer_off_btn", "timer_two_sec_move_btn", "timer_five_sec_move_btn", "timer_ten_sec_move_btn", "timer_thirty_sec_move_btn",
        "timer_one_min_game_btn", "timer_three_min_game_btn", "timer_five_min_game_btn", "timer_ten_min_game_btn",
    ];

    private static readonly string[] firstMoveKeys = ["first_move_random", "first_move_first", "first_move_second"];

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

    public List<string> strDifficulties = [];
    public List<string> strTimes = [];
    public List<string> strFirstMove = [];
    public bool inited;

    protected override void OnEnabled() => LoadSettings();

    protected override void OnStart() => ReadTexts();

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
        if (oppNameInputField.Exists())
        {
            // As long as nobody gives it another name, the computer has its own.
            oppNameInputField.Placeholder = vsCpu ? ZelGameCreatorHelper.ComputerName : PREFS_OPPONENT_NAME;
            oppNameInputField.Text = vsCpu && settings.OpponentName == PREFS_OPPONENT_NAME ? "" : settings.OpponentName;
        }
        SetButtonTexts(timeLimitButton, strTimes.ElementAtOrDefault((int)settings.Timer));
        SetButtonTexts(firstMoveButton, strFirstMove.ElementAtOrDefault((int)settings.FirstMove));
        dontShowButton.OrNone()?.SetCheckObjActive(settings.DontShowStartPopUp);
        defaultButton.OrNone()?.SetInteractibility(!settings.AreStartPopUpDefaultRules());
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

    public void IncreaseDifficulty() => Change(settings => settings.Difficulty = Next(settings.Difficulty));

    /// <summary>Two seconds a move are offered on the page of all times only.</summary>
    public void IncreaseTime() => Change(settings =>
    {
        settings.Timer = settings.Timer == ZelRulesSet.TimerValue.TIMER_OFF
            ? ZelRulesSet.TimerValue.TIMER_FIVE_SEC_MOVE
            : Next(settings.Timer);
        settings.UpdateTimerMode();
        settings.StandardRules = YesNoValue.NO;
    });

    public void IncreaseFirstMove() => Change(settings =>
    {
        settings.FirstMove = Next(settings.FirstMove);
        settings.StandardRules = YesNoValue.NO;
    });

    public void OnOppFieldEditEnd() => SetOppName(oppNameInputField!.Text);

    /// <summary>Without any letters the name stays what it was.</summary>
    public void SetOppName(string newName) =>
        Change(settings => settings.OpponentName = string.IsNullOrWhiteSpace(newName) ? settings.OpponentName : newName);

    public void SwitchDontShowValue() => Change(settings => settings.DontShowStartPopUp = !settings.DontShowStartPopUp);

    /// <summary>What was changed takes effect on the start menu at once.</summary>
    public void ClosePopUp()
    {
        mainPopUpObj.OrNone()?.SetActive(false);
        sceneController.OrNone()?.RefreshScene();
    }

    /// <summary>Called by its name.</summary>
    public void OnLanguageChange(string newLangName)
    {
        if (Object.Active)
            ReadTexts();
    }

    public void SetButtonTexts(ButtonScript? button, string? targetText) => SetTexts(button.OrNone()?.Object, targetText);

    public void SetButtonTexts(Button? button, string? targetText) => SetTexts(button.OrNone()?.Object, targetText);

    private static void SetTexts(SceneObject? button, string? text)
    {
        if (button is null || string.IsNullOrEmpty(text))
            return;
        foreach (var label in button.GetAllBelow<Label>(inactiveToo: true))
            label.Text = text;
    }

    private static T Next<T>(T value) where T : struct, Enum
    {
        var values = Enum.GetValues<T>();
        return values[(Array.IndexOf(values, value) + 1) % values.Length];
    }

    private void Change(Action<PrefsManager> change)
    {
        if (PrefsManager.instance is { } settings)
            change(settings);
        LoadSettings();
    }

    private void ReadTexts()
    {
        translatorScript = translatorScript.OrNone() ?? Object.GetBelow<TranslationApplyScript>(inactiveToo: true);
        if (LanguageManager.Instance is { } texts)
        {
            strDifficulties = [.. difficultyKeys.Select(texts.GetLangString)];
            strTimes = [.. timeKeys.Select(texts.GetLangString)];
            strFirstMove = [.. firstMoveKeys.Select(texts.GetLangString)];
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
