namespace QuilloSDK.Internal.Utils;

public static class ColorUtils
{
    /// <summary>
    /// The native SDK calls these numbers ARGB, yet its lowest byte is red: that is how avatars have always been coloured.
    /// </summary>
    public static Color color32FromArgb(int argb) =>
        new(Channel(argb), Channel(argb >> 8), Channel(argb >> 16), Channel(argb >> 24));

    private static float Channel(int bits) => (bits & 255) / 255f;
}
