using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>How shapes are painted; handed down from element to element.</summary>
internal readonly record struct SvgStyle(
    string Fill, float FillOpacity, string Stroke, float StrokeOpacity, float StrokeWidth, SKStrokeCap Cap, SKStrokeJoin Join)
{
    public static readonly SvgStyle Initial = new("#000", 1, "none", 1, 1, SKStrokeCap.Butt, SKStrokeJoin.Miter);

    public SvgStyle With(XElement element) => new(
        element.Attribute("fill")?.Value ?? Fill,
        SvgText.Number(element, "fill-opacity", FillOpacity),
        element.Attribute("stroke")?.Value ?? Stroke,
        SvgText.Number(element, "stroke-opacity", StrokeOpacity),
        SvgText.Number(element, "stroke-width", StrokeWidth),
        element.Attribute("stroke-linecap")?.Value switch
        {
            null => Cap,
            "round" => SKStrokeCap.Round,
            "square" => SKStrokeCap.Square,
            _ => SKStrokeCap.Butt,
        },
        element.Attribute("stroke-linejoin")?.Value switch
        {
            null => Join,
            "round" => SKStrokeJoin.Round,
            "bevel" => SKStrokeJoin.Bevel,
            _ => SKStrokeJoin.Miter,
        });
}
