namespace QuilloZel;

/// <summary>How a match ended. The loser is the player who is not the winner.</summary>
public enum ZelResult
{
    NONE = 0,
    WIN = 1,
    TIE = 2,
}
