using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Desktop;
using SDL;
using static SDL.SDL3;

namespace Engine.Tests.Platform;

/// <summary>The real host with SDL's display that shows nothing: events go in where the system would put them.</summary>
public class DesktopHostTests : WorldTest
{
    private static readonly List<string> told = [];

    [Fact]
    public void Window_events_reach_the_world_and_closing_saves_first()
    {
        told.Clear();
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "dummy");
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        World.Scenes.Define("Only", _ => new SceneObject("Player").Add<Player>());
        World.Scenes.LoadAlone("Only");
        DesktopHost.Run(World);
        World.Dispose();
        Assert.Equal(
            ["pressed <540, 960>", "focus False", "pause True", "pause False", "focus True", "moved for 2 frames", "focus False", "pause True", "quit", "destroyed"],
            told);
    }

    /// <summary>Does what a player does, a step a frame, and notes what the game is told.</summary>
    private sealed class Player : Component
    {
        private int step;
        private ulong clock;

        protected override unsafe void OnFrame()
        {
            if (Pointer.WentDown)
                told.Add($"pressed {Vector2.Round(Pointer.Position)}");
            switch (++step)
            {
                case 2:
                    int width, height;
                    SDL_GetWindowSize(SDL_GetWindows()![0], &width, &height);
                    Press(-20, height / 2f);
                    Press(width / 2f, height / 2f);
                    break;
                case 4:
                    Push(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
                    Push(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
                    Push(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
                    break;
                case 6:
                    // Asked by another thread, SDL does it while the host reads the events.
                    var other = new Thread(static () => SDL_RunOnMainThread(&MoveWindow, 0, false));
                    other.Start();
                    other.Join();
                    break;
                case 10:
                    Push(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
                    break;
            }
        }

        protected override void OnFocus(bool focused) => told.Add($"focus {focused}");

        protected override void OnPause(bool paused) => told.Add($"pause {paused}");

        protected override void OnQuit() => told.Add("quit");

        protected override void OnDestroyed() => told.Add("destroyed");

        /// <summary>Each some time after the one before: the host takes what comes at once for an echo.</summary>
        private void Press(float x, float y)
        {
            clock += 1_000_000_000;
            var press = new SDL_MouseButtonEvent { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1, x = x, y = y, timestamp = clock };
            Push(new SDL_Event { button = press });
            Push(new SDL_Event { button = press with { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP } });
            Push(new SDL_Event { button = press });
        }

        /// <summary>What Windows does until the player lets go of the window.</summary>
        [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
        private static void MoveWindow(nint nothing)
        {
            var before = Time.Frame;
            for (var i = 0; i < 2; i++)
                Push(new SDL_Event { window = new SDL_WindowEvent { type = SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, data1 = 1 } });
            told.Add($"moved for {Time.Frame - before} frames");
        }

        private static void Push(SDL_EventType type) => Push(new SDL_Event { window = new SDL_WindowEvent { type = type } });

        private static unsafe void Push(SDL_Event it) => SDL_PushEvent(&it);
    }
}
