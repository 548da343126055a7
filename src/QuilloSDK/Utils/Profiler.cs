using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace QuilloSDK.Internal.Utils;

/// <summary>Times the nested steps of one call and reports them to a logger. Disabled, it costs next to nothing.</summary>
public sealed class Profiler
{
    private const double nsecToMsec = 0.000001;

    private static readonly long nanosecondsPerTick = Stopwatch.Frequency == 0 ? 0 : 1_000_000_000 / Stopwatch.Frequency;

    private readonly Stack<Sample>? runningSamples;
    private int depth;

    public Profiler(string name, bool enabled)
    {
        Name = name;
        Enabled = enabled;
        if (!enabled)
            return;
        Samples = [];
        runningSamples = [];
    }

    public enum SampleState { Initialized, Running, Finished }

    public string Name { get; }

    public bool Enabled { get; }

    /// <summary>In the order in which they were begun; none when disabled.</summary>
    public List<Sample>? Samples { get; }

    public void BeginSample(string name)
    {
        if (!Enabled)
            return;
        var sample = new Sample(name, depth++);
        runningSamples!.Push(sample);
        Samples!.Add(sample);
        sample.Start();
    }

    public void EndSample()
    {
        if (!Enabled)
            return;
        runningSamples!.Pop().Stop();
        depth--;
    }

    public void Profile(string name, Action action)
    {
        BeginSample(name);
        try
        {
            action();
        }
        finally
        {
            EndSample();
        }
    }

    public T Profile<T>(string name, Func<T> action)
    {
        BeginSample(name);
        try
        {
            return action();
        }
        finally
        {
            EndSample();
        }
    }

    public void Log(Internal.Logger.Logger logger, string format, params object?[] args)
    {
        if (Enabled)
            logger.Verbose("{0}: {1}, report: {2}", Name, string.Format(CultureInfo.InvariantCulture, format, args), GetReport());
    }

    public void Log(Internal.Logger.Logger logger)
    {
        if (Enabled)
            logger.Verbose("{0} report: {1}", Name, GetReport());
    }

    public string GetReport()
    {
        var report = new StringBuilder($"{{\"name\": \"{Name}\"");
        if (Enabled)
        {
            report.Append(", \"samples\": ");
            var index = 0;
            var total = AppendSamples(report, 0, ref index);
            report.Append($", \"samplesDurationMs\": {Milliseconds(total)}");
        }
        return report.Append('}').ToString();
    }

    /// <summary>Appends the samples of one depth, each with those inside it, and gives their time in nanoseconds.</summary>
    private long AppendSamples(StringBuilder report, int level, ref int index)
    {
        var total = 0L;
        var separator = "";
        report.Append('[');
        while (IsAtDepth(level, index))
        {
            var sample = Samples![index++];
            // Read once: a sample that still runs would show another time at every look.
            var duration = sample.DurationNs;
            total += duration;
            report.Append(separator)
                .Append($"{{\"name\": \"{sample.Name}\", \"durationMs\": {Milliseconds(duration)}, \"state\": \"{sample.State}\"");
            if (IsAtDepth(level + 1, index))
            {
                report.Append(", \"subSamples\": ");
                var inside = AppendSamples(report, level + 1, ref index);
                report.Append($", \"subSamplesTotalDurationMs\": {Milliseconds(inside)}")
                    .Append($", \"remainingDurationMs\": {Milliseconds(duration - inside)}");
            }
            report.Append('}');
            separator = ", ";
        }
        report.Append(']');
        return total;
    }

    private bool IsAtDepth(int level, int index) => index < Samples!.Count && Samples[index].Depth == level;

    private static string Milliseconds(long nanoseconds) => (nanoseconds * nsecToMsec).ToString(CultureInfo.InvariantCulture);

    public sealed class Sample(string name, int depth)
    {
        private readonly Stopwatch stopwatch = new();

        public string Name { get; } = name;

        /// <summary>How many samples were running when it began.</summary>
        public int Depth { get; } = depth;

        public SampleState State { get; private set; }

        public long DurationNs => stopwatch.ElapsedTicks * nanosecondsPerTick;

        internal void Start()
        {
            State = SampleState.Running;
            stopwatch.Start();
        }

        internal void Stop()
        {
            stopwatch.Stop();
            State = SampleState.Finished;
        }
    }
}
