namespace QuilloGame;

/// <summary>The rules engine of one match. It holds the authoritative state.</summary>
public interface IGame
{
    /// <summary>True from the moment the match is over.</summary>
    bool Finished { get; }

    /// <summary>The current state. The host hands out copies of it, never the state itself.</summary>
    IGameState GameState { get; }

    /// <summary>
    /// Turns the reported states, one for each player in the host's order, into the next <see cref="GameState"/>.
    /// The host empties the list right after the call: don't keep it.
    /// </summary>
    IGameState ProcessPlayersGameStates(List<IGameState> playersGameStates);

    /// <summary>Records that a player left. A running match ends with that player as its quitter.</summary>
    void PlayerQuit(int playerId);
}
