using QuilloSDK.Internal.Logger;

namespace QuilloSDK.Tests;

public sealed class LoggerTests : IDisposable
{
    private readonly List<LogEntry> written = [];
    private readonly Action<LogEntry>? output = Log.Output;
    private readonly Logger logger = new("QuilloSDKVelmar", typeof(Error));

    public LoggerTests()
    {
        Log.Output = null;
        Log.Written += Note;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Log.Output = output;
        Log.Threshold = LogLevel.Ordinary;
    }

    [Fact]
    public void Writes_tag_context_and_message_at_the_engines_level()
    {
        logger.Error("{0} of\n{1}", 0.5, "x");
        logger.Warning("w");
        logger.Verbose("v");

        Assert.Equal(
            [
                new(LogLevel.Error, "QuilloSDKVelmar: QuilloSDK.Error: 0.5 of\nx"),
                new(LogLevel.Warning, "QuilloSDKVelmar: QuilloSDK.Error: w"),
                new(LogLevel.Ordinary, "QuilloSDKVelmar: QuilloSDK.Error: v"),
            ],
            written);
    }

    [Fact]
    public void A_message_that_cannot_be_formatted_says_so()
    {
        logger.Info("{0} {1}", 1);
        logger.Info(null, 1);

        Assert.StartsWith("QuilloSDKVelmar: QuilloSDK.Error: Failed to format message. Invalid arguments. Exception: ", written[0].Text);
        Assert.StartsWith("QuilloSDKVelmar: QuilloSDK.Error: Failed to format message. Format is null. Exception: ", written[1].Text);
    }

    [Fact]
    public void Nothing_is_formatted_that_nobody_reads()
    {
        Log.Threshold = LogLevel.Warning;
        logger.Verbose("{0}", new Costly());

        Assert.True(logger.VerboseEnabled);
        Assert.Empty(written);
    }

    /// <summary>Other threads log, too: the collector's, when it gives back what an earlier test held.</summary>
    private void Note(LogEntry entry)
    {
        if (entry.Text.Contains("QuilloSDK.Error:"))
            written.Add(entry);
    }

    private sealed class Costly
    {
        public override string ToString() => throw new InvalidOperationException("Was formatted.");
    }
}
