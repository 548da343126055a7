namespace Duvanto.Tests.Screens.Game;

public class ClockTests : MatchOnScreen
{
    private static float Bottom => Screen.timerBarManager.bottomProgressBar.filledBar.mainFilledBar.FillAmount;

    private static float Upper => Screen.timerBarManager.upperProgressBar.filledBar.mainFilledBar.FillAmount;

    [Fact]
    public void Nobody_pays_for_a_disc_that_is_shown()
    {
        Start(GameMode.HOT_SEAT, timer: ZelRulesSet.TimerValue.TIMER_ONE_MIN_GAME);
        StepToMove();
        Wait(6);
        PlaceDisc();
        Assert.Equal(0.9f, Bottom, 0.01f);
        StepToMove();
        Assert.Equal(0.9f, Bottom, 0.01f);
        Assert.Equal(1, Upper, 0.01f);
        Wait(3);
        Assert.Equal((0.9f, 0.95f), (MathF.Round(Bottom, 2), MathF.Round(Upper, 2)));

        // Back to the first player, whose clock must be the one that runs.
        Press(Screen.undoButton!);
        Assert.True(Screen.playerBarManager.IsBottomPlayerActive);
        Wait(3);
        Assert.Equal((0.85f, 0.95f), (MathF.Round(Bottom, 2), MathF.Round(Upper, 2)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whose_time_is_up_loses_once(int moves)
    {
        Start(GameMode.HOT_SEAT, timer: ZelRulesSet.TimerValue.TIMER_TWO_SEC_MOVE);
        for (var i = 0; i < moves; i++)
        {
            StepToMove();
            PlaceDisc();
        }
        StepToMove();
        Wait(1.4f);
        Assert.False(State.Finished);
        var panel = Screen.gameOverDialog.dialogGameManager;
        StepUntil(panel.IsDialogOnTheScreen);
        Assert.Equal((ZelResult.WIN, 1 - moves), (State.result, State.winnerId));
        Assert.Equal("Time is up.", panel.descDetailsText!.Text);
        Wait(2);
        Assert.Equal(1, Count(StatsManager.ALL_GAMES_GAME_STATS_KEY));

        // Nobody presses the button.
        Wait(7.1f);
        Assert.Equal(SceneNames.Summary, Scenes.Active.Name);
    }

    [Fact]
    public void A_match_that_ends_by_time_while_discs_turn_ends_once()
    {
        Start(GameMode.HOT_SEAT, timer: ZelRulesSet.TimerValue.TIMER_TWO_SEC_MOVE);
        StepToMove();
        PlaceDisc();
        StepUntil(() => ZelPawnManager.PawnIsAnimating);
        Screen.timerBarManager.FinishTime(ZelFilledBar.UPPER_FILLED_BAR_TAG);
        Wait(2);
        Assert.True(Screen.gameOverDialog.dialogGameManager.IsDialogOnTheScreen());
        Assert.Equal(1, Count(StatsManager.ALL_GAMES_GAME_STATS_KEY));
    }

    [Fact]
    public void The_computer_can_lose_on_time()
    {
        Start(GameMode.SINGLE_PLAYER, timer: ZelRulesSet.TimerValue.TIMER_TWO_SEC_MOVE);
        StepToMove();
        PlaceDisc();
        // It thinks, while its clock stands near the end.
        StepUntil(() => !Screen.playerBarManager.IsBottomPlayerActive);
        Screen.timerBarManager.upperProgressBar.filledBar.mainFilledBar.FillAmount = 0.01f;
        StepUntil(() => State.Finished);
        Assert.Equal((true, 0), (State.isTimeFinished, State.winnerId));
    }
}
