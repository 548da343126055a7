namespace QuilloZel.Logic;

/// <summary>
/// Scores boards by looking ahead a fixed number of half-moves. All scores are whole thousandths, so that equal moves stay equal
/// whatever the order in which they are added up.
/// </summary>
internal abstract class PositionSearch
{
    /// <summary>Beyond every score of a board of side 8; searches start from it.</summary>
    public const int Unreached = 99_900;

    /// <summary>What one disc is worth at the end of a game.</summary>
    public const int Disc = 1000;

    /// <summary>
    /// The board's value for its side to move. It has to be exact only between the two bounds: a value at or below
    /// <paramref name="above"/>, or at or above <paramref name="below"/>, may be reported as any other on the same side.
    /// <paramref name="passed"/> says that the opponent could not place.
    /// </summary>
    public abstract int Value(ZelField field, bool passed, int plies, int above = -Unreached, int below = Unreached);

    /// <summary>The fast search where the board allows it, else the plain one: both give the same values.</summary>
    public static PositionSearch For(ZelField field, ZelRulesSet rulesSet, SearchLimit limit) =>
        FastSearch.CanSearch(field) ? new FastSearch(rulesSet, limit) : new PlainSearch(rulesSet, limit);
}
