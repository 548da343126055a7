using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A visible part of the user interface. It is drawn when it stands in a <see cref="Canvas"/>.</summary>
public abstract class Widget : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether the pointer meets it, visible or not.</summary>
    public bool IsTouchTarget { get; set; } = true;

    public Reach Reach { get; set; }

    public RectArea Rect => Object.Rect!;

    /// <summary>The size that its content asks for, in canvas units.</summary>
    public virtual Vector2 PreferredSize => Rect.Size;

    /// <summary>
    /// Draws it in canvas units; (0, 0) is the top left corner of its rectangle, y grows downwards.
    /// </summary>
    /// <param name="canvas">Already moved, turned and scaled.</param>
    /// <param name="size">The rectangle's size.</param>
    /// <param name="tint">Its colour with the transparency of the groups around it.</param>
    protected internal abstract void Paint(SKCanvas canvas, Vector2 size, Color tint);

    internal override void Attached() => Object.MakeRect();
}
