namespace Duvanto.Tests.Screens.Game;

/// <summary>On the device that holds the match.</summary>
public sealed class OnlineScreenTests : OnlineScreen
{
    private readonly ShiftedClock clock;

    public OnlineScreenTests() : this(new ShiftedClock()) { }

    private OnlineScreenTests(ShiftedClock clock) : base(isHost: true, new WorldOptions { Clock = clock })
    {
        this.clock = clock;
        StartHere();
        StartThere();
    }

    [Fact]
    public void A_draw_is_offered_refused_and_agreed()
    {
        PlayUntilMyTurn();
        var draw = Screen.tieBtnCounter;
        Assert.False(Screen.undoButton!.Object.Active);
        StepOnline(() => draw.GetDrawBtnInteractable() && draw.GetDrawBtnCanvasGroupInteractable());
        Press(draw.drawButton!);
        StepOnline(Screen.sureDialog.IsDialogOnTheScreen);
        Press(Screen.sureDialog.sureDialogGameManager.yesButton);
        StepOnline(() => Other.AwaitsMove);
        Other.Act(person => person.onDrawDialogButton(Other, isOkBtn: false));

        var refusal = Screen.drawDialog.dialogRejectedDrawManager;
        StepOnline(refusal.IsDialogOnTheScreen);
        Assert.Equal("Draw offers left: 2", refusal.descText!.Text);
        Assert.Equal("tiecount_popup_3_2", refusal.tieCounter.tieAnimator!.Current);
        // After the last offer the button stays off, also when a dialog gives the others back.
        draw.UseNumber = TieCounter.MAX_USE_LIMIT;
        Press(refusal.yesButton);
        StepOnline(() => BoardIsOpen);
        Assert.False(draw.GetDrawBtnInteractable());
        PlaceDisc();

        StepOnline(() => Other.AwaitsMove);
        Other.Act(person => person.onOfferDraw(Other));
        var question = Screen.drawDialog.dialogDrawGameManager;
        StepOnline(question.IsDialogOnTheScreen);
        Assert.Equal("Do you accept a draw?", question.descText!.Text);
        Press(question.yesButton);
        StepOnline(() => EndPanel.blackPanel!.Active);
        Assert.Equal(ZelResult.TIE, State.result);
        AssertCounted(StatsManager.TIE_ONLINE_GAME_STATS_KEY, 2);
    }

    [Fact]
    public void An_opponent_who_leaves_has_lost()
    {
        PlayUntilMyTurn();
        Other.Listener!.onQuit(Other, isMenuExit: true);
        StepOnline(EndPanel.IsDialogOnTheScreen);
        Assert.Equal("Opponent left the game.", EndPanel.descDetailsText!.Text);
        AssertCounted(StatsManager.WON_ONLINE_GAME_STATS_KEY, 1);
    }

    /// <summary>Both devices count into the same statistics here.</summary>
    private void AssertCounted(string key, int count)
    {
        WaitOnline(1);
        Assert.Equal((2, count), (Count(StatsManager.ALL_GAMES_ONLINE_GAME_STATS_KEY), Count(key)));
    }

    [Fact]
    public void Who_is_to_move_pays_for_time_away()
    {
        PlayUntilMyTurn();
        var clocks = Screen.timerBarManager;
        var before = clocks.bottomProgressBar.GetCurrentTimeInSec();
        StayAway(12);
        Assert.Equal(before - 12, clocks.bottomProgressBar.GetCurrentTimeInSec(), 0.5f);

        PlaceDisc();
        StepOnline(() => !Screen.playerBarManager.IsBottomPlayerActive);
        StayAway(12);
        Assert.Equal(30, clocks.bottomProgressBar.GetCurrentTimeInSec(), 0.5f);
        Assert.Equal(30, clocks.upperProgressBar.GetCurrentTimeInSec(), 0.5f);
    }

    private void StayAway(int seconds)
    {
        World.SetPaused(true);
        clock.Shift += TimeSpan.FromSeconds(seconds);
        World.SetPaused(false);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, false)]
    [InlineData(2, true)]
    public void A_lost_connection_ends_the_match_as_it_stands(int turns, bool afterTouch)
    {
        StepOnline(() => !Screen.gameIsBeforeFirstState);
        if (turns > 0)
            PlayUntilMyTurn(turns);
        var discs = 4 + State.currentBoardField.turn;
        if (afterTouch)
        {
            // The disc that was placed last is still to be seen.
            PlaceDisc();
            discs++;
        }
        Device.LoseConnection();
        StepOnline(EndPanel.IsDialogOnTheScreen);
        Assert.Equal("Connection Lost", EndPanel.descDetailsText!.Text);
        var pawns = Screen.pawnManager;
        Assert.Equal(discs, pawns.whitePawnList.Concat(pawns.blackPawnList).Count(pawn => pawn.CurrentPawnState == PawnState.STATE_ON_BOARD));
    }

    [Fact]
    public void Who_has_moved_loses_no_time()
    {
        PlayUntilMyTurn();
        Wait(28);
        PlaceDisc();
        // The other device is slow to answer.
        Wait(4);
        StepOnline(() => !Screen.playerBarManager.IsBottomPlayerActive);
        Assert.Equal((false, 4), (State.isTimeFinished, State.currentBoardField.turn));
    }

    /// <summary>An invitation to another match takes the player away, for example.</summary>
    [Theory]
    [InlineData(false, "left")]
    [InlineData(true, "menu")]
    public void A_screen_that_goes_away_quits_its_match(bool otherGoesToo, string exit)
    {
        PlayUntilMyTurn();
        ZelSceneLoadingHelper.LoadMenuScenes();
        if (otherGoesToo)
            Other.Listener!.onQuit(Other, isMenuExit: true);
        StepOnline(() => Other.Exit == exit && !Device.InRoom);
    }

    private sealed class ShiftedClock : TimeProvider
    {
        public TimeSpan Shift { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Shift;
    }
}
