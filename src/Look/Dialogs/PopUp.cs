namespace Look;

/// <summary>
/// Makes its object a panel that lies above the screen while it is shown: a question, a notice, a page of settings. Open it with
/// <see cref="Open"/> and close it with <see cref="Close"/>. The back key is its own, and what lies below it gets no touch.
/// </summary>
public sealed class PopUp : Component
{
    private static readonly PerRun<List<PopUp>> shown = new(() =>
    {
        Keys.Taker = TakesKey;
        return [];
    });

    /// <summary>The one that was opened last, and so has the back key.</summary>
    public static PopUp? Top => shown.Value!.FindLast(it => it.IsOpen);

    /// <summary>One of them lies above the screen, perhaps one that is just fading out.</summary>
    public static bool IsAnyShown => shown.Value!.Count > 0;

    /// <summary>How it is left: what <see cref="Leave"/> and the back key do. They close the panel unless this is set.</summary>
    public Action? GoBack { get; set; }

    /// <summary>Not when it is fading out.</summary>
    public bool IsOpen => IsLive && Appear.IsShown(Object);

    /// <summary>Shows it above all others.</summary>
    public void Open()
    {
        Object.SetLastSibling();
        if (shown.Value!.Remove(this))
            shown.Value.Add(this);
        Appear.Show(Object);
    }

    public void Close() => Appear.Hide(Object);

    /// <summary>Does what the back key does, so that a question gets its answer. For a touch beside the panel, say.</summary>
    public void Leave() => (GoBack ?? Close)();

    /// <summary>For screens that know their panels as objects, and may lack one.</summary>
    public static void Open(SceneObject? panel)
    {
        if (panel.Exists())
            (panel.Get<PopUp>() ?? panel.Add<PopUp>()).Open();
    }

    public static void Close(SceneObject? panel)
    {
        if (panel.Exists())
            Appear.Hide(panel);
    }

    protected override void OnEnabled() => shown.Value!.Add(this);

    protected override void OnDisabled() => shown.Value!.Remove(this);

    private static bool TakesKey(Key key)
    {
        if (key != Key.Escape || Top is not { } top)
            return false;
        top.Leave();
        return true;
    }
}
