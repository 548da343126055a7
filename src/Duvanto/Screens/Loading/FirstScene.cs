using System.Numerics;

namespace Duvanto;

/// <summary>The scene that always stays: the camera, the services, and the loader with its loading screen.</summary>
public static class FirstScene
{
    private const int AboveAllScreens = 100;

    public static void Build(string screen)
    {
        // Before the settings, which ask for the launches that it counts.
        SocialServices.BuildHints();
        AppServices.Build();
        if (MakerServices.AreThere)
            MakerServices.Build();
        SocialServices.Build();
        new SceneObject("MainCamera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>().Object.Add<Surroundings>();
        // Before anything asks for the SDK.
        new SceneObject(nameof(ZelQuilloManager)).Add<ZelQuilloManager>();
        new SceneObject(nameof(ZelQuilloGameListener)).Add<ZelQuilloGameListener>();
        new SceneObject(nameof(ZelSceneLoadingHelper)).Add<ZelSceneLoadingHelper>();
        new SceneObject(nameof(ZelMenusManager)).Add<ZelMenusManager>();
        BuildLoader(screen);
    }

    private static void BuildLoader(string screen)
    {
        var loader = new SceneObject(ZelSceneLoader.ObjectName).Add<ZelSceneLoader>();
        // The first one is shown.
        loader.initialScenesNames =
            [.. ZelSceneLoadingHelper.GetPreloadedMainScenes(null).Select(scene => scene.Name).OrderByDescending(name => name == screen)];
        loader.usedScenesList = screen == SceneNames.Start ? []
            : SceneNames.SettingPages.Contains(screen) ? [SceneNames.Start, SceneNames.Settings] : [SceneNames.Start];
        loader.beforeSettingScene = SceneNames.Settings;
        loader.lastSceneIgnoreList = [ZelGameSceneController.SceneName];

        loader.Switch = Appear.Switch;
        loader.Prepare = SkinsManager.Prepare;

        // The loader shows and hides its children; the panels lie one level deeper.
        var root = Make.Canvas("LoadingRoot", loader.Object, AboveAllScreens);
        loader.splashPanel = Make.Box("SplashPanel", root);
        Make.Background(loader.splashPanel);
        Make.Logo(loader.splashPanel);
        loader.splashLoadingText = Make.LoadingText(loader.splashPanel);
        loader.loadingPanel = Make.Box("LoadingPanel", root);
        Make.Background(loader.loadingPanel);
        loader.loadingText = Make.LoadingText(loader.loadingPanel);
        root.Add<Appear>(appear => (appear.Seconds, appear.From) = (0, 1));
    }
}
