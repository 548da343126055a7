using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>What stands on the buttons.</summary>
public sealed partial class ZelSettingsController
{
    public string strEnabled = "";
    public string strDisabled = "";
    public List<string> strDifficulties = [];
    public List<string> strAnimations = [];
    public List<string> strTimes = [];
    public List<string> strColors = [];
    public List<string> strFirstMove = [];
    public List<string> strSkins = [];
    public List<string> strStoneColors = [];
    public List<string> strStoneSets = [];
    public List<string> strStartForms = [];
    public bool inited;

    public void SetButtonTexts(ButtonScript? button, string? targetText) => button.WriteValue(targetText);

    public void SetButtonState(ButtonScript? button, ZelRulesSet.DifficultyMode value) => Show(button, strDifficulties, (int)value);

    public void SetButtonState(ButtonScript? button, Animation value) => Show(button, strAnimations, (int)value);

    public void SetButtonState(ButtonScript? button, BoardStyle value) => Show(button, strSkins, (int)value);

    public void SetButtonState(ButtonScript? button, StoneColors value) => Show(button, strStoneColors, (int)value);

    public void SetButtonState(ButtonScript? button, StoneSet value) => Show(button, strStoneSets, (int)value);

    public void SetButtonState(ButtonScript? button, ZelRulesSet.TimerValue value) => Show(button, strTimes, (int)value);

    public void SetButtonState(ButtonScript? button, PlayerColor value) => Show(button, strColors, (int)value);

    public void SetButtonState(ButtonScript? button, ZelRulesSet.FirstMoveMode value) => Show(button, strFirstMove, (int)value);

    public void SetButtonState(ButtonScript? button, ZelRulesSet.StartPos value) => Show(button, strStartForms, (int)value);

    private void ReadTexts()
    {
        translatorScript = translatorScript.OrNone() ?? Object.GetBelow<TranslationApplyScript>(inactiveToo: true);
        if (LanguageManager.Instance is { } texts)
        {
            (strEnabled, strDisabled) = (texts.GetLangString("on"), texts.GetLangString("off"));
            strDifficulties = ValueNames.Difficulties.In(texts);
            strAnimations = ValueNames.Animations.In(texts);
            strTimes = ValueNames.Times.In(texts);
            strColors = ValueNames.PlayerColors.In(texts);
            strFirstMove = ValueNames.FirstMoves.In(texts);
            strSkins = ValueNames.Skins.In(texts);
            strStoneColors = ValueNames.StoneColors.In(texts);
            strStoneSets = ValueNames.StoneSets.In(texts);
            strStartForms = ValueNames.StartFormations.In(texts);
        }
        inited = true;
        LoadSettings();
    }

    private void ShowValues(PrefsManager settings)
    {
        SetButtonState(difficultyButton, settings.Difficulty);
        SetButtonTexts(opponentNameButton, settings.ShownOpponentName);
        SetButtonState(boardStyleButton, settings.BoardStyle);
        SetButtonState(stoneColorButton, settings.StoneColor);
        SetButtonState(stoneSetButton, settings.StoneSet);
        SetButtonState(animationButton, settings.AnimationSpeed);
        SetButtonState(timeLimitButton, settings.Timer);
        SetButtonState(playerColorButton, settings.PlayerColor);
        SetButtonState(firstMoveButton, settings.FirstMove);
        SetButtonState(startingFormationButton, settings.StartFormation);
        foreach (var (button, isOn, _) in Switches(settings))
            Show(button, isOn);
    }

    private static void Show(ButtonScript? button, List<string> texts, int value) => button.WriteValue(texts.ElementAtOrDefault(value));

    private void Show(ButtonScript? button, bool isOn)
    {
        button.WriteValue(isOn ? strEnabled : strDisabled);
        button.OrNone()?.SetCheckObjActive(isOn);
    }
}
