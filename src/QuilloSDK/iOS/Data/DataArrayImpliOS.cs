using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;
using QuilloSDK.Sfs;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class DataArrayImpliOS(DataArray dataArray) : IDataArrayImpl
{
    /// <summary>A new native list with the same content. It lives until the next frame at least.</summary>
    public InstanceHandle InstanceHandle
    {
        get
        {
            using var bytes = new NSData(dataArray.SfsArray.ToBinary());
            using var list = new SFSArrayiOS(bytes);
            return new QlDataArray(list).InstanceHandle;
        }
    }

    public static ISFSArray? FromDataInstanceHandle(InstanceHandle? data)
    {
        using var wrapper = QlDataArray.CreateFromHandle(data);
        using var list = wrapper?.SFSArray;
        using var bytes = list?.ToBinary();
        return bytes is null ? null : SFSArray.NewFromBinaryData(bytes.Bytes);
    }
}
