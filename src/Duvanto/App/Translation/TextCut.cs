namespace Duvanto;

internal static class TextCut
{
    private const int SmallestTrialSize = 2;

    /// <summary>Shortens a label's text, two characters at a time, until it fits at more than the label's smallest size.</summary>
    /// <param name="fit">Lowers the best fit's largest size to the one at which the text fits.</param>
    public static void Shorten(Label label, string ending, string fullText, Action<Label> fit)
    {
        var (wasBestFit, wasMin, wasMax) = (label.BestFit, label.BestFitMin, label.BestFitMax);
        var (min, max) = wasBestFit ? (wasMin, wasMax) : (label.FontSize, label.FontSize);
        label.BestFit = true;
        var trialMin = Math.Max(min - 1, SmallestTrialSize);
        for (var cut = 2; ; cut += 2)
        {
            (label.BestFitMin, label.BestFitMax) = (trialMin, max);
            fit(label);
            var length = fullText.Length - ending.Length - cut;
            if (label.BestFitMax > trialMin || length < 2)
                break;
            label.Text = fullText[..length] + ending;
        }
        (label.BestFit, label.BestFitMin, label.BestFitMax) = (wasBestFit, wasMin, wasMax);
    }
}
