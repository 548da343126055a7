using System.Collections.Concurrent;

namespace Duvanto;

/// <summary>Shows the log's newest lines in the label beside it. While it is there, the log takes everything.</summary>
public sealed class LogLines : Component
{
    private readonly ConcurrentQueue<string> news = [];
    private readonly Queue<string> shown = [];
    private LogLevel threshold;

    public int Count { get; set; } = 8;

    /// <summary>Characters that fit into a line.</summary>
    public int Width { get; set; } = 50;

    /// <summary>Lines that one entry may take.</summary>
    public int EntryHeight { get; set; } = 3;

    protected override void OnCreated()
    {
        (threshold, Log.Threshold) = (Log.Threshold, LogLevel.Ordinary);
        Log.Written += Take;
    }

    protected override void OnFrame()
    {
        if (news.IsEmpty)
            return;
        while (news.TryDequeue(out var line))
        {
            shown.Enqueue(line);
            if (shown.Count > Count)
                shown.Dequeue();
        }
        Get<Label>()!.Text = string.Join('\n', shown);
    }

    protected override void OnDestroyed()
    {
        Log.Written -= Take;
        Log.Threshold = threshold;
    }

    private void Take(LogEntry entry)
    {
        foreach (var line in entry.Text.ReplaceLineEndings(" ").Truncate(Width * EntryHeight - 1, "…").ChunksUpTo(Width))
            news.Enqueue(line);
    }
}
