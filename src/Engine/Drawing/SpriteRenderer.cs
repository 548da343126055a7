using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Shows a sprite in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>The size at which every sprite is drawn, in world units; none for each at its own.</summary>
    public Vector2? FixedSize { get; set; }

    /// <summary>It may be left out while it moves together with much else and no graphics card draws it, as shadows may.</summary>
    public bool IsDispensable { get; set; }

    /// <summary>What is drawn measures this, in world units, before the object's scale.</summary>
    public Vector2 Size => FixedSize ?? Sprite?.Size ?? Vector2.Zero;

    internal override bool HasContent => Sprite is not null;

    internal override void Paint(SKCanvas canvas, in Lens lens, Color tint)
    {
        var sprite = Sprite!;
        var size = Size;
        var corner = new Vector2(-sprite.Pivot.X, 1 - sprite.Pivot.Y) * size;
        var flip = new Vector2(FlipX ? -1 : 1, FlipY ? -1 : 1);
        if (!lens.TryMap(Object, corner, flip, size, out var matrix))
            return;
        canvas.SetMatrix(matrix);
        World.Current.Brush.Draw(canvas, Look.Of(sprite, size * sprite.PixelsPerUnit), size, tint, isDispensable: IsDispensable);
    }
}
