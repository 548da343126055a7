/*
 * Passes pointer hooks of its object on to one BoundEvent apiece, so that other code can listen
 * without a component class of its own. PointerRouter calls the hooks while the relay is live.
 */
namespace Engine;

/// <summary>Lets others listen to the pointer on its object.</summary>
public sealed class PointerRelay : Component
{
    public BoundEvent<PointerEvent> Down { get; init; } = new();

    public BoundEvent<PointerEvent> Up { get; init; } = new();

    public BoundEvent<PointerEvent> Click { get; init; } = new();

    public BoundEvent<PointerEvent> Enter { get; init; } = new();

    public BoundEvent<PointerEvent> Exit { get; init; } = new();

    protected internal override void OnPointerDown(PointerEvent pointer) => Down.Raise(pointer);

    protected internal override void OnPointerUp(PointerEvent pointer) => Up.Raise(pointer);

    /// <summary>
    /// Comes right after Up, if the release hit the pressed object and no list was dragged.
    /// </summary>
    protected internal override void OnPointerClick(PointerEvent pointer) => Click.Raise(pointer);

    protected internal override void OnPointerEnter(PointerEvent pointer) => Enter.Raise(pointer);

    protected internal override void OnPointerExit(PointerEvent pointer) => Exit.Raise(pointer);
}
