using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Native pictures and colours as the program's own.</summary>
internal static class NativeLook
{
    public static Picture? ToPicture(this InstanceHandle? handle)
    {
        using var image = UIImage.CreateFromHandle(handle);
        using var png = UIKit.Global.UIImagePNGRepresentation(image);
        return png is null ? null : Picture.FromBytes(png.Bytes);
    }

    /// <summary>Without a colour it is that of offline play.</summary>
    public static Color ToColor(this UIColor? color)
    {
        if (color is null)
            return new Color(1, 0, 0);
        var (red, green, blue, alpha) = color.ToColor32();
        return new Color(red / 255f, green / 255f, blue / 255f, alpha / 255f);
    }
}
