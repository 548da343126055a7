using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class ErrorImpliOS(InstanceHandle handle) : NSObject(handle), IErrorImpl
{
    public override string ClassName => "QlError";

    public string Id => NSString.TextOf(InstanceHandle.CallRetHandle("id"))!;

    public static ErrorImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);
}
