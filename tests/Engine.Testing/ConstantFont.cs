using SkiaSharp;

namespace Engine.Testing;

/// <summary>
/// A font in which every character is as wide as every other: half the font size unless said otherwise, in lines as high as
/// the font size. Texts can be counted instead of measured. It draws nothing.
/// </summary>
public static class ConstantFont
{
    public static Font Make(float advance = 0.5f, float lineHeight = 1, int size = 20, bool isDynamic = true) =>
        new("Constant", size, [new ConstantFace(advance, lineHeight)], isDynamic: isDynamic);

    private sealed class ConstantFace(float advance, float lineHeight) : FontFace
    {
        public override float Ascent => lineHeight * 0.75f;

        public override float Descent => lineHeight * 0.25f;

        protected override SKTypeface Typeface => SKTypeface.Empty;

        public override bool Has(int codePoint) => true;

        public override float Advance(int codePoint) => codePoint == 0x200B ? 0 : advance;

        protected override void Shape(string text, int start, int length, List<Glyph> glyphs)
        {
            for (var i = start; i < start + length; i++)
                glyphs.Add(new Glyph(0, i, Advance(text[i])));
        }
    }
}
