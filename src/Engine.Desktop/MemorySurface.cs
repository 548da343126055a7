using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>Draws in plain memory and copies the picture into the window.</summary>
internal sealed unsafe class MemorySurface : IWindowSurface
{
    private readonly SDL_Window* window;
    private SKBitmap? picture;
    private SKCanvas? canvas;

    public MemorySurface(SDL_Window* window)
    {
        this.window = window;
        // On Linux SDL would bring the pixels to the window through OpenGL after all.
        if (OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public SKCanvas Begin(int width, int height)
    {
        if (canvas is null || picture!.Width != width || picture.Height != height)
        {
            Dispose();
            picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
            canvas = new SKCanvas(picture);
        }
        return canvas;
    }

    public void Present()
    {
        if (picture is null)
            return;
        canvas!.Flush();
        var shown = SDL_GetWindowSurface(window);
        var drawn = SDL_CreateSurfaceFrom(
            picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, picture.GetPixels(), picture.RowBytes);
        // SDL takes ten bits for each colour for HDR: on such a screen all would be pale.
        if (shown != null)
            SDL_SetSurfaceColorspace(shown, SDL_Colorspace.SDL_COLORSPACE_SRGB);
        if (shown != null && drawn != null && SDL_BlitSurface(drawn, null, shown, null))
            SDL_UpdateWindowSurface(window);
        SDL_DestroySurface(drawn);
    }

    public void Dispose()
    {
        canvas?.Dispose();
        picture?.Dispose();
    }
}
