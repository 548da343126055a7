namespace Engine;

/// <summary>A loaded scene: a name and the objects at its top level.</summary>
public sealed class Scene
{
    internal Scene(string name, int buildIndex)
    {
        Name = name;
        BuildIndex = buildIndex;
    }

    public string Name { get; }

    /// <summary>Its place among the defined scenes; -1 for one that no builder made.</summary>
    public int BuildIndex { get; }

    public bool IsLoaded { get; internal set; }

    public IReadOnlyList<SceneObject> Roots => RootList;

    internal List<SceneObject> RootList { get; } = [];

    /// <summary>Off while its builder runs: nothing in it is active, so no hook runs before every reference is set.</summary>
    internal bool IsLive { get; set; }

    public override string ToString() => Name;
}
