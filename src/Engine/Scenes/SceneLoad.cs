namespace Engine;

/// <summary>A scene on its way in. Done one frame after it was asked for at the earliest.</summary>
public sealed class SceneLoad : AsyncOperation
{
    internal SceneLoad(string sceneName, bool alone)
    {
        SceneName = sceneName;
        Alone = alone;
    }

    public string SceneName { get; }

    /// <summary>The scene, once it is there. None when no scene has the name.</summary>
    public Scene? Scene { get; internal set; }

    internal bool Alone { get; }
}
