using System.Globalization;

namespace Duvanto;

/// <summary>
/// Loads the sets of scenes that make up the menus and the game, and switches between the scenes of a set. One is active at a
/// time: it is seen and gets the input. The loader stands in the first scene, which always stays.
/// </summary>
public sealed partial class ZelSceneLoader : Component
{
    public const string ObjectName = "ZelSceneLoader";

    /// <summary>Sent to a scene that comes (true) or goes (false).</summary>
    public const string SetSceneActive = "SetSceneActive";

    private static readonly global::Utils.Logger logger = new(typeof(ZelSceneLoader));

    /// <summary>Loaded at the start; the first becomes the first active one.</summary>
    public List<string> initialScenesNames = [];

    /// <summary>Scenes that nobody goes back to.</summary>
    public List<string> lastSceneIgnoreList = [];

    /// <summary>Shown while the first set loads.</summary>
    public SceneObject splashPanel = null!;
    public Label splashLoadingText = null!;

    /// <summary>Shown while later sets load.</summary>
    public SceneObject loadingPanel = null!;
    public Label loadingText = null!;

    public bool useSplashLoadingScene;
    public bool startExecuted;

    /// <summary>The way back: the last scene is the next one to go back to.</summary>
    public List<string> usedScenesList = [];

    /// <summary>Where the settings were opened.</summary>
    public string beforeSettingScene = "";

    /// <summary>The permanent first scene.</summary>
    public Scene Scene => Object.Scene;

    public static ZelSceneLoader? FindInstance() => World.Current.Find(ObjectName)?.Get<ZelSceneLoader>();

    protected override void OnCreated() => Time.TargetRate = 60;

    protected override void OnStart() => BeginFirstLoad();

    public bool IsSceneLoaded(string sceneName) => Scenes.ByName(sceneName) is not null;

    public bool IsSceneActive(string sceneName) => Scenes.Active.Name == sceneName;

    public void SetBeforeSettingScene(string newValue) => beforeSettingScene = newValue;

    public void SwitchToScene(string newSceneName)
    {
        BeginFirstLoad();
        if (IsSceneActive(newSceneName))
            return;
        if (Scenes.ByName(newSceneName) is not { } next)
        {
            logger.Warning("SwitchToScene: {0} is not loaded", newSceneName);
            return;
        }
        World.Current.Dissolve();
        RememberWayBack(Scenes.Active.Name, newSceneName);
        Tell(Scenes.Active, false);
        Scenes.Active = next;
        Tell(next, true);
    }

    public void SwitchToLastScene()
    {
        if (usedScenesList.Count > 0)
            SwitchToScene(usedScenesList[^1]);
    }

    public void SwitchToBeforeSettingScene()
    {
        if (beforeSettingScene.Length > 0)
            SwitchToScene(beforeSettingScene);
    }

    /// <summary>Going to a scene on the way back cuts the way there; any other one makes it longer.</summary>
    private void RememberWayBack(string current, string next)
    {
        if (lastSceneIgnoreList.Contains(current) || lastSceneIgnoreList.Contains(next))
            return;
        var place = usedScenesList.IndexOf(next);
        if (place >= 0)
            usedScenesList.RemoveRange(place, usedScenesList.Count - place);
        else
            usedScenesList.Add(current);
    }

    private static void Tell(Scene scene, bool active)
    {
        foreach (var root in scene.Roots.ToArray())
            root.SendBelow(SetSceneActive, active);
    }

    private void SetLoadingSceneVisible(bool visible)
    {
        foreach (var child in Object.Children.ToArray())
            Appear.Switch(child, visible);
        if (!visible)
            return;
        splashPanel.SetActive(useSplashLoadingScene);
        loadingPanel.SetActive(!useSplashLoadingScene);
    }

    private void UpdateLoadingScene(float progress) => (useSplashLoadingScene ? splashLoadingText : loadingText).Text =
        string.Format(CultureInfo.InvariantCulture, "Loading {0}%", (int)(progress * 100));
}
