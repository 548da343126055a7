namespace Duvanto;

/// <summary>The achievements at the platform's game service. There is none until they come.</summary>
public abstract class AchievementsScript : Component
{
    private static readonly PerRun<AchievementsScript> registered = new();

    public static AchievementsScript? Instance { get => registered.Value; protected set => registered.Value = value; }

    public abstract void ShowAchievementsList();

    public abstract void DebugLogAchievements();
}
