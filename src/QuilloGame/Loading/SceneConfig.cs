namespace QuilloGame.Internal.UI;

/// <summary>A scene to load, and the object that is handed to it.</summary>
public sealed record SceneConfig(string Name, SceneObject? Param = null);
