using QuilloZel.Logic.Tests;
using static QuilloZel.ZelRulesSet;

namespace Duvanto.Tests.BoardGame;

public class MoveGeneratorTests
{
    private readonly ZelDuvantoMovesGenerator generator = ZelDuvantoMovesGenerator.GetInstance();

    public static TheoryData<string, Func<ZelFieldTests, ZelField>, string, string> Positions => new()
    {
        { "cross", _ => Boards.Cross, "54 45 32 23", "53 42 35 24" },
        { "A", boards => boards.GetCantMoveFieldAtStart(StartPos.CROSS, 0), "17 07", "" },
        { "B", boards => boards.GetCantMoveFieldAtSecondMove(StartPos.CROSS, 0), "54 33 17 07", "54 33" },
        { "C", boards => boards.GetCantMoveFieldAtStartMove2(StartPos.CROSS, 0), "", "00" },
        {
            "D", boards => boards.GetReportedBugCantMakeValidMoveAtStart(StartPos.CROSS, 0), "60 61 50 11 01",
            "73 74 61 62 63 50 40 20 10 11 16 06 07"
        },
        { "one colour", boards => boards.GetOnlyOneColorFieldAtStart(StartPos.CROSS, 0), "", "" },
    };

    [Theory, MemberData(nameof(Positions))]
    public void Legal_cells_passes_and_game_over(string name, Func<ZelFieldTests, ZelField> board, string black, string white)
    {
        var field = board(new ZelFieldTests());
        var before = field.Text();
        Assert.Equal((name, black), (name, generator.GeneratePossibleMoves(field, Boards.BlackBegins).Text()));
        Assert.Equal(black == "", generator.MustPass(field, Boards.BlackBegins));
        var state = new ZelGameState([0, 1]) { currentBoardField = field, rulesSet = Boards.BlackBegins };
        Assert.Equal(black == "" && white == "", generator.GameOver(state));

        field.turn = 1;
        Assert.Equal(white, generator.GeneratePossibleMoves(field, Boards.BlackBegins).Text());
        Assert.Equal(before, field.Text());
    }

    [Fact]
    public void A_placement_turns_every_bracketed_line_and_no_other()
    {
        // Brackets to the left, up and up-left; the line to the right runs to the edge, the one below has a gap.
        var field = Boards.Board("B..B.... .W.W.... ..WW.... BWW.WWWW ...W.... ........ ...B.... ........");
        var before = field.Copy();

        Assert.Equal(6, generator.Move(field, Boards.BlackBegins, 3, 3, useHelper: false));

        Assert.Equal("B..B.... .B.B.... ..BB.... BBBBWWWW ...W.... ........ ...B.... ........", field.Text());
        Assert.Equal(1, field.turn);
        Assert.Equal("11 13 22 23 31 32", generator.GetTurnerMoveList(3, 3, field, before).Text());
    }

    [Fact]
    public void On_a_marked_board_no_marked_cell_is_legal()
    {
        var field = Boards.Cross;
        Assert.True(generator.FindPossibleMoves(field, Boards.BlackBegins));
        Assert.Equal("........ ........ ...?.... ..?WB... ...BW?.. ....?... ........ ........", field.Text());

        foreach ((int x, int y) in new[] { (2, 3), (3, 3), (-1, 0), (0, 8) })
            Assert.Equal(0, generator.Move(field, Boards.BlackBegins, x, y, useHelper: false));
        Assert.Equal(0, field.turn);
    }

    [Theory]
    [InlineData(FirstMoveMode.PLAYER, PawnColor.BLACK_PAWN, PawnColor.BLACK_PAWN)]
    [InlineData(FirstMoveMode.OPPONENT, PawnColor.BLACK_PAWN, PawnColor.WHITE_PAWN)]
    [InlineData(FirstMoveMode.OPPONENT, PawnColor.WHITE_PAWN, PawnColor.BLACK_PAWN)]
    public void The_first_mover_is_to_move_on_even_turns_whoever_is_player_one(FirstMoveMode mode, PawnColor first, PawnColor playerOne)
    {
        var rules = new ZelRulesSet { firstMoveMode = mode, firstMovePawnColor = first, gameMode = GameMode.SINGLE_PLAYER };
        rules.playerOnePawnColor = new QuilloZel.Helpers.ZelPawnColorHelper().GenerateFirstMovePawnColor(rules);
        var helper = new QuilloZel.Helpers.ZelGameTurnHelper();

        Assert.Equal(playerOne, rules.playerOnePawnColor);
        Assert.Equal(first, helper.WhoseTurn(0, rules));
        Assert.NotEqual(first, helper.WhoseTurn(1, rules));
        Assert.Equal(playerOne == first, helper.IsHumanPlayerTurn(0, rules));
    }
}
