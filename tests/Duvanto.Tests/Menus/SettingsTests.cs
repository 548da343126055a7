using static Duvanto.PrefsValues;

namespace Duvanto.Tests.Menus;

public sealed class SettingsTests : MenuTest
{
    private static PrefsManager Settings => PrefsManager.Instance;

    [Fact]
    public void Each_press_changes_its_setting_and_keeps_it_at_once()
    {
        var it = Open<ZelSettingsController>(SceneNames.Settings);
        (ButtonScript? Button, string Key, int Value, string Text)[] presses =
        [
            (it.soundButton, "sound", 0, "Off"), (it.musicButton, "music", 0, "Off"), (it.animationButton, "animationSpeed", 1, "Fast"),
            (it.showMovesButton, "showMovesMode", 0, "Off"), (it.liveScoresButton, "liveScores", 0, "Off"),
            (it.noMoveWarningButton, "noMoveWarningKey", 0, "Off"), (it.difficultyButton, "difficulty", 1, "Very Easy"),
            (it.humanOpponentButton, "humanOpponent", 1, "On"), (it.showStartPopUpButton, "dontShowStartPopUp", 0, "On"),
            (it.standardRulesButton, "standard_rules", 0, "Off"),
        ];
        foreach (var (button, key, value, text) in presses)
        {
            Press(button);
            Assert.Equal((text, value), (button!.Object.GetBelow<Label>()!.Text, World.Prefs.GetInt(key)));
        }
        Assert.False(AudioManager.instance!.backgroundAudioSource!.IsPlaying);
    }

    [Fact]
    public void Values_follow_the_language_also_when_it_changed_elsewhere()
    {
        var it = Open<ZelSettingsController>(SceneNames.Settings);
        Speak("German", "Kinderleicht");
        PressBackKey();
        Speak("French", "Kinderleicht");
        Click("Settings");
        Assert.Equal("Enfantin", Shown());

        void Speak(string language, string value)
        {
            foreach (var root in World.Scenes.Active.Roots)
                root.SendBelow("OnLanguageChange", language);
            Assert.Equal(value, Shown());
        }

        string Shown() => it.difficultyButton!.Object.GetBelow<Label>(inactiveToo: true)!.Text;
    }

    [Fact]
    public void Standard_rules_lock_the_players_own_and_give_them_back()
    {
        var it = Open<ZelSettingsController>(SceneNames.Settings);
        Assert.False(it.timeLimitButton!.Get<Button>()!.Interactable);
        Press(it.standardRulesButton);
        World.FindFirst<ScrollView>()!.VerticalPosition = 0;
        Click("TIMER_DESC_KEY");
        Assert.Equal(SceneNames.Time, ActiveScene);
        Click("TIMER_FIVE_MIN_GAME_BTN_KEY");
        PressBackKey();
        Assert.Equal(SceneNames.Settings, ActiveScene);
        Assert.Equal("5 min per game", it.timeLimitButton.Object.GetBelow<Label>()!.Text);

        Press(it.standardRulesButton);
        Assert.Equal((ZelRulesSet.TimerValue.TIMER_OFF, ZelRulesSet.TimerMode.TIMER_MODE_OFF), (Settings.Timer, Settings.TimerMode));
        Press(it.timeLimitButton);
        Assert.Equal(SceneNames.Settings, ActiveScene);
        Press(it.standardRulesButton);
        Assert.Equal((ZelRulesSet.TimerValue.TIMER_FIVE_MIN_GAME, ZelRulesSet.TimerMode.TIMER_MODE_GAME), (Settings.Timer, Settings.TimerMode));
    }

    [Theory]
    [InlineData(SceneNames.Skin, "boardStyle", 2)]
    [InlineData(SceneNames.StoneSet, "stoneSet", 4)]
    [InlineData(SceneNames.StoneColor, "stoneColor", 3)]
    [InlineData(SceneNames.StartingFormation, "startFormation", 2)]
    [InlineData(SceneNames.PlayerColor, "playerColor", 3)]
    [InlineData(SceneNames.FirstMove, "firstMove", 3, true)]
    [InlineData(SceneNames.Animation, "animationSpeed", 3)]
    [InlineData(SceneNames.Difficulty, "difficulty", 6)]
    [InlineData(SceneNames.Time, "timer", 9, true)]
    public void Exactly_the_chosen_value_is_marked_and_kept(string page, string key, int values, bool endsStandardRules = false)
    {
        var it = Open<SelectionPageScript>(page);
        Assert.Equal(values, it.checkList.Length);
        for (var i = values - 1; i >= 0; i--)
        {
            it.checkList[i].Get<Button>()!.Clicked.Raise();
            Assert.Equal(i, Assert.Single(Enumerable.Range(0, values), value => it.checkList[value].checkObj!.Active));
            Assert.Equal(endsStandardRules, Settings.StandardRules == YesNoValue.NO);
            Assert.Equal(i, World.Prefs.GetInt(key));
        }
    }

    [Fact]
    public void An_opponent_can_be_named_but_not_left_without_a_name()
    {
        var it = Open<ZelOppNameSelectionController>(SceneNames.OpponentName);
        var field = it.opponentInputField;
        Assert.Equal(("", ZelGameCreatorHelper.ComputerName), (field.Text, field.Placeholder));
        Type("Ada");
        Assert.Equal("Ada", Settings.OpponentName);
        Type(" ");
        Assert.Equal(("Ada", "Ada"), (Settings.OpponentName, field.Text));

        void Type(string name)
        {
            Test.Click(field.Object);
            World.Keys.Press(Key.Backspace);
            Test.Step();
            World.Keys.Type(name);
            Test.Step();
            World.Keys.Press(Key.Enter);
            Test.Step(2);
        }
    }

    private static void Press(ButtonScript? button)
    {
        if (button!.Get<Button>() is { Interactable: true } seen)
            seen.Clicked.Raise();
    }

    private T Open<T>(string screen) where T : class
    {
        StartProgram();
        Loader.SwitchToScene(SceneNames.Settings);
        Loader.SwitchToScene(screen);
        Test.Step(2);
        return World.FindFirst<T>()!;
    }
}
