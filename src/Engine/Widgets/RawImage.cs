using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture that fills its rectangle, such as a portrait that was loaded while the game runs.</summary>
public sealed class RawImage : Widget
{
    public Picture? Picture { get; set; }

    /// <summary>The part of the picture that is shown; none for all of it.</summary>
    public PixelArea? Region { get; set; }

    /// <summary>Its opaque parts let the picture through. It is stretched like the picture.</summary>
    public Picture? AlphaMask { get; set; }

    protected internal override void Paint(SKCanvas canvas, Vector2 size, Color tint)
    {
        if (Picture is not { } picture)
            return;
        var brush = World.Current.Brush;
        if (AlphaMask is not { } mask)
        {
            brush.Draw(canvas, Look.Of(picture, Region), size, tint);
            return;
        }
        // A little more room than the rectangle: its pixels are rounded outwards.
        canvas.Save();
        canvas.ClipRect(new SKRect(-2, -2, size.X + 2, size.Y + 2));
        var layer = brush.Layers.Begin(canvas, 1);
        brush.Draw(layer, Look.Of(picture, Region), size, tint);
        brush.Draw(layer, Look.Of(mask), size, Color.White, SKBlendMode.DstIn);
        brush.Layers.End(canvas, 1);
        canvas.Restore();
    }
}
