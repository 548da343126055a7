using static QuilloZel.Logic.ZelField;

namespace Duvanto.Tests.BoardGame;

public class FieldTests
{
    [Theory]
    [InlineData("WWB... ...... ...... ...... ...... ......", null, 35, 1)]
    [InlineData("WB.... ...... ...... ...... ...... ......", null, 18, 18)]
    [InlineData("WB?... ...... ...... ...... ...... ......", null, 17, 17)]
    [InlineData("WWB... ...... ...... ...... ...... ......", PawnColor.BLACK_PAWN, 2, 34)]
    [InlineData("WWB... ...... ...... ...... ...... ......", PawnColor.UNDEFINED_PAWN, 18, 17)]
    public void Empty_cells_go_to_the_winner_or_are_halved(string board, PawnColor? winner, int white, int black)
    {
        var state = winner is { } color ? new ZelGameState([0, 1]) { winnerColor = color } : null;
        var count = Boards.Board(board).CountPawns(state);
        Assert.Equal((white, black), (count.whitePawnsCounter, count.blackPawnsCounter));
    }

    [Fact]
    public void Cells_survive_the_flat_form_and_damaged_ones_are_refused()
    {
        var field = Boards.PlayedByChance(1).ElementAt(20);
        var flat = field.SerializeBoardIntoOneDimension(field.boardPos);
        Assert.Equal(field.boardPos, field.DeserializeBoardIntoTwoDimensions(flat, 8));
        Assert.Empty(field.DeserializeBoardIntoTwoDimensions([], 0));

        Assert.Throws<InvalidDataException>(() => field.DeserializeBoardIntoTwoDimensions(flat[1..], 8));
        Assert.Throws<InvalidDataException>(() => field.DeserializeBoardIntoTwoDimensions([.. flat[1..], (BoardValue)7], 8));
        Assert.Throws<InvalidDataException>(() => field.DeserializeBoardIntoTwoDimensions(null, 50_000));
    }
}
