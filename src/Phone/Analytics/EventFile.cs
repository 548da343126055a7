using System.Threading.Channels;

namespace Phone;

/// <summary>
/// What a phone would have sent to the game's maker, to be read by a person: one JSON object a line, in the order in which it came, from
/// any thread. One worker writes it.
/// </summary>
internal sealed class EventFile
{
    /// <summary>Characters after which it starts anew.</summary>
    private const int Limit = 2_000_000;

    private readonly Channel<string> lines = Channel.CreateUnbounded<string>(new UnboundedChannelOptions { SingleReader = true });
    private readonly string path = Path.Combine(Device.DataFolder, "services", "events.log");
    private readonly Task writer;

    public EventFile() => writer = Task.Run(WriteAll);

    /// <param name="service">Whom it would have reached.</param>
    /// <param name="name">Of the event.</param>
    /// <param name="parameters">Texts and numbers; they keep their order.</param>
    public void Write(string service, string name, IEnumerable<KeyValuePair<string, object>>? parameters = null) => lines.Writer.TryWrite(JsonLine.Of(
        ("time", DateTime.UtcNow.ToString("yyyy-MM-ddTHH:mm:ss.fffZ")), ("service", service), ("event", name), ("parameters", parameters ?? [])));

    /// <summary>Writes what is left; nothing more is taken.</summary>
    public void Finish()
    {
        lines.Writer.TryComplete();
        writer.Wait();
    }

    private async Task WriteAll()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            while (await lines.Reader.WaitToReadAsync())
            {
                var isFull = File.Exists(path) && new FileInfo(path).Length > Limit;
                await using var file = new StreamWriter(path, append: !isFull);
                while (lines.Reader.TryRead(out var line))
                    file.Write(line + '\n');
            }
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Failure(failure, "Writing the event file");
            // Nobody takes them any more.
            lines.Writer.TryComplete();
        }
    }
}
