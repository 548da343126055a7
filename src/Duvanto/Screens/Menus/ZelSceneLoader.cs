namespace QuilloZel;

/// <summary>Loads the scenes and switches between them.</summary>
public class ZelSceneLoader : Component
{
    public const string ObjectName = "ZelSceneLoader";

    public static ZelSceneLoader? FindInstance() => World.Current.Find(ObjectName)?.Get<ZelSceneLoader>();

    public virtual void SwitchToScene(string newSceneName) { }
}
