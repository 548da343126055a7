namespace Duvanto;

/// <summary>
/// Loads the sets of scenes that make up the menus and the game, and switches between the scenes of a set. It knows the way back.
/// </summary>
public sealed partial class ZelSceneLoader : SceneSetLoader
{
    public const string ObjectName = "ZelSceneLoader";

    private static readonly Logger logger = new(typeof(ZelSceneLoader));

    /// <summary>Scenes that nobody goes back to.</summary>
    public List<string> lastSceneIgnoreList = [];

    public bool startExecuted;

    /// <summary>The way back: the last scene is the next one to go back to.</summary>
    public List<string> usedScenesList = [];

    /// <summary>Where the settings were opened.</summary>
    public string beforeSettingScene = "";

    public static ZelSceneLoader? FindInstance() => World.Current.Find(ObjectName)?.Get<ZelSceneLoader>();

    protected override void OnCreated() => Time.TargetRate = 60;

    protected override void OnStart() => BeginFirstLoad();

    public void SetBeforeSettingScene(string newValue) => beforeSettingScene = newValue;

    public override void ActivateFirstScene(List<SceneConfig> scenesConfigs)
    {
        logger.Debug("ActivateFirstScene");
        base.ActivateFirstScene(scenesConfigs);
    }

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
        RememberWayBack(Scenes.Active.Name, newSceneName);
        Show(next);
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
}
