namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>States cross by their number.</summary>
public static class BuddyManagerStateiOSExtensions
{
    public static int ToiOSEnum(this BuddyManagerState state) => (int)state;

    public static BuddyManagerState FromiOSEnum(int state) => (BuddyManagerState)state;
}
