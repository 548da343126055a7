namespace Duvanto;

/// <summary>Tells of every step of a press.</summary>
public sealed class SummaryCustomButton : Component
{
    public BoundEvent? onPointerDown { get; set; }

    public BoundEvent? onClick { get; set; }

    public BoundEvent? onPointerUp { get; set; }

    /// <summary>Only what the scene has bound stays.</summary>
    protected override void OnStart() => onClick?.RemoveAdded();

    protected override void OnPointerDown(PointerEvent pointer) => onPointerDown?.Raise();

    protected override void OnPointerClick(PointerEvent pointer) => onClick?.Raise();

    protected override void OnPointerUp(PointerEvent pointer) => onPointerUp?.Raise();
}
