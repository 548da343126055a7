namespace Engine;

/// <summary>A game service that keeps a player's achievements. All answers come in a later frame, on the main thread.</summary>
public interface IGameService
{
    bool Authenticated { get; }

    /// <summary>Empty while nobody is signed in.</summary>
    string UserName { get; }

    void Authenticate(Action<bool> done);

    void LoadAchievements(Action<IAchievement[]> done);

    void LoadDescriptions(Action<IAchievementDescription[]> done);

    void ReportProgress(string id, double percent, Action<bool> done);

    void Increment(string id, int steps, Action<bool> done);

    /// <summary>Opens the service's own screen with all achievements.</summary>
    void ShowAchievements();
}
