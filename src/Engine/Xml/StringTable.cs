using System.Xml.Linq;

namespace Engine;

/// <summary>Reads tables of texts by key: XML documents with an element "string" for each entry.</summary>
public static class StringTable
{
    /// <summary>The entries of a text asset, in document order. A missing or unreadable one is an error.</summary>
    /// <param name="path">The asset's resource path.</param>
    /// <param name="anyDepth">Takes elements named "string" anywhere, not all that stand directly in the root.</param>
    public static List<KeyValuePair<string, string>> Load(string path, bool anyDepth = false) =>
        Read(XmlText.Parse(TextOf(path)), anyDepth, Clean);

    /// <summary>The entries of a document.</summary>
    /// <param name="clean">Is given each text as it stands there.</param>
    public static List<KeyValuePair<string, string>> Read(XElement root, bool anyDepth, Func<string, string> clean) =>
        [.. (anyDepth ? root.Descendants("string") : root.Elements()).Select(entry => KeyValuePair.Create(entry.Attribute("name")!.Value, clean(entry.Value)))];

    /// <summary>A missing asset is an error.</summary>
    public static string TextOf(string path) =>
        World.Current.Resources.Text(path) ?? throw new FileNotFoundException($"There is no text asset {path}.");

    /// <summary>Tables may escape quotation marks, as translators' tools do.</summary>
    public static string Clean(string text) => text.Replace("\\\"", "\"").Replace("\\'", "'").Replace("&amp;", "&");
}
