namespace Engine;

/// <summary>The live components, by the frequent hooks they have, in the order in which they were enabled.</summary>
internal sealed class HookLists
{
    private readonly List<Component?> perFrame = [];
    private readonly List<Component?> labelling = [];
    private readonly Queue<Component> starting = new();
    private readonly List<Component?> all = [];
    private bool hasHoles;

    public void Add(Component component)
    {
        all.Add(component);
        if (!component.IsStarted)
            starting.Enqueue(component);
        if ((component.Hooks & HookSet.Frame) != 0)
            perFrame.Add(component);
        if ((component.Hooks & HookSet.ImmediateLabels) != 0)
            labelling.Add(component);
    }

    public void Remove(Component component)
    {
        Clear(all, component);
        if ((component.Hooks & HookSet.Frame) != 0)
            Clear(perFrame, component);
        if ((component.Hooks & HookSet.ImmediateLabels) != 0)
            Clear(labelling, component);
    }

    /// <summary>Runs the start hooks of all that is enabled, also of what they enable, until none is left.</summary>
    /// <param name="overlayOnly">The others wait until the game goes on.</param>
    public void Start(bool overlayOnly = false)
    {
        List<Component>? waiting = null;
        while (starting.TryDequeue(out var component))
        {
            if (!component.IsLive || component.IsStarted || component.IsDoomed)
                continue;
            if (overlayOnly && !World.Current.Overlay.Holds(component))
            {
                (waiting ??= []).Add(component);
                continue;
            }
            component.IsStarted = true;
            try
            {
                component.OnStart();
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"{component}, start hook");
            }
        }
        for (var i = 0; i < waiting?.Count; i++)
            starting.Enqueue(waiting[i]);
    }

    /// <param name="frame">What came to life in this one waits for the next.</param>
    /// <param name="overlayOnly">The others stand still.</param>
    public void RunFrame(int frame, bool overlayOnly = false)
    {
        // By index: hooks enable others, which are added at the end and wait for the next frame.
        for (var i = 0; i < perFrame.Count; i++)
        {
            if (perFrame[i] is not { IsStarted: true } component || component.LiveSince >= frame || component.IsDoomed)
                continue;
            if (overlayOnly && !World.Current.Overlay.Holds(component))
                continue;
            try
            {
                component.OnFrame();
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"{component}, per-frame hook");
            }
        }
    }

    public void RunImmediateLabels(ImmediateLabels labels)
    {
        for (var i = 0; i < labelling.Count; i++)
        {
            if (labelling[i] is not { IsStarted: true } component)
                continue;
            try
            {
                component.OnImmediateLabels(labels);
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"{component}, immediate label hook");
            }
        }
    }

    /// <summary>Calls all live components, in the order in which they were enabled.</summary>
    public void Tell(string what, Action<Component> hook)
    {
        foreach (var component in all.ToArray())
        {
            if (component is not { IsLive: true })
                continue;
            try
            {
                hook(component);
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"{component}, {what} hook");
            }
        }
    }

    /// <summary>Closes the gaps that removals left. Only between two walks.</summary>
    public void Tidy()
    {
        if (!hasHoles)
            return;
        hasHoles = false;
        all.RemoveAll(static component => component is null);
        perFrame.RemoveAll(static component => component is null);
        labelling.RemoveAll(static component => component is null);
    }

    private void Clear(List<Component?> list, Component component)
    {
        var index = list.IndexOf(component);
        if (index < 0)
            return;
        list[index] = null;
        hasHoles = true;
    }
}
