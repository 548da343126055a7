namespace Bench;

/// <summary>Always shows the same time: no search runs into its limit, and all draws of a search agree.</summary>
internal sealed class SearchStoppedClock(long milliseconds) : TimeProvider
{
    public override long TimestampFrequency => 1000;

    public override long GetTimestamp() => milliseconds;

    public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch;
}
