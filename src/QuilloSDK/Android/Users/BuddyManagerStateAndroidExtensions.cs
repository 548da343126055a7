using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public static class BuddyManagerStateAndroidExtensions
{
    public static Sdk.BuddyManager_State ToJavaObject(this BuddyManagerState? state) => state is { } given ? Sdk.BuddyManager_State.Values()[(int)given] : default;

    public static BuddyManagerState? FromJavaObject(this Sdk.BuddyManager_State stateJavaObj) =>
        stateJavaObj.InstanceHandle.Null ? null : (BuddyManagerState)stateJavaObj.EnumInterface.Ordinal();
}
