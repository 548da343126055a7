namespace Corvane.Utils.Translator;

/// <summary>Sizes at which texts fit their labels, and cuts where none does.</summary>
public sealed partial class TranslationApplyScript
{
    /// <summary>Shortens the text until it fits at more than the label's smallest size.</summary>
    public void CutTextToSize(Label textField, string endText, string fullText) => TextCut.Shorten(
        textField, endText, string.IsNullOrEmpty(fullText) ? RemoveInvalidXmlChars(textField.Text) : fullText, SetTextFieldsMaxSize);

    /// <summary>Lowers the best fit's largest size to the one at which the text fits.</summary>
    public void SetTextFieldsMaxSize(Label text)
    {
        if (text.Font is not { } font)
            return;
        if (font.IsDynamic)
        {
            ResetBestFitField(text);
            return;
        }
        text.BestFit = false;
        text.BestFitMax = GetNonDynamicMaxSize(text, textChangedThisFrame: true);
    }

    public void ResetBestFitField(Label text)
    {
        text.CachedLayout.Discard();
        if (!text.CachedLayout.Generate(text.Text, text.Settings(text.Rect.Size) with { ScaleFactor = 1 }))
            logger.Error("Failed to generate fit size");
        text.BestFitMax = (int)text.CachedLayout.ChosenSize;
    }

    /// <summary>For fonts of one fixed size, which are drawn larger or smaller: about the largest size at which the text fits.</summary>
    public static int GetNonDynamicMaxSize(Label text, bool textChangedThisFrame)
    {
        if (text.Font is not { } font)
            return -1;
        var (size, room) = (text.BestFitMax, text.Rect.Size);
        if (!textChangedThisFrame)
            size = (int)MathF.Floor(MathF.Min(room.X / text.PreferredWidth, room.Y / text.PreferredHeight) * text.FontSize);
        else if (IsMultiLine(text, font))
            size = Approach(text, size);
        else
            size = GetFontSizeForTextWithGivenSize(text, size);
        return Math.Min(size, text.BestFitMax);
    }

    public static int CalculateLengthOfMessage(Font usedFont, int fontSize, string message) =>
        (int)message.EnumerateRunes().Sum(rune => usedFont.Advance(rune.Value, fontSize));

    /// <summary>About the size at which the text fits, judged by how it lies at another one.</summary>
    public static int GetFontSizeForTextWithGivenSize(Label text, int testSize)
    {
        testSize = Math.Max(1, testSize);
        var room = text.Rect.Size;
        var scale = (float)text.Font!.Size / testSize;
        var settings = text.Settings(room) with { Size = 0, Style = FontStyle.Normal, ScaleFactor = scale };
        var width = text.CachedLayout.PreferredWidth(text.Text, settings) / scale;
        var height = text.CachedLayout.PreferredHeight(text.Text, settings) / scale;
        var (byHeight, byWidth) = (room.Y / height, room.X / width);
        var change = byHeight;
        if (text.HorizontalOverflow != HorizontalOverflow.Wrap)
        {
            if (room.X / room.Y < width / height)
                change = byWidth;
        }
        else
        {
            var unwrapped = settings with { HorizontalOverflow = HorizontalOverflow.Overflow };
            var unwrappedHeight = text.CachedLayout.PreferredHeight(text.Text, unwrapped) / scale;
            var lines = (int)MathF.Round(height / (unwrappedHeight / text.Text.Split('\n').Length));
            if (width / unwrappedHeight <= room.X / room.Y)
                change = MathF.Min(byWidth, byHeight);
            else if (lines > 2)
                // The more lines there are, the more a change of size changes their number too.
                change = 1 + (byHeight - 1) * (0.75f - 0.25f * MathF.Min((lines - 3) * 0.5f, 1));
        }
        return (int)MathF.Floor(change * testSize);
    }

    public static void SetMaxPossibleFontSize(Label textField, bool textChangedThisFrame) =>
        textField.FontSize = GetNonDynamicMaxSize(textField, textChangedThisFrame);

    private static bool IsMultiLine(Label text, Font font) => text.Text.Contains('\n')
        || text.HorizontalOverflow == HorizontalOverflow.Wrap
        && font.LineHeight / CalculateLengthOfMessage(font, font.Size, text.Text) < text.Rect.Height / text.Rect.Width;

    /// <summary>Each trial starts from the size that the one before suggested.</summary>
    private static int Approach(Label text, int size)
    {
        var before = size + 10;
        for (var i = 0; i < 3 && Math.Abs(before - size) >= 6; i++)
            (before, size) = (size, Math.Min(GetFontSizeForTextWithGivenSize(text, size), text.BestFitMax));
        return size;
    }
}
