namespace QuilloZel.Logic.Zobrist;

/// <summary>A position with what is known of its value.</summary>
public class ZelHashField(ZelRulesSet.GameBoardSize boardSize)
{
    public ZelField f = new(boardSize);
    public double score;

    /// <summary>One of the bound kinds of <see cref="ZelZobristHashHelper"/>.</summary>
    public int type;
}
