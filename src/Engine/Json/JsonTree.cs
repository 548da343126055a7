using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>
/// JSON read without knowing its shape. What is missing is a tree too: it reads as "", 0 or false, and so does everything below it.
/// </summary>
public sealed class JsonTree
{
    private static readonly JsonTree none = new("", default);

    private readonly JsonElement element;

    private JsonTree(string name, JsonElement element)
    {
        Name = name;
        this.element = element;
    }

    /// <summary>Its key in the object above, "" for an array's element and the root.</summary>
    public string Name { get; }

    public bool IsPresent => element.ValueKind is not (JsonValueKind.Undefined or JsonValueKind.Null);

    public bool IsArray => element.ValueKind == JsonValueKind.Array;

    public bool IsObject => element.ValueKind == JsonValueKind.Object;

    /// <summary>A text, number or truth value as text; "" for all else.</summary>
    public string Text => element.ValueKind switch
    {
        JsonValueKind.String => element.GetString()!,
        JsonValueKind.Number or JsonValueKind.True or JsonValueKind.False => element.GetRawText(),
        _ => "",
    };

    public int Int => (int)Double;

    public float Float => (float)Double;

    public double Double => double.TryParse(Text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public bool Bool => bool.TryParse(Text, out var flag) ? flag : Double != 0;

    /// <summary>Elements of an array or members of an object.</summary>
    public int Count => element.ValueKind switch
    {
        JsonValueKind.Array => element.GetArrayLength(),
        JsonValueKind.Object => element.GetPropertyCount(),
        _ => 0,
    };

    public IEnumerable<JsonTree> Children => element.ValueKind switch
    {
        JsonValueKind.Array => element.EnumerateArray().Select(item => new JsonTree("", item)),
        JsonValueKind.Object => element.EnumerateObject().Select(member => new JsonTree(member.Name, member.Value)),
        _ => [],
    };

    public JsonTree this[string key] =>
        element.ValueKind == JsonValueKind.Object && element.TryGetProperty(key, out var member) ? new JsonTree(key, member) : none;

    public JsonTree this[int index] => IsArray && index >= 0 && index < Count ? new JsonTree("", element[index]) : none;

    /// <summary>Malformed text is a <see cref="JsonException"/>.</summary>
    public static JsonTree Parse(string text)
    {
        using var document = JsonDocument.Parse(text, Json.ReaderOptions);
        if (text.Contains("\\ud", StringComparison.OrdinalIgnoreCase))
            RefuseHalfCharacters(document.RootElement);
        return new JsonTree("", document.RootElement.Clone());
    }

    public static JsonTree Load(string path) => Parse(File.ReadAllText(path));

    public void Save(string path) => WholeFile.Write(path, ToString());

    /// <summary>The reader takes them, and fails only when somebody asks for the text or looks for a member beside it.</summary>
    private static void RefuseHalfCharacters(JsonElement element)
    {
        try
        {
            if (element.ValueKind == JsonValueKind.String)
                _ = element.GetString();
            else if (element.ValueKind == JsonValueKind.Array)
                foreach (var item in element.EnumerateArray())
                    RefuseHalfCharacters(item);
            else if (element.ValueKind == JsonValueKind.Object)
                foreach (var member in element.EnumerateObject())
                {
                    _ = member.Name;
                    RefuseHalfCharacters(member.Value);
                }
        }
        catch (InvalidOperationException failure)
        {
            throw new JsonException(failure.Message, failure);
        }
    }

    /// <summary>The tree as JSON.</summary>
    public override string ToString() => IsPresent ? element.GetRawText() : "";
}
