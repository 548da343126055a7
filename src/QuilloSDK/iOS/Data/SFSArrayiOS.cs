using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>A native list.</summary>
public sealed class SFSArrayiOS(InstanceHandle? handle) : NSObject(handle)
{
    public SFSArrayiOS(NSData data) : this(
        ClassHandle.ForClass("SFSArray").CallRetHandle("newFromBinaryData:", (data ?? throw new ArgumentNullException(null, "Data is null.")).InstanceHandle))
    {
    }

    public override string ClassName => "SFSArray";

    public static new SFSArrayiOS? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static SFSArrayiOS? CreateFromData(NSData? data) => data is null ? null : new(data);

    public NSData? ToBinary() => NSData.CreateFromHandle(InstanceHandle.CallRetHandle("toBinary"));
}
