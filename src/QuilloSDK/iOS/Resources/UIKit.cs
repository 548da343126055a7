using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Native pictures and colours as the program's own.</summary>
internal static unsafe class UIKit
{
    private static readonly nint pngRepresentation = Bridge.Function("UIImagePNGRepresentation");

    public static Picture? PictureOf(InstanceHandle? image) =>
        image is not null && NSData.BytesOf(InstanceHandle.FromPtr(((delegate* unmanaged<nint, nint>)pngRepresentation)(image.Ptr))) is { } png
            ? Picture.FromBytes(png) : null;

    /// <summary>Without a colour it is that of offline play.</summary>
    public static Color ColorOf(InstanceHandle? color)
    {
        if (color is null)
            return new Color(1, 0, 0);
        color.CallRetBool("getRed:green:blue:alpha:", out var red, out var green, out var blue, out var alpha);
        return new Color(Channel(red), Channel(green), Channel(blue), Channel(alpha));
    }

    private static float Channel(double component) => (byte)Math.Min((int)(component * 256), 255) / 255f;
}
