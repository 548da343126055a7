namespace Engine;

public sealed partial class World
{
    /// <summary>The first active object of that name.</summary>
    public SceneObject? Find(string name) => Search(name, static (it, name) => it.Name == name);

    /// <summary>The first active object with that tag.</summary>
    public SceneObject? FindTagged(string tag) => Search(tag, static (it, tag) => it.Tag == tag);

    /// <summary>The first component of that type on an active object.</summary>
    public T? FindFirst<T>() where T : class
    {
        foreach (var scene in Scenes.Everywhere)
        {
            foreach (var root in scene.Roots)
            {
                if (root.GetBelow<T>() is { } found)
                    return found;
            }
        }
        return null;
    }

    /// <summary>All components of that type, in scene order.</summary>
    public List<T> FindAll<T>(bool inactiveToo = false) where T : class
    {
        List<T> found = [];
        foreach (var scene in Scenes.Everywhere)
        {
            foreach (var root in scene.Roots)
                found.AddRange(root.GetAllBelow<T>(inactiveToo));
        }
        return found;
    }

    private SceneObject? Search(string text, Func<SceneObject, string, bool> fits)
    {
        foreach (var scene in Scenes.Everywhere)
        {
            foreach (var root in scene.Roots)
            {
                if (Below(root) is { } found)
                    return found;
            }
        }
        return null;

        SceneObject? Below(SceneObject it)
        {
            if (!it.Active)
                return null;
            if (fits(it, text))
                return it;
            foreach (var child in it.Children)
            {
                if (Below(child) is { } found)
                    return found;
            }
            return null;
        }
    }
}
