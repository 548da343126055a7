using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows something where its object stands in the world. Drawn in the order of layer, then order, then distance, farthest first.
/// </summary>
public abstract class Renderer : Component
{
    internal static readonly PerRun<List<Renderer>> Live = new(() => []);

    public Color Color { get; set; } = Color.White;

    public bool IsVisible { get; set; } = true;

    public int SortingLayer { get; set; }

    public int SortingOrder { get; set; }

    public Reach Reach { get; set; }

    /// <summary>There is something to see, as far as it can tell.</summary>
    internal abstract bool HasContent { get; }

    /// <param name="tint">Its colour with the transparency of the groups around it.</param>
    internal abstract void Paint(SKCanvas canvas, in Lens lens, Color tint);

    protected internal override void OnEnabled() => Live.Value!.Add(this);

    protected internal override void OnDisabled() => Live.Value!.Remove(this);
}
