namespace QuilloGame.Tests;

/// <summary>Everything logged while it lives.</summary>
public sealed class LogRecorder : IDisposable
{
    private readonly List<LogEntry> entries = [];

    public LogRecorder() => Log.Written += entries.Add;

    public List<string> Texts => [.. entries.Select(entry => entry.Text)];

    public List<string> Errors => [.. entries.Where(entry => entry.Level == LogLevel.Error).Select(entry => entry.Text)];

    public void Dispose() => Log.Written -= entries.Add;
}
