namespace Duvanto;

/// <summary>Builds the services around the game that serve the player: achievements, sharing, tips, the other games. The first scene calls it.</summary>
public static class SocialServices
{
    public static void Build()
    {
        Add<ShareLanguageManager>();
        Add<ShareManager>();
        Add<SocialScript>();
        ShareArt.Fill(Add<TexturesScript>());
        Add<RecInfoHolderScript>();
        Add<RTGGlobalScript>();
        Add<FacebookHelper>();
        Add<PlayingTimeCounter>();
        var achievements = new SceneObject(nameof(AchievementsDuvantoScript), active: false).Add<AchievementsDuvantoScript>();
        Add<DelayedAchievementsInitializer>().achievementsDuvantoScript = achievements;
    }

    public static void BuildHints() => new SceneObject(nameof(HintsScript)).Add<HintsScript>(tips =>
        (tips.headerFileDefault, tips.bodyFileDefault) = (Resources.Text("Hints/hintsHeader"), Resources.Text("Hints/hintsFile")));

    private static T Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();
}
