using static QuilloZel.Logic.ZelField;

namespace Duvanto.Tests.BoardGame;

/// <summary>Boards written as text: rows from the top, separated by blanks; B black, W white, ? a marked cell, . empty.</summary>
internal static class Boards
{
    private const string Cells = ".WB?";
    private const ZelRulesSet.GameBoardSize Normal = ZelRulesSet.GameBoardSize.SIZE_8x8_DEFAULT;

    public static readonly ZelRulesSet BlackBegins = new() { firstMovePawnColor = PawnColor.BLACK_PAWN };

    public static ZelField Cross => new ZelField(Normal).GetCrossField(Normal);

    public static ZelField Board(string text, PawnColor toMove = PawnColor.BLACK_PAWN)
    {
        string[] rows = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var field = new ZelField(rows.Length switch
        {
            6 => ZelRulesSet.GameBoardSize.SIZE_6x6,
            10 => ZelRulesSet.GameBoardSize.SIZE_10x10,
            _ => ZelRulesSet.GameBoardSize.SIZE_8x8_DEFAULT,
        })
        { turn = toMove == PawnColor.BLACK_PAWN ? 0 : 1 };
        for (var row = 0; row < rows.Length; row++)
        {
            for (var column = 0; column < rows.Length; column++)
                field.boardPos[row, column] = (BoardValue)Cells.IndexOf(rows[row][column]);
        }

        return field;
    }

    public static string Text(this ZelField field) => string.Join(' ', Enumerable.Range(0, field.boardSizeOneDimensionValue).Select(row =>
        string.Concat(Enumerable.Range(0, field.boardSizeOneDimensionValue).Select(column => Cells[(int)field.boardPos[row, column]]))));

    public static string Text(this IEnumerable<ZelMove> moves) => string.Join(' ', moves.Select(move => $"{move.touchedX}{move.touchedY}"));

    /// <summary>Boards of one match played by chance, from the first move to the last.</summary>
    public static IEnumerable<ZelField> PlayedByChance(int seed, ZelRulesSet.GameBoardSize size = Normal)
    {
        var random = new Random(seed);
        var generator = ZelDuvantoMovesGenerator.GetInstance();
        var field = new ZelField(size).GetCrossField(size);
        for (var passes = 0; passes < 2;)
        {
            yield return field.Copy();
            var moves = generator.GeneratePossibleMoves(field, BlackBegins);
            if (moves.Count == 0)
            {
                field.turn++;
                passes++;
                continue;
            }

            passes = 0;
            var move = moves[random.Next(moves.Count)];
            generator.Move(field, BlackBegins, move.touchedX, move.touchedY, useHelper: false);
        }
    }
}
