using static QuilloZel.Logic.ZelField;

namespace QuilloZel.Logic;

/// <summary>
/// The rules of play: legal placements, turned discs, forced passes and the end of the game.
/// It holds nothing that changes, so the screen and the computer's worker can use it at the same time.
/// </summary>
public class ZelDuvantoMovesGenerator
{
    public static readonly IReadOnlyList<ZelLink> linkTab =
    [
        new(1, 0), new(-1, 0), new(0, 1), new(0, -1), new(1, 1), new(-1, 1), new(1, -1), new(-1, -1),
    ];

    private static readonly ZelDuvantoMovesGenerator instance = new();

    public static ZelDuvantoMovesGenerator GetInstance() => instance;

    /// <summary>
    /// Places a disc for the side to move and returns how many discs it turned over; 0 is an illegal placement, which changes nothing.
    /// With <paramref name="useHelper"/> the cell is only marked and the turn stays, but the discs are turned all the same:
    /// give it a copy.
    /// </summary>
    public int Move(ZelField field, ZelRulesSet rulesSet, int x, int y, bool useHelper)
    {
        var side = field.boardSizeOneDimensionValue;
        if (x < 0 || y < 0 || x >= side || y >= side || field.boardPos[x, y] != BoardValue.EMPTY)
            return 0;

        var colors = ZelLogicSymbolManager.GetCurrentUsersLogicPawn(field, rulesSet.firstMovePawnColor);
        var turned = 0;
        for (var i = 0; i < linkTab.Count; i++)
            turned += Turner(field, x, y, linkTab[i].posX, linkTab[i].posY, colors.my, colors.his);
        if (turned == 0)
            return 0;

        if (useHelper)
        {
            field.boardPos[x, y] = BoardValue.HELPER;
        }
        else
        {
            field.boardPos[x, y] = colors.my;
            field.turn++;
        }

        return turned;
    }

    /// <summary>Turns the discs that a placement brackets in one direction and returns their number.</summary>
    public int Turner(ZelField field, int sx, int sy, int dx, int dy, BoardValue my, BoardValue his)
    {
        var side = field.boardSizeOneDimensionValue;
        int x = sx + dx, y = sy + dy, count = 0;
        while (IsOnBoard() && field.boardPos[x, y] == his)
        {
            count++;
            x += dx;
            y += dy;
        }

        if (count == 0 || !IsOnBoard() || field.boardPos[x, y] != my)
            return 0;
        for (var i = 1; i <= count; i++)
            field.boardPos[sx + i * dx, sy + i * dy] = my;
        return count;

        bool IsOnBoard() => x >= 0 && y >= 0 && x < side && y < side;
    }

    public bool MoveIsCorrect(ZelField field, ZelRulesSet rulesSet, int x, int y) =>
        Move(field.Copy(), rulesSet, x, y, useHelper: false) > 0;

    /// <summary>Whether the side to move has no legal placement.</summary>
    public bool MustPass(ZelField field, ZelRulesSet rulesSet)
    {
        var copy = field.Copy();
        var side = field.boardSizeOneDimensionValue;
        for (var row = 0; row < side; row++)
        {
            for (var column = 0; column < side; column++)
            {
                if (Move(copy, rulesSet, row, column, useHelper: false) > 0)
                    return false;
            }
        }

        return true;
    }

    /// <summary>Whether neither side has a legal placement.</summary>
    public bool GameOver(ZelGameState gameState)
    {
        if (!MustPass(gameState.currentBoardField, gameState.rulesSet))
            return false;
        var afterPass = gameState.currentBoardField.Copy();
        afterPass.turn++;
        return MustPass(afterPass, gameState.rulesSet);
    }

    /// <summary>
    /// Marks the legal cells <b>on the given board</b> and says whether there are any.
    /// No placement is legal on a marked cell: play on with another copy.
    /// </summary>
    public bool FindPossibleMoves(ZelField field, ZelRulesSet rulesSet)
    {
        var moves = GeneratePossibleMoves(field, rulesSet);
        foreach (var move in moves)
            field.boardPos[move.touchedX, move.touchedY] = BoardValue.HELPER;
        return moves.Count > 0;
    }

    /// <summary>The legal cells, marked ones included, from the last row to the first and from left to right.</summary>
    public List<ZelMove> GeneratePossibleMoves(ZelField field, ZelRulesSet rulesSet)
    {
        var moves = new List<ZelMove>();
        var copy = field.Copy();
        var side = field.boardSizeOneDimensionValue;
        for (var row = side - 1; row >= 0; row--)
        {
            for (var column = 0; column < side; column++)
            {
                if (Move(copy, rulesSet, row, column, useHelper: true) > 0)
                    copy.CopyCellsFrom(field);
                else if (field.boardPos[row, column] != BoardValue.HELPER)
                    continue;
                moves.Add(GetMove(row, column));
            }
        }

        return moves;
    }

    /// <summary>The discs that a placement turned over: all cells that changed, but for the placed one.</summary>
    public List<ZelMove> GetTurnerMoveList(int lastx, int lasty, ZelField curpos, ZelField oldPos)
    {
        var turned = new List<ZelMove>();
        var side = curpos.boardSizeOneDimensionValue;
        for (var row = 0; row < side; row++)
        {
            for (var column = 0; column < side; column++)
            {
                if ((row, column) != (lastx, lasty) && curpos.boardPos[row, column] != oldPos.boardPos[row, column])
                    turned.Add(GetMove(row, column));
            }
        }

        return turned;
    }

    public ZelMove GetMove(int x, int y) => new(x, y);
}
