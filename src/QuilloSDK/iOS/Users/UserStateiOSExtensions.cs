namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>States cross by their number; −1 stands for none.</summary>
public static class UserStateiOSExtensions
{
    public static int ToiOSEnum(this UserState? state) => (int?)state ?? -1;

    public static UserState? FromiOSEnum(int state) => state == -1 ? null : (UserState)state;
}
