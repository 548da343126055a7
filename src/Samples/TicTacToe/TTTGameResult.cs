/*
 * Tells a match that somebody won from one without a winner.
 */
namespace QuilloAlpha.TicTacToe;

public enum TTTGameResult
{
    Win = 0,
    Tie = 1,
}
