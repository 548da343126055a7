using System.Diagnostics;
using System.Runtime;
using SkiaSharp;

namespace Bench;

/// <summary>Steps the world at 540×960, drawn in memory, and notes what each frame took and what happened in it.</summary>
internal sealed class FrameLog : IDisposable
{
    private const int Width = 540;
    private const int Height = 960;

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType));
    private readonly List<Frame> frames = new(20_000);
    private readonly Action draw;
    private readonly double pace;
    private double drawing;

    /// <param name="pace">A frame takes at least so many milliseconds, so that workers get on as they do in play.</param>
    public FrameLog(double pace)
    {
        this.pace = pace;
        draw = () =>
        {
            var start = ThreadClock.Milliseconds;
            World.Current.Draw(surface.Canvas, Width, Height);
            drawing = ThreadClock.Milliseconds - start;
        };
    }

    /// <summary>What is being measured: frames are summed up by it.</summary>
    public string Part { get; set; } = "";

    /// <summary>Frames are drawn, too.</summary>
    public bool IsSeen { get; set; } = true;

    /// <summary>What was done last, to find a long frame again.</summary>
    public string Event { get; set; } = "";

    private sealed record Frame(string Part, string Event, int Number, double Work, double Wall, double Drawing, double Compiling, long Bytes, int Collections);

    public void Step()
    {
        var (compiled, bytes, collections) = (JitInfo.GetCompilationTime(currentThread: true), GC.GetAllocatedBytesForCurrentThread(), GC.CollectionCount(0));
        var (start, wallStart) = (ThreadClock.Milliseconds, Stopwatch.GetTimestamp());
        World.Current.Step(draw: IsSeen ? draw : null);
        var (work, wall) = (ThreadClock.Milliseconds - start, Stopwatch.GetElapsedTime(wallStart).TotalMilliseconds);
        frames.Add(new Frame(
            Part, Event, World.Current.Time.Frame, work, wall, drawing,
            (JitInfo.GetCompilationTime(currentThread: true) - compiled).TotalMilliseconds,
            GC.GetAllocatedBytesForCurrentThread() - bytes, GC.CollectionCount(0) - collections));
        if (wall < pace)
            Thread.Sleep(TimeSpan.FromMilliseconds(pace - wall));
    }

    /// <summary>Tells the world what the frames will be like, as a window does.</summary>
    public static void Announce() => World.Current.Expect(Width, Height);

    /// <summary>One line for each part, then the longest frames of each.</summary>
    public void Report(int longest)
    {
        Console.WriteLine($"{"main thread, ms",-20} {"frames",6} {"median",7} {"99 %",7} {"longest",7} {"by clock",8} {"KB/frame",8}");
        foreach (var part in frames.GroupBy(frame => frame.Part))
        {
            double[] work = [.. part.Select(frame => frame.Work).Order()];
            Console.WriteLine(
                $"{part.Key,-20} {work.Length,6} {work[work.Length / 2],7:0.00} {work[work.Length * 99 / 100],7:0.00} {work[^1],7:0.00} " +
                $"{part.Max(frame => frame.Wall),8:0.00} {part.Average(frame => frame.Bytes) / 1024,8:0.0}");
        }
        foreach (var part in frames.GroupBy(frame => frame.Part))
        {
            Console.WriteLine($"\n{part.Key}: longest frames");
            foreach (var frame in part.OrderByDescending(frame => Math.Max(frame.Work, frame.Wall / 2)).Take(longest))
            {
                Console.WriteLine(
                    $"  {frame.Number,6} {frame.Work,6:0.0} ms, {frame.Wall:0.0} by the clock; drawing {frame.Drawing:0.0}, compiling {frame.Compiling:0.0}; " +
                    $"{frame.Bytes / 1024} KB{(frame.Collections > 0 ? ", collection" : "")}; {frame.Event}");
            }
        }
    }

    public void Dispose() => surface.Dispose();
}
