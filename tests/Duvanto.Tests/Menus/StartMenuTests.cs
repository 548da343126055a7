using QuilloGame.Testing;

namespace Duvanto.Tests.Menus;

public sealed class StartMenuTests : MenuTest
{
    private string SavedMatch => World.Device.DataFolder + ZelLocalGameStateManager.SAVED_JSON_GAMESTATE_FILENAME;

    [Fact]
    public void The_first_press_of_play_offers_the_rules_and_the_next_one_plays()
    {
        StartProgram(offersPopUp: true);
        Assert.Equal("StartMenuScene", ActiveScene);
        // Being loaded is not being read.
        Assert.False(World.Prefs.Has("tutorialPlayed"));
        Click("Play");
        Click("Person");
        Click("Play");
        Assert.True(IsShown("TutorialPopUp"));
        Click("Yes");
        Assert.Equal("TutorialScene", ActiveScene);
        Click("Next");
        PressBackKey();
        Assert.Equal("StartMenuScene", ActiveScene);

        // Now the rules are read for their own sake.
        Click("Rules");
        Assert.False(IsShown("Play"));
        Click("Back");
        Click("Play");
        Click("Play");
        Test.StepUntil(() => ActiveScene == ZelGameSceneController.SceneName);
        Assert.Equal(GameMode.HOT_SEAT, ZelGameSceneSettings.Find()!.GameMode);
        Assert.Null(World.Scenes.ByName("StartMenuScene"));
    }

    [Fact]
    public void A_saved_match_is_offered_and_not_lost_without_a_question()
    {
        World.Prefs.SetInt("tutorialPlayed", 1);
        // A damaged one is none.
        File.WriteAllText(SavedMatch, "{}");
        StartProgram(offersPopUp: true);
        Assert.False(IsShown("Continue"));
        Click("Play");
        Click("Play");
        Test.StepUntil(() => ZelGameSceneController.FindTagged() is { qgmGameState: not null });
        Test.Step(60);
        Click("Menu");
        Test.StepUntil(() => ActiveScene == "StartMenuScene");
        Test.Step(30);

        Click("Play");
        Click("Play");
        Assert.True(IsShown("SurePopUp"));
        Click("No");
        Assert.False(IsShown("SurePopUp"));
        Click("Play");
        // One press for each thing that lies on top.
        PressBackKey();
        Assert.True(IsShown("StartPopUp"));
        PressBackKey();
        Assert.False(IsShown("StartPopUp"));
        PressBackKey();
        Assert.Equal("StartMenuScene", ActiveScene);
        Assert.True(File.Exists(SavedMatch));

        Click("Continue");
        Test.StepUntil(() => ActiveScene == ZelGameSceneController.SceneName);
        Assert.True(ZelGameSceneSettings.Find()!.IsLocalGameToLoad);
    }

    [Fact]
    public void No_line_of_the_board_shows_where_the_dark_below_it_begins()
    {
        StartProgram();
        Test.Step(30);
        foreach (var height in (int[])[960, 990, 1024, 1080])
        {
            var picture = World.Capture(height * 9 / 16, height);
            var edge = (int)(height * 0.1318f);
            for (var y = edge - 3; y <= edge + 3; y++)
                Assert.InRange(Enumerable.Range(0, picture.Width).Max(x => picture[x, y].G), 0, 0.2f);
        }
    }

    [Fact]
    public void The_board_is_whole_when_the_screen_becomes_a_tablets()
    {
        StartProgram();
        World.Screen.Resize(2048, 2732);
        Test.Step();
        Assert.Equal(Reach.Window, World.Find("WholeBoard")!.Get<Image>()!.Reach);
    }

    [Fact]
    public void The_pop_up_shows_and_changes_the_settings_of_the_next_match()
    {
        StartProgram(offersPopUp: true);
        Click("Play");
        var settings = PrefsManager.Instance;
        List<string> times = [];
        var popUp = World.FindFirst<ZelStartPopUpScript>()!;
        for (var i = 0; i < 8; i++)
        {
            times.Add(popUp.timeLimitButton!.Object.GetBelow<Label>()!.Text);
            popUp.timeLimitButton.Get<Button>()!.Clicked.Raise();
        }
        Assert.Equal(
            [
                "Off", "5 s per move", "10 s per move", "30 s per move",
                "1 min per game", "3 min per game", "5 min per game", "10 min per game",
            ],
            times);
        Assert.Equal((ZelRulesSet.TimerValue.TIMER_OFF, PrefsValues.YesNoValue.NO), (settings.Timer, settings.StandardRules));

        Assert.False(popUp.defaultButton!.Get<Button>()!.Interactable);
        popUp.difficultyButton!.Get<Button>()!.Clicked.Raise();
        Assert.True(popUp.defaultButton.Get<Button>()!.Interactable);
        Click("Default");
        Assert.Equal(ZelRulesSet.DifficultyMode.DIFF_EVEN_EASIER, settings.Difficulty);
    }

    [Fact]
    public void The_pop_up_resets_the_rules_without_the_strength()
    {
        StartProgram(offersPopUp: true);
        Click("Play");
        var popUp = World.FindFirst<ZelStartPopUpScript>()!;
        var reset = popUp.standardRulesButton!.Get<Button>()!;
        popUp.difficultyButton!.Get<Button>()!.Clicked.Raise();
        Assert.False(reset.Interactable);
        popUp.firstMoveButton!.Get<Button>()!.Clicked.Raise();
        Assert.True(reset.Interactable);
        Click("StandardRules");
        var settings = PrefsManager.Instance;
        Assert.Equal(
            (ZelRulesSet.DifficultyMode.DIFF_VERY_EASY, ZelRulesSet.FirstMoveMode.RANDOM, PrefsValues.YesNoValue.YES),
            (settings.Difficulty, settings.FirstMove, settings.StandardRules));
        Assert.False(reset.Interactable);
    }

    [Fact]
    public void The_pop_up_can_be_switched_off_in_it()
    {
        StartProgram(offersPopUp: true);
        Click("Play");
        Click("DontShow");
        Assert.True(IsShown("StartPopUp"));
        PressBackKey();
        Assert.True(IsShown("VsComputer"));
        Assert.False(IsShown("Play"));
    }

    [Fact]
    public void Who_opens_the_rules_at_once_has_earned_it_too()
    {
        StartProgram();
        Click("Rules");
        Test.Step(20 * 60);
        IAchievement[] reached = [];
        Platform.GameService!.LoadAchievements(all => reached = Array.FindAll(all, it => it.completed));
        Test.Step();
        Assert.Equal([GPGConstants.achievement_good_to_know], reached.Select(it => it.id));
    }

    [Fact]
    public void A_match_found_online_is_played_also_when_an_invitation_interrupts_another_one()
    {
        using var platform = new TestPlatform(new OnlineMatch().Host);
        World.Prefs.SetInt("tutorialPlayed", 1);
        StartProgram();
        Click("Online");
        Test.StepUntil(() => ActiveScene == ZelGameSceneController.SceneName);
        var found = ZelGameSceneSettings.Find()!;
        Assert.Equal(GameMode.MULTI_PLAYER, found.GameMode);

        // As if that had been a match at this device.
        PrefsManager.Instance.SaveGameMode(GameMode.HOT_SEAT);
        World.FindFirst<ZelQuilloGameListener>()!.OnGameJoin(null, new GameJoinEventArgs { LobbyRoomId = 7 });
        Test.StepUntil(() => ActiveScene == "StartMenuScene");
        Test.StepUntil(() => ActiveScene == ZelGameSceneController.SceneName);
        Assert.NotSame(found, ZelGameSceneSettings.Find());
        // Hints, achievements and the next match go by it.
        Assert.Equal(GameMode.MULTI_PLAYER, PrefsManager.Instance.GameMode);
    }

    [Fact]
    public void A_match_found_online_when_another_one_has_begun_here_is_left()
    {
        var online = new OnlineMatch();
        using var platform = new TestPlatform(online.Host);
        StartProgram();
        ZelSceneLoadingHelper.LoadGameScenesAndStartSinglePlayer(isLocalGameToLoad: false);
        Test.StepUntil(() => ActiveScene == ZelGameSceneController.SceneName);
        // The service has taken its time.
        QuilloProvider.Instance!.ShowMatchMakingCreateAndJoinLobby(new GameSettings(2), []);
        Test.StepUntil(() =>
        {
            online.Step();
            return !online.Host.InRoom;
        });
        Assert.Equal(GameMode.SINGLE_PLAYER, ZelGameSceneSettings.Find()!.GameMode);
    }

    [Theory]
    [InlineData("https://play.corvane.example/duvanto", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("mailto:somebody@corvane.example", false)]
    [InlineData("", false)]
    public void An_address_from_a_feed_is_opened_only_when_it_is_a_web_page(string address, bool isOpened)
    {
        StartProgram();
        var opened = "";
        World.Links.Answerer = it => (opened = it).Length > 0;
        var menu = ZelStartMenuController.FindInstance()!;
        menu.ShowRatePopup("Do you want to rate it?", "Gladly", "No", address);
        Assert.Equal("Do you want to rate it?", menu.rateTitleText!.Text);
        Click("Yes");
        Assert.Equal(isOpened ? address : "", opened);
    }
}
