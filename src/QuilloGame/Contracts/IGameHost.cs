namespace QuilloGame;

/// <summary>Runs one match in lock-step: hands out states and collects one report from each player.</summary>
public interface IGameHost
{
    /// <summary>Starts the match. Called once.</summary>
    void StartGame();
}
