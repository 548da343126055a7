using System.Collections.Concurrent;

namespace Engine;

public enum LogLevel { Ordinary, Warning, Error }

public readonly record struct LogEntry(LogLevel Level, string Text);

/// <summary>
/// The engine's log. Can be written from any thread; entries go to the listeners at once and to the output in the background,
/// so that writing never waits for a terminal or a file.
/// </summary>
public static class Log
{
    private static readonly BlockingCollection<LogEntry> pending = new(new ConcurrentQueue<LogEntry>());
    private static Thread? writer;
    private static int unwritten;

    /// <summary>Raised on the thread that writes.</summary>
    public static event Action<LogEntry>? Written;

    /// <summary>Where entries end up; tests and tools can take it away.</summary>
    public static Action<LogEntry>? Output { get; set; } = WriteToConsole;

    /// <summary>The lowest level that is taken; what lies below is dropped.</summary>
    public static LogLevel Threshold { get; set; }

    /// <summary>Whether anybody would see an entry of this level. Worth asking before building a costly text.</summary>
    public static bool Takes(LogLevel level) => level >= Threshold && (Output is not null || Written is not null);

    public static void Write(string text) => Write(LogLevel.Ordinary, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>Logs a failure that was caught so that the frame can go on.</summary>
    public static void Failure(Exception failure, string during) => Write(LogLevel.Error, $"{during}: {failure}");

    public static void Write(LogLevel level, string text)
    {
        if (!Takes(level))
            return;
        var entry = new LogEntry(level, text);
        Written?.Invoke(entry);
        if (Output is null)
            return;
        if (writer is null)
            StartWriter();
        Interlocked.Increment(ref unwritten);
        pending.Add(entry);
    }

    /// <summary>Waits until everything written so far has reached the output, but not for one that takes nothing any more.</summary>
    public static void Flush()
    {
        SpinWait.SpinUntil(static () => Volatile.Read(ref unwritten) == 0, TimeSpan.FromSeconds(2));
        Console.Out.Flush();
    }

    private static void StartWriter()
    {
        var thread = new Thread(() =>
        {
            foreach (var entry in pending.GetConsumingEnumerable())
            {
                try
                {
                    Output?.Invoke(entry);
                }
                catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
                {
                    // A full disk, a closed terminal or an output that was never open must not end the game.
                }
                Interlocked.Decrement(ref unwritten);
            }
        })
        { IsBackground = true, Name = "Log" };
        if (Interlocked.CompareExchange(ref writer, thread, null) is null)
            thread.Start();
    }

    private static void WriteToConsole(LogEntry entry) =>
        (entry.Level == LogLevel.Error ? Console.Error : Console.Out).WriteLine(entry.Text);
}
