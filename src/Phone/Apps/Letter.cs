using System.Numerics;

namespace Phone;

/// <summary>A letter or message that the game has written, ready to be copied where no program takes it.</summary>
internal static class Letter
{
    private const float HeadHeight = 190;
    private const float LineHeight = 112;

    /// <param name="address">"mailto:…", with subject and text.</param>
    public static bool Open(SheetQueue sheets, Uri address)
    {
        var fields = Fields(address);
        var receiver = Uri.UnescapeDataString(address.OriginalString["mailto:".Length..].Split('?')[0]);
        return Open(sheets, PhoneTexts.Of("mail"), fields.GetValueOrDefault("body", ""),
            (PhoneTexts.Of("mail_to"), receiver), (PhoneTexts.Of("mail_subject"), fields.GetValueOrDefault("subject", "")));
    }

    /// <summary>For a messenger's address, which carries only a text: behind "text=", as forms write it, or as the rest of its path.</summary>
    public static bool OpenMessage(SheetQueue sheets, Uri address)
    {
        var text = address.OriginalString.Split("/text/", 2) is [_, var rest]
            ? Uri.UnescapeDataString(rest)
            // Forms write a blank as a plus sign.
            : Fields(new Uri(address.OriginalString.Replace('+', ' '))).GetValueOrDefault("text", "");
        return Open(sheets, PhoneTexts.Of("message"), text);
    }

    private static bool Open(SheetQueue sheets, string title, string letter, params (string Name, string Text)[] lines) =>
        sheets.Open("Letter", OverlayCover.Everything, sheet =>
        {
            sheet.Tall().Head(title, "", () => sheet.Close());
            var y = -HeadHeight;
            // What is not known has no line.
            foreach (var (name, text) in lines.Where(line => line.Text.Length > 0))
            {
                SheetParts.Rule(sheet.Surface, y);
                Place(SheetParts.Write("Name", sheet.Surface, name, 36, SheetParts.QuietText), SheetParts.Margin, 230, y);
                Place(SheetParts.Write("Text", sheet.Surface, text, 40, SheetParts.Text), SheetParts.Margin + 240, SheetParts.Width - 2 * SheetParts.Margin - 240, y);
                y -= LineHeight;
            }
            SheetParts.Rule(sheet.Surface, y);
            var foot = Sheet.Foot + 48 + SheetParts.ButtonHeight + 32;
            var rows = sheet.List(top: -y, foot);
            rows.Padding = new Margins(SheetParts.Margin, SheetParts.Margin, 44, 44);
            SheetParts.Paragraph("Letter", rows.Object, letter, 40, SheetParts.Text, 0);
            Button? copy = null;
            copy = SheetParts.Press("Copy", sheet.Surface, PhoneTexts.Of("copy"), "light", () =>
            {
                Clipboard.Write(letter);
                copy!.Object.Child("Text")!.Get<Label>()!.Text = PhoneTexts.Of("copied");
            });
            copy.Object.Rect!.Pivot = new Vector2(0.5f, 0);
            copy.Object.Rect.Place(new Vector2(0.5f, 0), new Vector2(0, Sheet.Foot + 48), new Vector2(SheetParts.Width - 2 * SheetParts.Margin, SheetParts.ButtonHeight));
        });

    private static void Place(Label label, float x, float width, float top)
    {
        label.Rect.Pivot = new Vector2(0, 0.5f);
        label.Rect.Place(new Vector2(0, 1), new Vector2(x, top - LineHeight / 2), new Vector2(width, LineHeight - 16));
    }

    private static Dictionary<string, string> Fields(Uri address)
    {
        Dictionary<string, string> fields = [];
        var parts = address.OriginalString.Split('?', 2);
        foreach (var field in parts.Length < 2 ? [] : parts[1].Split('&'))
        {
            var (name, value) = field.Split('=', 2) is [var left, var right] ? (left, right) : (field, "");
            fields[name] = Uri.UnescapeDataString(value).ReplaceLineEndings("\n");
        }
        return fields;
    }
}
