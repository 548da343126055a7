using System.Xml;
using SkiaSharp;

namespace Engine;

/// <summary>The vectors of an SVG text. All but its size is read when it is first drawn or prepared.</summary>
internal sealed class VectorArt
{
    private const float LongestSide = 16384;

    private readonly Lazy<SKPicture?> picture;

    public VectorArt(string text)
    {
        (Width, Height) = SizeOf(text);
        picture = new Lazy<SKPicture?>(() => Read(text));
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Draws them into (0, 0) to (<see cref="Width"/>, <see cref="Height"/>). From any thread.</summary>
    public void Paint(SKCanvas canvas)
    {
        if (picture.Value is { } read)
            canvas.DrawPicture(read);
    }

    /// <summary>Reads them, unless that has been done, and answers whether they can be drawn.</summary>
    public bool Load() => picture.Value is not null;

    private SKPicture? Read(string text)
    {
        try
        {
            return SvgReader.Read(text, Width, Height);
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
        var size = SvgText.Numbers($"{reader.GetAttribute("width")} {reader.GetAttribute("height")}");
        return size is [>= 0.5f and <= LongestSide and var width, >= 0.5f and <= LongestSide and var height]
            ? ((int)MathF.Round(width), (int)MathF.Round(height))
            : throw new FormatException("The SVG picture has no usable width and height.");
    }
}
