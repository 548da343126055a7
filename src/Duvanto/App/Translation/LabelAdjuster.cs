namespace QuilloTarrow.Utils;

/// <summary>Gives its labels one size when it starts: the largest at which all of them fit.</summary>
public class LabelAdjuster : Component
{
    private static readonly Logger logger = new(typeof(LabelAdjuster));

    /// <summary>The one that the labels stand in.</summary>
    public Canvas? canvas;

    public List<Label> labelList = [];
    public bool debugLogIsEnabled;

    public record struct GenBestFit(int minBestFit, int maxBestFit);

    private float Scale => canvas.OrNone()?.ScaleFactor ?? 1;

    protected override void OnStart()
    {
        debugLogIsEnabled = false;
        SetLabelsBestFitMode(labelList, false);
        AdjustLabelsFontSize();
    }

    public void SetLabelsBestFitMode(List<Label> labels, bool isEnabled) => labels.ForEach(label => label.BestFit = isEnabled);

    public virtual void AdjustLabelsFontSize()
    {
        SetLabelsFontSize(labelList, GenerateBestFitFontSizes(labelList).minBestFit);
        if (debugLogIsEnabled)
            PrintLabelsLogs();
    }

    /// <summary>The smallest and the largest of the sizes that the labels could have.</summary>
    public GenBestFit GenerateBestFitFontSizes(List<Label> labels)
    {
        var found = new GenBestFit(1000, 0);
        foreach (var label in labels)
        {
            var size = FittingSize(label);
            found = new GenBestFit(Math.Min(found.minBestFit, size), Math.Max(found.maxBestFit, size));
        }
        if (debugLogIsEnabled)
            logger.Debug("MinBestSize: {0}", found.minBestFit);
        return found;
    }

    public int GenerateBestFitAvgFontSize(List<Label> labels)
    {
        var (min, max) = GenerateBestFitFontSizes(labels);
        var average = (min + max) / 2;
        logger.Debug("MinBestSize: {0}, MaxBestSize: {1}, AvgBestSize: {2}", min, max, average);
        return average;
    }

    public void SetLabelsFontSize(List<Label> labels, int fontSize) => labels.ForEach(label => label.FontSize = fontSize);

    public void PrintLabelsLogs()
    {
        foreach (var label in labelList)
        {
            logger.Debug(
                "Label: {0} - PrefWidth: {1} FontSize: {2}, MinFontSize: {3}, MaxFontSize: {4} BestFitFontSize: {5}",
                label.Object.Name, label.PreferredWidth, label.FontSize, label.BestFitMin, label.BestFitMax, ShownSize(label));
            logger.Debug(
                "{0} - Font: {1} Gen: (Min: {2}, Max: {3}) Scale: {4} GenWithScale: {5}",
                label.Object.Name, label.FontSize, label.BestFitMin, label.BestFitMax, Scale, FittingSize(label));
        }
    }

    /// <summary>The font size of the last layout, in canvas units; 0 before the first one.</summary>
    protected int ShownSize(Label label) => ToUnits(label.CachedLayout.ChosenSize);

    private int FittingSize(Label label)
    {
        var generator = new TextGenerator();
        generator.Generate(label.Text, label.Settings(label.Rect.Size) with { BestFit = true });
        return ToUnits(generator.ChosenSize);
    }

    private int ToUnits(float pixels) => (int)(pixels / Scale);
}
