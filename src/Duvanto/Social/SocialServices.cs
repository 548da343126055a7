namespace Duvanto;

/// <summary>Builds the services around the game that serve the player: achievements, sharing. The first scene calls it.</summary>
public static class SocialServices
{
    public static void Build()
    {
        Add<ShareLanguageManager>();
        Add<ShareManager>();
        Add<SocialScript>();
        ShareArt.Fill(Add<TexturesScript>());
        var achievements = new SceneObject(nameof(AchievementsDuvantoScript), active: false).Add<AchievementsDuvantoScript>();
        Add<DelayedAchievementsInitializer>().achievementsDuvantoScript = achievements;
    }

    private static T Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();
}
