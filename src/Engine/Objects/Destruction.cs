namespace Engine;

/// <summary>What is to go at the end of the frame.</summary>
internal sealed class Destruction
{
    private readonly List<IMortal> asked = [];

    public void Ask(SceneObject it) => asked.Add(it);

    public void Ask(Component component)
    {
        if (component.DestructionAsked || component.IsGone)
            return;
        component.DestructionAsked = true;
        if (component.Object is null)
            component.IsGone = true;
        else
            asked.Add(component);
    }

    /// <summary>Destroy hooks may ask for more; it all goes in the same frame.</summary>
    public void Carry()
    {
        for (var next = 0; next < asked.Count; next++)
        {
            switch (asked[next])
            {
                case SceneObject { IsGone: false } it:
                    Remove([it]);
                    break;
                case Component { IsGone: false } component:
                    RunLastHooks([component]);
                    Vanish(component);
                    component.Object.Forget(component);
                    break;
            }
        }
        asked.Clear();
    }

    /// <summary>Destroys whole trees at once: all disable hooks, then all destroy hooks, then they are gone.</summary>
    public static void Remove(IReadOnlyList<SceneObject> tops)
    {
        List<SceneObject> all = [];
        SceneObject[] next = [.. tops.SelectMany(top => top.Tree())];
        while (next.Length > 0)
        {
            foreach (var it in next)
            {
                it.IsEnding = true;
                it.Active = false;
            }
            RunLastHooks([.. next.SelectMany(it => it.Components)]);
            all.AddRange(next);
            // What last hooks have added or moved below goes as well.
            next = [.. all.SelectMany(it => it.Children).Except(all).SelectMany(late => late.Tree()).Except(all)];
        }
        foreach (var it in all)
        {
            foreach (var component in it.Components)
                Vanish(component);
            it.IsGone = true;
        }
        // The tops, and what a hook has moved elsewhere.
        foreach (var it in all)
        {
            if (it.Parent is not { IsGone: true })
                it.Detach();
        }
    }

    private static void RunLastHooks(Component[] components)
    {
        foreach (var component in components)
        {
            component.IsEnding = true;
            World.Current.Routines.StopOf(component);
            if (component.IsLive)
                Life.Disable(component);
        }
        foreach (var component in components)
        {
            if (component.IsCreated)
                Destroy(component);
        }
    }

    private static void Vanish(Component component)
    {
        component.IsGone = true;
        // One that a last hook has started.
        World.Current.Routines.StopOf(component);
    }

    private static void Destroy(Component component)
    {
        try
        {
            component.OnDestroyed();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{component}, destroy hook");
        }
    }
}
