using static QuilloZel.Logic.ZelField;
using static QuilloZel.ZelRulesSet;

namespace QuilloZel.Logic.Tests;

/// <summary>Fixed boards with few or no legal placements, to try the rules on.</summary>
public class ZelFieldTests
{
    public ZelField GetHalfFilledField(StartPos positionType, GameBoardSize boardSize)
    {
        var field = Beginning(positionType, boardSize);
        for (var row = 0; row < 5; row++)
        {
            for (var column = 0; column < field.boardSizeOneDimensionValue; column++)
            {
                if (field.boardPos[row, column] == BoardValue.EMPTY)
                    field.boardPos[row, column] = BoardValue.BLACK;
            }
        }

        return field;
    }

    public ZelField GetOnlyOneColorFieldAtStart(StartPos positionType, GameBoardSize boardSize)
    {
        var field = Beginning(positionType, boardSize);
        var side = field.boardSizeOneDimensionValue;
        for (var i = 0; i < side * side; i++)
        {
            if (field.boardPos[i / side, i % side] == BoardValue.BLACK)
                field.boardPos[i / side, i % side] = BoardValue.EMPTY;
        }

        return field;
    }

    public ZelField GetCantMoveFieldAtStart(StartPos positionType, GameBoardSize boardSize) => Written(positionType, boardSize, """
        BBBBWWW.
        BBBBWWW.
        BBBBBWBB
        BBBBWBBB
        BBWBBWBB
        BBBBBBBB
        WBBWWBBB
        BBBWWBBB
        """);

    public ZelField GetCantMoveFieldAtSecondMove(StartPos positionType, GameBoardSize boardSize) => Written(positionType, boardSize, """
        BBBBWWW.
        BBBBWWW.
        BBBBBWBB
        BBB.WBBB
        BBWBBWBB
        BBBB.BBB
        WBBWWBBB
        BBBWWBBB
        """);

    public ZelField GetCantMoveFieldAtStartMove2(StartPos positionType, GameBoardSize boardSize) => Written(positionType, boardSize, """
        .WWWWWWW
        WBWWWWWW
        WBBBWBWW
        WBBWWBBW
        WBBWBBWW
        WBWBBBWW
        WBBBBBBW
        WBBBBBBW
        """);

    public ZelField GetReportedBugCantMakeValidMoveAtStart(StartPos positionType, GameBoardSize boardSize) =>
        Written(positionType, boardSize, """
        ..WWWB..
        ..WWBB.B
        .BBWBBBB
        BBBBWWBB
        .BBBBWWB
        .WBBBWWW
        ....BBWW
        .....BWB
        """);

    private static ZelField Beginning(StartPos positionType, GameBoardSize boardSize) =>
        new ZelField(boardSize).GetBeginningField(positionType, boardSize);

    private static ZelField Written(StartPos positionType, GameBoardSize boardSize, string cells)
    {
        var field = Beginning(positionType, boardSize);
        string[] rows = cells.Split('\n');
        for (var i = 0; i < 64; i++)
        {
            field.boardPos[i / 8, i % 8] = rows[i / 8][i % 8] switch
            {
                'B' => BoardValue.BLACK,
                'W' => BoardValue.WHITE,
                _ => BoardValue.EMPTY,
            };
        }

        return field;
    }
}
