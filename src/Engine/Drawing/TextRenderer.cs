using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Writes a text in the world, among the sprites: a number on a card, for example.</summary>
public sealed class TextRenderer : Renderer
{
    /// <summary>The size at which texts are laid out, in pixels; they are drawn larger or smaller.</summary>
    private const int LayoutSize = 64;

    private static readonly SKPaint paint = new() { IsAntialias = true };

    private readonly TextGenerator layout = new();
    private string text = "";

    [System.Diagnostics.CodeAnalysis.AllowNull]
    public string Text { get => text; set => text = value ?? ""; }

    public Font? Font { get; set; } = World.Current.Fonts.Default;

    /// <summary>The font size, in world units before the object's scale.</summary>
    public float Size { get; set; } = 1;

    public FontStyle Style { get; set; }

    /// <summary>The point of the text that stands where the object does, as shares: (0, 0) is the lower left, (0.5, 0.5) the centre.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f);

    internal override bool HasContent => text.Length > 0;

    internal override void Paint(SKCanvas canvas, in Lens lens, Color tint)
    {
        var settings = new TextSettings
        {
            Font = Font,
            Size = LayoutSize,
            Style = Style,
            Alignment = Alignment,
            HorizontalOverflow = HorizontalOverflow.Overflow,
        };
        if (!layout.Generate(text, settings) || !lens.TryMap(Object, Vector2.Zero, Vector2.One, new Vector2(Size), out var matrix))
            return;
        canvas.SetMatrix(matrix);
        canvas.Scale(Size / layout.ChosenSize);
        paint.Color = tint.ToSkia();
        layout.Layout!.Draw(canvas, paint);
    }
}
