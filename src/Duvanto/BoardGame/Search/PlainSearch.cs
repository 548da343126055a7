using static QuilloZel.Logic.ZelField;

namespace QuilloZel.Logic;

/// <summary>
/// The search by its definition: every placement of every node, on boards of any size. It serves the boards that
/// <see cref="FastSearch"/> doesn't know and is what that one is measured against.
/// </summary>
internal sealed class PlainSearch(ZelRulesSet rulesSet, SearchLimit limit) : PositionSearch
{
    private readonly ZelDuvantoMovesGenerator generator = ZelDuvantoMovesGenerator.GetInstance();

    public override int Value(ZelField field, bool passed, int plies, int above = -Unreached, int below = Unreached)
    {
        var colors = ZelLogicSymbolManager.GetCurrentUsersLogicPawn(field, rulesSet.firstMovePawnColor);
        if (plies <= 0 || limit.CountNode())
            return Positional(field, colors.my, colors.his);

        var canPlace = false;
        var best = -Unreached;
        var copy = field.Copy();
        var side = field.boardSizeOneDimensionValue;
        for (var row = side - 1; row >= 0; row--)
        {
            for (var column = 0; column < side; column++)
            {
                if (generator.Move(copy, rulesSet, row, column, useHelper: false) == 0)
                    continue;
                canPlace = true;
                best = Math.Max(best, -Value(copy, passed: false, plies - 1));
                copy.CopyCellsFrom(field);
            }
        }

        if (canPlace)
            return best;
        if (passed)
            return Disc * DiscDifference(field, colors.my, colors.his);
        copy.turn++;
        return -Value(copy, passed: true, plies);
    }

    /// <summary>
    /// Scores each quadrant on its own: by its corner alone when that is taken, else by all its discs.
    /// </summary>
    public static int Positional(ZelField field, BoardValue my, BoardValue his)
    {
        int[,] weights = PositionWeights.For(field.boardSize);
        var last = field.boardSizeOneDimensionValue - 1;
        return Quadrant(0, 0) + Quadrant(0, last) + Quadrant(last, 0) + Quadrant(last, last);

        int Quadrant(int cornerRow, int cornerColumn)
        {
            var corner = field.boardPos[cornerRow, cornerColumn];
            if (corner != BoardValue.EMPTY)
                return corner == my ? weights[cornerRow, cornerColumn] : -weights[cornerRow, cornerColumn];

            var half = field.boardSizeOneDimensionValue / 2;
            int firstRow = cornerRow == 0 ? 0 : half, firstColumn = cornerColumn == 0 ? 0 : half;
            var sum = 0;
            for (var row = firstRow; row < firstRow + half; row++)
            {
                for (var column = firstColumn; column < firstColumn + half; column++)
                {
                    var cell = field.boardPos[row, column];
                    if (cell == my)
                        sum += weights[row, column];
                    else if (cell == his)
                        sum -= weights[row, column];
                }
            }

            return sum;
        }
    }

    public static int DiscDifference(ZelField field, BoardValue my, BoardValue his)
    {
        var difference = 0;
        foreach (var cell in field.boardPos)
            difference += cell == my ? 1 : cell == his ? -1 : 0;
        return difference;
    }
}
