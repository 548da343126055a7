namespace Samples;

/// <summary>What a small game is called and what it asks of the multiplayer service. The shell around it is the same for all.</summary>
public interface ISample
{
    static abstract string Title { get; }

    /// <summary>The names of its scenes begin with it.</summary>
    static abstract string Prefix { get; }

    /// <summary>Says where the multiplayer service is.</summary>
    static abstract string SettingsAsset { get; }

    static abstract string LogTag { get; }

    static abstract string LeaderboardIdentifier { get; }

    /// <summary>In a match between people.</summary>
    static abstract int PlayersCount { get; }

    /// <summary>A picture of what the game is about, in the middle of a place.</summary>
    static abstract void BuildEmblem(SceneObject place);

    static abstract void BuildGameScene();
}
