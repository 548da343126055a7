using System.Runtime.CompilerServices;

namespace QuilloZel.Logic;

/// <summary>
/// The rules of play on a board of side 8 held as two sets of cells, one bit a cell: bit = row × 8 + column.
/// A whole line of cells is looked at with a few shifts.
/// </summary>
internal static class BitBoard
{
    /// <summary>All but the outer columns: a line that crosses them would come back in at the other edge.</summary>
    private const ulong InnerColumns = 0x7E7E7E7E7E7E7E7E;

    public static (ulong My, ulong His) From(ZelField field, ZelUserLogicPawnColor colors)
    {
        ulong my = 0, his = 0, cell = 1;
        foreach (var value in field.boardPos)
        {
            if (value == colors.my)
                my |= cell;
            else if (value == colors.his)
                his |= cell;
            cell <<= 1;
        }

        return (my, his);
    }

    /// <summary>The cells on which the side that holds <paramref name="my"/> may place.</summary>
    public static ulong LegalMoves(ulong my, ulong his)
    {
        var inner = his & InnerColumns;
        ulong ends =
            (Line(my, inner, 1) << 1) | (LineDown(my, inner, 1) >> 1) |
            (Line(my, his, 8) << 8) | (LineDown(my, his, 8) >> 8) |
            (Line(my, inner, 7) << 7) | (LineDown(my, inner, 7) >> 7) |
            (Line(my, inner, 9) << 9) | (LineDown(my, inner, 9) >> 9);
        return ends & ~(my | his);
    }

    /// <summary>The discs that a placement on the cell <paramref name="move"/> turns over.</summary>
    public static ulong TurnedBy(ulong move, ulong my, ulong his)
    {
        var inner = his & InnerColumns;
        return Turned(move, my, inner, 1) | TurnedDown(move, my, inner, 1) |
            Turned(move, my, his, 8) | TurnedDown(move, my, his, 8) |
            Turned(move, my, inner, 7) | TurnedDown(move, my, inner, 7) |
            Turned(move, my, inner, 9) | TurnedDown(move, my, inner, 9);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong Turned(ulong move, ulong my, ulong through, int step)
    {
        var line = Line(move, through, step);
        return ((line << step) & my) != 0 ? line : 0;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong TurnedDown(ulong move, ulong my, ulong through, int step)
    {
        var line = LineDown(move, through, step);
        return ((line >> step) & my) != 0 ? line : 0;
    }

    /// <summary>
    /// The unbroken lines of <paramref name="through"/> that begin next to <paramref name="from"/>: at most six cells,
    /// found in steps of one, one, two and two.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong Line(ulong from, ulong through, int step)
    {
        var line = through & (from << step);
        line |= through & (line << step);
        var pairs = through & (through << step);
        line |= pairs & (line << (2 * step));
        return line | (pairs & (line << (2 * step)));
    }

    /// <summary>The same towards lower bits.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong LineDown(ulong from, ulong through, int step)
    {
        var line = through & (from >> step);
        line |= through & (line >> step);
        var pairs = through & (through >> step);
        line |= pairs & (line >> (2 * step));
        return line | (pairs & (line >> (2 * step)));
    }
}
