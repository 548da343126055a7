namespace QuilloTarrow.Utils;

/// <summary>Lets its labels fit themselves and then gives all the size of the smallest.</summary>
public class BestFitLabelAdjuster : LabelAdjuster
{
    public int minTextSize = 5;
    public int maxTextSize = 55;

    /// <summary>Still to be done.</summary>
    public bool resizeFonts = true;

    protected override void OnStart()
    {
        debugLogIsEnabled = false;
        SetBestFitFontSize(labelList);
    }

    protected override void OnFrame() => AdjustLabelsFontSizeForAutoBestFit();

    public void SetBestFitFontSize(List<Label> labels)
    {
        foreach (var label in labels)
            (label.BestFit, label.BestFitMin, label.BestFitMax) = (true, minTextSize, maxTextSize);
    }

    public virtual void AdjustLabelsFontSizeForAutoBestFit()
    {
        if (!resizeFonts || !BestFitIsDone(labelList))
            return;
        SetMaxBestFontSize(labelList, GetMinBestFontSize(labelList));
        resizeFonts = false;
    }

    /// <summary>At least one label has been laid out.</summary>
    public bool BestFitIsDone(List<Label> labels) => labels.Exists(label => ShownSize(label) > 0);

    /// <summary>Labels that have not been laid out yet don't count.</summary>
    public int GetMinBestFontSize(List<Label> labels) => labels.Select(ShownSize).Where(size => size > 0).Min();

    public void SetMaxBestFontSize(List<Label> labels, int fontSize) => labels.ForEach(label => label.BestFitMax = fontSize);
}
