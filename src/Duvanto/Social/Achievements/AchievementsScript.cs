namespace Duvanto;

/// <summary>The game's achievements, without the rules by which they are earned.</summary>
public class AchievementsScript : AchievementsClient
{
    private static readonly SingleInstance<AchievementsScript> registered = new();

    /// <summary>None while nothing has switched its object on.</summary>
    public static AchievementsScript? Instance => registered.Value;

    protected override string LogTag => nameof(AchievementsScript);

    protected override void OnCreated()
    {
        if (registered.Take(this))
            Begin();
    }

    /// <summary>Only writes them down.</summary>
    public void GetAchievementsListCallbackTest(IAchievement[] achievements)
    {
        const string tag = $"{nameof(AchievementsScript)}: {nameof(GetAchievementsListCallbackTest)}: ";
        Log.Write(tag + achievements.Length);
        foreach (var it in achievements)
            Log.Write($"{tag}Loaded an achievement from server. Name: {GetAchievementName(it.id)}, id: {it.id}, progress: {it.percentCompleted}");
    }

    protected override void Announce(bool isOnline) =>
        EventsBus.instance?.SendEvent(AppEvent.ServiceEvent, new ServiceUpdate { service = Service.ServiceGPGorGC, online = isOnline });
}
