namespace Samples;

/// <summary>A state of a game in which the players take turns.</summary>
public interface ITurnState : IGameState
{
    bool IsPlayerMove(int playerId);
}
