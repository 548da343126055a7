namespace QuilloAlpha.TicTacToe;

public abstract class TTTStrings : CommonStrings
{
    public const string GameMarkCross = "X";
    public const string GameMarkNought = "O";
    public const string GameUITurnMarkerLeft = "◁";
    public const string GameUITurnMarkerRight = "▷";
    public const string GameUIMessageWaitingForOpponentMove = "Waiting for opponent move...";
    public const string GameUIResultMessageTie = "Tie";
    public const string GameUIResultMessageWin = "{0} ({1}) wins!";
    public const string GameUIResultMessageQuit = "{0} ({1}) left the game.";
    public const string GameUIResultMessageWin2 = "{0} wins!";
    public const string GameUIResultMessageQuit2 = "{0} left the game.";
    public const string GamePlayer1 = "Player1";
    public const string GamePlayer2 = "Player2";
}
