using MarloSocial;
using static Duvanto.GPGConstants;

namespace Duvanto;

/// <summary>Tries the achievements out without the game's rules: at the game service, and as the partner's plugin tells them.</summary>
public static class AchievementsScene
{
    public const string Name = "Achievements";

    public static void Build(Scene scene)
    {
        var it = new SceneObject(nameof(AchievementsFennickScript)).Add<AchievementsFennickScript>();
        var page = new ToolPage("Achievements");
        ToolPage.AddButtons(
            page.Canvas, -200, ("Log in", it.LogIn), ("Show the list", it.ShowAchievementsList),
            ("Unlock one", () => it.UnlockAchievement(achievement_good_to_know, false, 100, 1, "")),
            ("Add a step", () => it.UnlockAchievement(achievement_apprentice, true, 20, 1, "")),
            ("Their descriptions", it.DebugLogAchievements), ("The partner's list", ShowPartnersList));
    }

    private static void ShowPartnersList() => MarloSocialManager.GetInstance().PrintTestAchievements(achievements =>
    {
        foreach (var it in achievements)
            Log.Write($"{it.id}: {it.percentCompleted} %, {(it.completed ? "reached" : "not reached")}{(it.hidden ? ", hidden" : "")}");
    });
}
