using System.Numerics;

namespace Engine;

public enum HorizontalOverflow
{
    /// <summary>Lines are broken where the room ends.</summary>
    Wrap,

    /// <summary>Lines are broken only where the text says so.</summary>
    Overflow,
}

public enum VerticalOverflow
{
    /// <summary>Lines without room are left out.</summary>
    Truncate,

    Overflow,
}

/// <summary>How a text is laid out.</summary>
public readonly record struct TextSettings()
{
    /// <summary>Without one nothing can be laid out.</summary>
    public Font? Font { get; init; }

    /// <summary>The font size in layout units. 0 is the font's own size in pixels, whatever the scale factor.</summary>
    public int Size { get; init; }

    public FontStyle Style { get; init; }

    /// <summary>Pixels for a layout unit. All results are pixels.</summary>
    public float ScaleFactor { get; init; } = 1;

    /// <summary>
    /// Takes the largest whole size within the limits at which the text fits its room both ways, the smallest when none does.
    /// Fonts of one fixed size have no choice.
    /// </summary>
    public bool BestFit { get; init; }

    public int BestFitMin { get; init; } = 10;

    public int BestFitMax { get; init; } = 40;

    public HorizontalOverflow HorizontalOverflow { get; init; }

    public VerticalOverflow VerticalOverflow { get; init; } = VerticalOverflow.Overflow;

    /// <summary>Where the text stands in spare room, as shares: (0, 0) is the lower left, (0.5, 0.5) the centre.</summary>
    public Vector2 Alignment { get; init; } = new(0.5f);

    /// <summary>From line to line, as a share of the font's line height.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>Makes lines about equally long instead of filling the first ones, so that no word is left alone on the last one.</summary>
    public bool BalancesLines { get; init; }

    /// <summary>The room for the text, in layout units.</summary>
    public Vector2 Extent { get; init; }
}
