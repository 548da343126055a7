using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Phone;

/// <summary>Small JSON objects on one line, written without reflection: its first use would hold up a frame.</summary>
internal static class JsonLine
{
    private static readonly JsonWriterOptions form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Of(params ReadOnlySpan<(string Name, object Value)> members)
    {
        using var content = new MemoryStream();
        using (var json = new Utf8JsonWriter(content, form))
        {
            json.WriteStartObject();
            foreach (var (name, value) in members)
                Write(json, name, value);
            json.WriteEndObject();
        }
        return Encoding.UTF8.GetString(content.GetBuffer(), 0, (int)content.Length);
    }

    /// <param name="value">A number, a list of members for an object, or anything as text.</param>
    private static void Write(Utf8JsonWriter json, string name, object? value)
    {
        switch (value)
        {
            case int number:
                json.WriteNumber(name, number);
                break;
            case double number when double.IsFinite(number):
                json.WriteNumber(name, number);
                break;
            case IEnumerable<KeyValuePair<string, object>> members:
                json.WriteStartObject(name);
                foreach (var (key, inner) in members)
                    Write(json, key, inner);
                json.WriteEndObject();
                break;
            default:
                json.WriteString(name, value?.ToString());
                break;
        }
    }
}
