using System.Runtime.InteropServices;

namespace Engine;

internal enum ClusterKind : byte { Ink, Space, LineFeed }

/// <summary>A letter with its marks, or several letters drawn as one: what no line break divides.</summary>
/// <param name="Start">Its first character.</param>
/// <param name="Width">As a share of the font size.</param>
internal readonly record struct Cluster(
    int Start, int FirstGlyph, int GlyphCount, FontFace Face, float Width, ClusterKind Kind, bool MayBreakBefore);

/// <summary>
/// A text turned into glyphs. Nothing in it depends on the font size, so that trying sizes and widths needs no new shaping.
/// </summary>
internal sealed class ShapedText
{
    private readonly List<Glyph> glyphs = [];
    private readonly List<Cluster> clusters = [];

    public ShapedText(string text, Font font, FontStyle style)
    {
        Text = text;
        LineStep = font.Ascent + font.Descent;
        var faces = FaceChoice.Of(text, font.Faces(style));
        for (var start = 0; start < text.Length;)
        {
            if (text[start] == '\n')
            {
                clusters.Add(new Cluster(start++, glyphs.Count, 0, faces[0], 0, ClusterKind.LineFeed, false));
                continue;
            }
            var end = start + 1;
            while (end < text.Length && text[end] != '\n' && faces[end] == faces[start])
                end++;
            Add(start, end, faces[start]);
            start = end;
        }
    }

    public string Text { get; }

    /// <summary>
    /// From line to line, as a share of the font size. The marks above and below Thai letters need more room
    /// than the font's own line height gives.
    /// </summary>
    public float LineStep { get; private set; }

    public ReadOnlySpan<Glyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);

    public ReadOnlySpan<Cluster> Clusters => CollectionsMarshal.AsSpan(clusters);

    private void Add(int start, int end, FontFace face)
    {
        LineStep = Math.Max(LineStep, face.Ascent + face.Descent);
        var next = glyphs.Count;
        face.Shape(Text, start, end - start, glyphs);
        while (next < glyphs.Count)
        {
            var first = next;
            var source = glyphs[first].Source;
            float width = 0;
            for (; next < glyphs.Count && glyphs[next].Source == source; next++)
                width += glyphs[next].Advance;
            var c = Text[source];
            var kind = BreakRules.IsSpace(c) ? ClusterKind.Space : ClusterKind.Ink;
            clusters.Add(char.IsControl(c)
                ? new Cluster(source, first, 0, face, c == '\t' ? 1 : 0, kind, false)
                : new Cluster(source, first, next - first, face, width, kind, BreakRules.MayBreakBefore(Text, source)));
        }
    }
}
