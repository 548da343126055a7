/*
 * Maps a picture size to the side of its square: NORMAL gives 96 by 96, a value outside the enum
 * zero.
 */
using System.Numerics;

namespace QuilloSDK;

public static class ResourceSizeExt
{
    /// <summary>The square's size in pixels.</summary>
    public static Vector2 GetSizeInPx(this ResourceSize size) => size switch
    {
        ResourceSize.SMALL => new(48),
        ResourceSize.NORMAL => new(96),
        ResourceSize.LARGE => new(192),
        _ => Vector2.Zero,
    };
}
