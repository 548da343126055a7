using System.Globalization;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Engine;

/// <summary>The vectors of an SVG text. They are read when first drawn or prepared, because that takes some milliseconds.</summary>
internal sealed class VectorArt
{
    private readonly Lazy<SKSvg?> svg;

    public VectorArt(string text)
    {
        (Width, Height) = SizeOf(text);
        svg = new Lazy<SKSvg?>(() => Read(text));
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Draws them into (0, 0) to (<see cref="Width"/>, <see cref="Height"/>). From any thread.</summary>
    public void Paint(SKCanvas canvas)
    {
        if (svg.Value?.Picture is not { } picture || picture.CullRect is not { Width: > 0, Height: > 0 } area)
            return;
        canvas.Save();
        canvas.Scale(Width / area.Width, Height / area.Height);
        canvas.Translate(-area.Left, -area.Top);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    public void Load() => _ = svg.Value;

    private static SKSvg? Read(string text)
    {
        try
        {
            var svg = new SKSvg();
            svg.FromSvg(text);
            return svg;
        }
        catch (Exception failure)
        {
            Log.Failure(failure, "Reading an SVG picture");
            return null;
        }
    }

    private static (int Width, int Height) SizeOf(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit });
        reader.MoveToContent();
        var box = (reader.GetAttribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return (Length("width", 2), Length("height", 3));

        int Length(string name, int inBox)
        {
            var given = reader.GetAttribute(name) ?? box.ElementAtOrDefault(inBox) ?? "";
            return float.TryParse(given.Replace("px", ""), CultureInfo.InvariantCulture, out var length) && length is >= 0.5f and <= 16384
                ? (int)MathF.Round(length)
                : throw new FormatException($"The SVG picture has no usable {name}.");
        }
    }
}
