namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// A copy of the whole tree, below <paramref name="parent"/> or else at the active scene's top level, at the same local pose.
    /// Public members and scene-bound events come along, and references inside the tree point into the copy;
    /// private state, listeners added by code, routines and hooks that have run do not.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        if (parent is { IsGone: true })
        {
            Log.Error($"A copy of {Name} can't stand below {parent.Name}, which is gone; it stands at the top level.");
            parent = null;
        }
        var copier = new TreeCopier();
        var copy = CopyTree(copier, parent?.Scene ?? World.Current.Scenes.Home);
        // In its place before its members are set: some of them measure the room around them.
        copy.Attach(parent);
        World.Current.Canvases.Fit();
        copier.CopyMembers();
        Life.Refresh(copy);
        return copy;
    }

    private SceneObject CopyTree(TreeCopier copier, Scene scene)
    {
        var copy = new SceneObject(Name, scene, ActiveSelf)
        {
            Tag = Tag,
            Layer = Layer,
            ClipsChildren = ClipsChildren,
            localPosition = localPosition,
            localRotation = localRotation,
            localScale = localScale,
        };
        if (Rect is not null)
            copy.MakeRect().CopyFrom(Rect);
        copier.Pair(this, copy);
        foreach (var child in children)
        {
            var below = child.CopyTree(copier, scene);
            below.Parent = copy;
            copy.children.Add(below);
        }
        foreach (var component in components)
        {
            if (component.IsGone)
                continue;
            var twin = TreeCopier.Make(component);
            copier.Pair(component, twin);
            copy.Take(twin);
        }
        return copy;
    }
}
