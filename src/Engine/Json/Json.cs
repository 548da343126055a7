using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Objects to JSON and back: public fields in declaration order, whatever their access methods. Not written: fields marked
/// <see cref="NonSerializedAttribute"/>, delegates, maps, interfaces, grids and scene objects.
/// </summary>
public static class Json
{
    internal static readonly JsonWriterOptions WriterOptions = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    internal static readonly JsonDocumentOptions ReaderOptions = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>Enumerations as numbers, a missing text as "", a missing list as [], a missing record with its default values.</summary>
    public static string Write(object value)
    {
        using var content = new MemoryStream();
        using (var json = new Utf8JsonWriter(content, WriterOptions))
            JsonFields.Write(json, value, value.GetType());
        return Encoding.UTF8.GetString(content.GetBuffer(), 0, (int)content.Length);
    }

    /// <summary>A new object with the members that the text has, the others as they are at first; unknown ones are ignored. Malformed text is a <see cref="JsonException"/>.</summary>
    public static T Read<T>(string text)
    {
        using var document = JsonDocument.Parse(text, ReaderOptions);
        return (T)JsonFields.Read(document.RootElement, typeof(T), JsonFields.New(typeof(T)))!;
    }
}
