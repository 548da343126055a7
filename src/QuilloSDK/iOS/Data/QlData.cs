using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>What the native SDK sends and receives: a tree.</summary>
public sealed class QlData : NSObject
{
    public QlData(SFSObjectiOS sfsObject) => InstanceHandle = InstanceHandle.CallRetHandle("initWithSFSObject:", sfsObject.InstanceHandle)!;

    private QlData(InstanceHandle handle) : base(handle)
    {
    }

    public override string ClassName => "QlData";

    public SFSObjectiOS? SFSObject => SFSObjectiOS.CreateFromHandle(InstanceHandle.CallRetHandle("sfsObject"));

    public static QlData? CreateFromSfsObject(SFSObjectiOS? sfsObject) => sfsObject is null ? null : new(sfsObject);

    public static new QlData? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);
}
