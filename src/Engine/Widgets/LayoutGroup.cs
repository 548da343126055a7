using System.Numerics;

namespace Engine;

/// <summary>How long the children of a layout group are, along the group.</summary>
public enum ChildLength
{
    /// <summary>As their rectangles say.</summary>
    Own,

    /// <summary>As their content asks.</summary>
    Preferred,

    /// <summary>All alike, filling the group.</summary>
    Shared,
}

/// <summary>Space inside the edges of a group.</summary>
public readonly record struct Margins(float Left, float Right, float Top, float Bottom)
{
    public Margins(float all) : this(all, all, all, all) { }
}

/// <summary>Sets its active children side by side, in the layout step of every frame.</summary>
public abstract class LayoutGroup : Component
{
    private static readonly PerRun<List<LayoutGroup>> live = new(() => []);

    /// <summary>Groups that stand in each other settle in two or three rounds; no more are needed.</summary>
    private const int MostRounds = 4;

    private readonly bool isRow;
    private bool hasChanged;

    private protected LayoutGroup(bool isRow) => this.isRow = isRow;

    public float Spacing { get; set; }

    public Margins Padding { get; set; }

    public ChildLength Lengths { get; set; }

    /// <summary>Children take the whole width of a column, or the whole height of a row.</summary>
    public bool StretchAcross { get; set; }

    /// <summary>Where the children stand in spare space, as shares: (0, 0) is the lower left, (0.5, 0.5) the centre.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f);

    /// <summary>The group itself becomes as long as its children need: for the content of a list.</summary>
    public bool GrowsWithChildren { get; set; }

    /// <summary>Lays its children out now.</summary>
    public void Arrange()
    {
        var rect = Object.Rect!;
        float taken = 0;
        var count = 0;
        // By index, here and below: the walker of a read-only list would be garbage in every frame.
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var child = Object.Children[i];
            if (child is not { ActiveSelf: true, Rect: { } area })
                continue;
            HoldAtCorner(area);
            taken += Lengths == ChildLength.Preferred ? Along(Preferred(child)) : Along(area.Size);
            count++;
        }
        var gaps = Spacing * Math.Max(0, count - 1);
        var padding = isRow ? Padding.Left + Padding.Right : Padding.Top + Padding.Bottom;
        if (GrowsWithChildren && Lengths != ChildLength.Shared)
            SetLength(rect, taken + gaps + padding);
        var room = Along(rect.Size) - padding - gaps;
        var shared = count == 0 ? 0 : room / count;
        var spare = Lengths == ChildLength.Shared ? 0 : room - taken;
        // A row runs from the left, a column from the top.
        var place = isRow ? Padding.Left + spare * Alignment.X : Padding.Top + spare * (1 - Alignment.Y);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var child = Object.Children[i];
            if (child is not { ActiveSelf: true, Rect: { } area })
                continue;
            var length = Lengths switch
            {
                ChildLength.Shared => shared,
                ChildLength.Preferred => Along(Preferred(child)),
                _ => Along(area.Size),
            };
            Put(area, rect.Size, place, length);
            place += length + Spacing;
        }
    }

    internal static void ArrangeAll()
    {
        var isSettled = false;
        for (var round = 0; round < MostRounds && !isSettled; round++)
        {
            isSettled = true;
            foreach (var group in live.Value!)
            {
                group.hasChanged = false;
                group.Arrange();
                isSettled &= !group.hasChanged;
            }
        }
    }

    internal override void Attached() => Object.MakeRect();

    protected internal override void OnEnabled() => live.Value!.Add(this);

    protected internal override void OnDisabled() => live.Value!.Remove(this);

    /// <summary>From now on its size is its own and doesn't change with the group's.</summary>
    private static void HoldAtCorner(RectArea area)
    {
        if (area.AnchorMin == Vector2.Zero && area.AnchorMax == Vector2.Zero)
            return;
        var size = area.Size;
        area.AnchorMin = area.AnchorMax = Vector2.Zero;
        area.SizeDelta = size;
    }

    private static Vector2 Preferred(SceneObject child) => child.Get<Widget>()?.PreferredSize ?? child.Rect!.Size;

    private float Along(Vector2 size) => isRow ? size.X : size.Y;

    private void SetLength(RectArea rect, float length)
    {
        if (Along(rect.Size) == length)
            return;
        rect.Size = isRow ? rect.Size with { X = length } : rect.Size with { Y = length };
        hasChanged = true;
    }

    private void Put(RectArea area, Vector2 group, float place, float length)
    {
        Vector2 size, min;
        if (isRow)
        {
            var room = group.Y - Padding.Top - Padding.Bottom;
            size = new Vector2(length, StretchAcross ? room : area.Size.Y);
            min = new Vector2(place, Padding.Bottom + (room - size.Y) * Alignment.Y);
        }
        else
        {
            var room = group.X - Padding.Left - Padding.Right;
            size = new Vector2(StretchAcross ? room : area.Size.X, length);
            min = new Vector2(Padding.Left + (room - size.X) * Alignment.X, group.Y - place - length);
        }
        hasChanged |= area.SizeDelta != size;
        area.SizeDelta = size;
        area.AnchoredPosition = min + size * area.Pivot;
    }
}

/// <summary>Children from left to right.</summary>
public sealed class RowLayout() : LayoutGroup(isRow: true);

/// <summary>Children from top to bottom.</summary>
public sealed class ColumnLayout() : LayoutGroup(isRow: false);
