namespace QuilloGame.Internal.UI;

/// <summary>The loader of a small game: it begins with its first set of scenes and knows no way back but the one its screens offer.</summary>
public sealed class SceneLoader : SceneSetLoader
{
    public const string ObjectName = "SceneLoader";

    public static SceneLoader? FindInstance() => World.Current.Find(ObjectName)?.Get<SceneLoader>();

    protected override void OnStart()
    {
        useSplashLoadingScene = true;
        LoadScenes(InitialScenes(), () => useSplashLoadingScene = false);
    }

    public void SwitchToScene(string sceneName)
    {
        if (!IsSceneActive(sceneName) && Scenes.ByName(sceneName) is { } next)
            Show(next);
    }
}
