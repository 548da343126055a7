namespace QuilloGame;

/// <summary>A player's report to its host.</summary>
public class GamePlayerStateChangeEventArgs : EventArgs
{
    /// <summary>The reported state. The player sets it before it raises the event. Online, none says that it leaves before it was handed one.</summary>
    public IGameState? GameState { get; set; }
}
