using static Duvanto.GPGConstants;

namespace Duvanto;

/// <summary>
/// The rules by which the game's achievements are earned. It is told about matches and menus, and counts the time that the game is played.
/// </summary>
public sealed partial class AchievementsDuvantoScript : AchievementsScript
{
    public const string TIME_PLAYED_KEY = "totalTimePlayed";
    public const string TIME_SENT_KEY = "lastSentPlaytime";
    public const string CURRENT_WIN_STREAK_KEY = "currentWinStreak";

    private const float AnHour = 3600;
    private const float ThreeHours = 3 * AnHour;

    private static readonly SingleInstance<AchievementsDuvantoScript> registered = new();
    private static readonly PerRun<Action<AchievementsDuvantoScript>> untold = new();

    /// <summary>In seconds, of earlier runs.</summary>
    public float previousPlayTime;

    /// <summary>Up to here steps were reported.</summary>
    public float lastSentPlayTime;

    /// <summary>Seconds for a step.</summary>
    public float progressTimeUnit = 720;

    /// <summary>The longest time in one run that was rewarded in this run.</summary>
    public float lastStraightPlaytimeChecked;

    /// <summary>None while the achievements are off.</summary>
    public static new AchievementsDuvantoScript? Instance => registered.Value;

    /// <summary>Tells them what has happened, at once or as soon as they are on: the first seconds of a run count, too.</summary>
    public static void Tell(Action<AchievementsDuvantoScript> news)
    {
        if (Instance is { } it)
            news(it);
        else
            untold.Value += news;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!registered.Take(this))
            return;
        untold.Value?.Invoke(this);
        untold.Value = null;
    }

    protected override void OnFrame()
    {
        while (GetCurrentPlaytime() > lastSentPlayTime + progressTimeUnit)
        {
            lastSentPlayTime += progressTimeUnit;
            Step(
                (achievement_you_are_still_there, 1), (achievement_addicted, 2), (achievement_supporter, 5), (achievement_traveller, 7),
                (achievement_hooked, 20));
            Log.Write("AchievementScript progressing achievements for time played.");
        }
        RewardStraightPlay(AnHour, achievement_lazy_afternoon);
        RewardStraightPlay(ThreeHours, achievement_get_a_life);
    }

    public float GetCurrentPlaytime() => Time.SinceStart + previousPlayTime;

    /// <summary>The player opened the rules.</summary>
    public void OnRulesOpen() => Unlock(achievement_good_to_know);

    /// <summary>The player looked at another game of the maker's.</summary>
    public void OnRecGameClicked() => Unlock(achievement_more_fun);

    public override void LoadPrefsValues()
    {
        previousPlayTime = Prefs.GetFloat(TIME_PLAYED_KEY, previousPlayTime);
        lastSentPlayTime = Prefs.GetFloat(TIME_SENT_KEY, lastSentPlayTime);
        currentWinStreak = Prefs.GetInt(CURRENT_WIN_STREAK_KEY, currentWinStreak);
        base.LoadPrefsValues();
    }

    public override void SavePrefsValues()
    {
        Log.Write($"{nameof(AchievementsDuvantoScript)} SaveTimeValues() called.");
        Prefs.SetFloat(TIME_PLAYED_KEY, GetCurrentPlaytime());
        Prefs.SetFloat(TIME_SENT_KEY, lastSentPlayTime);
        Prefs.SetInt(CURRENT_WIN_STREAK_KEY, currentWinStreak);
        base.SavePrefsValues();
    }

    private void Unlock(string achievement) => UnlockAchievement(achievement, incremental: false, 0, 1, "");

    /// <summary>One step for each, with the percentage of the whole that it is.</summary>
    private void Step(params ReadOnlySpan<(string Achievement, float Percent)> achievements)
    {
        foreach (var (achievement, percent) in achievements)
            UnlockAchievement(achievement, incremental: true, percent, 1, "");
    }

    private void RewardStraightPlay(float seconds, string achievement)
    {
        if (Time.SinceStart <= seconds || lastStraightPlaytimeChecked >= seconds)
            return;
        Unlock(achievement);
        lastStraightPlaytimeChecked = seconds;
    }
}
