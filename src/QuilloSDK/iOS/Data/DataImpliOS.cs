using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;
using QuilloSDK.Sfs;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Trees cross as bytes, in both directions.</summary>
public sealed class DataImpliOS(Data data) : IDataImpl
{
    /// <summary>A new native tree with the same content. It lives until the next frame at least.</summary>
    public InstanceHandle InstanceHandle
    {
        get
        {
            using var bytes = new NSData(data.SfsObject.ToBinary());
            using var tree = new SFSObjectiOS(bytes);
            return new QlData(tree).InstanceHandle;
        }
    }

    public static ISFSObject? FromDataInstanceHandle(InstanceHandle? data)
    {
        using var wrapper = QlData.CreateFromHandle(data);
        using var tree = wrapper?.SFSObject;
        using var bytes = tree?.ToBinary();
        return bytes is null ? null : SFSObject.NewFromBinaryData(bytes.Bytes);
    }
}
