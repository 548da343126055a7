namespace QuilloSDK.Internal.PlatformBridge.iOS.UIKit;

internal static unsafe class Bridge
{
    private static readonly nint pngRepresentation = ObjC.Bridge.Function("UIImagePNGRepresentation");

    public static nint UIImagePNGRepresentationInternal(nint image) => ((delegate* unmanaged<nint, nint>)pngRepresentation)(image);
}
