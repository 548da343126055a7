namespace Engine;

/// <summary>The live canvases that have a place of their own in the order of drawing, lowest first.</summary>
internal sealed class CanvasList
{
    private readonly List<Canvas> all = [];
    private readonly List<Canvas> live = [];
    private readonly List<Canvas> ordered = [];

    /// <summary>From now on it is kept right, also while it is inactive.</summary>
    public void Watch(Canvas canvas)
    {
        all.Add(canvas);
        Fit();
    }

    public void Add(Canvas canvas) => live.Add(canvas);

    public void Remove(Canvas canvas) => live.Remove(canvas);

    public void Fit()
    {
        all.RemoveAll(static canvas => canvas.IsGone);
        foreach (var canvas in all)
            canvas.Fit();
    }

    /// <summary>A canvas inside another one is among them only when it has a sorting layer; otherwise it is drawn with its tree.</summary>
    /// <param name="ofOverlay">Those of the layer above the scenes instead of theirs.</param>
    public IReadOnlyList<Canvas> Ordered(bool ofOverlay = false)
    {
        ordered.Clear();
        foreach (var canvas in live)
        {
            if (World.Current.Overlay.Holds(canvas) != ofOverlay || canvas.SortingLayer is null && !canvas.IsOutermost)
                continue;
            var place = ordered.Count;
            while (place > 0 && IsBelow(canvas, ordered[place - 1]))
                place--;
            ordered.Insert(place, canvas);
        }
        return ordered;
    }

    private static bool IsBelow(Canvas canvas, Canvas other)
    {
        var (layer, otherLayer) = (canvas.SortingLayer ?? int.MaxValue, other.SortingLayer ?? int.MaxValue);
        if (layer != otherLayer)
            return layer < otherLayer;
        return canvas.SortingOrder != other.SortingOrder
            ? canvas.SortingOrder < other.SortingOrder
            : canvas.Distance > other.Distance;
    }
}
