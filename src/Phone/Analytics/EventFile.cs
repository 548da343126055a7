using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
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

    private static readonly JsonWriterOptions form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly Channel<string> lines = Channel.CreateUnbounded<string>(new UnboundedChannelOptions { SingleReader = true });
    private readonly string path = Path.Combine(Device.DataFolder, "services", "events.log");
    private readonly Task writer;

    public EventFile() => writer = Task.Run(WriteAll);

    /// <param name="parameters">Texts and doubles; they keep their order.</param>
    public void Write(string service, string name, IEnumerable<KeyValuePair<string, object>>? parameters = null)
    {
        using var content = new MemoryStream();
        using (var json = new Utf8JsonWriter(content, form))
        {
            json.WriteStartObject();
            json.WriteString("time", DateTime.UtcNow.ToString("yyyy-MM-ddTHH:mm:ss.fffZ"));
            json.WriteString("service", service);
            json.WriteString("event", name);
            json.WriteStartObject("parameters");
            foreach (var (key, value) in parameters ?? [])
            {
                if (value is double number && double.IsFinite(number))
                    json.WriteNumber(key, number);
                else
                    json.WriteString(key, value?.ToString());
            }
            json.WriteEndObject();
            json.WriteEndObject();
        }
        lines.Writer.TryWrite(Encoding.UTF8.GetString(content.GetBuffer(), 0, (int)content.Length));
    }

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
        }
    }
}
