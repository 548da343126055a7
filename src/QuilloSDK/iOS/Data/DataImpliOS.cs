using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;
using QuilloSDK.Sfs;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Trees cross as bytes, in both directions.</summary>
public sealed class DataImpliOS(Data data) : IDataImpl
{
    /// <summary>A new native tree with the same content. It lives as long as its wrapper: hold that until the message is sent.</summary>
    public NSObject ToNative()
    {
        using var bytes = new NSData(data.SfsObject.ToBinary());
        return new QlData(ClassHandle.ForClass("SFSObject").CallRetHandle("newFromBinaryData:", bytes.InstanceHandle)!);
    }

    public static ISFSObject? FromDataInstanceHandle(InstanceHandle? data) =>
        data is null ? null : SFSObject.NewFromBinaryData(NSData.BytesOf(data.CallRetHandle("sfsObject")!.CallRetHandle("toBinary"))!);

    private sealed class QlData : NSObject
    {
        public QlData(InstanceHandle tree) => InstanceHandle = InstanceHandle.CallRetHandle("initWithSFSObject:", tree)!;

        public override string ClassName => nameof(QlData);
    }
}
