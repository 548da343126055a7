using System.Text.RegularExpressions;

namespace Phone;

/// <summary>A prepared mail.</summary>
internal sealed partial record MailText(string Subject, string Body)
{
    /// <summary>Reads "…_subject" and "…_body" from a table of mail texts and fills in their placeholders, such as "@Gametitle".</summary>
    /// <param name="table">Its resource path, with the extension that the game gives it.</param>
    /// <param name="name">What the two entries' names begin with.</param>
    /// <param name="values">By placeholder.</param>
    public static MailText Load(string table, string name, Dictionary<string, string> values)
    {
        var texts = StringTable.Load(Path.ChangeExtension(table, null)).ToDictionary();
        return new MailText(Fill(texts[name + "_subject"]), Fill(texts[name + "_body"]));

        string Fill(string text) => Placeholder().Replace(text, found => values.GetValueOrDefault(found.Value, found.Value));
    }

    /// <summary>Opens in a mail program. Without an address the player chooses one.</summary>
    public string LinkTo(string address) =>
        $"mailto:{Uri.EscapeDataString(address).Replace("%40", "@")}?subject={Uri.EscapeDataString(Subject)}" +
        $"&body={Uri.EscapeDataString(Body.ReplaceLineEndings("\r\n"))}";

    [GeneratedRegex("@[A-Za-z]+")]
    private static partial Regex Placeholder();
}
