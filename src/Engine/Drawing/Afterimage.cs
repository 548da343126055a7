using SkiaSharp;

namespace Engine;

/// <summary>What was seen before a change. It fades out above whatever has taken its place.</summary>
internal sealed class Afterimage
{
    private const float Seconds = 0.25f;

    /// <summary>The first frames of what is new take longer: they must not swallow the change.</summary>
    private const float LongestStep = 1 / 30f;

    private readonly Scratch scratch = new();
    private readonly SKPaint paint = new();
    private SKImage? image;
    private float shown;

    /// <param name="draw">Draws what is seen now.</param>
    public void Take(int width, int height, Action<SKCanvas> draw)
    {
        Drop();
        scratch.MakeRoom(width, height);
        draw(scratch.Surface!.Canvas);
        (image, shown) = (scratch.NewImage(), 1);
    }

    public void Advance(float seconds)
    {
        shown -= Math.Min(seconds, LongestStep) / Seconds;
        if (shown <= 0)
            Drop();
    }

    public void Paint(SKCanvas canvas)
    {
        if (image is null)
            return;
        canvas.Save();
        canvas.ResetMatrix();
        paint.Color = SKColors.White.WithAlpha((byte)(shown * shown * 255));
        canvas.DrawImage(image, 0, 0, SpriteBrush.Copied, paint);
        canvas.Restore();
    }

    public void Drop()
    {
        image?.Dispose();
        image = null;
    }
}
