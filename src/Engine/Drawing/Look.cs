using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>What is to be seen of a picture: a region of it, stretched to a size in its own pixels while the borders keep theirs.</summary>
internal readonly record struct Look(Picture Picture, PixelArea Region, Margins Borders, Vector2 Size)
{
    /// <summary>So many rows are drawn together: a multiple of 8, or the grain of gradients would show where strips meet.</summary>
    private const int Strip = 256;

    /// <summary>One processor draws them in a few milliseconds.</summary>
    private const int SmallPixels = 1 << 19;

    public static Look Of(Picture picture, PixelArea? region = null)
    {
        var part = region ?? new PixelArea(0, 0, picture.Width, picture.Height);
        return new Look(picture, part, default, new Vector2(part.Width, part.Height));
    }

    /// <summary>A sprite at its own size, or sliced when it has borders and is given another one.</summary>
    public static Look Of(Sprite sprite, Vector2 sizeInPixels) => sprite.Borders == default
        ? Of(sprite.Picture, sprite.Region)
        : new Look(sprite.Picture, sprite.Region, sprite.Borders, sizeInPixels);

    /// <summary>Draws it at that size in device pixels, all processors together if it is large. From any thread.</summary>
    public SKImage Render(int width, int height)
    {
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        if (height <= Strip || width * height <= SmallPixels)
        {
            Paint(surface.Canvas, width, height);
            return ImageOf(surface);
        }
        using var pixels = surface.PeekPixels();
        var look = this;
        Parallel.For(0, (height + Strip - 1) / Strip, i =>
        {
            var top = i * Strip;
            using var strip = SKSurface.Create(info.WithSize(width, Math.Min(Strip, height - top)), pixels.GetPixels(0, top), pixels.RowBytes);
            strip.Canvas.Translate(0, -top);
            look.Paint(strip.Canvas, width, height);
        });
        return ImageOf(surface);
    }

    private void Paint(SKCanvas canvas, int width, int height)
    {
        var top = Picture.Height - Region.Y - Region.Height;
        if (Borders == default)
        {
            PaintPart(canvas, new SKRect(Region.X, top, Region.X + Region.Width, top + Region.Height), new SKRect(0, 0, width, height));
            return;
        }
        // Borders that find no room together become narrower alike.
        var fit = Math.Min(1, Math.Min(Size.X / (Borders.Left + Borders.Right), Size.Y / (Borders.Top + Borders.Bottom)));
        var perPixel = new Vector2(width, height) / Size * fit;
        ReadOnlySpan<float> fromX = [Region.X, Region.X + Borders.Left, Region.X + Region.Width - Borders.Right, Region.X + Region.Width];
        ReadOnlySpan<float> fromY = [top, top + Borders.Top, top + Region.Height - Borders.Bottom, top + Region.Height];
        ReadOnlySpan<float> toX = [0, MathF.Round(Borders.Left * perPixel.X), width - MathF.Round(Borders.Right * perPixel.X), width];
        ReadOnlySpan<float> toY = [0, MathF.Round(Borders.Top * perPixel.Y), height - MathF.Round(Borders.Bottom * perPixel.Y), height];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                PaintPart(canvas,
                    new SKRect(fromX[column], fromY[row], fromX[column + 1], fromY[row + 1]),
                    new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]));
            }
        }
    }

    /// <summary>What is known to hide all behind it is drawn several times as fast.</summary>
    private static SKImage ImageOf(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        if (!pixels.ComputeIsOpaque())
            return surface.Snapshot();
        using var opaque = pixels.WithAlphaType(SKAlphaType.Opaque);
        return SKImage.FromPixelCopy(opaque);
    }

    private void PaintPart(SKCanvas canvas, SKRect from, SKRect to)
    {
        if (from.Width <= 0 || from.Height <= 0 || to.Width <= 0 || to.Height <= 0)
            return;
        canvas.Save();
        canvas.ClipRect(to);
        canvas.Translate(to.Left, to.Top);
        canvas.Scale(to.Width / from.Width, to.Height / from.Height);
        canvas.Translate(-from.Left, -from.Top);
        Picture.Paint(canvas);
        canvas.Restore();
    }
}
