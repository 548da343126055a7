using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>Turns the window's events into the world's input. SDL reports the first finger on a touch screen as the mouse.</summary>
internal sealed unsafe class InputFeed : IDisposable
{
    /// <summary>So long a minimised game sleeps before it looks whether the system wants it to end.</summary>
    private const int LongestSleep = 200;

    /// <summary>No hand presses again so soon, in nanoseconds: some window managers replay a click, and it arrives twice.</summary>
    private const ulong EchoTime = 25_000_000;

    private readonly World world;
    private readonly GameWindow window;
    private readonly GCHandle self;
    private ulong lastRelease;

    /// <summary>Runs the game for one frame. Known only while events are read.</summary>
    private Action? frame;

    public InputFeed(World world, GameWindow window)
    {
        this.world = world;
        this.window = window;
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&GoOn, GCHandle.ToIntPtr(self));
    }

    public bool CloseAsked { get; private set; }

    /// <param name="waitForMore">Sleeps until something happens.</param>
    /// <param name="frame">Runs the game for one frame, for when this takes long.</param>
    public void Read(bool waitForMore, Action frame)
    {
        this.frame = frame;
        SDL_Event next;
        if (waitForMore && SDL_WaitEventTimeout(&next, LongestSleep))
            Take(next);
        while (SDL_PollEvent(&next))
            Take(next);
        this.frame = null;
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&GoOn, GCHandle.ToIntPtr(self));
        self.Free();
    }

    /// <summary>
    /// On Windows and macOS, reading events takes until the player lets go of a window that is moved or pulled at its edge.
    /// SDL asks for each frame meanwhile: without them the game would stand still, its picture stretched.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool GoOn(nint owner, SDL_Event* it)
    {
        const int asksForFrame = 1;
        if (it->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && it->window.data1 == asksForFrame
            && GCHandle.FromIntPtr(owner).Target is InputFeed { frame: { } frame } feed)
        {
            feed.frame = null;
            frame();
            feed.frame = frame;
        }
        return true;
    }

    private void Take(in SDL_Event it)
    {
        switch (it.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                CloseAsked = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                world.SetFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                world.SetFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                world.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                world.SetPaused(false);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                world.Pointer.Move(window.ToScreen(it.motion.x, it.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when it.button.Button == SDLButton.SDL_BUTTON_LEFT && it.button.timestamp >= lastRelease + EchoTime:
                Press(window.ToScreen(it.button.x, it.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when it.button.Button == SDLButton.SDL_BUTTON_LEFT:
                lastRelease = it.button.timestamp;
                world.Pointer.Release(window.ToScreen(it.button.x, it.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                world.Pointer.TurnWheel(window.ToScreen(it.wheel.mouse_x, it.wheel.mouse_y), new Vector2(it.wheel.x, it.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT when window.TypedIn.OrNone() is { IsFocused: true }:
                world.Keys.Type(it.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING when window.TypedIn.OrNone() is { IsFocused: true } field:
                field.Composition = it.edit.GetText() ?? "";
                window.IsComposing = field.Composition.Length > 0;
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(it.key.key) is { } key && (!it.key.repeat || key is not Key.Escape):
                world.Keys.Press(key);
                break;
        }
    }

    /// <summary>The bars beside the picture take no presses: a screen may keep things there until it slides them in.</summary>
    private void Press(Vector2 place)
    {
        if (place.X >= 0 && place.Y >= 0 && place.X <= world.Screen.Width && place.Y <= world.Screen.Height)
            world.Pointer.Press(place);
    }

    private static Key? KeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_F1 => Key.F1,
        SDL_Keycode.SDLK_F2 => Key.F2,
        SDL_Keycode.SDLK_F3 => Key.F3,
        SDL_Keycode.SDLK_F4 => Key.F4,
        SDL_Keycode.SDLK_F5 => Key.F5,
        SDL_Keycode.SDLK_F12 => Key.F12,
        SDL_Keycode.SDLK_J => Key.J,
        SDL_Keycode.SDLK_K => Key.K,
        SDL_Keycode.SDLK_L => Key.L,
        SDL_Keycode.SDLK_P => Key.P,
        SDL_Keycode.SDLK_U => Key.U,
        SDL_Keycode.SDLK_Y => Key.Y,
        SDL_Keycode.SDLK_COMMA => Key.Comma,
        SDL_Keycode.SDLK_PERIOD => Key.Period,
        _ => null,
    };
}
