using SkiaSharp;

namespace Engine;

/// <summary>A surface to draw on for a moment, and an image that sees its pixels, whatever they become.</summary>
internal sealed class Scratch
{
    public SKSurface? Surface { get; private set; }

    public SKImage? Image { get; private set; }

    /// <summary>It keeps its memory and only grows: what it showed is lost then.</summary>
    public void MakeRoom(int width, int height)
    {
        if (Image is { } room && room.Width >= width && room.Height >= height)
            return;
        var info = new SKImageInfo(Math.Max(width, Image?.Width ?? 0), Math.Max(height, Image?.Height ?? 0), SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        Image?.Dispose();
        Surface?.Dispose();
        Surface = SKSurface.Create(info);
        Image = NewImage();
    }

    /// <summary>One more. A graphics card copies an image's pixels once, whatever becomes of them here.</summary>
    public SKImage NewImage()
    {
        using var pixels = Surface!.PeekPixels();
        return SKImage.FromPixels(pixels);
    }
}
