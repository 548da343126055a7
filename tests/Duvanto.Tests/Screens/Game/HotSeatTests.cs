namespace Duvanto.Tests.Screens.Game;

public class HotSeatTests : MatchOnScreen
{
    [Fact]
    public void A_whole_match_is_played_by_touch()
    {
        PrefsManager.Instance.AnimationSpeed = PrefsValues.Animation.FAST_MODE;
        PrefsManager.Instance.ShowPossibleMovesMode = PrefsValues.YesNoValue.YES;
        Start(GameMode.HOT_SEAT);
        // A match in which somebody has to pass.
        var random = new Random(5);
        var passes = 0;
        while (true)
        {
            StepUntil(() => BoardIsOpen && LegalMoves().Count > 0 || NoticeIsOpen || Screen.gameOverDialog.dialogGameManager.blackPanel!.Active);
            if (State.Finished)
                break;
            Assert.Equal(State.WhoseTurn() == Screen.pawnManager.GetMyPawnColor(), Screen.playerBarManager.IsBottomPlayerActive);
            AssertShown();
            Assert.Equal(NoticeIsOpen ? 0 : LegalMoves().Count, Screen.hintManager!.hintTab.Cast<ZelHintMove>().Count(hint => hint.IsShown));
            if (NoticeIsOpen)
            {
                passes++;
                // Pressed twice, it is one answer: the next player doesn't pass as well.
                Press(Screen.mustPassDialog.mustPassDialogGameManager.yesButton);
                Press(Screen.mustPassDialog.mustPassDialogGameManager.yesButton);
                StepUntil(() => !NoticeIsOpen);
                continue;
            }
            var moves = LegalMoves();
            Touch(moves[random.Next(moves.Count)]);
        }

        Assert.Equal(2, passes);
        AssertShown();
        // The person opposite has won, which is a win here, too.
        Assert.Equal((PawnColor.WHITE_PAWN, false), (State.winnerColor, Screen.playerBarManager.IsBottomPlayerActive));
        Assert.True(Screen.gameOverDialog.dialogGameManager.winDialog!.Active);
        // As for the store's pictures.
        foreach (var root in Scenes.Active.Roots)
            root.SendBelow("OnLanguageChange", "German");
        Assert.Equal("Player 02 hat gewonnen", Screen.gameOverDialog.dialogGameManager.winTextsPanel!.GetBelow<Label>()!.Text);
        Assert.Equal((1, 1), (Count(StatsManager.ALL_GAMES_GAME_STATS_KEY), Count(StatsManager.ALL_GAMES_HOT_SEAT_GAME_STATS_KEY)));
        Press(Screen.gameOverDialog.dialogGameManager.winLoseDialogButton);
        Assert.Equal(SceneNames.Summary, Scenes.Active.Name);
    }

    /// <summary>Every disc shows what the board says, the score counts them, and the hints mark the legal cells.</summary>
    private static void AssertShown()
    {
        var cells = State.currentBoardField.boardPos;
        for (var x = 0; x < cells.GetLength(0); x++)
        {
            for (var y = 0; y < cells.GetLength(1); y++)
                Assert.Equal(cells[x, y], Screen.pawnManager.boardPawnTab2Col[x, y]?.LogicSymbol ?? ZelField.BoardValue.EMPTY);
        }
        Assert.Equal($"{Screen.pawnManager.CountPlayerPawns(PawnColor.BLACK_PAWN)}", Screen.bottomCounterBlackText!.Text);
        var hints = Screen.hintManager!.hintTab.Cast<ZelHintMove>().Where(hint => hint.IsShown);
        Assert.Equivalent(LegalMoves().Select(move => (move.touchedX, move.touchedY)), hints.Select(hint => (hint.posX, hint.posY)), strict: true);
    }
}
