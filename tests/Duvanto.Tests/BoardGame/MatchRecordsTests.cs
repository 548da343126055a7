using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace Duvanto.Tests.BoardGame;

/// <summary>What is counted and told about matches, and the game events.</summary>
public class MatchRecordsTests : GameScene
{
    private static readonly List<ZelGamePlayerInfo> infos = [new() { ID = 0, mySelf = true, name = "me" }, new() { ID = 1 }];

    [Fact]
    public void The_totals_of_an_earlier_edition_can_be_read_again()
    {
        var stats = StatsManager.instance!;
        stats.prevDataHelper = new SceneObject("Previous").Add<PrevDataHelper>();
        stats.LoadPrevStats();
        Test.Step();
        stats.LoadPrevStats();
        Assert.True(stats.PrevStatsAreLoaded());
    }

    [Fact]
    public void Nine_wins_in_a_row_and_then_none_are_remembered_until_the_next_win()
    {
        var stats = StatsManager.instance!;
        (int Run, int Flag) Count(ZelResult result, int winner = 0)
        {
            var state = new ZelGameState([0, 1]) { playState = ZelGameState.PlayState.STATE_OVER, result = result, winnerId = winner };
            state.rulesSet.gameMode = GameMode.HOT_SEAT;
            stats.UpdateResultStats(state, infos);
            return (stats.GetGameStats(StatsManager.WIN_IN_ROW_KEY), stats.GetGameStats(StatsManager.FAIL_BEFORE_TEN_WIN_IN_ROW_KEY));
        }

        for (var win = 1; win <= 3; win++)
            Assert.Equal((win, 0), Count(ZelResult.WIN));
        Assert.Equal((0, 0), Count(ZelResult.TIE));
        for (var win = 1; win <= 9; win++)
            Assert.Equal((win, 0), Count(ZelResult.WIN));
        Assert.Equal((0, 1), Count(ZelResult.WIN, winner: 1));
        Assert.Equal((0, 1), Count(ZelResult.NONE));
        Assert.Equal((1, 0), Count(ZelResult.WIN));

        Assert.Equal([13, 1, 1], new[] { "Won", "Lost", "Tie" }.Select(result => stats.GetGameStats($"gameStatsHotSeatAll{result}")));
        stats.ResetGameStats();
        Assert.Equal(0, stats.GetGameStats("gameStatsAllWon"));
    }

    [Theory]
    [InlineData("BBBBBB W..... ...... ...... ...... ......", 0, false, 9, ZelResult.WIN, 0, PawnColor.BLACK_PAWN)]
    [InlineData("BBBBBB W..... ...... ...... ...... ......", 1, false, 9, ZelResult.TIE, -1, PawnColor.BLACK_PAWN)]
    [InlineData("BBBBBB W..... ...... ...... ...... ......", 0, true, 10, ZelResult.WIN, 1, PawnColor.WHITE_PAWN)]
    [InlineData("BBBBBB W..... ...... ...... ...... ......", 0, true, 2, ZelResult.TIE, -1, PawnColor.UNDEFINED_PAWN)]
    [InlineData("B..... W..... ...... ...... ...... ......", 0, false, 9, ZelResult.TIE, -1, PawnColor.UNDEFINED_PAWN)]
    public void How_a_match_ends(string board, int drawAccepted, bool late, int turn, ZelResult result, int winnerId, PawnColor winnerColor)
    {
        var state = new ZelGameState([0, 1]) { currentBoardField = Boards.Board(board), isTimeFinished = late };
        state.currentBoardField.turn = turn;
        state.drawOffer.draw_accepted = drawAccepted;
        (state.playersStates[0].pawnColor, state.playersStates[1].pawnColor) = (PawnColor.BLACK_PAWN, PawnColor.WHITE_PAWN);
        (state.rulesSet.firstMovePawnColor, state.rulesSet.playerOnePawnColor) = (PawnColor.BLACK_PAWN, PawnColor.BLACK_PAWN);
        state.rulesSet.requiredMovesNumberToRaport = true;

        new ZelGameOverHelper().GameOver(state);

        Assert.Equal((result, winnerId, winnerColor, -1), (state.result, state.winnerId, state.winnerColor, state.resultValue));
        Assert.Equal(result == ZelResult.WIN ? infos[winnerId].name ?? "" : "", state.WinnerName(infos));
    }

    [Fact]
    public void Events_reach_who_listens_while_listeners_come_and_go()
    {
        var heard = new List<string>();
        Action second = () => heard.Add("second");
        Action first = null!;
        first = () =>
        {
            heard.Add("first");
            ZelEventManager.StopListening(CPU_FOUND_BEST_MOVE, first);
        };
        ZelEventManager.StartListening(CPU_FOUND_BEST_MOVE, first);
        ZelEventManager.StartListening(CPU_FOUND_BEST_MOVE, second);
        ZelEventManager.StartListening(REPLY_TO_DRAW_OFFER, second);
        ZelEventManager.TriggerEvent(CPU_FOUND_BEST_MOVE);
        ZelEventManager.TriggerEvent(CPU_FOUND_BEST_MOVE);
        Assert.Equal(["first", "second", "second"], heard);

        ZelEventManager.StopTrackingAIEvents();
        ZelEventManager.TriggerEvent(CPU_FOUND_BEST_MOVE);
        Assert.Equal(3, heard.Count);
        ZelEventManager.TriggerEvent(REPLY_TO_DRAW_OFFER);
        Assert.Equal(4, heard.Count);

        ZelEventManager.instance!.Object.Destroy();
        Test.Step();
        ZelEventManager.StopListening(REPLY_TO_DRAW_OFFER, second);
        Test.Expect("one active ZelEventManager");
        ZelEventManager.TriggerEvent(REPLY_TO_DRAW_OFFER);
        Assert.Equal(4, heard.Count);
    }
}
