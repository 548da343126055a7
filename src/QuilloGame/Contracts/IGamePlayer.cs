namespace QuilloGame;

/// <summary>One participant of a match: a person, the computer or the stand-in for someone on another device.</summary>
public interface IGamePlayer
{
    /// <summary>Raised with the player itself as sender, once for each state it was handed.</summary>
    event EventHandler<GamePlayerStateChangeEventArgs>? GamePlayerStateChangeEvent;

    /// <summary>Unique in the match and never changing: the player's index offline, the user's id online.</summary>
    int Id { get; }

    /// <summary>
    /// Takes over a state and answers with one report, inside the call or later: unchanged when it is another player's turn,
    /// after acting when it is this player's, and after <see cref="IGameState.PlayerQuit"/> with the own id when the state is finished.
    /// The state belongs to the player from now on.
    /// </summary>
    void ProcessGameState(IGameState gameState);
}
