/*
 * Names the two marks and swaps one for the other; null, meaning no mark, stays null.
 */
namespace QuilloAlpha.TicTacToe;

public enum TTTGameMark
{
    Cross = 0,
    Nought = 1,
}

public static class TTTGameMarkExtensions
{
    public static TTTGameMark? Opposite(this TTTGameMark? mark) => mark switch
    {
        TTTGameMark.Cross => TTTGameMark.Nought,
        TTTGameMark.Nought => TTTGameMark.Cross,
        _ => null,
    };
}
