namespace Samples;

/// <summary>What persons and computer have in common: both answer every state that the host hands them with one report.</summary>
public abstract class GamePlayer<TState>(int id, QuilloSDK.Internal.Logger.Logger logger) : IGamePlayer where TState : class, ITurnState
{
    public event EventHandler<GamePlayerStateChangeEventArgs>? GamePlayerStateChangeEvent;

    public int Id { get; } = id;

    public void ProcessGameState(IGameState gameState)
    {
        logger.Debug("Received game state. mySelf: {0}, gameState: {1}", this, gameState);
        Process((TState)gameState);
    }

    protected abstract void Process(TState state);

    /// <param name="state">None when the player leaves before it was handed one.</param>
    protected void Report(TState? state)
    {
        logger.Debug("Sending game state. mySelf: {0}, gameState: {1}", this, state);
        GamePlayerStateChangeEvent?.Invoke(this, new() { GameState = state });
    }
}
