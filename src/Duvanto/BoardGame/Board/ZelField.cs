using System.Text;

namespace QuilloZel.Logic;

/// <summary>The board: a square of cells and the count of all actions taken in the match.</summary>
[Serializable]
public class ZelField : IJsonForm
{
    /// <summary>One cell. <see cref="HELPER"/> marks a cell found legal: it is neither empty nor a disc.</summary>
    public enum BoardValue
    {
        EMPTY = 0,
        WHITE = 1,
        BLACK = 2,
        HELPER = 3,
    }

    public struct CounterPawns
    {
        public int whitePawnsCounter;
        public int blackPawnsCounter;
        public int emptyPawnsCounter;
    }

    public const int KEY_WIDTH_SIZE = 0;
    public const int KEY_HEIGHT_SIZE = 1;

    public int boardSizeOneDimensionValue;
    public ZelRulesSet.GameBoardSize boardSize;

    /// <summary>The cells by row and column; row 0 is the top one.</summary>
    public BoardValue[,] boardPos;

    /// <summary>Placements, passes, draw offers and draw answers so far. Its parity says who is to move.</summary>
    public int turn;

    /// <summary>The cells row by row, for the JSON form only.</summary>
    public BoardValue[]? boardPosTwoDimensionalInOneDimension;

    public ZelField(ZelRulesSet.GameBoardSize size)
    {
        var side = SideOf(size);
        boardSize = size;
        boardSizeOneDimensionValue = side;
        boardPos = new BoardValue[side, side];
        boardPosTwoDimensionalInOneDimension = new BoardValue[side * side];
    }

    public static int SideOf(ZelRulesSet.GameBoardSize size) => size switch
    {
        ZelRulesSet.GameBoardSize.SIZE_6x6 => 6,
        ZelRulesSet.GameBoardSize.SIZE_10x10 => 10,
        _ => 8,
    };

    public ZelField Copy()
    {
        var copy = new ZelField(boardSize);
        copy.CopyCellsFrom(this);
        return copy;
    }

    /// <summary>Takes over cells and turn of a board of the same size.</summary>
    internal void CopyCellsFrom(ZelField other)
    {
        Array.Copy(other.boardPos, boardPos, other.boardPos.Length);
        turn = other.turn;
    }

    /// <summary>
    /// Counts the discs and shares out the empty cells: to the winner of <paramref name="gameState"/>, without a state to
    /// the side that leads, and half each, rounded down, when there is neither.
    /// </summary>
    public CounterPawns CountPawns(ZelGameState? gameState)
    {
        int white = 0, black = 0, empty = 0;
        foreach (var cell in boardPos)
        {
            switch (cell)
            {
                case BoardValue.WHITE: white++; break;
                case BoardValue.BLACK: black++; break;
                case BoardValue.EMPTY: empty++; break;
            }
        }

        var favoured = gameState?.winnerColor ?? white.CompareTo(black) switch
        {
            > 0 => PawnColor.WHITE_PAWN,
            < 0 => PawnColor.BLACK_PAWN,
            _ => PawnColor.UNDEFINED_PAWN,
        };
        (int forWhite, int forBlack) = favoured switch
        {
            PawnColor.WHITE_PAWN => (empty, 0),
            PawnColor.BLACK_PAWN => (0, empty),
            _ => (empty / 2, empty / 2),
        };
        return new CounterPawns
        {
            whitePawnsCounter = white + forWhite,
            blackPawnsCounter = black + forBlack,
            emptyPawnsCounter = empty,
        };
    }

    public ZelField GetBeginningField(ZelRulesSet.StartPos positionType, ZelRulesSet.GameBoardSize size) =>
        positionType == ZelRulesSet.StartPos.CROSS ? GetCrossField(size) : GetStraightField(size);

    public ZelField GetCrossField(ZelRulesSet.GameBoardSize size) =>
        WithCentre(size, BoardValue.WHITE, BoardValue.BLACK, BoardValue.BLACK, BoardValue.WHITE);

    public ZelField GetStraightField(ZelRulesSet.GameBoardSize size) =>
        WithCentre(size, BoardValue.WHITE, BoardValue.WHITE, BoardValue.BLACK, BoardValue.BLACK);

    private static ZelField WithCentre(
        ZelRulesSet.GameBoardSize size, BoardValue topLeft, BoardValue topRight, BoardValue bottomLeft, BoardValue bottomRight)
    {
        var field = new ZelField(size);
        var middle = field.boardSizeOneDimensionValue / 2;
        field.boardPos[middle - 1, middle - 1] = topLeft;
        field.boardPos[middle - 1, middle] = topRight;
        field.boardPos[middle, middle - 1] = bottomLeft;
        field.boardPos[middle, middle] = bottomRight;
        return field;
    }

    void IJsonForm.BeforeWriting() => boardPosTwoDimensionalInOneDimension = SerializeBoardIntoOneDimension(boardPos);

    void IJsonForm.AfterReading()
    {
        boardPos = DeserializeBoardIntoTwoDimensions(boardPosTwoDimensionalInOneDimension, boardSizeOneDimensionValue);
        boardPosTwoDimensionalInOneDimension = null;
    }

    public BoardValue[] SerializeBoardIntoOneDimension(BoardValue[,]? grid) =>
        grid is null ? new BoardValue[64] : [.. grid.Cast<BoardValue>()];

    public BoardValue[,] DeserializeBoardIntoTwoDimensions(BoardValue[]? flat, int side) => ToGrid(flat, side);

    /// <summary>Without cells the board is empty.</summary>
    /// <exception cref="InvalidDataException">The cells don't fill a board of that side, or hold something that is no cell.</exception>
    internal static BoardValue[,] ToGrid(BoardValue[]? flat, int side)
    {
        // A step without a board is written as a board of side 0 with the cells of a normal one.
        if (side is < 0 or > 10 || flat?.Length < side * side)
            throw new InvalidDataException($"{flat?.Length} cells are no board of side {side}.");
        var grid = new BoardValue[side, side];
        for (var i = 0; i < side * side && flat is not null; i++)
            grid[i / side, i % side] = Enum.IsDefined(flat[i]) ? flat[i] : throw new InvalidDataException($"{flat[i]} is no cell.");
        return grid;
    }

    public string GetFieldDescription() => Describe(afterCell: ", \n", afterRow: "");

    public string GetFormattedFieldDescription() => Describe(afterCell: ",  ", afterRow: "\n");

    private string Describe(string afterCell, string afterRow)
    {
        var text = new StringBuilder($"[turn: {turn}, positions: \n");
        for (var row = 0; row < boardPos.GetLength(KEY_WIDTH_SIZE); row++)
        {
            for (var column = 0; column < boardPos.GetLength(KEY_HEIGHT_SIZE); column++)
                text.Append($"pos[{row}][{column}]: [{boardPos[row, column]}]").Append(afterCell);
            text.Append(afterRow);
        }

        var count = CountPawns(null);
        return text.Append($"whitePawnsCounter: {count.whitePawnsCounter}, blackPawnsCounter: {count.blackPawnsCounter}, \n]").ToString();
    }
}
