namespace Engine;

/// <summary>Brings components in line with the switches above them: who is created, enabled or disabled now, and in which order.</summary>
internal static class Life
{
    /// <summary>After one component was added, enabled or disabled.</summary>
    public static void Refresh(Component component) => Settle([component]);

    /// <summary>After something above or on the object was switched, or it moved.</summary>
    public static void Refresh(SceneObject top) => Refresh([top]);

    public static void Refresh(IReadOnlyList<SceneObject> tops)
    {
        List<Component> affected = [];
        List<SceneObject> switchedOff = [];
        foreach (var top in tops)
        {
            // Moved only: a creation hook that does it to its own object must not bring the enable hooks forward.
            if (top.Active != top.ShouldBeActive)
                Mark(top, affected, switchedOff);
        }
        // Before the disable hooks: a routine that one of them starts on an object shown again must live.
        foreach (var it in switchedOff)
            World.Current.Routines.StopOf(it);
        Settle(affected);
    }

    /// <summary>All are disabled first, then all created, then all enabled; hooks may switch each other on and off meanwhile.</summary>
    private static void Settle(List<Component> components)
    {
        foreach (var component in components)
        {
            if (component.IsLive && !ShouldLive(component))
                Disable(component);
        }
        foreach (var component in components)
        {
            if (!component.CreationBegan && component.Object.Active && !component.IsGone)
                Create(component);
        }
        foreach (var component in components)
        {
            if (!component.IsLive && ShouldLive(component))
                Enable(component);
        }
    }

    public static void Disable(Component component)
    {
        component.IsLive = false;
        World.Current.Hooks.Remove(component);
        try
        {
            component.OnDisabled();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{component}, disable hook");
        }
    }

    private static void Mark(SceneObject it, List<Component> affected, List<SceneObject> switchedOff)
    {
        var active = it.ShouldBeActive;
        if (it.Active && !active)
            switchedOff.Add(it);
        it.Active = active;
        affected.AddRange(it.Components);
        foreach (var child in it.Children)
            Mark(child, affected, switchedOff);
    }

    private static bool ShouldLive(Component component) =>
        component is { IsCreated: true, Enabled: true, IsEnding: false } && component.Object.Active;

    private static void Create(Component component)
    {
        component.CreationBegan = true;
        try
        {
            component.OnCreated();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{component}, creation hook");
        }
        component.IsCreated = true;
    }

    private static void Enable(Component component)
    {
        component.IsLive = true;
        component.LiveSince = World.Current.Time.Frame;
        World.Current.Hooks.Add(component);
        try
        {
            component.OnEnabled();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{component}, enable hook");
        }
    }
}
