using SkiaSharp;

namespace Engine;

/// <summary>
/// Layers for what is to be seen as one. Without a graphics card a canvas's own ones are new memory in each frame, and to get that from the
/// system and give it back can take ten times as long as all drawing: these stay.
/// </summary>
internal sealed class Layers
{
    private readonly List<Scratch> kept = [];
    private readonly SKPaint paint = new();
    private int depth;

    /// <summary>Where drawing failed in the last frame a layer was not ended.</summary>
    public void BeginFrame() => depth = 0;

    /// <summary>Gives the canvas to draw on until <see cref="End"/>: it has the same matrix, and shows nothing beyond the clip.</summary>
    public SKCanvas Begin(SKCanvas canvas, float alpha)
    {
        if (canvas.Context is not null)
        {
            canvas.SaveLayer(PaintFor(alpha));
            return canvas;
        }
        if (depth == kept.Count)
            kept.Add(new Scratch());
        var scratch = kept[depth++];
        var bounds = canvas.DeviceClipBounds;
        scratch.MakeRoom(Math.Max(1, bounds.Right), Math.Max(1, bounds.Bottom));
        var layer = scratch.Surface!.Canvas;
        layer.RestoreToCount(1);
        layer.Save();
        layer.ClipRect(bounds);
        layer.Clear();
        layer.SetMatrix(canvas.TotalMatrix);
        return layer;
    }

    /// <param name="canvas">The one below the layer, with its clip as it was at the beginning.</param>
    /// <param name="alpha">Likewise the same.</param>
    public void End(SKCanvas canvas, float alpha)
    {
        if (canvas.Context is null)
        {
            SKRect bounds = canvas.DeviceClipBounds;
            canvas.Save();
            canvas.ResetMatrix();
            canvas.DrawImage(kept[--depth].Image, bounds, bounds, SpriteBrush.Copied, PaintFor(alpha));
        }
        canvas.Restore();
    }

    private SKPaint PaintFor(float alpha)
    {
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(alpha * 255));
        return paint;
    }
}
