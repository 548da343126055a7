using System.Numerics;
using System.Runtime.CompilerServices;
using static QuilloZel.Logic.ZelField;

namespace QuilloZel.Logic;

/// <summary>
/// Gives the values of <see cref="PlainSearch"/> on boards of side 8, without allocating and without the lines that can't change them:
/// a line is dropped as soon as the opponent has a reply that makes it no better than one already known.
/// </summary>
internal sealed class FastSearch(ZelRulesSet rulesSet, SearchLimit limit) : PositionSearch
{
    private const ulong Corners = 0x8100000000000081;

    /// <summary>The cells next to the corners, which give the corner away: they are tried last.</summary>
    private const ulong BesideCorners = 0x42C300000000C342;

    // The cells of each weight of PositionWeights.Side8.
    private const ulong Minus32 = BesideCorners;
    private const ulong Plus16 = 0x2400810000810024;
    private const ulong Minus8 = 0x1800008181000018;
    private const ulong Plus4 = 0x0000240000240000;
    private const ulong Plus2 = 0x0000182424180000;

    public static bool CanSearch(ZelField field)
    {
        if (field.boardSizeOneDimensionValue != 8)
            return false;
        foreach (var cell in field.boardPos)
        {
            if (cell is not (BoardValue.EMPTY or BoardValue.WHITE or BoardValue.BLACK))
                return false;
        }

        return true;
    }

    public override int Value(ZelField field, bool passed, int plies, int above = -Unreached, int below = Unreached)
    {
        (ulong my, ulong his) = BitBoard.From(field, ZelLogicSymbolManager.GetCurrentUsersLogicPawn(field, rulesSet.firstMovePawnColor));
        return Value(my, his, plies, above, below, passed);
    }

    private int Value(ulong my, ulong his, int plies, int above, int below, bool passed)
    {
        if (plies <= 0 || limit.CountNode())
            return Positional(my, his);

        var moves = BitBoard.LegalMoves(my, his);
        if (moves == 0)
        {
            return passed
                ? Disc * (BitOperations.PopCount(my) - BitOperations.PopCount(his))
                : -Value(his, my, plies, -below, -above, passed: true);
        }

        var best = -Unreached;
        while (moves != 0)
        {
            var move = Promising(moves);
            moves ^= move;
            var turned = BitBoard.TurnedBy(move, my, his);
            var value = -Value(his ^ turned, my | turned | move, plies - 1, -below, -Math.Max(above, best), passed: false);
            if (value <= best)
                continue;
            best = value;
            if (best >= below)
                break;
        }

        return best;
    }

    /// <summary>Strong moves first: they show soonest that a line can be dropped.</summary>
    private static ulong Promising(ulong moves)
    {
        var first = moves & Corners;
        if (first == 0)
            first = moves & ~BesideCorners;
        if (first == 0)
            first = moves;
        return first & (~first + 1);
    }

    private static int Positional(ulong my, ulong his)
    {
        var corners = Difference(my, his, Corners);
        var open = ~DecidedQuadrants((my | his) & Corners);
        my &= open;
        his &= open;
        return 64 * corners - 32 * Difference(my, his, Minus32) + 16 * Difference(my, his, Plus16)
            - 8 * Difference(my, his, Minus8) + 4 * Difference(my, his, Plus4) + 2 * Difference(my, his, Plus2);
    }

    /// <summary>The quadrants of the taken corners: their other cells don't count.</summary>
    private static ulong DecidedQuadrants(ulong takenCorners)
    {
        // Each corner spreads over four columns towards the middle, then over four rows.
        ulong left = takenCorners & 0x0100000000000001, right = takenCorners & 0x8000000000000080;
        var rows = (left | (right >> 3)) * 0x0F;
        ulong top = rows & 0xFF, bottom = rows >> 56;
        return top * 0x01010101 | bottom * 0x0101010100000000;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static int Difference(ulong my, ulong his, ulong cells) =>
        BitOperations.PopCount(my & cells) - BitOperations.PopCount(his & cells);
}
