using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads XML texts. Document types are refused: they could pull in files or grow without end.</summary>
public static class XmlText
{
    /// <summary>The root element, with all white space kept. Malformed text is an <see cref="XmlException"/>.</summary>
    public static XElement Parse(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit });
        return XElement.Load(reader, LoadOptions.PreserveWhitespace);
    }
}
