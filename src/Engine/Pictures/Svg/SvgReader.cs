using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Reads the part of SVG that the game's art is written in: shapes, groups, gradients, patterns, clips and masks, all in user units.
/// Anything else is refused, so that no picture is shown in part. A reader for all of SVG costs half a second when the game starts.
/// </summary>
internal sealed class SvgReader
{
    /// <summary>A short text can ask for any number of shapes, by masks and patterns that refer to others.</summary>
    private const int MostElements = 20_000;

    /// <summary>Groups lie in groups, and what refers to itself has no end.</summary>
    private const int Deepest = 100;

    private readonly Dictionary<string, XElement> named;
    private readonly SKCanvas canvas;
    private readonly Effort effort;

    /// <param name="named">The whole picture's elements that others refer to.</param>
    private SvgReader(Dictionary<string, XElement> named, SKCanvas canvas, Effort effort) => (this.named, this.canvas, this.effort) = (named, canvas, effort);

    /// <summary>What a picture has taken so far, counted together by all who read parts of it.</summary>
    private sealed class Effort
    {
        public int Elements { get; set; }

        public int Depth { get; set; }
    }

    /// <summary>The vectors, from (0, 0) to the given size.</summary>
    public static SKPicture Read(string text, int width, int height)
    {
        using var xml = XmlReader.Create(new StringReader(text), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit });
        var root = XDocument.Load(xml).Root!;
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, width, height));
        var box = SvgText.Numbers(root.Attribute("viewBox")?.Value ?? "");
        if (box is [var left, var top, > 0 and var across, > 0 and var down])
        {
            canvas.Scale(width / across, height / down);
            canvas.Translate(-left, -top);
        }
        Dictionary<string, XElement> named = [];
        foreach (var element in root.Descendants())
        {
            if (element.Attribute("id") is { } id)
                named[id.Value] = element;
        }
        new SvgReader(named, canvas, new Effort()).DrawChildren(root, SvgStyle.Initial.With(root));
        return recorder.EndRecording();
    }

    private void DrawChildren(XElement parent, in SvgStyle style)
    {
        foreach (var child in parent.Elements())
            Draw(child, style);
    }

    private void Draw(XElement element, in SvgStyle inherited)
    {
        if (element.Name.LocalName is "defs" or "title" or "desc" or "linearGradient" or "radialGradient" or "clipPath" or "mask" or "pattern")
            return;
        if (++effort.Elements > MostElements || ++effort.Depth > Deepest)
            throw new FormatException("SVG: there is too much to draw.");
        var style = inherited.With(element);
        var start = canvas.Save();
        canvas.Concat(SvgText.Transform(element.Attribute("transform")?.Value));
        if (Referred(element, "clip-path") is { } clip)
        {
            using var outline = ClipOf(clip);
            canvas.ClipPath(outline, antialias: true);
        }
        var mask = Referred(element, "mask");
        var opacity = SvgText.Number(element, "opacity", 1);
        if (mask is null && element.Name.LocalName != "g" && (style.Fill == "none" || style.Stroke == "none"))
        {
            // A single coat needs no layer to be faded.
            style = style with { FillOpacity = style.FillOpacity * opacity, StrokeOpacity = style.StrokeOpacity * opacity };
        }
        else if (opacity < 1 || mask is not null)
        {
            using var fade = new SKPaint { Color = SKColors.White.WithAlpha(SvgText.Byte(opacity)) };
            canvas.SaveLayer(fade);
        }
        if (element.Name.LocalName is "g")
        {
            DrawChildren(element, style);
        }
        else
        {
            using var shape = SvgText.Shape(element);
            Paint(shape, style.Fill, style.FillOpacity, style, isStroke: false);
            if (style.StrokeWidth > 0)
                Paint(shape, style.Stroke, style.StrokeOpacity, style, isStroke: true);
        }
        if (mask is not null)
            Cut(mask);
        canvas.RestoreToCount(start);
        effort.Depth--;
    }

    private void Paint(SKPath shape, string source, float opacity, in SvgStyle style, bool isStroke)
    {
        if (source == "none")
            return;
        using var paint = new SKPaint
        {
            IsAntialias = true,
            IsStroke = isStroke,
            StrokeWidth = style.StrokeWidth,
            StrokeCap = style.Cap,
            StrokeJoin = style.Join,
        };
        using var shader = Named(source) is { } server ? ShaderOf(server) : null;
        paint.Shader = shader;
        // Else wide, dark gradients show their steps.
        paint.IsDither = shader is not null;
        paint.Color = (shader is null ? SvgText.Colour(source) : SKColors.Black).WithAlpha(SvgText.Byte(opacity));
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Leaves what was drawn on this layer only where the mask is bright.</summary>
    private void Cut(XElement mask)
    {
        using var brightness = SKColorFilter.CreateLumaColor();
        using var paint = new SKPaint { BlendMode = SKBlendMode.DstIn, ColorFilter = brightness };
        canvas.SaveLayer(paint);
        DrawChildren(mask, SvgStyle.Initial);
        canvas.Restore();
    }

    private static SKPath ClipOf(XElement clip)
    {
        using var all = new SKPathBuilder();
        foreach (var child in clip.Elements())
        {
            using var shape = SvgText.Shape(child);
            all.AddPath(shape, SvgText.Transform(child.Attribute("transform")?.Value));
        }
        return all.Detach();
    }

    private SKShader ShaderOf(XElement server)
    {
        if ((server.Attribute("gradientUnits") ?? server.Attribute("patternUnits"))?.Value != "userSpaceOnUse")
            throw new FormatException($"SVG: <{server.Name.LocalName}> must be given in user units.");
        return server.Name.LocalName switch
        {
            "linearGradient" or "radialGradient" => Gradient(server),
            "pattern" => Pattern(server),
            var other => throw new FormatException($"SVG: <{other}> can't fill a shape."),
        };
    }

    private static SKShader Gradient(XElement gradient)
    {
        XElement[] stops = [.. gradient.Elements()];
        var colours = Array.ConvertAll(stops, stop =>
            SvgText.Colour(stop.Attribute("stop-color")!.Value).WithAlpha(SvgText.Byte(SvgText.Number(stop, "stop-opacity", 1))));
        var places = Array.ConvertAll(stops, stop => SvgText.Number(stop, "offset"));
        var transform = SvgText.Transform(gradient.Attribute("gradientTransform")?.Value);
        return gradient.Name.LocalName == "linearGradient"
            ? SKShader.CreateLinearGradient(SvgText.Point(gradient, "x1", "y1"), SvgText.Point(gradient, "x2", "y2"), colours, places, SKShaderTileMode.Clamp, transform)
            : SKShader.CreateRadialGradient(SvgText.Point(gradient, "cx", "cy"), SvgText.Number(gradient, "r"), colours, places, SKShaderTileMode.Clamp, transform);
    }

    private SKShader Pattern(XElement pattern)
    {
        var tile = SKRect.Create(SvgText.Number(pattern, "x"), SvgText.Number(pattern, "y"), SvgText.Number(pattern, "width"), SvgText.Number(pattern, "height"));
        using var recorder = new SKPictureRecorder();
        var reader = new SvgReader(named, recorder.BeginRecording(tile), effort);
        reader.DrawChildren(pattern, SvgStyle.Initial.With(pattern));
        using var picture = recorder.EndRecording();
        // Between its pixels it would take twice as long, and fine grain shows no difference.
        return picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Nearest, tile);
    }

    private XElement? Referred(XElement element, string attribute) => element.Attribute(attribute) is { } reference ? Named(reference.Value) : null;

    /// <summary>What "url(#name)" stands for; none for a colour.</summary>
    private XElement? Named(string reference)
    {
        if (!reference.StartsWith("url(#"))
            return null;
        return named.GetValueOrDefault(reference[5..^1]) ?? throw new FormatException($"SVG: there is no {reference}.");
    }
}
