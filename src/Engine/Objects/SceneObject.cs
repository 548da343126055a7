namespace Engine;

/// <summary>A named thing in a scene: a place in the tree, a pose and components.</summary>
public sealed partial class SceneObject : IMortal
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];

    /// <summary>
    /// Stands below <paramref name="parent"/>, or at the top level of the scene that is being built, or else of the active one.
    /// </summary>
    public SceneObject(string name, SceneObject? parent = null, bool active = true)
    {
        Name = name;
        ActiveSelf = active;
        if (parent is { IsGone: true })
        {
            Log.Error($"SceneObject {name}: its parent {parent.Name} is gone; it stands at the top level.");
            parent = null;
        }
        Scene = parent?.Scene ?? World.Current.Scenes.Home;
        Attach(parent);
        Active = ShouldBeActive;
    }

    /// <summary>An object outside every scene, for a copy in the making.</summary>
    private SceneObject(string name, Scene scene, bool active)
    {
        Name = name;
        Scene = scene;
        ActiveSelf = active;
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    public int Layer { get; set; }

    /// <summary>Its own switch. It is active when all its ancestors are on as well.</summary>
    public bool ActiveSelf { get; private set; }

    public bool Active { get; internal set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    public Scene Scene { get; private set; }

    public bool IsGone { get; internal set; }

    /// <summary>Destruction was asked for it or for an ancestor.</summary>
    internal bool IsDoomed { get; private set; }

    internal bool DestructionAsked { get; private set; }

    /// <summary>Its last hooks run: nothing on or below it comes to life any more.</summary>
    internal bool IsEnding { get; set; }

    internal bool ShouldBeActive => ActiveSelf && !IsEnding && (Parent?.Active ?? Scene.IsLive);

    private List<SceneObject> Siblings => Parent?.children ?? Scene.RootList;

    public void SetActive(bool active)
    {
        if (RefusesWhenGone("switching it") || ActiveSelf == active)
            return;
        ActiveSelf = active;
        Life.Refresh(this);
    }

    /// <summary>Moves it below another object, or to the top level of its scene. The world pose stays unless told otherwise.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = true)
    {
        if (RefusesWhenGone("re-parenting it") || parent == Parent)
            return;
        if (parent is { IsGone: true } || parent is not null && parent.IsSelfOrBelow(this))
        {
            Log.Error($"SceneObject {Name}: {parent.Name} is {(parent.IsGone ? "gone" : "below it")} and can't be its parent.");
            return;
        }
        var pose = WorldPose;
        Siblings.Remove(this);
        MoveToScene(parent?.Scene ?? Scene);
        Attach(parent);
        World.Current.Canvases.Fit();
        if (keepWorldPose)
            SetWorldPose(pose);
        RefreshDoom();
        Life.Refresh(this);
    }

    public void SetFirstSibling() => SetSiblingIndex(0);

    public void SetLastSibling() => SetSiblingIndex(int.MaxValue);

    public void SetSiblingIndex(int index)
    {
        if (RefusesWhenGone("re-ordering it"))
            return;
        var siblings = Siblings;
        siblings.Remove(this);
        siblings.Insert(Math.Clamp(index, 0, siblings.Count), this);
    }

    /// <summary>Keeps the object through every scene load: its top-level object moves, with all below it, to the permanent scene.</summary>
    public void SurviveSceneLoads()
    {
        var top = this;
        while (top.Parent is not null)
            top = top.Parent;
        World.Current.Scenes.Move(top, World.Current.Scenes.Permanent);
    }

    /// <summary>It and all below it work until the end of the frame and are then gone.</summary>
    public void Destroy()
    {
        if (IsGone || DestructionAsked)
            return;
        DestructionAsked = true;
        RefreshDoom();
        World.Current.Destruction.Ask(this);
    }

    /// <summary>The first object with this path of names below it, as in "Panel/Title".</summary>
    public SceneObject? Child(string path)
    {
        var found = this;
        foreach (var name in path.Split('/'))
        {
            found = found.children.Find(child => child.Name == name);
            if (found is null)
                return null;
        }
        return found;
    }

    /// <summary>It and everything below it, parents before children.</summary>
    public IEnumerable<SceneObject> Tree()
    {
        yield return this;
        foreach (var child in children.ToArray())
        {
            foreach (var below in child.Tree())
                yield return below;
        }
    }

    public bool IsSelfOrBelow(SceneObject other)
    {
        for (var it = this; it is not null; it = it.Parent)
        {
            if (it == other)
                return true;
        }
        return false;
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    internal void MoveToTop(Scene scene)
    {
        if (RefusesWhenGone("moving it"))
            return;
        Siblings.Remove(this);
        MoveToScene(scene);
        Attach(null);
        RefreshDoom();
        Life.Refresh(this);
    }

    /// <summary>Takes it out of the tree; it no longer belongs anywhere.</summary>
    internal void Detach()
    {
        Siblings.Remove(this);
        Parent = null;
    }

    internal void Forget(Component component) => components.Remove(component);

    private void Attach(SceneObject? parent)
    {
        Parent = parent;
        Siblings.Add(this);
        SpaceChanged();
    }

    private void MoveToScene(Scene scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        foreach (var child in children)
            child.MoveToScene(scene);
    }

    private void RefreshDoom()
    {
        IsDoomed = DestructionAsked || Parent is { IsDoomed: true };
        foreach (var child in children)
            child.RefreshDoom();
    }

    private bool RefusesWhenGone(string what)
    {
        if (IsGone)
            Log.Error($"SceneObject {Name} is gone: {what} changes nothing.");
        return IsGone;
    }
}
