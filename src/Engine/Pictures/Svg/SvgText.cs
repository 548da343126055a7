using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>The values that SVG writes as text.</summary>
internal static class SvgText
{
    public static float Number(XElement element, string name, float otherwise = 0) =>
        element.Attribute(name) is { } given ? Number(given.Value) : otherwise;

    public static SKPoint Point(XElement element, string x, string y) => new(Number(element, x), Number(element, y));

    public static float[] Numbers(string text) =>
        Array.ConvertAll(text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries), static number => Number(number));

    public static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);

    public static SKColor Colour(string text) =>
        SKColor.TryParse(text, out var colour) ? colour : throw new FormatException($"SVG: {text} is no colour.");

    /// <summary>As in "translate(3 4) rotate(30)".</summary>
    public static SKMatrix Transform(string? text)
    {
        var all = SKMatrix.Identity;
        foreach (var step in (text ?? "").Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = step.IndexOf('(');
            all = all.PreConcat((step[..Math.Max(0, open)], Numbers(step[(open + 1)..])) switch
            {
                ("translate", [var x, var y]) => SKMatrix.CreateTranslation(x, y),
                ("translate", [var x]) => SKMatrix.CreateTranslation(x, 0),
                ("scale", [var x, var y]) => SKMatrix.CreateScale(x, y),
                ("scale", [var both]) => SKMatrix.CreateScale(both, both),
                ("rotate", [var degrees]) => SKMatrix.CreateRotationDegrees(degrees),
                ("rotate", [var degrees, var x, var y]) => SKMatrix.CreateRotationDegrees(degrees, x, y),
                _ => throw new FormatException($"SVG: {step}) is no known transform."),
            });
        }
        return all;
    }

    /// <summary>The outline of a shape's element.</summary>
    public static SKPath Shape(XElement element)
    {
        if (element.Name.LocalName == "path")
            return SvgPath.Read(element.Attribute("d")!.Value) ?? throw new FormatException("SVG: a path can't be read.");
        using var path = new SKPathBuilder();
        var centre = Point(element, "cx", "cy");
        switch (element.Name.LocalName)
        {
            case "circle":
                path.AddCircle(centre.X, centre.Y, Number(element, "r"));
                break;
            case "ellipse":
                var (across, down) = (Number(element, "rx"), Number(element, "ry"));
                path.AddOval(new SKRect(centre.X - across, centre.Y - down, centre.X + across, centre.Y + down));
                break;
            case "rect":
                var radius = Number(element, "rx", Number(element, "ry"));
                var area = SKRect.Create(Number(element, "x"), Number(element, "y"), Number(element, "width"), Number(element, "height"));
                path.AddRoundRect(new SKRoundRect(area, radius, Number(element, "ry", radius)));
                break;
            case var other:
                throw new FormatException($"SVG: <{other}> is not known.");
        }
        return path.Detach();
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
