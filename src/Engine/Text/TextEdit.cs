using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>One line of text with a caret. Either all of it is selected or nothing.</summary>
internal sealed class TextEdit
{
    public string Text { get; private set; } = "";

    /// <summary>The character that the caret stands before.</summary>
    public int Caret { get; private set; }

    public bool IsAllSelected { get; private set; }

    public void Set(string text)
    {
        Text = text;
        MoveTo(text.Length);
    }

    public void SelectAll()
    {
        MoveTo(Text.Length);
        IsAllSelected = Text.Length > 0;
    }

    public void MoveTo(int caret)
    {
        Caret = Math.Clamp(caret, 0, Text.Length);
        IsAllSelected = false;
    }

    /// <param name="limit">How long the text may become; 0 for any length.</param>
    public void Insert(string typed, int limit)
    {
        foreach (var rune in typed.EnumerateRunes())
        {
            if (Rune.IsControl(rune))
                continue;
            if (IsAllSelected)
                Set("");
            if (limit > 0 && Text.Length + rune.Utf16SequenceLength > limit)
                return;
            Text = Text.Insert(Caret, rune.ToString());
            Caret += rune.Utf16SequenceLength;
        }
    }

    /// <summary>How it would be with that typed, too.</summary>
    public TextEdit With(string typed, int limit)
    {
        if (typed.Length == 0)
            return this;
        var copy = (TextEdit)MemberwiseClone();
        copy.Insert(typed, limit);
        return copy;
    }

    public void Press(Key key)
    {
        switch (key)
        {
            case Key.Backspace or Key.Delete when IsAllSelected:
                Set("");
                break;
            case Key.Backspace:
                Remove(Before(), Caret);
                break;
            case Key.Delete:
                Remove(Caret, After());
                break;
            case Key.Left:
                MoveTo(IsAllSelected ? 0 : Before());
                break;
            case Key.Right:
                MoveTo(IsAllSelected ? Text.Length : After());
                break;
            case Key.Home:
                MoveTo(0);
                break;
            case Key.End:
                MoveTo(Text.Length);
                break;
        }
    }

    private void Remove(int from, int to)
    {
        Text = Text.Remove(from, to - from);
        MoveTo(from);
    }

    /// <summary>Letters go with their marks: the caret never stands between them.</summary>
    private int After() => Caret + StringInfo.GetNextTextElementLength(Text, Caret);

    private int Before()
    {
        var place = 0;
        for (var next = 0; next < Caret; next += StringInfo.GetNextTextElementLength(Text, next))
            place = next;
        return place;
    }
}
