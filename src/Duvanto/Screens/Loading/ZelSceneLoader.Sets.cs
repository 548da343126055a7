using System.Collections;

namespace Duvanto;

/// <summary>Loading a set of scenes in place of the one before.</summary>
public sealed partial class ZelSceneLoader
{
    public void LoadScenes(List<SceneConfig> scenesConfigs) => LoadScenes(scenesConfigs, null);

    public void LoadScenes(List<SceneConfig> scenesConfigs, Action? completionHandler) =>
        StartRoutine(PushScenesAndUpdateProgress(scenesConfigs, completionHandler, firstSceneIsActive: true));

    /// <summary>
    /// Hides the active scene, shows the loading screen, and replaces all scenes but the loader's own. One set at a time: the next
    /// is asked for when the one before is there.
    /// </summary>
    public IEnumerator PushScenesAndUpdateProgress(List<SceneConfig> scenesConfigs, Action? completionHandler, bool firstSceneIsActive)
    {
        foreach (var progress in PushScenesImpl(scenesConfigs, firstSceneIsActive))
        {
            UpdateLoadingScene(progress);
            yield return null;
        }
        completionHandler?.Invoke();
    }

    public void ActivateFirstScene(List<SceneConfig> scenesConfigs)
    {
        logger.Debug("ActivateFirstScene");
        var first = Scenes.ByName(scenesConfigs[0].Name)
            ?? throw new InvalidOperationException($"The scene {scenesConfigs[0].Name} could not be loaded.");
        Scenes.Active = first;
        SetLoadingSceneVisible(false);
        Tell(first, true);
    }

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
            Prepare(scene);
        }
        if (firstSceneIsActive)
            ActivateFirstScene(scenesConfigs);
    }

    /// <summary>A screen that is shown for the first time must not stop for its pictures.</summary>
    private static void Prepare(Scene scene)
    {
        foreach (var root in scene.Roots.ToArray())
        {
            // What is hidden has not yet asked the skin for its pictures.
            foreach (var element in root.GetAllBelow<SkinBaseObjScript>(inactiveToo: true))
                element.UpdateSkinSprites(null);
            World.Current.Prepare(root);
        }
    }
}
