using System.Xml.Linq;

namespace Engine;

/// <summary>Reads tables of texts by key: XML documents with an element "string" for each entry.</summary>
public static class StringTable
{
    /// <summary>The entries of a text asset, in document order. A missing or unreadable one is an error.</summary>
    /// <param name="path">The asset's resource path.</param>
    /// <param name="anyDepth">Takes elements named "string" anywhere, not all that stand directly in the root.</param>
    public static List<KeyValuePair<string, string>> Load(string path, bool anyDepth = false)
    {
        var root = XmlText.Parse(World.Current.Resources.Text(path) ?? throw new FileNotFoundException($"There is no text asset {path}."));
        return [.. (anyDepth ? root.Descendants("string") : root.Elements()).Select(Entry)];
    }

    private static KeyValuePair<string, string> Entry(XElement entry) =>
        new(entry.Attribute("name")!.Value, entry.Value.Replace("\\\"", "\"").Replace("\\'", "'").Replace("&amp;", "&"));
}
