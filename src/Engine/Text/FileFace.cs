using System.Numerics;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>A face from a font file, which is opened when the first text needs it.</summary>
internal sealed class FileFace(string path) : FontFace
{
    // The game's languages have no letter forms of their own in these fonts, and the machine's language must not choose any.
    private static readonly Language language = new("en");

    private readonly Lazy<Shaper> shaper = new(() => new Shaper(path));
    private readonly Lazy<SKTypeface> typeface = new(() =>
        SKTypeface.FromFile(path) ?? throw new InvalidDataException($"{path} is no font."));

    private sealed class Shaper
    {
        public readonly HarfBuzzSharp.Font Font;
        public readonly float Unit;
        public readonly FontExtents Extents;

        public Shaper(string path)
        {
            // HarfBuzz itself finds no file on Windows whose folder has letters that the system's old code page lacks.
            var content = SKData.Create(path) ?? throw new FileNotFoundException("A font is missing.", path);
            using var blob = new Blob(content.Data, (int)content.Size, MemoryMode.ReadOnly, content.Dispose);
            using var face = new Face(blob, 0);
            Font = new HarfBuzzSharp.Font(face);
            Font.SetFunctionsOpenType();
            Font.SetScale(face.UnitsPerEm, face.UnitsPerEm);
            Font.TryGetHorizontalFontExtents(out Extents);
            Unit = 1f / face.UnitsPerEm;
        }
    }

    public override float Ascent => shaper.Value.Extents.Ascender * shaper.Value.Unit;

    public override float Descent => -shaper.Value.Extents.Descender * shaper.Value.Unit;

    protected internal override SKTypeface Typeface => typeface.Value;

    public override bool Has(int codePoint) => shaper.Value.Font.TryGetNominalGlyph(codePoint, out _);

    public override float Advance(int codePoint) =>
        shaper.Value.Font.TryGetNominalGlyph(codePoint, out var glyph)
            ? shaper.Value.Font.GetHorizontalGlyphAdvance(glyph) * shaper.Value.Unit
            : 0;

    protected internal override void Shape(string text, int start, int length, List<Glyph> glyphs)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text, start, length);
        buffer.GuessSegmentProperties();
        buffer.Direction = Direction.LeftToRight;
        buffer.Language = language;
        shaper.Value.Font.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var unit = shaper.Value.Unit;
        for (var i = 0; i < infos.Length; i++)
        {
            var place = places[i];
            glyphs.Add(new Glyph((ushort)infos[i].Codepoint, (int)infos[i].Cluster, place.XAdvance * unit,
                new Vector2(place.XOffset, place.YOffset) * unit));
        }
    }
}
