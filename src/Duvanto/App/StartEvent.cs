namespace Duvanto;

/// <summary>Lets a scene bind what is to happen when its object starts.</summary>
public sealed class StartEvent : Component
{
    public BoundEvent Started { get; set; } = new();

    protected override void OnStart() => Started.Raise();
}
