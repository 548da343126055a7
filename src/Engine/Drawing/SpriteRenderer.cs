using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a sprite where its object stands. Drawn in the order of layer, then order, then distance, farthest first.
/// </summary>
public sealed class SpriteRenderer : Component
{
    internal static readonly PerRun<List<SpriteRenderer>> Live = new(() => []);

    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public bool IsVisible { get; set; } = true;

    public int SortingLayer { get; set; }

    public int SortingOrder { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>The size at which every sprite is drawn, in world units; none for each at its own.</summary>
    public Vector2? FixedSize { get; set; }

    /// <summary>What is drawn measures this, in world units, before the object's scale.</summary>
    public Vector2 Size => FixedSize ?? Sprite?.Size ?? Vector2.Zero;

    protected internal override void OnEnabled() => Live.Value!.Add(this);

    protected internal override void OnDisabled() => Live.Value!.Remove(this);
}
