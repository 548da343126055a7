using System.Collections;

namespace Engine;

/// <summary>
/// Behaviour of a <see cref="SceneObject"/>. The engine calls the hooks; a derived class extends or replaces them.
/// Made with <c>new</c> it is a plain object: it has no scene object and gets no hooks.
/// </summary>
public abstract class Component : IMortal
{
    private bool enabled = true;

    /// <summary>The object it stands on. None for one made with <c>new</c>.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            // Whoever creates it looks at the switch afterwards.
            if (IsCreated)
                Life.Refresh(this);
        }
    }

    /// <summary>Enabled, on an active object, and told so.</summary>
    public bool IsLive { get; internal set; }

    public bool IsGone { get; internal set; }

    internal HookSet Hooks { get; set; }

    /// <summary>The creation hook has been called.</summary>
    internal bool CreationBegan { get; set; }

    /// <summary>The creation hook has ended, well or not.</summary>
    internal bool IsCreated { get; set; }

    internal bool IsStarted { get; set; }

    /// <summary>The frame in which it was enabled: its first per-frame hook comes in a later one.</summary>
    internal int LiveSince { get; set; }

    /// <summary>Its own or its object's destruction has been asked for.</summary>
    internal bool IsDoomed => DestructionAsked || Object is { IsDoomed: true };

    internal bool DestructionAsked { get; set; }

    /// <summary>Its last hooks run: nothing enables it any more.</summary>
    internal bool IsEnding { get; set; }

    /// <summary>Once, at the first activation of its object, inside the call that activates it.</summary>
    protected internal virtual void OnCreated() { }

    protected internal virtual void OnEnabled() { }

    /// <summary>Once, before its first per-frame hook and before the frame in which it was enabled is drawn.</summary>
    protected internal virtual void OnStart() { }

    protected internal virtual void OnFrame() { }

    protected internal virtual void OnDisabled() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>Another window came in front, or this one again.</summary>
    protected internal virtual void OnFocus(bool focused) { }

    /// <summary>The window was minimised or is about to close, or is back.</summary>
    protected internal virtual void OnPause(bool paused) { }

    protected internal virtual void OnQuit() { }

    /// <summary>After the scenes have been drawn: labels written here lie above everything, for this frame only.</summary>
    protected internal virtual void OnImmediateLabels(ImmediateLabels labels) { }

    protected internal virtual void OnPointerDown(PointerEvent pointer) { }

    protected internal virtual void OnPointerUp(PointerEvent pointer) { }

    /// <summary>Pressed and released over the same object.</summary>
    protected internal virtual void OnPointerClick(PointerEvent pointer) { }

    protected internal virtual void OnPointerEnter(PointerEvent pointer) { }

    protected internal virtual void OnPointerExit(PointerEvent pointer) { }

    /// <summary>Held and moved since it went down here.</summary>
    protected internal virtual void OnPointerDrag(PointerEvent pointer) { }

    /// <summary>For engine components that need their object prepared as soon as they stand on it, active or not.</summary>
    internal virtual void Attached() { }

    /// <summary>Starts a routine; its first step runs inside this call. It ends for good with its object's activity.</summary>
    public Routine StartRoutine(IEnumerator steps) => World.Current.Routines.Start(this, steps);

    public void StopRoutines() => World.Current.Routines.StopOf(this);

    public T? Get<T>() where T : class => Object?.Get<T>();

    /// <summary>Removes this component at the end of the frame.</summary>
    public void Destroy() => World.Current.Destruction.Ask(this);

    public override string ToString() => $"{GetType().Name} of {Object?.Name ?? "no object"}";
}
