using SkiaSharp;

namespace Engine;

/// <summary>One typeface in one weight. All its measures are shares of the font size, so they hold at every size.</summary>
public abstract class FontFace
{
    /// <summary>How far a line reaches above its baseline.</summary>
    public abstract float Ascent { get; }

    /// <summary>How far a line reaches below its baseline.</summary>
    public abstract float Descent { get; }

    /// <summary>What its glyphs are drawn from.</summary>
    protected internal abstract SKTypeface Typeface { get; }

    public abstract bool Has(int codePoint);

    public abstract float Advance(int codePoint);

    /// <summary>Adds the glyphs of a part of a text, from left to right.</summary>
    /// <param name="text">The whole text: letters can take their form from their neighbours.</param>
    protected internal abstract void Shape(string text, int start, int length, List<Glyph> glyphs);
}
