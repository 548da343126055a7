namespace Samples.Tests;

/// <summary>The sample runs on one device of a match, and a player without a screen on the other.</summary>
public abstract class OnlineTest<TSample> : SampleTest<TSample> where TSample : ISample
{
    private readonly OnlineMatch match = new();
    private TestPlatform? platform;

    protected TestDevice Here { get; private set; } = null!;

    protected TestDevice There { get; private set; } = null!;

    public override void Dispose()
    {
        platform?.Dispose();
        base.Dispose();
    }

    /// <summary>To be called before the sample starts its SDK.</summary>
    protected void Choose(bool asHost)
    {
        (Here, There) = asHost ? (match.Host, match.Guest) : (match.Guest, match.Host);
        platform = new TestPlatform(Here);
    }

    protected void StepUntil(Func<bool> isSo) => Test.StepUntil(() =>
    {
        match.Step();
        return isSo();
    });
}
