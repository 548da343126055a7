namespace Samples;

/// <summary>The scenes of a sample. The loader's scene comes first, always stays, and loads the others.</summary>
public static class SampleScenes<TSample> where TSample : ISample
{
    private const int AboveAllScreens = 100;

    public static readonly string Loader = TSample.Prefix + "LoaderScene";
    public static readonly string Menu = TSample.Prefix + "MenuScene";
    public static readonly string Game = TSample.Prefix + "GameScene";
    public static readonly string Statistics = TSample.Prefix + "StatisticsScene";
    public static readonly string About = TSample.Prefix + "AboutScene";

    /// <param name="first">The scene to begin with, if it is one of this sample.</param>
    public static void Define(string first)
    {
        Scenes.Define(Loader, _ => BuildLoader(first));
        Scenes.Define(Menu, _ => MenuScene.Build<TSample>());
        Scenes.Define(Statistics, _ => StatisticsScene.Build<TSample>());
        Scenes.Define(About, _ => AboutScene.Build<TSample>());
        Scenes.Define(Game, _ => TSample.BuildGameScene());
    }

    public static bool Has(string scene) => scene == Menu || scene == Game || scene == Statistics || scene == About;

    private static void BuildLoader(string first)
    {
        SampleServices.Build();
        // Before anything asks for the SDK.
        new SceneObject("QuilloManager").Add<QuilloManager<TSample>>();
        new SceneObject(TSample.Prefix + "GameListener").Add<QuilloGameListener<TSample>>();

        var loader = new SceneObject(SceneLoader.ObjectName).Add<SceneLoader>();
        loader.initialScenesNames = first == Game ? [Game] : [.. new[] { Menu, Statistics, About }.OrderByDescending(name => name == first)];
        loader.Switch = Appear.Switch;
        loader.Prepare = SkinsManager.Prepare;
        // The loader shows and hides its children; the panels lie one level deeper.
        var root = Make.Canvas("LoadingRoot", loader.Object, AboveAllScreens);
        root.Add<Appear>(appear => (appear.Seconds, appear.From) = (0, 1));
        (loader.splashPanel, loader.splashLoadingText) = BuildPanel("SplashPanel", root);
        (loader.loadingPanel, loader.loadingText) = BuildPanel("LoadingPanel", root);
    }

    /// <summary>It shows the board that the menu and the game stand on, so that this seems to stay.</summary>
    private static (SceneObject Panel, Label Text) BuildPanel(string name, SceneObject parent)
    {
        var panel = Make.Box(name, parent);
        Make.Background(panel);
        SmallBoard.Build(panel);
        return (panel, Make.LoadingText(panel));
    }
}
