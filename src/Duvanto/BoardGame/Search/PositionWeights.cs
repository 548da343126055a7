namespace QuilloZel.Logic;

/// <summary>What a disc on each cell is worth, in thousandths, by board size.</summary>
internal static class PositionWeights
{
    public static readonly int[,] Side8 =
    {
        { 64, -32, 16, -8, -8, 16, -32, 64 },
        { -32, -32, 0, 0, 0, 0, -32, -32 },
        { 16, 0, 4, 2, 2, 4, 0, 16 },
        { -8, 0, 2, 0, 0, 2, 0, -8 },
        { -8, 0, 2, 0, 0, 2, 0, -8 },
        { 16, 0, 4, 2, 2, 4, 0, 16 },
        { -32, -32, 0, 0, 0, 0, -32, -32 },
        { 64, -32, 16, -8, -8, 16, -32, 64 },
    };

    public static readonly int[,] Side6 =
    {
        { 64, -32, 16, 16, -32, 64 },
        { -32, -32, 0, 0, -32, -32 },
        { 16, 0, 4, 4, 0, 16 },
        { 16, 0, 4, 4, 0, 16 },
        { -32, -32, 0, 0, -32, -32 },
        { 64, -32, 16, 16, -32, 64 },
    };

    /// <summary>Not symmetric: the middle of an upper or lower edge costs less than that of a side edge.</summary>
    public static readonly int[,] Side10 =
    {
        { 64, -32, 16, 8, -4, -4, 8, 16, -32, 64 },
        { -32, -32, 0, 0, 0, 0, 0, 0, -32, -32 },
        { 16, 0, 4, 2, 0, 0, 2, 4, 0, 16 },
        { 8, 0, 2, 1, 0, 0, 1, 2, 0, 8 },
        { -8, 0, 2, 0, 0, 0, 0, 2, 0, -8 },
        { -8, 0, 2, 0, 0, 0, 0, 2, 0, -8 },
        { 8, 0, 2, 1, 0, 0, 1, 2, 0, 8 },
        { 16, 0, 4, 2, 0, 0, 2, 4, 0, 16 },
        { -32, -32, 0, 0, 0, 0, 0, 0, -32, -32 },
        { 64, -32, 16, 8, -4, -4, 8, 16, -32, 64 },
    };

    public static int[,] For(ZelRulesSet.GameBoardSize boardSize) => boardSize switch
    {
        ZelRulesSet.GameBoardSize.SIZE_10x10 => Side10,
        ZelRulesSet.GameBoardSize.SIZE_6x6 => Side6,
        _ => Side8,
    };

    public static double[,] InUnits(int[,] thousandths)
    {
        var units = new double[thousandths.GetLength(0), thousandths.GetLength(1)];
        for (var row = 0; row < units.GetLength(0); row++)
        {
            for (var column = 0; column < units.GetLength(1); column++)
                units[row, column] = thousandths[row, column] / 1000.0;
        }

        return units;
    }
}
