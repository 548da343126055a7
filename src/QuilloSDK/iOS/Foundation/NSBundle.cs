using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSBundle(InstanceHandle? handle) : NSObject(handle)
{
    public override string ClassName => "NSBundle";

    public static new NSBundle? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);
}
