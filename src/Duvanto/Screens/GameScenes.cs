namespace Duvanto;

/// <summary>All scenes of the game, by their names. The first one is loaded by the program and loads the others.</summary>
public static class GameScenes
{
    public const string First = ZelSceneLoader.ObjectName;

    /// <summary>Only what every screen stands on, for a scene that is shown by itself.</summary>
    public const string Services = "Services";

    /// <summary>The menus' screens, loaded in this order. A page is in the menus by its line here.</summary>
    public static IReadOnlyList<(string Name, Action<Scene> Build)> Menus { get; } =
    [
        (SceneNames.Start, StartScene.Build),
        (SceneNames.MainMenu, MainMenuScene.Build),
        (SceneNames.Settings, SettingsScene.Build),
        (SceneNames.Statistics, StatisticsScene.Build),
        (SceneNames.About, AboutScene.Build),
        (SceneNames.Info, InfoScene.Build),
        (SceneNames.Invite, InviteScene.Build),
        .. ChoiceScenes.All,
        (SceneNames.Tutorial, TutorialScene.Build),
    ];

    /// <param name="screen">The one of the menus' screens to begin with.</param>
    public static void Define(string screen = SceneNames.Start)
    {
        Scenes.Define(First, _ => FirstScene.Build(screen));
        foreach (var (name, build) in Menus)
            Scenes.Define(name, build);
        Scenes.Define(ZelGameSceneController.SceneName, GameScene.Build);
        Scenes.Define(SceneNames.Summary, SummaryScene.Build);
        Scenes.Define(SampleGameLogicScript.FlatScene, CardTableScene.BuildFlat);
        Scenes.Define(SampleGameLogicScript.SceneInDepth, CardTableScene.BuildInDepth);
        Scenes.Define(Services, _ => AppServices.Build());
        Scenes.Define(GalleryScene.Name, GalleryScene.Build);
        Scenes.Define(MotionScene.Name, MotionScene.Build);
        Scenes.Define(CardPilesScene.Name, CardPilesScene.Build);
        Scenes.Define(TestSceneController.sceneName, TestToolsScene.Build);
        Scenes.Define(LayoutScene.Name, LayoutScene.Build);
        Scenes.Define(SharePicturesScene.Name, SharePicturesScene.Build);
        Scenes.Define(RecGamesMainMenuScript.SceneName, RecGamesScenes.BuildMenu);
        Scenes.Define(RecGamesGameSceneScript.SceneName, RecGamesScenes.BuildGame);
        Scenes.Define(SocialNetworkScene.Name, SocialNetworkScene.Build);
        Scenes.Define(AchievementsScene.Name, AchievementsScene.Build);
        Scenes.Define(ConsentScene.Name, ConsentScene.Build);
        if (MakerServices.AreThere)
        {
            Scenes.Define(AdsTestScene.Name, AdsTestScene.Build);
            Scenes.Define(AdsDemoScene.Name, AdsDemoScene.Build);
        }
    }
}
