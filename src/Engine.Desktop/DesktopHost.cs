using System.Diagnostics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>Shows a world in a window, feeds it what the player does, and lets it sound.</summary>
public static class DesktopHost
{
    /// <summary>Set to anything, this environment variable makes it print when the first picture was shown.</summary>
    public const string TimingVariable = "ENGINE_TIMING";

    /// <summary>"opengl" or "memory" in this environment variable decides how the window is drawn.</summary>
    public const string SurfaceVariable = "ENGINE_SURFACE";

    /// <summary>Runs a program's world and gives the program's exit code.</summary>
    /// <param name="icon">The resource path of the window's icon.</param>
    public static int RunProgram(World world, string icon)
    {
        try
        {
            Run(world, icon);
            return 0;
        }
        catch (NoWindowException failure)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }
    }

    /// <summary>Runs the world until its window is closed or the system ends the program.</summary>
    /// <param name="world">Stays the caller's to dispose.</param>
    /// <param name="icon">The resource path of the window's icon.</param>
    public static void Run(World world, string? icon = null)
    {
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        // Two players beside each other on one screen would have to click twice for every move.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // The text input shows what an input method puts together, and only so knows it.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        // Linux desktops name and group windows by the last one.
        SDL_SetAppMetadata(world.Device.Product, world.Device.Version, world.Device.Identifier is { Length: > 0 } known ? known : world.Device.Product);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoWindowException(SDL_GetError());
        try
        {
            using var signals = new EndSignals();
            ReadLanguage(world.Device);
            world.Links.Opener = address => SDL_OpenURL(address);
            world.Clipboard.Taker = text => SDL_SetClipboardText(text);
            using var window = GameWindow.Open(world);
            world.Expect(window.PixelSize.Width, window.PixelSize.Height);
            using var sound = new SoundOutput(world.Audio);
            Loop(world, window, sound, signals, icon);
        }
        finally
        {
            SDL_Quit();
            Log.Flush();
        }
    }

    private static void Loop(World world, GameWindow window, SoundOutput sound, EndSignals signals, string? icon)
    {
        using var input = new InputFeed(world, window);
        var pace = new Pace(world.Time);
        Action<SKCanvas, int, int> paint = world.Draw;
        Action draw = () => window.Draw(paint);
        Action frame = RunFrame;
        var hasQuit = false;
        if (OperatingSystem.IsWindows())
            SessionEnd.Watch(window.WindowsHandle, Quit);
        try
        {
            while (!input.CloseAsked && !signals.HaveCome && !hasQuit)
            {
                input.Read(waitForMore: world.IsMinimised, frame);
                sound.SetPaused(world.IsPaused);
                if (!world.IsMinimised)
                    frame();
            }
        }
        finally
        {
            // Also after a failure: what can be saved is saved.
            Quit();
        }

        void Quit()
        {
            if (hasQuit)
                return;
            hasQuit = true;
            world.Quit();
        }

        void RunFrame()
        {
            // The window stays hidden until there is something to see in it.
            var isVisible = window.IsShown || world.Scenes is { Loaded.Count: > 0, IsLoading: false };
            // A frame that loads a scene isn't seen while there is time for another one: so several load in the time of one.
            var isSeen = isVisible && !(world.Scenes.IsLoading && pace.HasTime);
            world.Step(pace.Next(), isSeen ? draw : null);
            window.Follow(world.Screen.Size);
            if (!isSeen)
                return;
            var isFirst = !window.IsShown;
            window.Present();
            window.SetTyping(TextInput.Focused);
            if (isFirst)
                FinishStart(world, window, sound, icon);
            pace.Wait();
        }
    }

    /// <summary>What the player need not wait for: reaching the sound system can take longer than all that came before.</summary>
    private static void FinishStart(World world, GameWindow window, SoundOutput sound, string? icon)
    {
        if (Environment.GetEnvironmentVariable(TimingVariable) is not null)
        {
            using var process = Process.GetCurrentProcess();
            var (passed, used) = (DateTime.Now - process.StartTime, process.TotalProcessorTime);
            Console.WriteLine($"First picture after {passed.TotalMilliseconds:0} ms, {used.TotalMilliseconds:0} ms of them at work");
        }
        sound.Open();
        if (icon is not null && world.Resources.Picture(icon) is { } picture)
            window.SetIcon(picture);
    }

    private static unsafe void ReadLanguage(DeviceInfo device)
    {
        // The window library asks only one of the variables that say it here.
        if (OperatingSystem.IsLinux() && LanguageCodes.Chosen(Environment.GetEnvironmentVariable) is var chosen and not SystemLanguage.Unknown)
        {
            device.Language = chosen;
            return;
        }
        using var locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 })
            return;
        var first = locales[0];
        device.Language = LanguageCodes.LanguageOf($"{PtrToStringUTF8(first.language)}-{PtrToStringUTF8(first.country)}");
    }
}
