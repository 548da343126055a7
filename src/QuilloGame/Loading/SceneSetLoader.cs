using System.Collections;
using System.Globalization;

namespace QuilloGame.Internal.UI;

/// <summary>
/// Loads a set of scenes in place of the one before, behind a loading screen, and switches between the scenes of a set. One is
/// active at a time: it is seen and gets the input. The loader stands in the first scene, which always stays.
/// </summary>
public abstract class SceneSetLoader : Component
{
    /// <summary>Sent to a scene that comes (true) or goes (false).</summary>
    public const string SetSceneActive = "SetSceneActive";

    /// <summary>Loaded at the start; the first becomes the first active one.</summary>
    public List<string> initialScenesNames = [];

    /// <summary>Shown while the first set loads.</summary>
    public SceneObject splashPanel = null!;
    public Label splashLoadingText = null!;

    /// <summary>Shown while later sets load.</summary>
    public SceneObject loadingPanel = null!;
    public Label loadingText = null!;

    public bool useSplashLoadingScene;

    private bool isLoading;
    private List<SceneConfig>? latest;

    /// <summary>The permanent first scene.</summary>
    public Scene Scene => Object.Scene;

    /// <summary>Shows or hides a part of the loading screen: a scene can let it fade.</summary>
    public Action<SceneObject, bool> Switch { get; set; } = static (it, isShown) => it.SetActive(isShown);

    /// <summary>Gets a root object of a loaded scene ready, so that the screen doesn't stop when it is first shown.</summary>
    public Action<SceneObject> Prepare { get; set; } = static it => World.Current.Prepare(it);

    public bool IsSceneLoaded(string sceneName) => Scenes.ByName(sceneName) is not null;

    public bool IsSceneActive(string sceneName) => Scenes.Active.Name == sceneName;

    public void LoadScenes(List<SceneConfig> scenesConfigs) => LoadScenes(scenesConfigs, null);

    public void LoadScenes(List<SceneConfig> scenesConfigs, Action? completionHandler) =>
        StartRoutine(PushScenesAndUpdateProgress(scenesConfigs, completionHandler, firstSceneIsActive: true));

    /// <summary>
    /// Hides the active scene, shows the loading screen, and replaces all scenes but the loader's own. One set at a time: an invitation
    /// can come while a match is loading, for example, and has to wait until it is there.
    /// </summary>
    public IEnumerator PushScenesAndUpdateProgress(List<SceneConfig> scenesConfigs, Action? completionHandler, bool firstSceneIsActive)
    {
        while (isLoading)
            yield return null;
        isLoading = true;
        latest = scenesConfigs;
        try
        {
            foreach (var progress in PushScenesImpl(scenesConfigs, firstSceneIsActive))
            {
                UpdateLoadingScene(progress);
                yield return null;
            }
        }
        finally
        {
            isLoading = false;
        }
        completionHandler?.Invoke();
    }

    public virtual void ActivateFirstScene(List<SceneConfig> scenesConfigs)
    {
        var first = Scenes.ByName(scenesConfigs[0].Name)
            ?? throw new InvalidOperationException($"The scene {scenesConfigs[0].Name} could not be loaded.");
        Scenes.Active = first;
        SetLoadingSceneVisible(false);
        Tell(first, true);
    }

    /// <summary>No other set has come since.</summary>
    protected bool IsLatest(List<SceneConfig> scenesConfigs) => latest == scenesConfigs;

    protected List<SceneConfig> InitialScenes() => initialScenesNames.ConvertAll(name => new SceneConfig(name));

    /// <summary>Shows another scene of the loaded set.</summary>
    protected static void Show(Scene next)
    {
        World.Current.Dissolve();
        Tell(Scenes.Active, false);
        Scenes.Active = next;
        Tell(next, true);
    }

    protected void UpdateLoadingScene(float progress) => (useSplashLoadingScene ? splashLoadingText : loadingText).Text =
        string.Format(CultureInfo.InvariantCulture, "Loading {0}%", (int)(progress * 100));

    /// <summary>Gives the progress once for each frame that it takes.</summary>
    private IEnumerable<float> PushScenesImpl(List<SceneConfig> scenesConfigs, bool firstSceneIsActive)
    {
        if (scenesConfigs.Count == 0)
            throw new ArgumentException("Empty sceneConfigs");
        World.Current.Dissolve();
        Tell(Scenes.Active, false);
        Scenes.Active = Scene;
        SetLoadingSceneVisible(true);
        // While nothing moves, so that the match needs no collection.
        GC.Collect(1);
        foreach (var config in scenesConfigs)
        {
            if (config.Param.Exists())
                Scenes.Move(config.Param, Scene);
        }
        foreach (var scene in Scenes.Loaded)
        {
            if (scene.BuildIndex != Scene.BuildIndex)
                Scenes.Unload(scene.BuildIndex);
        }

        float progress = 0;
        List<Scene> others = [];
        foreach (var config in scenesConfigs)
        {
            var load = Scenes.LoadBeside(config.Name);
            while (!load.IsDone)
            {
                // Summed up anew in every frame: it runs ahead of the loading and waits at the end.
                progress += load.Progress;
                yield return Math.Clamp(progress / scenesConfigs.Count, 0, 1);
            }
            if (load.Scene is not { } scene)
                continue;
            if (config.Param.Exists())
                Scenes.Move(config.Param, scene);
            if (config == scenesConfigs[0])
                PrepareAll(scene);
            else
                others.Add(scene);
        }
        StartRoutine(PrepareInTurn(others));
        if (firstSceneIsActive)
            ActivateFirstScene(scenesConfigs);
    }

    /// <summary>For the scenes that nobody sees yet: the first one has the workers to itself until it is there.</summary>
    private IEnumerator PrepareInTurn(List<Scene> scenes)
    {
        foreach (var scene in scenes)
        {
            yield return null;
            if (scene.IsLoaded)
                PrepareAll(scene);
        }
    }

    private void PrepareAll(Scene scene)
    {
        foreach (var root in scene.Roots.ToArray())
            Prepare(root);
    }

    private static void Tell(Scene scene, bool active)
    {
        foreach (var root in scene.Roots.ToArray())
            root.SendBelow(SetSceneActive, active);
    }

    private void SetLoadingSceneVisible(bool visible)
    {
        foreach (var child in Object.Children.ToArray())
            Switch(child, visible);
        if (!visible)
            return;
        splashPanel.SetActive(useSplashLoadingScene);
        loadingPanel.SetActive(!useSplashLoadingScene);
    }
}
