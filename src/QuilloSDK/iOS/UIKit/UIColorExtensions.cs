namespace QuilloSDK.Internal.PlatformBridge.iOS;

public static class UIColorExtensions
{
    public static (byte R, byte G, byte B, byte A) ToColor32(this UIColor color)
    {
        color.GetRGBA(out var red, out var green, out var blue, out var alpha);
        return (Channel(red), Channel(green), Channel(blue), Channel(alpha));
    }

    private static byte Channel(double component) => (byte)Math.Min((int)(component * 256), 255);
}
