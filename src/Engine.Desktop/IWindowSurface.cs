using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Where a window's picture is drawn.</summary>
internal interface IWindowSurface : IDisposable
{
    /// <summary>The canvas of the next picture, at the window's size in pixels.</summary>
    SKCanvas Begin(int width, int height);

    void Present();
}
