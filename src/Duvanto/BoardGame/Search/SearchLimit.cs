namespace QuilloZel.Logic;

/// <summary>Ends a search when its time is over or when it is cancelled. Once over, it stays over.</summary>
internal sealed class SearchLimit(TimeProvider clock, long startTick, int maxSeconds, CancellationToken cancelled = default)
{
    /// <summary>Reading the clock costs as much as searching a few nodes; this many take well below a millisecond.</summary>
    private const int NodesBetweenLooks = 512;

    private int nodesUntilLook = NodesBetweenLooks;

    public bool IsOver { get; private set; }

    public double Seconds => (clock.GetUtcNow().Ticks - startTick) / (double)TimeSpan.TicksPerSecond;

    /// <summary>Looks at the clock now.</summary>
    public bool Look()
    {
        nodesUntilLook = NodesBetweenLooks;
        IsOver = IsOver || cancelled.IsCancellationRequested || Seconds > maxSeconds;
        return IsOver;
    }

    /// <summary>Counts a node and looks at the clock now and then.</summary>
    public bool CountNode() => IsOver || (--nodesUntilLook <= 0 && Look());

    public override string ToString() => $"endt:{clock.GetUtcNow().Ticks} - startt:{startTick} = {Seconds} > maxtime{maxSeconds}";
}
