using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class ErrorImplAndroid(Sdk.Error obj) : IErrorImpl
{
    public GlobalRef<Sdk.Error> Obj { get; } = obj.CreateGlobalRef();

    public string Id => Sdk.ErrorSync.GetId(Obj.Handle)!;

    public static ErrorImplAndroid? Create(Sdk.Error obj) => obj.InstanceHandle.Null ? null : new(obj);

    public override string? ToString() => Sdk.ErrorSync.ToString(Obj.Handle);
}
