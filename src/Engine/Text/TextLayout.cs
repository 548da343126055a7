using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A line of a layout, in pixels from the upper left of its room.</summary>
/// <param name="Start">Its first character.</param>
/// <param name="End">The character after its last one; spaces at its end don't count.</param>
/// <param name="Position">Where its baseline begins.</param>
public readonly record struct TextLine(int Start, int End, Vector2 Position, float Width);

/// <summary>A text with a place for every glyph.</summary>
public sealed class TextLayout : IDisposable
{
    private readonly ShapedText text;
    private readonly LineSpan[] spans;
    private readonly TextLine[] lines;
    private SKTextBlob? blob;
    private bool isBuilt;

    internal TextLayout(ShapedText text, List<LineSpan> spans, in TextSettings settings, float size)
    {
        this.text = text;
        this.spans = [.. spans];
        Size = size;
        var font = settings.Font!;
        var room = settings.Extent * settings.ScaleFactor;
        var lineHeight = (font.Ascent + font.Descent) * size;
        var step = text.LineStep * size * settings.LineSpacing;
        var top = (room.Y - lineHeight - step * (spans.Count - 1)) * (1 - settings.Alignment.Y);
        lines = new TextLine[spans.Count];
        for (var i = 0; i < lines.Length; i++)
        {
            var width = spans[i].Width * size;
            var position = new Vector2((room.X - width) * settings.Alignment.X, top + font.Ascent * size + step * i);
            lines[i] = new TextLine(StartOf(spans[i].Start), StartOf(spans[i].End), position, width);
        }
    }

    /// <summary>The font size.</summary>
    public float Size { get; }

    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>How far right the caret stands before a character of the first line, from the left of the room.</summary>
    public float CaretAt(int character)
    {
        var pen = lines[0].Position.X;
        foreach (var cluster in text.Clusters[spans[0].Start..])
        {
            if (cluster.Start >= character || cluster.Kind == ClusterKind.LineFeed)
                break;
            pen += cluster.Width * Size;
        }
        return pen;
    }

    /// <summary>The character of the first line that a caret set there stands before.</summary>
    public int CharacterAt(float x)
    {
        var pen = lines[0].Position.X;
        foreach (var cluster in text.Clusters[spans[0].Start..])
        {
            if (pen + cluster.Width * Size / 2 >= x || cluster.Kind == ClusterKind.LineFeed)
                return cluster.Start;
            pen += cluster.Width * Size;
        }
        return text.Text.Length;
    }

    public void Draw(SKCanvas canvas, SKPaint paint, Vector2 offset = default)
    {
        if (!isBuilt)
        {
            blob = Build();
            isBuilt = true;
        }
        if (blob is not null)
            canvas.DrawText(blob, offset.X, offset.Y, paint);
    }

    public void Dispose()
    {
        blob?.Dispose();
        blob = null;
        isBuilt = false;
    }

    private int StartOf(int cluster) => cluster < text.Clusters.Length ? text.Clusters[cluster].Start : text.Text.Length;

    private SKTextBlob? Build()
    {
        using var builder = new SKTextBlobBuilder();
        var ids = new List<ushort>();
        var places = new List<SKPoint>();
        for (var i = 0; i < lines.Length; i++)
        {
            var pen = lines[i].Position;
            FontFace? face = null;
            foreach (var cluster in text.Clusters[spans[i].Start..spans[i].End])
            {
                if (face != cluster.Face)
                {
                    AddRun(builder, face, ids, places);
                    face = cluster.Face;
                }
                var start = pen.X;
                foreach (var glyph in text.Glyphs.Slice(cluster.FirstGlyph, cluster.GlyphCount))
                {
                    ids.Add(glyph.Id);
                    places.Add(new SKPoint(pen.X + glyph.Offset.X * Size, pen.Y - glyph.Offset.Y * Size));
                    pen.X += glyph.Advance * Size;
                }
                pen.X = start + cluster.Width * Size;
            }
            AddRun(builder, face, ids, places);
        }
        return builder.Build();
    }

    private void AddRun(SKTextBlobBuilder builder, FontFace? face, List<ushort> ids, List<SKPoint> places)
    {
        if (face is not null && ids.Count > 0)
        {
            // Unhinted and between pixels: glyphs stand where they were measured, at every size of the window.
            using var font = new SKFont(face.Typeface, Size)
            {
                Subpixel = true,
                LinearMetrics = true,
                Hinting = SKFontHinting.None,
                Edging = SKFontEdging.Antialias,
            };
            builder.AddPositionedRun([.. ids], font, [.. places]);
        }
        ids.Clear();
        places.Clear();
    }
}
