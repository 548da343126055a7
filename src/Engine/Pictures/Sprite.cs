using System.Numerics;

namespace Engine;

/// <summary>A picture, or a part of one, as it stands in a scene.</summary>
public sealed class Sprite(Picture picture, PixelArea? region = null)
{
    public Picture Picture { get; } = picture;

    public PixelArea Region { get; } = region ?? new PixelArea(0, 0, picture.Width, picture.Height);

    public float PixelsPerUnit { get; init; } = 100;

    /// <summary>The point, as a share of its size, that stands where the object stands.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>The edges, in pixels, that keep their width when it is drawn at another size.</summary>
    public Margins Borders { get; init; }

    /// <summary>In world units.</summary>
    public Vector2 Size => new Vector2(Region.Width, Region.Height) / PixelsPerUnit;
}
