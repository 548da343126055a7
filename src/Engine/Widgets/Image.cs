using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The way an <see cref="Image"/> is filled.</summary>
public enum FillWay
{
    /// <summary>From the left.</summary>
    Horizontal,

    /// <summary>From the bottom.</summary>
    Vertical,

    /// <summary>Clockwise from the top.</summary>
    Radial,
}

/// <summary>A sprite that fills its rectangle, or a plain colour without one.</summary>
public sealed class Image : Widget
{
    private float fillAmount = 1;
    private SKPath? slice;
    private (Vector2 Size, float Amount) sliceOf;

    public Sprite? Sprite { get; set; }

    /// <summary>Shown in place of the sprite while a button is pressed, disabled …</summary>
    internal Sprite? StateSprite { get; set; }

    /// <summary>The share of it that is seen, 0 to 1.</summary>
    public float FillAmount { get => fillAmount; set => fillAmount = Math.Clamp(value, 0, 1); }

    public FillWay FillWay { get; set; }

    public override Vector2 PreferredSize => Sprite is { } sprite ? sprite.Size * sprite.PixelsPerUnit : base.PreferredSize;

    protected internal override void Paint(SKCanvas canvas, Vector2 size, Color tint)
    {
        if (fillAmount <= 0)
            return;
        canvas.Save();
        if (fillAmount < 1)
            ClipToFill(canvas, size);
        if ((StateSprite ?? Sprite) is { } sprite)
            World.Current.Brush.Draw(canvas, Look.Of(sprite, size), size, tint);
        else
            World.Current.Brush.Fill(canvas, size, tint);
        canvas.Restore();
    }

    private void ClipToFill(SKCanvas canvas, Vector2 size)
    {
        switch (FillWay)
        {
            case FillWay.Horizontal:
                canvas.ClipRect(new SKRect(0, 0, size.X * fillAmount, size.Y), antialias: true);
                break;
            case FillWay.Vertical:
                canvas.ClipRect(new SKRect(0, size.Y * (1 - fillAmount), size.X, size.Y), antialias: true);
                break;
            default:
                if (slice is null || sliceOf != (size, fillAmount))
                {
                    slice?.Dispose();
                    slice = Slice(size, fillAmount);
                    sliceOf = (size, fillAmount);
                }
                canvas.ClipPath(slice, antialias: true);
                break;
        }
    }

    private static SKPath Slice(Vector2 size, float amount)
    {
        var centre = size / 2;
        var radius = size.Length();
        using var path = new SKPathBuilder();
        path.MoveTo(centre.X, centre.Y);
        path.ArcTo(new SKRect(centre.X - radius, centre.Y - radius, centre.X + radius, centre.Y + radius), -90, 360 * amount, false);
        path.Close();
        return path.Detach();
    }
}
