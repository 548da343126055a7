using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>What a frame's messages have answered lives until the next one.</summary>
internal static class AutoreleasePool
{
    [ThreadStatic] private static InstanceHandle? pool;

    public static void Renew()
    {
        pool?.CallRetVoid("release");
        pool = ClassHandle.ForClass("NSAutoreleasePool").CallRetHandle("alloc")!.CallRetHandle("init");
    }
}
