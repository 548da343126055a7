using System.Diagnostics;
using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>A frame of a full screen at 540×960, drawn in memory, and the same without drawing. Aims: 4 ms and 0.2 ms.</summary>
[MemoryDiagnoser]
public class Frame
{
    private FrameScene scene = null!;

    [GlobalSetup]
    public void Load() => scene = new FrameScene();

    [GlobalCleanup]
    public void End() => scene.Dispose();

    [Benchmark]
    public void Update() => scene.Update();

    [Benchmark]
    public void UpdateAndDraw() => scene.UpdateAndDraw();

    /// <summary>The same by stopwatch, in two seconds.</summary>
    public static void Run()
    {
        using var scene = new FrameScene();
        Measure("update", scene.Update);
        Measure("update and draw", scene.UpdateAndDraw);
    }

    internal static void Measure(string what, Action frame)
    {
        var times = new double[500];
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < times.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Array.Sort(times);
        Console.WriteLine($"{what,-16} median {times[250]:0.000} ms, best {times[0]:0.000} ms, 19 of 20 below {times[475]:0.000} ms, {allocated / times.Length} bytes a frame");
    }
}
