namespace Duvanto;

/// <summary>Lets a scene bind what is to happen when its object starts, and whenever it is shown.</summary>
public sealed class StartEvent : Component
{
    public BoundEvent Started { get; set; } = new();

    public BoundEvent Shown { get; set; } = new();

    protected override void OnEnabled() => Shown.Raise();

    protected override void OnStart() => Started.Raise();
}
