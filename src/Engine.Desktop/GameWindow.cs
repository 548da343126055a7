using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>The window, and the surface that pictures get into it by. It is hidden until the first one is presented.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    private const SDL_WindowFlags Flags =
        SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    /// <summary>
    /// So long after the player has written, in milliseconds, an input method is still heard: until then what it had begun comes back from it,
    /// and Enter. Where that went unheard, the first letter of the next text would pass it by.
    /// </summary>
    private const ulong ReleaseTime = 250;

    private readonly SDL_Window* window;
    private readonly IWindowSurface surface;

    /// <summary>The logical screen whose shape it has.</summary>
    private Vector2 screen;

    private ulong typingEnded;

    private GameWindow(SDL_Window* window, IWindowSurface surface, Vector2 screen)
    {
        this.window = window;
        this.surface = surface;
        this.screen = screen;
        SDL_SetWindowMinimumSize(window, 180, 180);
        // SDL centres the picture and forgets its frame. Elsewhere the desktop keeps the title bar in sight.
        if (OperatingSystem.IsWindows())
            MoveTo(Corner);
    }

    public bool IsShown { get; private set; }

    /// <summary>What the input method writes for: none until it has handed over what it had begun for another one.</summary>
    public TextInput? TypedIn { get; private set; }

    /// <summary>The input method has begun something that it hasn't handed over yet.</summary>
    public bool IsComposing { get; set; }

    public nint WindowsHandle => SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);

    /// <summary>In the units that the pointer is reported in, which are larger than a pixel on dense displays.</summary>
    public Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    public (int Width, int Height) PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    /// <summary>OpenGL first, plain memory where no graphics card stands behind it.</summary>
    public static GameWindow Open(World world)
    {
        var size = FirstSize(world.Screen.Size);
        if (GraphicsSurface.IsWorthTrying && Create(SDL_WindowFlags.SDL_WINDOW_OPENGL) is var accelerated && accelerated != null)
        {
            if (GraphicsSurface.TryOpen(accelerated) is { } graphics)
                return new GameWindow(accelerated, graphics, world.Screen.Size);
            SDL_DestroyWindow(accelerated);
        }
        var plain = Create(0);
        return plain != null
            ? new GameWindow(plain, new MemorySurface(plain), world.Screen.Size)
            : throw new NoWindowException(SDL_GetError());

        SDL_Window* Create(SDL_WindowFlags more) => SDL_CreateWindow(world.Device.Product, (int)size.X, (int)size.Y, Flags | more);
    }

    /// <summary>Takes on the shape of a screen that was turned or resized, about its middle. A window that fills the display stays as it is.</summary>
    public void Follow(Vector2 newScreen)
    {
        if (newScreen == screen)
            return;
        var (old, scale) = (Size, Scale);
        screen = newScreen;
        if ((SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) != 0)
            return;
        var size = Vector2.Min(Vector2.Round(newScreen * scale), FirstSize(newScreen));
        var corner = Corner;
        SDL_SetWindowSize(window, (int)size.X, (int)size.Y);
        MoveTo(corner + (old - size) / 2);
    }

    /// <summary>From the window's units, y down, to logical pixels, y up, of the picture between the bars.</summary>
    public Vector2 ToScreen(float x, float y)
    {
        var place = (new Vector2(x, y) - Size / 2) / Scale;
        return screen / 2 + place with { Y = -place.Y };
    }

    /// <summary>Text comes in only while the player writes: an input method would swallow other keys meanwhile.</summary>
    /// <param name="field">What the player writes in. An input method shows beside it what it offers.</param>
    public void SetTyping(TextInput? field)
    {
        // A press in the field takes over what the input method has begun, as the end does.
        var isTaken = IsComposing && field is { Composition: "" };
        if (field == TypedIn && !isTaken)
        {
            if (field is null && SDL_TextInputActive(window) && SDL_GetTicks() >= typingEnded + ReleaseTime)
                SDL_StopTextInput(window);
            return;
        }
        if (field is null || TypedIn.Exists())
        {
            // Only a stop makes the input method let go of it.
            SDL_StopTextInput(window);
            SDL_StartTextInput(window);
            (TypedIn, IsComposing, typingEnded) = (null, false, SDL_GetTicks());
            return;
        }
        TypedIn = field;
        var corners = field.Rect.WorldCorners();
        var (upperLeft, lowerRight) = (FromScreen(Camera.ToScreen(Camera.Main, corners[1])), FromScreen(Camera.ToScreen(Camera.Main, corners[3])));
        var size = lowerRight - upperLeft;
        var area = new SDL_Rect { x = (int)upperLeft.X, y = (int)upperLeft.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);
    }

    public void SetIcon(Picture picture)
    {
        const int side = 64;
        var small = picture.Resized(side, side);
        var pixels = new byte[side * side * 4];
        for (var i = 0; i < side * side; i++)
        {
            // SDL counts rows from above.
            var colour = small[i % side, side - 1 - i / side];
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) = (Byte(colour.R), Byte(colour.G), Byte(colour.B), Byte(colour.A));
        }
        fixed (byte* start = pixels)
        {
            var icon = SDL_CreateSurfaceFrom(side, side, SDL_PIXELFORMAT_RGBA32, (nint)start, side * 4);
            SDL_SetWindowIcon(window, icon);
            SDL_DestroySurface(icon);
        }

        static byte Byte(float share) => (byte)(share * 255);
    }

    public void Draw(Action<SKCanvas, int, int> draw)
    {
        var (width, height) = PixelSize;
        draw(surface.Begin(width, height), width, height);
    }

    public void Present()
    {
        if (!IsShown)
        {
            SDL_ShowWindow(window);
            IsShown = true;
        }
        surface.Present();
    }

    public void Dispose()
    {
        surface.Dispose();
        SDL_DestroyWindow(window);
    }

    /// <summary>Of the picture, without the window's frame.</summary>
    private Vector2 Corner
    {
        get
        {
            int x, y;
            SDL_GetWindowPosition(window, &x, &y);
            return new Vector2(x, y);
        }
    }

    /// <summary>Of the window's units for each logical pixel.</summary>
    private float Scale => MathF.Min(Size.X / screen.X, Size.Y / screen.Y);

    /// <summary>There, or as near as the title bar, by which players move the window, still lies on its display.</summary>
    private void MoveTo(Vector2 corner)
    {
        SDL_Rect room;
        int top, left, bottom, right;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        if (SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room))
            corner = Vector2.Max(corner, new Vector2(room.x + left, room.y + top));
        SDL_SetWindowPosition(window, (int)corner.X, (int)corner.Y);
    }

    private Vector2 FromScreen(Vector2 point) => Size / 2 + (point - screen / 2) * new Vector2(Scale, -Scale);

    /// <summary>The screen's shape, as large as the display has room for beside the window's frame.</summary>
    private static Vector2 FirstSize(Vector2 screen)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room))
            return screen / 2;
        var scale = MathF.Min(room.w * 0.9375f / screen.X, room.h * 0.9375f / screen.Y);
        return Vector2.Round(screen * MathF.Min(scale, 1));
    }
}
