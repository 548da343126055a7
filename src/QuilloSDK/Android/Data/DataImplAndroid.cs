using QuilloSDK.Sfs;
using JavaSfs = QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;
using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Trees cross as bytes, in both directions.</summary>
public sealed class DataImplAndroid(Data data) : IDataImpl
{
    /// <summary>A new Java tree with the same content.</summary>
    public Sdk.Data Obj => Sdk.Data.Create(JavaSfs.SFSObject.NewFromBinaryData(data.SfsObject.ToBinary()).ISFSObjectInterface);

    public static ISFSObject? FromDataJavaObj(Sdk.Data data) =>
        data.InstanceHandle.Null ? null : SFSObject.NewFromBinaryData(data.GetSfsObject().ToBinary()!);
}
