using System.Collections;

namespace Duvanto;

/// <summary>Switches the achievements on when the start is over: the first seconds belong to the menus.</summary>
public sealed class DelayedAchievementsInitializer : Component
{
    private const float Seconds = 8;

    /// <summary>On an object that is switched off.</summary>
    public AchievementsDuvantoScript achievementsDuvantoScript = null!;

    protected override void OnStart() => StartRoutine(SwitchOn());

    private IEnumerator SwitchOn()
    {
        yield return Wait.Seconds(Seconds);
        achievementsDuvantoScript.Object.SetActive(true);
    }
}
