using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws bitmaps that are turned or seen in perspective where no graphics card helps. What rests is turned once and copied from then on.
/// When very much moves, it is drawn less smoothly.
/// </summary>
internal sealed class TurnedStamps
{
    /// <summary>Frames after which what is no longer seen is let go.</summary>
    private const int KeptFrames = 60;

    /// <summary>So many moving pixels take a few milliseconds.</summary>
    private const int ManyPixels = 1 << 20;

    private readonly Dictionary<Place, Resting> resting = [];
    private readonly List<Place> unseen = [];
    private HashSet<Place> before = [];
    private HashSet<Place> now = [];
    private readonly Scratch scratch = new();
    private int movingPixels;
    private int frame;

    private readonly record struct Place(SKImage Image, SKMatrix Matrix, Vector2 Size, SKRectI Bounds);

    private sealed record Resting(SKImage Image)
    {
        public int LastSeen { get; set; }
    }

    /// <summary>More moves than a frame has time for: what can be dispensed with is left out.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>Even without that it is too much for smooth pictures.</summary>
    private bool isRough;

    public void BeginFrame()
    {
        (IsBusy, isRough, movingPixels) = (movingPixels > ManyPixels, movingPixels > 3 * ManyPixels, 0);
        (before, now) = (now, before);
        now.Clear();
        if (++frame % KeptFrames == 0)
            LetGo();
    }

    /// <summary>Draws an image into (0, 0) to <paramref name="size"/>. False when it can't be done here.</summary>
    /// <param name="isDispensable">It may be left out while too much moves.</param>
    public bool TryDraw(SKCanvas canvas, in SKMatrix matrix, SKImage image, Vector2 size, SKPaint paint, bool isDispensable)
    {
        if (canvas.Context is not null || paint.BlendMode != SKBlendMode.SrcOver || image.ColorType != SKImageInfo.PlatformColorType)
            return false;
        var bounds = SKRectI.Ceiling(matrix.MapRect(new SKRect(0, 0, size.X, size.Y)), outwards: true);
        bounds.Inflate(1, 1);
        bounds.Intersect(canvas.DeviceClipBounds);
        if (bounds.IsEmpty)
            return true;
        var place = new Place(image, matrix, size, bounds);
        now.Add(place);
        if (resting.TryGetValue(place, out var it) || before.Contains(place) && (it = Rest(place)) is not null)
        {
            it.LastSeen = frame;
            Copy(canvas, it.Image, bounds, paint);
            return true;
        }
        movingPixels += bounds.Width * bounds.Height;
        if (IsBusy && isDispensable)
            return true;
        scratch.MakeRoom(bounds.Width, bounds.Height);
        if (Turn(place, scratch.Surface!, isRough))
            Copy(canvas, scratch.Image!, bounds, paint);
        return true;
    }

    private Resting? Rest(in Place place)
    {
        using var surface = SKSurface.Create(new SKImageInfo(place.Bounds.Width, place.Bounds.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        return Turn(place, surface, isRough: false) ? resting[place] = new Resting(surface.Snapshot()) : null;
    }

    /// <summary>Draws an image, as it lies within its bounds, into the upper left corner of a surface.</summary>
    private static bool Turn(in Place place, SKSurface surface, bool isRough)
    {
        var fromImage = SKMatrix.CreateScale(place.Size.X / place.Image.Width, place.Size.Y / place.Image.Height);
        if (!SKMatrix.Concat(place.Matrix, fromImage).TryInvert(out var toImage))
            return false;
        using var source = place.Image.PeekPixels();
        using var target = surface.PeekPixels();
        Sampler.Sample(
            source, target, place.Bounds.Width, place.Bounds.Height,
            SKMatrix.Concat(toImage, SKMatrix.CreateTranslation(place.Bounds.Left, place.Bounds.Top)), isRough);
        return true;
    }

    private static void Copy(SKCanvas canvas, SKImage image, SKRectI bounds, SKPaint paint)
    {
        var matrix = canvas.TotalMatrix;
        canvas.ResetMatrix();
        paint.IsAntialias = false;
        canvas.DrawImage(image, SKRect.Create(bounds.Width, bounds.Height), bounds, SpriteBrush.Copied, paint);
        canvas.SetMatrix(matrix);
    }

    private void LetGo()
    {
        foreach (var (place, it) in resting)
        {
            if (it.LastSeen <= frame - KeptFrames)
                unseen.Add(place);
        }
        foreach (var place in unseen)
        {
            resting.Remove(place, out var it);
            it!.Image.Dispose();
        }
        unseen.Clear();
    }
}
