namespace CardEngine;

/// <summary>Where the sample game stands.</summary>
public enum GamePhase
{
    GAME_STARTING = 0,

    /// <summary>A move is made, or waited for.</summary>
    PLAYERS_MOVE = 1,

    BETWEEN_MOVES = 2,
    GAME_END = 3,
}
