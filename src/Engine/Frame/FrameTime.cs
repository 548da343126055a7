namespace Engine;

/// <summary>The run's two clocks: game time, which can be slowed or frozen, and real time.</summary>
public sealed class FrameTime
{
    /// <summary>A frame that took longer counts as this long, so that nothing leaps after a stall.</summary>
    public const float LongestFrame = 1 / 3f;

    private double sinceStart;

    internal FrameTime() { }

    /// <summary>Game seconds since the frame before.</summary>
    public float Delta { get; private set; }

    /// <summary>The same without <see cref="Scale"/>.</summary>
    public float RealDelta { get; private set; }

    /// <summary>How fast game time passes. At 0 it stands still, and with it every wait, while frames go on.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Game seconds since the run began.</summary>
    public float SinceStart => (float)sinceStart;

    /// <summary>The number of this frame; 0 before the first.</summary>
    public int Frame { get; private set; }

    /// <summary>Frames a second that the window aims at.</summary>
    public int TargetRate { get; set; } = 60;

    internal double ExactSinceStart => sinceStart;

    /// <summary>A frame in which the game stands still.</summary>
    internal void AdvanceStill(float seconds)
    {
        Frame++;
        RealDelta = Math.Clamp(seconds, 0, LongestFrame);
        Delta = 0;
    }

    internal void Advance(float seconds)
    {
        Frame++;
        RealDelta = Math.Clamp(seconds, 0, LongestFrame);
        Delta = RealDelta * Math.Max(0, Scale);
        sinceStart += Delta;
    }
}
