namespace QuilloZel;

/// <summary>What match the game screen is to start. Stands on an object of its own, which is handed to the game scene.</summary>
public sealed class ZelGameSceneSettings : Component
{
    /// <summary>The name of its object.</summary>
    public const string ObjectName = "GameSettings";

    public GameMode GameMode;

    /// <summary>Resume the saved match.</summary>
    public bool IsLocalGameToLoad;

    public static ZelGameSceneSettings? Find() => World.Current.Find(ObjectName)?.Get<ZelGameSceneSettings>();

    public override string ToString() => $"[ZelGameSceneSettings: GameMode={GameMode}, IsLocalGameToLoad: {IsLocalGameToLoad}]";
}
