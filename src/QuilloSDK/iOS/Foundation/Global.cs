using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS.Foundation;

/// <summary>Foundation's functions.</summary>
public static class Global
{
    private static readonly NSLogWrapper logWrapper = new();

    public static void NSLog(NSString? format, NSString? arg) => logWrapper.Log(format, arg);

    public static NSString? NSStringFromClass(ClassHandle classHandle) => NSString.CreateFromHandle(InstanceHandle.FromPtr(Bridge.NSStringFromClass(classHandle.Ptr)));
}
