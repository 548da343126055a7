namespace Samples;

/// <summary>The game's screen, as the people who play see it.</summary>
public interface IGameUI<TState, TMove>
{
    event EventHandler<TMove>? MoveEvent;

    event EventHandler? QuitEvent;

    void ShowGameState(List<GamePlayerInfo> playersInfos, TState gameState);

    /// <summary>Shows how the match ended.</summary>
    void Finish(List<GamePlayerInfo> playersInfos, TState gameState);

    /// <summary>Lets the person make one move, which comes back as a <see cref="MoveEvent"/>.</summary>
    void PerformMove();
}
