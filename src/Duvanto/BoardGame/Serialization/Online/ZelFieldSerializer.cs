using static QuilloZel.Logic.ZelField;

namespace QuilloZel.Serialization.Quillo;

public class ZelFieldSerializer
{
    public ZelField FieldStateFromData(Data data)
    {
        var field = new ZelField(data.Enum<ZelRulesSet.GameBoardSize>("boardSize")) { turn = data.Int("fieldTurn") };
        field.boardPos = DeserializeBoard(data.IntArray("fieldBoard"), field.boardSizeOneDimensionValue);
        return field;
    }

    public Data FieldStateToData(ZelField field)
    {
        var data = new Data();
        data.PutIntArray("fieldBoard", SerializeBoard(field.boardPos));
        data.PutInt("fieldTurn", field.turn);
        data.PutInt("boardSize", (int)field.boardSize);
        return data;
    }

    /// <summary>The cells row by row.</summary>
    public int[] SerializeBoard(BoardValue[,] board) => [.. board.Cast<int>()];

    /// <exception cref="InvalidDataException">The cells don't fill the board, or hold something that is no cell.</exception>
    public BoardValue[,] DeserializeBoard(int[] collection, int boardSizeValue)
    {
        if (collection.Length != boardSizeValue * boardSizeValue)
            throw new InvalidDataException($"{collection.Length} cells are no board of side {boardSizeValue}.");
        return ZelField.ToGrid([.. collection.Select(cell => (BoardValue)cell)], boardSizeValue);
    }
}
