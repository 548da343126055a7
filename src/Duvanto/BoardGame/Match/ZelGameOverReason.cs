namespace QuilloZel;

/// <summary>Why a match ended, as the screen tells it.</summary>
public enum ZelGameOverReason
{
    GAME_FINISHED = 0,
    OPPONENT_LEFT_GAME = 1,
    TIME_IS_UP = 2,
    CONNECTION_LOST = 3,
    PLAYER_WAS_BLOCKED = 4,
}
