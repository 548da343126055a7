namespace QuilloGame;

/// <summary>One state of a match. Its text form appears in the log.</summary>
public interface IGameState
{
    /// <summary>True for a final state. The game decides it, or a quit: a player that makes the last move reports a running state.</summary>
    bool Finished { get; }

    /// <summary>The leaderboard that takes this game's scores.</summary>
    string LeaderboardIdentifier { get; }

    /// <summary>Whether the player has left the match, whatever the reason.</summary>
    bool HasPlayerQuit(int playerId);

    /// <summary>Marks the player as left. A running match ends with that player as its quitter.</summary>
    void PlayerQuit(int playerId);

    /// <summary>Whether this player ended the match by quitting. Leaving a match that was already over doesn't count.</summary>
    bool IsPlayerQuitter(int playerId);

    /// <summary>Whether this player won.</summary>
    bool IsPlayerWinner(int playerId);

    /// <summary>The score that this match is worth to the player on the leaderboard.</summary>
    long GetPlayerScore(int playerId);

    /// <summary>A deep copy that shares nothing changeable with this state.</summary>
    IGameState Copy();
}
