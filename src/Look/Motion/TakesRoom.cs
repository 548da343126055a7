using System.Numerics;

namespace Look;

/// <summary>Pushes a neighbour upwards while its own object is shown.</summary>
public sealed class TakesRoom : Component
{
    public SceneObject? Neighbour { get; set; }

    public float Height { get; set; }

    protected override void OnEnabled() => Neighbour!.Rect!.OffsetMin += new Vector2(0, Height);

    protected override void OnDisabled() => Neighbour!.Rect!.OffsetMin -= new Vector2(0, Height);
}
