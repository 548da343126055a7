using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>What a frame's messages have answered lives until the next one.</summary>
internal static class AutoreleasePool
{
    private static readonly ClassHandle type = ClassHandle.ForClass("NSAutoreleasePool");
    [ThreadStatic] private static InstanceHandle? pool;

    public static void Renew()
    {
        pool?.CallRetVoid("release");
        pool = type.CallRetHandle("alloc")!.CallRetHandle("init");
    }
}
