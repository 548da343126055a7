using QuilloSDK;

namespace QuilloGame;

/// <summary>Turns a game's states into trees that travel between devices, and back.</summary>
public interface IGameStateSerializer
{
    /// <summary>Builds a new state. The tree is patched by later messages: copy out of it, keep no reference into it.</summary>
    IGameState GameStateFromData(Data data);

    /// <summary>Writes the whole state into a new tree.</summary>
    Data GameStateToData(IGameState gs);
}
