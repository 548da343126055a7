namespace QuilloSDK.Internal.PlatformBridge.iOS.Foundation;

internal static unsafe class Bridge
{
    private static readonly nint stringFromClass = ObjC.Bridge.Function("NSStringFromClass");

    public static nint NSStringFromClass(nint type) => ((delegate* unmanaged<nint, nint>)stringFromClass)(type);
}
