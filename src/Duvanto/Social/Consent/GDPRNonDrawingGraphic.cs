using System.Numerics;
using SkiaSharp;

namespace GDPRPopUpNS;

/// <summary>Takes touches and draws nothing.</summary>
public sealed class GDPRNonDrawingGraphic : Widget
{
    protected override void Paint(SKCanvas canvas, Vector2 size, Color tint) { }
}
