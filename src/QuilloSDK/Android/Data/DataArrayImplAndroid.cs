using QuilloSDK.Sfs;
using JavaSfs = QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;
using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class DataArrayImplAndroid(DataArray dataArray) : IDataArrayImpl
{
    /// <summary>A new Java list with the same content.</summary>
    public Sdk.DataArray Obj => Sdk.DataArray.Create(JavaSfs.SFSArray.NewFromBinaryData(dataArray.SfsArray.ToBinary()).ISFSArrayInterface);

    public static ISFSArray? FromDataJavaObj(Sdk.DataArray data) =>
        data.InstanceHandle.Null ? null : SFSArray.NewFromBinaryData(data.GetSfsArray().ToBinary()!);
}
