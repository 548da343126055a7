namespace Duvanto;

public sealed partial class SizeAdjusterScript
{
    /// <summary>Shortens the text until it fits at more than the label's smallest size.</summary>
    public void CutTextToSize(Label textField, string endText, string fullText) =>
        TextCut.Shorten(textField, endText, string.IsNullOrEmpty(fullText) ? textField.Text : fullText, SetTextFieldsMaxSize);

    /// <summary>Lowers the best fit's largest size to the one at which the text fits.</summary>
    public void SetTextFieldsMaxSize(Label text)
    {
        if (text.Font is { IsDynamic: false })
        {
            text.BestFit = false;
            text.BestFitMax = GetNonDynamicMaxSize(text, textChangedThisFrame: true);
        }
        else if (text.Font is not null)
        {
            ResetBestFitField(text);
        }
    }

    public void ResetBestFitField(Label text)
    {
        if (!text.CachedLayout.Generate(text.Text, text.Settings(text.Rect.Size) with { ScaleFactor = 1 }))
            Log.Error("Failed to generate fit size");
        text.BestFitMax = (int)text.CachedLayout.ChosenSize;
    }

    /// <summary>For fonts of one fixed size, which are drawn larger or smaller: about the largest size at which the text fits.</summary>
    public int GetNonDynamicMaxSize(Label text, bool textChangedThisFrame)
    {
        var (room, limit) = (text.Rect.Size, text.BestFitMax);
        float size;
        if (!textChangedThisFrame)
            size = MathF.Floor(MathF.Min(room.X / text.PreferredWidth, room.Y / text.PreferredHeight) * text.FontSize);
        else if (!text.Text.Contains('\n') && (text.HorizontalOverflow != HorizontalOverflow.Wrap || FitsInOneLine(text)))
            size = GetFontSizeForTextWithGivenSize(text, limit);
        else
            // How the lines break depends on the size itself.
            size = new[] { limit / 3, limit * 2 / 3, limit }.Max(trial => GetFontSizeForTextWithGivenSize(text, trial));
        return (int)MathF.Min(size, limit);
    }

    /// <summary>About the size at which the text fits, judged by how it lies at another one.</summary>
    public int GetFontSizeForTextWithGivenSize(Label text, int testSize)
    {
        testSize = Math.Max(1, testSize);
        var room = text.Rect.Size;
        var scale = (float)text.Font!.Size / testSize;
        var settings = text.Settings(room) with { Size = testSize, ScaleFactor = scale };
        var width = text.CachedLayout.PreferredWidth(text.Text, settings) / scale;
        var height = text.CachedLayout.PreferredHeight(text.Text, settings) / scale;
        if (settings.HorizontalOverflow == HorizontalOverflow.Wrap)
        {
            // Wrapped, the text is narrower by as much as it is higher than a single line.
            var unwrapped = settings with { HorizontalOverflow = HorizontalOverflow.Overflow };
            var lines = text.Text.Split('\n').Count(line => line.Length >= 3);
            width *= text.CachedLayout.PreferredHeight(text.Text, unwrapped) / scale / Math.Max(1, lines) / height;
        }
        return (int)MathF.Floor(MathF.Min(room.X / width, room.Y / height) * testSize);
    }

    public int CalculateLengthOfMessage(Font usedFont, int fontSize, string message) =>
        TranslationApplyScript.CalculateLengthOfMessage(usedFont, fontSize, message);

    public void SetMaxPossibleFontSize(Label textField, bool textChangedThisFrame) =>
        textField.FontSize = GetNonDynamicMaxSize(textField, textChangedThisFrame);

    /// <summary>A single line is no longer, by its height, than the room.</summary>
    private bool FitsInOneLine(Label text) =>
        text.Font!.LineHeight / CalculateLengthOfMessage(text.Font, text.Font.Size, text.Text) >= text.Rect.Height / text.Rect.Width;
}
