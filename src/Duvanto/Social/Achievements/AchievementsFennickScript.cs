namespace Duvanto;

/// <summary>
/// Achievements for a scene of their own: no rules, and nobody else is told of the log-in. It shares its queue with
/// <see cref="AchievementsScript"/>, so there is never one beside the other.
/// </summary>
public sealed class AchievementsFennickScript : AchievementsClient
{
    private static readonly SingleInstance<AchievementsFennickScript> registered = new();

    public static AchievementsFennickScript? Instance => registered.Value;

    protected override string LogTag => nameof(AchievementsFennickScript);

    protected override void OnCreated()
    {
        if (registered.Take(this))
            Begin();
    }

    /// <summary>Upright, whatever the service's screen does.</summary>
    public override void ShowAchievementsList()
    {
        Screen.Orientation = ScreenOrientation.Portrait;
        base.ShowAchievementsList();
        Screen.Orientation = ScreenOrientation.Portrait;
    }
}
