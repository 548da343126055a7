namespace Duvanto.Tests.BoardGame;

/// <summary>Stands still, until it has been read often enough and jumps past every limit.</summary>
internal sealed class TestClock : TimeProvider
{
    public int ReadingsUntilLate { get; set; } = int.MaxValue;

    public override long GetTimestamp() => 0;

    public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddHours(ReadingsUntilLate-- > 0 ? 0 : 1);
}
