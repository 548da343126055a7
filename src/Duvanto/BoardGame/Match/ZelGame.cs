namespace QuilloZel;

public class ZelGame
{
    public const int PLAYERS_COUNT = 2;
    public const long SCORE_FOR_WIN = 3;
    public const long SCORE_FOR_LOSE = 0;
    public const long SCORE_FOR_TIE = 1;

    /// <summary>From this turn on a match can have a winner, when its rules ask for a minimum.</summary>
    public const int VALID_MOVES_NUMBER_TO_RAPORT_SCORE = 3;

    public const string LEADERBOARD_IDENTIFIER = "5b0c2f6e-8a41-4d2b-9c57-3e1f7d9a6b84";
}
