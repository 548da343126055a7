using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public static class ResourceSizeAndroidExtensions
{
    public static Sdk.ResourceSize ToJavaObject(this ResourceSize size) => Sdk.ResourceSize.Values()[(int)size];

    public static ResourceSize FromJavaObject(this Sdk.ResourceSize size) => (ResourceSize)size.EnumInterface.Ordinal();
}
