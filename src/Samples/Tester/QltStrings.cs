/*
 * Holds the sample's texts; {0} takes a player's name, or the id in GamePlayer.
 */
namespace QuilloTester;

public abstract class QltStrings : CommonStrings
{
    public const string GameUIMessageWaitingForOpponentMove = "Wait for opponent...";
    public const string GameUIResultMessageWin = "{0} wins!";
    public const string GameUIResultMessageQuit = "{0} left the game.";
    public const string GamePlayer = "Player {0}";
}
