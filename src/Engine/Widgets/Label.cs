using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Shows a text. It lets the pointer through unless it is made a touch target.</summary>
public sealed class Label : Widget
{
    private static readonly PerRun<List<Label>> live = new(() => []);
    private static readonly SKPaint paint = new() { IsAntialias = true };

    private string text = "";

    public Label() => IsTouchTarget = false;

    [System.Diagnostics.CodeAnalysis.AllowNull]
    public string Text { get => text; set => text = value ?? ""; }

    public Font? Font { get; set; } = World.Current.Fonts.Default;

    /// <summary>In canvas units.</summary>
    public int FontSize { get; set; } = 36;

    public FontStyle Style { get; set; }

    /// <summary>Where the text stands in spare room, as shares: (0, 0) is the lower left, (0.5, 0.5) the centre.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f);

    public HorizontalOverflow HorizontalOverflow { get; set; }

    public VerticalOverflow VerticalOverflow { get; set; } = VerticalOverflow.Overflow;

    /// <summary>From line to line, as a share of the font's line height.</summary>
    public float LineSpacing { get; set; } = 1;

    /// <summary>Makes lines about equally long, so that no word is left alone on the last one.</summary>
    public bool BalancesLines { get; set; }

    /// <summary>
    /// Takes, in place of <see cref="FontSize"/>, the largest whole size within the limits at which the text fits both ways,
    /// the smallest when none does.
    /// </summary>
    public bool BestFit { get; set; }

    public int BestFitMin { get; set; } = 10;

    public int BestFitMax { get; set; } = 40;

    /// <summary>
    /// The text as laid out last, in logical pixels. Code may lay out something else with it: the label puts itself right
    /// before it is drawn.
    /// </summary>
    public TextGenerator CachedLayout { get; } = new();

    /// <summary>In lines that end only where the text says so.</summary>
    public float PreferredWidth => CachedLayout.PreferredWidth(Text, Settings(Vector2.Zero)) / PixelsPerUnit;

    /// <summary>As wide as the rectangle is, when it wraps.</summary>
    public float PreferredHeight => CachedLayout.PreferredHeight(Text, Settings(Rect.Size)) / PixelsPerUnit;

    public override Vector2 PreferredSize => new(PreferredWidth, PreferredHeight);

    /// <summary>A fixed font is laid out at its own size and drawn larger or smaller.</summary>
    private float PixelsPerUnit =>
        Font is { IsDynamic: false } ? (float)Font.Size / Math.Max(1, FontSize) : Object.GetAbove<Canvas>()?.ScaleFactor ?? 1;

    /// <summary>How this label lays out a text in a room of that size, in canvas units.</summary>
    public TextSettings Settings(Vector2 extent) => new()
    {
        Font = Font,
        Size = FontSize,
        Style = Style,
        ScaleFactor = PixelsPerUnit,
        BestFit = BestFit,
        BestFitMin = BestFitMin,
        BestFitMax = BestFitMax,
        HorizontalOverflow = HorizontalOverflow,
        VerticalOverflow = VerticalOverflow,
        Alignment = Alignment,
        LineSpacing = LineSpacing,
        BalancesLines = BalancesLines,
        Extent = extent,
    };

    internal static void LayOutAll()
    {
        foreach (var label in live.Value!)
            label.CachedLayout.Generate(label.Text, label.Settings(label.Rect.Size));
    }

    protected internal override void OnEnabled() => live.Value!.Add(this);

    protected internal override void OnDisabled() => live.Value!.Remove(this);

    protected internal override void Paint(SKCanvas canvas, Vector2 size, Color tint)
    {
        var settings = Settings(size);
        if (text.Length == 0 || !CachedLayout.Generate(text, settings))
            return;
        paint.Color = tint.ToSkia();
        canvas.Save();
        canvas.Scale(1 / settings.ScaleFactor);
        CachedLayout.Layout!.Draw(canvas, paint);
        canvas.Restore();
    }
}
