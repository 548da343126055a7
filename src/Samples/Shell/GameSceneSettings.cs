namespace Samples;

public enum GameMode
{
    SinglePlayer = 0,
    HotSeat = 1,
    MultiPlayer = 2,
}

/// <summary>What match the game's scene is to start. Stands on an object of its own.</summary>
public sealed class GameSceneSettings<TSample> : Component where TSample : ISample
{
    public const string ObjectName = "GameSettings";

    public GameMode GameMode;

    public override string ToString() => $"[{TSample.Prefix}GameSceneSettings: GameMode={GameMode}]";
}
