using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Texts written anew in every frame, above all scenes: for diagnostics.</summary>
public sealed class ImmediateLabels
{
    private readonly List<ImmediateLabel> written = [];
    private readonly List<TextGenerator> layouts = [];
    private readonly SKPaint paint = new() { IsAntialias = true };

    internal IReadOnlyList<ImmediateLabel> Written => written;

    /// <param name="position">Of the text's upper left corner, in logical pixels from the lower left of the screen.</param>
    public void Write(string text, Vector2 position, float size = 28, Color? color = null) =>
        written.Add(new ImmediateLabel(text, position, size, color ?? Color.White));

    internal void Clear() => written.Clear();

    /// <param name="canvas">In logical pixels, y down from the upper left of the screen.</param>
    internal void Paint(SKCanvas canvas)
    {
        for (var i = 0; i < written.Count; i++)
        {
            var label = written[i];
            if (i == layouts.Count)
                layouts.Add(new TextGenerator());
            layouts[i].Generate(label.Text, new TextSettings
            {
                Font = World.Current.Fonts.Default,
                Size = (int)label.Size,
                Alignment = new Vector2(0, 1),
                HorizontalOverflow = HorizontalOverflow.Overflow,
            });
            paint.Color = label.Color.ToSkia();
            layouts[i].Layout?.Draw(canvas, paint, new Vector2(label.Position.X, World.Current.Screen.Height - label.Position.Y));
        }
    }
}

internal readonly record struct ImmediateLabel(string Text, Vector2 Position, float Size, Color Color);
