using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>The same for a list.</summary>
public sealed class QlDataArray : NSObject
{
    public QlDataArray(SFSArrayiOS sfsArray) => InstanceHandle = InstanceHandle.CallRetHandle("initWithSfsArray:", sfsArray.InstanceHandle)!;

    private QlDataArray(InstanceHandle handle) : base(handle)
    {
    }

    public override string ClassName => "QlDataArray";

    public SFSArrayiOS? SFSArray => SFSArrayiOS.CreateFromHandle(InstanceHandle.CallRetHandle("sfsArray"));

    public static QlDataArray? CreateFromSfsArray(SFSArrayiOS? sfsArray) => sfsArray is null ? null : new(sfsArray);

    public static new QlDataArray? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);
}
