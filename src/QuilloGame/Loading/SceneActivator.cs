namespace QuilloGame.Internal.UI;

/// <summary>
/// Stands on the root object of every scene but the first and shows or hides what lies below it. What is hidden from the
/// beginning has run no hook before it is first shown.
/// </summary>
public sealed class SceneActivator : Component
{
    public const string ObjectName = "SceneActivator";

    /// <summary>Makes a scene's root and gives the object below it, on which the scene's content is to stand.</summary>
    public static SceneObject BuildContent()
    {
        var root = new SceneObject(ObjectName);
        root.Add<SceneActivator>();
        return new SceneObject("Content", root);
    }

    /// <summary>A scene that is loaded beside others begins hidden.</summary>
    protected override void OnCreated()
    {
        if (Scenes.Loaded.Count > 1)
            SetSceneActive(false);
    }

    /// <summary>Called by its name, by the scene loader.</summary>
    public void SetSceneActive(bool active)
    {
        foreach (var child in Object.Children.ToArray())
            child.SetActive(active);
    }
}
