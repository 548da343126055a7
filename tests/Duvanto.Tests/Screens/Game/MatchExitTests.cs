namespace Duvanto.Tests.Screens.Game;

/// <summary>Leaving a match, for later, for the menu or for a new one.</summary>
public class MatchExitTests : MatchOnScreen
{
    private static bool IsSaved => ZelLocalGameStateManager.Instance.SavedStateExists();

    [Fact]
    public void A_match_against_the_computer_is_continued()
    {
        PrefsManager.Instance.ShowPossibleMovesMode = PrefsValues.YesNoValue.NO;
        Start(GameMode.SINGLE_PLAYER, timer: ZelRulesSet.TimerValue.TIMER_ONE_MIN_GAME, first: ZelRulesSet.FirstMoveMode.OPPONENT);
        PlayOneRound();
        Wait(6);
        var (board, time) = (State.currentBoardField.GetFieldDescription(), MyTime);
        Press(Screen.menuButtons!.menuButton);
        Assert.True(IsSaved);
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        Assert.Equal(0, Count(StatsManager.ALL_GAMES_GAME_STATS_KEY));

        PrefsManager.Instance.ShowPossibleMovesMode = PrefsValues.YesNoValue.YES;
        Start(GameMode.SINGLE_PLAYER, resume: true);
        StepToMove();
        Assert.True(Screen.hintManager!.HintsWereShown);
        Assert.Equal(board, State.currentBoardField.GetFieldDescription());
        Assert.Equal(time, MyTime, 0.01f);
        Assert.True(Screen.playerBarManager.IsBottomPlayerActive);
        PlayOneRound();

        // The next time it is saved, the time played before still counts.
        var savedGame = ZelLocalGameStateManager.Instance;
        savedGame.LoadedGameState!.gameTime = 90;
        World.SetPaused(true);
        Assert.InRange(savedGame.LoadGameStateFromJson()!.gameTime, 90, 600);
    }

    [Fact]
    public void A_pause_leaves_the_match_to_be_counted()
    {
        Start(GameMode.SINGLE_PLAYER);
        PlayOneRound();
        World.SetPaused(true);
        Assert.True(IsSaved);
        World.SetPaused(false);
        GiveUpForNewMatch();
        Assert.Equal((1, 1), (Count(StatsManager.ALL_GAMES_GAME_STATS_KEY), Count(StatsManager.LOST_SINGLE_GAME_STATS_KEY)));
        Assert.False(IsSaved);
    }

    [Fact]
    public void A_match_that_is_over_counts_once_also_when_the_window_closes_before_the_end_is_shown()
    {
        Start(GameMode.SINGLE_PLAYER);
        PlayOneRound();
        World.SetPaused(true);
        World.SetPaused(false);
        // One disc is left to turn, in the player's own state and in what the screen shows of it.
        foreach (var state in new[] { State, ((ZelHumanGamePlayer)Screen.eventListener!).gameState! })
        {
            var cells = state.currentBoardField.boardPos;
            Array.Clear(cells);
            (cells[0, 0], cells[0, 1]) = (ZelField.BoardValue.BLACK, ZelField.BoardValue.WHITE);
        }
        Touch(new ZelMove(0, 2));
        Assert.True(State.Finished);

        World.Quit();
        Assert.Equal(1, new Preferences(World.Device.DataFolder).GetInt(StatsManager.WON_SINGLE_GAME_STATS_KEY));
        Assert.False(IsSaved);
        World.SetPaused(false);
        StepUntil(() => Screen.gameOverDialog.dialogGameManager.blackPanel!.Active);
        Assert.Equal(1, Count(StatsManager.ALL_GAMES_GAME_STATS_KEY));
    }

    [Fact]
    public void A_match_that_cannot_be_saved_can_still_be_left()
    {
        Start(GameMode.SINGLE_PLAYER);
        PlayOneRound();
        // Nothing can be written where a folder stands.
        Directory.CreateDirectory(World.Device.DataFolder + ZelLocalGameStateManager.SAVED_JSON_GAMESTATE_FILENAME);
        Test.Expect("can't be saved");
        Press(Screen.menuButtons!.menuButton);
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        Assert.Equal(1, Count(StatsManager.LOST_SINGLE_GAME_STATS_KEY));
    }

    [Theory]
    [InlineData(0, StatsManager.LOST_HOT_SEAT_GAME_STATS_KEY)]
    [InlineData(1, StatsManager.WON_HOT_SEAT_GAME_STATS_KEY)]
    public void Either_person_can_ask_for_a_new_match(int moves, string counted)
    {
        Start(GameMode.HOT_SEAT);
        for (var i = 0; i < moves; i++)
        {
            StepToMove();
            PlaceDisc();
        }
        StepToMove();
        GiveUpForNewMatch();
        Assert.Equal(GameMode.HOT_SEAT, Screen.gameMode);
        Assert.Equal((1, 1), (Count(StatsManager.ALL_GAMES_GAME_STATS_KEY), Count(counted)));
    }

    [Fact]
    public void Who_must_pass_when_the_match_is_continued_can_do_so()
    {
        Start(GameMode.SINGLE_PLAYER);
        StepToMove();
        SaveWithoutMoveForBlack();
        Press(Screen.menuButtons!.menuButton);
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        Start(GameMode.SINGLE_PLAYER, resume: true);
        StepUntil(() => NoticeIsOpen);
        Assert.Equal(PawnColor.BLACK_PAWN, State.WhoseTurn());
        Press(Screen.mustPassDialog.mustPassDialogGameManager.yesButton);
        Assert.Equal(PawnColor.WHITE_PAWN, State.WhoseTurn());
        Assert.False(Screen.playerBarManager.IsBottomPlayerActive);
        StepUntil(() => State.currentBoardField.turn == 2);
    }

    [Fact]
    public void Without_an_opponent_the_screen_leads_back_to_the_menu()
    {
        ZelSceneLoadingHelper.LoadGameScenesAndStartMultiplayer();
        StepUntil(() => Scenes.ByName(ZelGameSceneController.SceneName) is not null);
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
    }

    private static float MyTime => Screen.timerBarManager.bottomProgressBar.filledBar.mainFilledBar.FillAmount;

    private void PlayOneRound()
    {
        StepToMove();
        PlaceDisc();
        var turn = State.currentBoardField.turn;
        StepUntil(() => BoardIsOpen && State.currentBoardField.turn > turn);
    }

    private void GiveUpForNewMatch()
    {
        Press(Screen.menuButtons!.newGameButton);
        Wait(0.3f);
        Press(Screen.sureDialog.sureDialogGameManager.yesButton);
        StepToNewScreen();
    }

    /// <summary>White can go on, black, who is to move, can't.</summary>
    private static void SaveWithoutMoveForBlack()
    {
        var cells = State.currentBoardField.boardPos;
        Array.Clear(cells);
        cells[0, 0] = ZelField.BoardValue.WHITE;
        cells[0, 1] = ZelField.BoardValue.BLACK;
        cells[7, 7] = ZelField.BoardValue.WHITE;
        cells[7, 6] = ZelField.BoardValue.BLACK;
    }
}
