using QuilloZel.Logic.Tests;
using QuilloZel.Logic.Zobrist;
using static QuilloZel.ZelRulesSet;

namespace Duvanto.Tests.BoardGame;

public class ZobristSearchTests
{
    [Fact]
    public void It_takes_a_won_ending_and_a_free_corner_and_passes_on_nothing()
    {
        // White loses its last disc; a corner is free; there is no legal cell.
        Assert.Equal((0, 0), Choose(Boards.Board(".WB..... ........ ........ ........ ........ ........ ........ ........")));
        Assert.Equal((0, 0), Choose(Boards.Board(".WB..... ........ ........ ...WB... ..WBW... .W...... ........ ........")));
        Assert.Equal((-1, -1), Choose(new ZelFieldTests().GetCantMoveFieldAtStartMove2(StartPos.CROSS, 0)));
    }

    [Fact]
    public void Positions_are_known_by_their_discs_and_side_to_move()
    {
        var table = new ZelZobristHashHelper();
        table.InitHash(8, 8);
        var field = Boards.Cross;
        table.RecordHash(field.Copy(), 0.5, ZelZobristHashHelper.HF_BETA);
        table.RecordHash(field.Copy(), 0.25, ZelZobristHashHelper.HF_EXACT);
        table.RecordHash(field.Copy(), 0.75, ZelZobristHashHelper.HF_ALPHA);

        Assert.Equal((0.25, 2), (table.FindHash(field)!.score, table.hashDup));
        field.turn++;
        Assert.Null(table.FindHash(field));
        Assert.Null(table.FindHash(Boards.Board("W....... ........ ........ ........ ........ ........ ........ ........")));
    }

    private static (int, int) Choose(ZelField field)
    {
        var rules = Boards.BlackBegins.Copy();
        rules.difficultyMode = DifficultyMode.DIFF_NORMAL;
        var search = new ZelAILogicZobrist(new TestClock());
        search.SetLimits(rules);
        search.randomize = 0;
        search.cpuMove = new ZelMove(7, 7); // of an earlier search
        search.PosixThreadMainRoutine(field, rules);
        Assert.True(search.BestMoveIsDone(out var move));
        Assert.False(search.BestMoveIsDone(out _));
        return (move!.touchedX, move.touchedY);
    }
}
