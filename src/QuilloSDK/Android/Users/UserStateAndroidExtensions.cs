using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>States cross by their number.</summary>
public static class UserStateAndroidExtensions
{
    public static Sdk.UserState ToJavaObject(this UserState? state) => state is { } given ? Sdk.UserState.Values()[(int)given] : default;

    public static UserState? FromJavaObject(this Sdk.UserState state) => state.InstanceHandle.Null ? null : (UserState)state.EnumInterface.Ordinal();
}
