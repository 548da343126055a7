namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Sizes cross by their number.</summary>
public static class ResourceSizeiOSExtensions
{
    public static int ToiOSEnum(this ResourceSize size) => (int)size;

    public static ResourceSize FromiOSEnum(int size) => (ResourceSize)size;
}
