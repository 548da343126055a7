using System.Diagnostics;

namespace Duvanto.Tests.Social;

/// <summary>A test whose game has its feeds from a real server.</summary>
public abstract class FeedTest : WorldTest
{
    protected FeedTest(WorldOptions? options = null) : base(options)
    {
        RecGamesSettings.CreateOrLoad("", RecGamesSettings.ASSET_NAME).baseServerAddress = Server.Address;
        HintsSettings.CreateOrLoad("", HintsSettings.ASSET_NAME).serverAddress = Server.Address;
    }

    private protected FeedServer Server { get; } = new();

    public override void Dispose()
    {
        base.Dispose();
        Server.Dispose();
    }

    /// <summary>Workers and the server need real time.</summary>
    protected void Wait(Func<bool> isSo)
    {
        for (var start = Stopwatch.GetTimestamp(); !isSo(); Thread.Sleep(1))
        {
            Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < 30, "That takes too long.");
            Test.Step();
        }
    }
}
