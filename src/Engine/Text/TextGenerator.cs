using System.Numerics;

namespace Engine;

/// <summary>
/// Lays texts out without drawing them and keeps the last result. Asking again for the same costs nothing.
/// All results are pixels: layout units times the settings' scale factor.
/// </summary>
public sealed class TextGenerator
{
    private readonly List<LineSpan> lines = [];
    private (ShapedText Text, TextSettings Settings, int Revision)? last;
    private (ShapedText Text, Font Font, FontStyle Style, int Revision)? shaped;
    private TextLayout? layout;

    /// <summary>
    /// The font size of the last layout; 0 before the first one. Divided by the scale factor and cut to a whole number,
    /// it is the size that best fit chose.
    /// </summary>
    public float ChosenSize { get; private set; }

    /// <summary>Whether the last text had room both ways, without dividing a word.</summary>
    public bool Fits { get; private set; }

    public int LineCount { get; private set; }

    /// <summary>The last text ready for drawing; none before the first layout.</summary>
    public TextLayout? Layout
    {
        get
        {
            if (layout is null && last is { } made)
                layout = new TextLayout(made.Text, lines, made.Settings, ChosenSize);
            return layout;
        }
    }

    /// <summary>Lays a text out; false when that is impossible because there is no font.</summary>
    public bool Generate(string text, in TextSettings settings)
    {
        if (settings.Font is not { } font)
        {
            Discard();
            return false;
        }
        if (last is { } before && before.Revision == font.Revision && before.Text.Text == text && before.Settings == settings)
            return true;
        Discard();
        var glyphs = Shape(text, font, settings.Style);
        ChosenSize = settings.BestFit && font.IsDynamic ? BestFit(glyphs, settings) : PixelSize(settings);
        Fits = HasRoom(glyphs, settings, ChosenSize, lines);
        if (settings.BalancesLines && lines.Count > 1 && Room(settings, ChosenSize) is { } room)
            Balance(glyphs, room);
        if (settings.VerticalOverflow == VerticalOverflow.Truncate)
            Truncate(glyphs, settings);
        LineCount = lines.Count;
        last = (glyphs, settings, font.Revision);
        return true;
    }

    /// <summary>The width of the text in lines that end only where the text says so. Best fit plays no part.</summary>
    public float PreferredWidth(string text, in TextSettings settings)
    {
        if (settings.Font is not { } font)
            return 0;
        return LineBreaker.Break(Shape(text, font, settings.Style).Clusters, null).Width * PixelSize(settings);
    }

    /// <summary>The height of the text, wrapped at the width of the extent if the settings say so. Best fit plays no part.</summary>
    public float PreferredHeight(string text, in TextSettings settings)
    {
        if (settings.Font is not { } font)
            return 0;
        var size = PixelSize(settings);
        var glyphs = Shape(text, font, settings.Style);
        return Height(glyphs, LineBreaker.Break(glyphs.Clusters, Room(settings, size)).LineCount, settings, size);
    }

    /// <summary>Forgets the last layout.</summary>
    public void Discard()
    {
        layout?.Dispose();
        layout = null;
        last = null;
        lines.Clear();
        ChosenSize = 0;
        LineCount = 0;
        Fits = false;
    }

    private static float PixelSize(in TextSettings settings) =>
        settings.Font!.IsDynamic && settings.Size > 0 ? settings.Size * settings.ScaleFactor : settings.Font.Size;

    /// <summary>The width of a line as a share of the font size. A rectangle that has no width yet doesn't break lines.</summary>
    private static float? Room(in TextSettings settings, float size) =>
        settings.HorizontalOverflow == HorizontalOverflow.Wrap && settings.Extent.X > 0
            ? settings.Extent.X * settings.ScaleFactor / size
            : null;

    private static float Height(ShapedText text, int lineCount, in TextSettings settings, float size) =>
        (settings.Font!.Ascent + settings.Font.Descent + (lineCount - 1) * text.LineStep * settings.LineSpacing) * size;

    private static bool HasRoom(ShapedText text, in TextSettings settings, float size, List<LineSpan>? lines = null)
    {
        var broken = LineBreaker.Break(text.Clusters, Room(settings, size), lines);
        var room = settings.Extent * settings.ScaleFactor + new Vector2(LineBreaker.Tolerance * size);
        return !broken.IsWordDivided && broken.Width * size <= room.X && Height(text, broken.LineCount, settings, size) <= room.Y;
    }

    /// <summary>A larger size never needs less room, so halving the limits finds the largest one that fits.</summary>
    private static float BestFit(ShapedText text, in TextSettings settings)
    {
        var fitting = Math.Max(1, Math.Min(settings.BestFitMin, settings.BestFitMax));
        var tooLarge = Math.Max(fitting, settings.BestFitMax) + 1;
        while (tooLarge - fitting > 1)
        {
            // The largest size is the likeliest: most texts have room.
            var trial = tooLarge > settings.BestFitMax ? settings.BestFitMax : (fitting + tooLarge) / 2;
            if (HasRoom(text, settings, trial * settings.ScaleFactor))
                fitting = trial;
            else
                tooLarge = trial;
        }
        // Rounded up, so that dividing by the scale factor and cutting the fraction gives the whole size back.
        var exact = fitting * (double)settings.ScaleFactor;
        var chosen = (float)exact;
        return chosen < exact ? MathF.BitIncrement(chosen) : chosen;
    }

    /// <summary>
    /// Breaks the text anew at about the smallest width that needs no further line. A wider one that ends lines with their
    /// sentences is better still, unless it leaves a crumb for the last line.
    /// </summary>
    private void Balance(ShapedText text, float room)
    {
        var (tooNarrow, even) = (room / 2, room);
        for (var step = 0; step < 7; step++)
        {
            var trial = (tooNarrow + even) / 2;
            var broken = LineBreaker.Break(text.Clusters, trial);
            if (broken.LineCount > lines.Count || broken.IsWordDivided)
                tooNarrow = trial;
            else
                even = trial;
        }

        const int widths = 16;
        var (chosen, mostEnds) = (even, 0);
        for (var step = 0; step <= widths; step++)
        {
            var trial = even + (room - even) * step / widths;
            lines.Clear();
            var widest = LineBreaker.Break(text.Clusters, trial, lines).Width;
            var ends = lines[^1].Width < widest / 3 ? 0 : lines.SkipLast(1).Count(line => EndsSentence(text, line));
            if (ends > mostEnds)
                (chosen, mostEnds) = (trial, ends);
        }
        lines.Clear();
        LineBreaker.Break(text.Clusters, chosen, lines);
    }

    private static bool EndsSentence(ShapedText text, LineSpan line) =>
        line.End > line.Start && text.Text[text.Clusters[line.End - 1].Start] is '.' or '!' or '?' or '。' or '！' or '？';

    private void Truncate(ShapedText text, in TextSettings settings)
    {
        var room = settings.Extent.Y * settings.ScaleFactor + LineBreaker.Tolerance * ChosenSize;
        while (lines.Count > 1 && Height(text, lines.Count, settings, ChosenSize) > room)
            lines.RemoveAt(lines.Count - 1);
    }

    private ShapedText Shape(string text, Font font, FontStyle style)
    {
        if (shaped is { } before && before.Font == font && before.Style == style && before.Revision == font.Revision
            && before.Text.Text == text)
            return before.Text;
        var made = new ShapedText(text, font, style);
        shaped = (made, font, style, font.Revision);
        return made;
    }
}
