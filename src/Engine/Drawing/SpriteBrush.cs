using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws sprites and plain rectangles on whatever the canvas's matrix says, sharp wherever they stand upright.</summary>
internal sealed class SpriteBrush(StampStore stamps)
{
    public const int LongestSide = 8192;

    internal static readonly SKSamplingOptions Copied = new(SKFilterMode.Nearest);
    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    // Between two levels it would take five times as long.
    private static readonly SKSamplingOptions shrunk = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    private readonly SKPaint paint = new();
    private readonly SKPaint plain = new();
    private readonly Dictionary<uint, SKColorFilter> tints = [];
    private readonly TurnedStamps turned = new();
    private uint tint = 0xffffff;

    public Layers Layers { get; } = new();

    public void BeginFrame()
    {
        turned.BeginFrame();
        Layers.BeginFrame();
    }

    /// <summary>Draws a look into (0, 0) to <paramref name="size"/>, y down.</summary>
    /// <param name="isDispensable">It may be left out while too much moves.</param>
    public void Draw(
        SKCanvas canvas, in Look look, Vector2 size, Color colour, SKBlendMode blend = SKBlendMode.SrcOver, bool isDispensable = false)
    {
        if (size.X <= 0 || size.Y <= 0 || colour.A <= 0 || canvas.QuickReject(new SKRect(0, 0, size.X, size.Y)))
            return;
        var matrix = canvas.TotalMatrix;
        paint.BlendMode = blend;
        SetColour(colour);
        if (IsUpright(matrix))
            DrawUpright(canvas, matrix, look, size);
        else
            DrawTurned(canvas, matrix, look, size, isDispensable);
    }

    /// <summary>Fills (0, 0) to <paramref name="size"/>.</summary>
    public void Fill(SKCanvas canvas, Vector2 size, Color colour)
    {
        var matrix = canvas.TotalMatrix;
        plain.Color = colour.ToSkia();
        plain.IsAntialias = !IsUpright(matrix);
        canvas.DrawRect(0, 0, size.X, size.Y, plain);
    }

    private static bool IsUpright(in SKMatrix matrix) =>
        matrix is { Persp0: 0, Persp1: 0 }
        && Math.Abs(matrix.SkewX) + Math.Abs(matrix.SkewY) <= 1e-5f * (Math.Abs(matrix.ScaleX) + Math.Abs(matrix.ScaleY));

    private void DrawUpright(SKCanvas canvas, SKMatrix matrix, in Look look, Vector2 size)
    {
        var extent = new Vector2(matrix.ScaleX, matrix.ScaleY) * size;
        var (width, height) = ToPixels(Vector2.Abs(extent));
        if (stamps.Find(look, width, height) is not { } stamp)
            return;
        if (stamp.Width != width || stamp.Height != height)
        {
            DrawScaled(canvas, stamp, size, width, height);
            return;
        }
        // On whole pixels, so that the bitmap is copied and not blurred.
        var left = MathF.Round(matrix.TransX + Math.Min(0, extent.X));
        var top = MathF.Round(matrix.TransY + Math.Min(0, extent.Y));
        var (flipX, flipY) = (extent.X < 0, extent.Y < 0);
        canvas.SetMatrix(new SKMatrix(flipX ? -1 : 1, 0, flipX ? left + width : left, 0, flipY ? -1 : 1, flipY ? top + height : top, 0, 0, 1));
        paint.IsAntialias = false;
        canvas.DrawImage(stamp.Image, 0, 0, Copied, paint);
        canvas.SetMatrix(matrix);
    }

    /// <summary>Turned or in perspective: from a bitmap that is finer than needed, because its pixels fall between the device's.</summary>
    private void DrawTurned(SKCanvas canvas, in SKMatrix matrix, in Look look, Vector2 size, bool isDispensable)
    {
        var origin = Map(matrix, 0, 0);
        var scale = Math.Max(
            Vector2.Distance(origin, Map(matrix, size.X, 0)) / size.X,
            Vector2.Distance(origin, Map(matrix, 0, size.Y)) / size.Y);
        if (!float.IsFinite(scale) || scale <= 0)
            return;
        // Between 1.2 and 2.4 times as fine, in steps, so that turning and gentle growth find the bitmap of the frame before.
        var (width, height) = ToPixels(size * MathF.Pow(2, MathF.Ceiling(MathF.Log2(scale * 1.2f))));
        if (stamps.Find(look, width, height) is { } stamp
            && (stamps.IsPatient || !turned.TryDraw(canvas, matrix, stamp.Image, size, paint, isDispensable)))
            DrawScaled(canvas, stamp, size, (int)(size.X * scale), (int)(size.Y * scale));
    }

    private void DrawScaled(SKCanvas canvas, Stamp stamp, Vector2 size, int width, int height)
    {
        paint.IsAntialias = true;
        var isMuchLarger = stamp.Width > width * 2 && stamp.Height > height * 2;
        canvas.DrawImage(stamp.Image, new SKRect(0, 0, size.X, size.Y), isMuchLarger ? shrunk : smooth, paint);
    }

    private static Vector2 Map(in SKMatrix matrix, float x, float y)
    {
        var point = matrix.MapPoint(x, y);
        return new Vector2(point.X, point.Y);
    }

    internal static (int Width, int Height) ToPixels(Vector2 extent)
    {
        var largest = Math.Max(extent.X, extent.Y);
        if (largest > LongestSide)
            extent *= LongestSide / largest;
        return (Math.Max(1, (int)MathF.Round(extent.X)), Math.Max(1, (int)MathF.Round(extent.Y)));
    }

    private void SetColour(Color colour)
    {
        var value = (uint)colour.ToSkia();
        paint.Color = new SKColor(value | 0xffffff);
        if ((value & 0xffffff) == tint)
            return;
        tint = value & 0xffffff;
        if (tint == 0xffffff)
        {
            paint.ColorFilter = null;
            return;
        }
        if (!tints.TryGetValue(tint, out var filter))
        {
            // Fading colours leave many behind.
            if (tints.Count == 256)
                tints.Clear();
            tints[tint] = filter = SKColorFilter.CreateBlendMode(new SKColor(tint | 0xff000000), SKBlendMode.Modulate);
        }
        paint.ColorFilter = filter;
    }
}
