namespace Engine;

/// <summary>How a game service names an achievement.</summary>
public interface IAchievementDescription
{
    string id { get; }

    string title { get; }

    /// <summary>What is to be done for it.</summary>
    string description { get; }
}
