using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>Draws with OpenGL on a graphics card.</summary>
internal sealed unsafe class GraphicsSurface : IWindowSurface
{
    private const uint Rgba8 = 0x8058;
    private const uint RendererName = 0x1F01;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext graphics;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private GraphicsSurface(SDL_Window* window, SDL_GLContextState* context, GRContext graphics)
    {
        this.window = window;
        this.context = context;
        this.graphics = graphics;
    }

    /// <summary>
    /// Without a graphics card OpenGL is worked out by the processor: it starts later than drawing in memory, and takes several times as long
    /// for a frame. Linux tells beforehand whether there is one.
    /// </summary>
    public static bool IsWorthTrying => Wish is { } wish
        ? wish == "opengl"
        : !OperatingSystem.IsLinux() || File.Exists("/dev/nvidiactl")
            || Directory.Exists("/dev/dri") && Directory.EnumerateFiles("/dev/dri", "render*").Any();

    private static string? Wish => Environment.GetEnvironmentVariable(DesktopHost.SurfaceVariable);

    /// <summary>None where OpenGL is missing, too old or without a card.</summary>
    public static GraphicsSurface? TryOpen(SDL_Window* window)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var context = SDL_GL_CreateContext(window);
        if (context == null)
            return null;
        // Skia would take functions of EGL for a sign that it runs on it, and crash on GLX.
        using var functions = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (functions is not null && (Wish is not null || HasCard()) && GRContext.CreateGl(functions) is { } graphics)
        {
            SDL_GL_SetSwapInterval(1);
            return new GraphicsSurface(window, context, graphics);
        }
        SDL_GL_DestroyContext(context);
        return null;
    }

    private static bool HasCard()
    {
        var read = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        var name = PtrToStringUTF8(read(RendererName)) ?? "";
        return !name.Contains("llvmpipe") && !name.Contains("softpipe") && !name.Contains("SwiftShader");
    }

    public SKCanvas Begin(int width, int height)
    {
        if (surface is null || target!.Width != width || target.Height != height)
        {
            surface?.Dispose();
            target?.Dispose();
            target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(graphics, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new InvalidOperationException("The window cannot be drawn in.");
        }
        return surface.Canvas;
    }

    public void Present()
    {
        graphics.Flush();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        graphics.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
