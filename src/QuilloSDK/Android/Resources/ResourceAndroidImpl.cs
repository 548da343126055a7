using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class ResourceAndroidImpl(Sdk.Resource obj) : IResourceImpl
{
    public GlobalRef<Sdk.Resource> Obj { get; } = obj.CreateGlobalRef();

    public ResourceSize Size => Obj.Handle.GetSize().FromJavaObject();

    public string? Url => Obj.Handle.GetUrl();

    public Picture? Texture => Load(Obj.Handle.GetResId());

    public bool Local => Obj.Handle.IsLocal();

    public static ResourceAndroidImpl? Create(Sdk.Resource obj) => obj.InstanceHandle.Null ? null : new(obj);

    /// <summary>The picture with that number, made anew at each call.</summary>
    public static Picture? Load(int resId) => VelmarUtilsAndroid.GetDrawableAsPngByteArray(resId) is { } png ? Picture.FromBytes(png) : null;

    public override string? ToString() => Obj.ToString();
}
