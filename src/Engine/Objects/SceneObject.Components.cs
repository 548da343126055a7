namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// Adds a component. On an active object its creation and enable hooks run inside this call, after <paramref name="setUp"/>.
    /// </summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = new T();
        if (RefusesWhenGone($"adding {typeof(T).Name}"))
            return component;
        Take(component);
        setUp?.Invoke(component);
        Life.Refresh(component);
        return component;
    }

    /// <summary>The first component of this type on the object, derived types and interfaces included.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found && !component.IsGone)
                return found;
        }
        return null;
    }

    /// <summary>The first on the object or below it; inactive objects are looked at only when asked for.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !Active)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
        {
            if (child.GetBelow<T>(inactiveToo) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All on the object and below it, in scene order.</summary>
    public List<T> GetAllBelow<T>(bool inactiveToo = false) where T : class
    {
        List<T> found = [];
        Collect(this);
        return found;

        void Collect(SceneObject it)
        {
            if (!inactiveToo && !it.Active)
                return;
            foreach (var component in it.components)
            {
                if (component is T match)
                    found.Add(match);
            }
            foreach (var child in it.children)
                Collect(child);
        }
    }

    /// <summary>The nearest on the object or on one of its ancestors.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var it = this; it is not null; it = it.Parent)
        {
            if (it.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Calls the operation of that name on every component of the object that has it.</summary>
    public void Send(string operation, object? argument = null)
    {
        if (!Active)
            return;
        foreach (var component in components.ToArray())
            NamedCalls.Call(component, operation, argument);
    }

    /// <summary>Calls the operation of that name on every component of the object and of all active ones below it.</summary>
    public void SendBelow(string operation, object? argument = null)
    {
        if (!Active)
            return;
        Send(operation, argument);
        foreach (var child in children.ToArray())
            child.SendBelow(operation, argument);
    }

    internal void Take(Component component)
    {
        component.Object = this;
        component.Hooks = HookSets.Of(component.GetType());
        components.Add(component);
        component.Attached();
    }
}
