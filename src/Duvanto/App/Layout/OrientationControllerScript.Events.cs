namespace Duvanto;

/// <summary>Who is told of a layout. The static events are those of the first component that brings one, for the whole run.</summary>
public partial class OrientationControllerScript
{
    private static readonly PerRun<BoundEvent> onOrientationChangeStatic = new();
    private static readonly PerRun<BoundEvent> onPostOrientationChangeStatic = new();
    private static readonly PerRun<BoundEvent> onStartStatic = new();
    private static readonly PerRun<BoundEvent> onEnableStatic = new();

    public bool callOnOrientationChangeEvents = true;
    public bool callStartEvents = true;
    public bool callEnableEvents = true;

    /// <summary>The screen has changed; the objects have not moved yet.</summary>
    public BoundEvent? OnOrientationChangeEvent;

    public BoundEvent? OnOrientationChangeGlobalEvent;

    /// <summary>The objects have been given their new places.</summary>
    public BoundEvent? OnPostOrientationChangeEvent;

    public BoundEvent? OnPostOrientationChangeGlobalEvent;

    /// <summary>Raised before the first layout and after it.</summary>
    public BoundEvent? OnStartEvent;

    public BoundEvent? OnStartGlobalEvent;
    public BoundEvent? OnEnableEvent;
    public BoundEvent? OnEnableGlobalEvent;

    public static BoundEvent? OnOrientationChangeStaticEvent => onOrientationChangeStatic.Value;

    public static BoundEvent? OnPostOrientationChangeStaticEvent => onPostOrientationChangeStatic.Value;

    public static BoundEvent? OnStartStaticEvent => onStartStatic.Value;

    public static BoundEvent? OnEnableStaticEvent => onEnableStatic.Value;

    private static void Raise(BoundEvent? own, BoundEvent? everybodys)
    {
        own?.Raise();
        everybodys?.Raise();
    }

    private void FillStaticEvents()
    {
        onOrientationChangeStatic.Value ??= OnOrientationChangeGlobalEvent;
        onPostOrientationChangeStatic.Value ??= OnPostOrientationChangeGlobalEvent;
        onStartStatic.Value ??= OnStartGlobalEvent;
        onEnableStatic.Value ??= OnEnableGlobalEvent;
    }
}
