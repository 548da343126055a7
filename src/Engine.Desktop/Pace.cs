using System.Diagnostics;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>Holds the frames at the wanted rate where the display does not do it.</summary>
internal sealed class Pace(FrameTime time)
{
    private long frameStart = Stopwatch.GetTimestamp();
    private long due = Stopwatch.GetTimestamp();

    /// <summary>The next picture is not due yet.</summary>
    public bool HasTime => Stopwatch.GetTimestamp() < due + Frame;

    private long Frame => Stopwatch.Frequency / Math.Clamp(time.TargetRate, 1, 1000);

    /// <summary>Begins a frame; gives the seconds since the one before.</summary>
    public float Next()
    {
        var now = Stopwatch.GetTimestamp();
        var seconds = (now - frameStart) / (float)Stopwatch.Frequency;
        frameStart = now;
        return seconds;
    }

    public void Wait()
    {
        var now = Stopwatch.GetTimestamp();
        // A late frame does not make the next ones hurry.
        due = Math.Max(due + Frame, now - Frame);
        var rest = (due - now) / (double)Stopwatch.Frequency;
        if (rest > 0.001)
        {
            SDL_DelayNS((ulong)(rest * 1e9));
            return;
        }
        // A display of about the same rate has waited already. How little it is early must not add up: in the end a picture would be left out.
        due = Math.Min(due, now);
    }
}
