using Duvanto.Tests.BoardGame;
using QuilloGame.Testing;

namespace Duvanto.Tests.Screens.Game;

/// <summary>The real screen on one device, against Ben at another one.</summary>
public sealed class OnlineScreenTests : MatchOnScreen
{
    private readonly Connection connection = new();
    private readonly ShiftedClock clock;
    private readonly HeadlessGameScreen ben;

    public OnlineScreenTests() : this(new ShiftedClock()) { }

    private OnlineScreenTests(ShiftedClock clock) : base(new WorldOptions { Clock = clock })
    {
        this.clock = clock;
        ben = new SceneObject("Ben").Add<HeadlessGameScreen>();
        ben.Object.SurviveSceneLoads();
        ZelSceneLoadingHelper.LoadGameScenesAndStartMultiplayer();
        StepOnline(() => ZelGameSceneController.FindInstance() is { gameHost: not null });
        new ZelGameCreatorHelper()
            .CreateMultiPlayerGame(Online.Guest.Quillo, Online.Guest.GameRoom, GameMode.MULTI_PLAYER, ben)!.StartGame();
    }

    private OnlineMatch Online => connection.Online;

    public override void Dispose()
    {
        base.Dispose();
        connection.Platform.Dispose();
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
        StepOnline(() => ben.AwaitsMove);
        ben.Act(person => person.onDrawDialogButton(ben, isOkBtn: false));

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

        StepOnline(() => ben.AwaitsMove);
        ben.Act(person => person.onOfferDraw(ben));
        var question = Screen.drawDialog.dialogDrawGameManager;
        StepOnline(question.IsDialogOnTheScreen);
        Assert.Equal("Do you accept a draw?", question.descText!.Text);
        Press(question.yesButton);
        StepOnline(() => Screen.gameOverDialog.dialogGameManager.blackPanel!.Active);
        Assert.Equal(ZelResult.TIE, State.result);
        AssertCounted(StatsManager.TIE_ONLINE_GAME_STATS_KEY, 2);
    }

    [Fact]
    public void An_opponent_who_leaves_has_lost()
    {
        PlayUntilMyTurn();
        ben.Listener!.onQuit(ben, isMenuExit: true);
        var panel = Screen.gameOverDialog.dialogGameManager;
        StepOnline(panel.IsDialogOnTheScreen);
        Assert.Equal("Opponent left the game.", panel.descDetailsText!.Text);
        AssertCounted(StatsManager.WON_ONLINE_GAME_STATS_KEY, 1);
    }

    /// <summary>Both devices count into the same statistics here.</summary>
    private void AssertCounted(string key, int count)
    {
        var end = Time.SinceStart + 1;
        StepOnline(() => Time.SinceStart > end);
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

    /// <summary>Both place discs until the match can have a winner and the person here is to move.</summary>
    private void PlayUntilMyTurn()
    {
        while (true)
        {
            StepOnline(() => BoardIsOpen || ben.AwaitsMove);
            if (ben.AwaitsMove)
                ben.Act(person => person.onMove(ben, LegalMoves()[0].touchedX, LegalMoves()[0].touchedY));
            else if (State.currentBoardField.turn < 3)
                PlaceDisc();
            else
                return;
        }
    }

    private void StepOnline(Func<bool> isSo) => StepUntil(() =>
    {
        Online.Step();
        return isSo();
    });

    private sealed class ShiftedClock : TimeProvider
    {
        public TimeSpan Shift { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Shift;
    }

    /// <summary>Must be there before the program starts its SDK.</summary>
    private sealed class Connection
    {
        public Connection()
        {
            foreach (var user in new[] { Online.Host.User, Online.Guest.User })
            {
                foreach (var rule in new[] { "supportsTieProposals", "requiredMovesNumberToRaport" })
                    user.Variables[rule] = UserVariable.CreateBoolVariable(rule, true);
            }
            Platform = new TestPlatform(Online.Host);
        }

        public OnlineMatch Online { get; } = new();

        public TestPlatform Platform { get; }
    }
}
