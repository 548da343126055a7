using QuilloZel.Logic.Tests;
using static QuilloZel.ZelRulesSet;

namespace Duvanto.Tests.BoardGame;

public class SearchTests
{
    private const int Pass = 64;

    /// <summary>Middle-game boards with the plain full-width search's moves.</summary>
    [Theory]
    [InlineData("........ ........ .....BW. ...WBW.. WBBBBB.. .W.WB... B.WW.... ...W....", PawnColor.BLACK_PAWN, 58, 58)]
    [InlineData(".B...W.. ..B.W... B.WW.... .BWWWW.. .BWWW... WBWWWW.. .B..B... ........", PawnColor.BLACK_PAWN, 34, 51)]
    [InlineData("B.W..... .WW...B. W.B.BB.. ..WBBB.. .WBWBBW. W.B.WB.. WBW.WB.. B.......", PawnColor.WHITE_PAWN, 56, 56)]
    [InlineData(".B.W..B. .BWWWB.. .WBWBW.. ..WBWBWW .W.WBWBW W..BB.WW ..B.BW.W ........", PawnColor.BLACK_PAWN, 2, 58)]
    [InlineData("..B.WWW. ..BBBB.. .BBBW.B. .WBWWWB. B.BBB.W. BBBBBB.W BWBB.BB. ...B...B", PawnColor.WHITE_PAWN, 2, 2)]
    [InlineData("B.B..BB. .BBBWBBW ..BWB.BB ...BWWBW BBBBWBW. .BWWBWWW ..WBWWWW ..BBBB..", PawnColor.WHITE_PAWN, 5, 5)]
    [InlineData("BBBBWW.B .BB.WWW. WWWWWWBW B.BWWWWW ..WBBWWW WWW.BWWW .B.BWWWW .B.W..WB", PawnColor.BLACK_PAWN, 47, 57)]
    [InlineData("BBBW..B. .W.WWWWB .WBWBWWB WW.WBBWB WWWBWWWB WWBWWWWB W.BBWWWW .B.BBWWW", PawnColor.BLACK_PAWN, 19, 19)]
    public void Fixed_positions_give_their_moves(string board, PawnColor toMove, int hard, int veryHard)
    {
        var field = Boards.Board(board, toMove);
        Assert.Equal((hard, veryHard), (BestMove(field, DifficultyMode.DIFF_HARD), BestMove(field, DifficultyMode.DIFF_VERY_HARD)));
    }

    [Fact]
    public void The_fast_search_gives_the_plain_ones_values_to_the_end_of_the_game()
    {
        var limit = new SearchLimit(new TestClock(), DateTimeOffset.UnixEpoch.Ticks, 1);
        var fast = new FastSearch(Boards.BlackBegins, limit);
        var plain = new PlainSearch(Boards.BlackBegins, limit);
        foreach (var field in Enumerable.Range(1, 4).SelectMany(seed => Boards.PlayedByChance(seed)))
        {
            for (var plies = 0; plies <= 3; plies++)
                Assert.Equal((field.Text(), plain.Value(field, false, plies)), (field.Text(), fast.Value(field, false, plies)));
        }
    }

    [Theory]
    [InlineData("........ ........ ........ ...WB... ...BW... ........ ........ ........", 0, 0)]
    [InlineData("B....... .W...... ........ ........ ........ ........ ........ .......W", 0, 0)]
    [InlineData("B....... ........ ........ ........ ........ ........ ......W. ........", 0, 0.096)]
    [InlineData("BB.WB... ........ ........ ........ ........ ........ ........ ........", 0, 0.056)]
    [InlineData("WWWWWWWW WWWWWWWW WWWWWWWW BBBBBBBB BBBBBBBB BBBBBBBB BBBBBBBB BBBBBBBB", 1, 16)]
    [InlineData("?..... ...... ...... ...... ...... .....B", 0, 0)]
    public void Evaluation(string board, int depth, double expected)
    {
        var now = DateTime.UtcNow.Ticks;
        Assert.Equal(expected, ZelEvalPosHelper.GetInstance().Eval(Boards.Board(board), Boards.BlackBegins, 0, 0, now, 5, depth));
    }

    [Fact]
    public void Without_a_placement_the_search_passes()
    {
        var field = new ZelFieldTests().GetCantMoveFieldAtStartMove2(StartPos.CROSS, 0);
        Assert.Equal(Pass, BestMove(field, DifficultyMode.DIFF_HARD));
    }

    [Fact]
    public void Boards_of_other_sizes_are_searched_too()
    {
        var field = Boards.PlayedByChance(3, GameBoardSize.SIZE_6x6).ElementAt(12);
        var move = BestMove(field, DifficultyMode.DIFF_NORMAL);
        Assert.True(ZelDuvantoMovesGenerator.GetInstance().MoveIsCorrect(field, Boards.BlackBegins, move % 6, move / 6));
    }

    /// <summary>The clock runs out at its n-th reading: what was scored until then counts, and a side that can move does move.</summary>
    [Fact]
    public void A_search_that_runs_out_of_time_plays_its_best_move_so_far()
    {
        var field = Boards.PlayedByChance(5).ElementAt(24);
        var moves = ZelDuvantoMovesGenerator.GetInstance().GeneratePossibleMoves(field, Boards.BlackBegins);
        int[] legal = [.. moves.Select(move => move.touchedX + 8 * move.touchedY)];
        var unlimited = BestMove(field, DifficultyMode.DIFF_HARD);
        Assert.NotEqual(legal[0], unlimited);

        int[] chosen =
        [
            .. Enumerable.Range(1, 200).Select(n => BestMove(field, DifficultyMode.DIFF_HARD, new TestClock { ReadingsUntilLate = n })),
        ];
        Assert.Equal(legal[0], chosen[0]);
        Assert.All(chosen, move => Assert.Contains(move, legal));
        Assert.Equal(unlimited, chosen[^1]);
    }

    [Fact]
    public void The_weakest_computer_now_and_then_plays_its_worst_move()
    {
        // Black can take a corner or give one away.
        var field = Boards.Board(".WB..... ........ ........ ...WB... ..WBW... .W...... ........ ........");
        var rules = Boards.BlackBegins.Copy();
        rules.difficultyMode = DifficultyMode.DIFF_EVEN_EASIER;
        var computer = new ZelAILogic(new TestClock());
        computer.SetLimits(rules);

        computer.dummyAITurn = 1;
        Assert.Equal(0, computer._BestMove(field, rules));
        Assert.NotEqual(0, computer._BestMove(field, rules));
        Assert.InRange(computer.dummyAITurn, 2, 7);
        Assert.Equal(1, computer.counterDummyMove);
    }

    private static int BestMove(ZelField field, DifficultyMode difficulty, TestClock? clock = null)
    {
        var rules = Boards.BlackBegins.Copy();
        rules.difficultyMode = difficulty;
        var computer = new ZelAILogic(clock ?? new TestClock());
        computer.SetLimits(rules);
        return computer._BestMove(field, rules);
    }
}
