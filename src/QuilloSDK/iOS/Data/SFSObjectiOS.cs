using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>A native tree.</summary>
public sealed class SFSObjectiOS(InstanceHandle? handle) : NSObject(handle)
{
    public SFSObjectiOS(NSData data) : this(
        ClassHandle.ForClass("SFSObject").CallRetHandle("newFromBinaryData:", (data ?? throw new ArgumentNullException(null, "Data is null.")).InstanceHandle))
    {
    }

    public override string ClassName => "SFSObject";

    public static new SFSObjectiOS? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static SFSObjectiOS? CreateFromData(NSData? data) => data is null ? null : new(data);

    public NSData? ToBinary() => NSData.CreateFromHandle(InstanceHandle.CallRetHandle("toBinary"));
}
