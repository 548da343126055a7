using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public static class GameRoomStateAndroidExt
{
    public static GameRoomState from(Sdk.GameRoom_State state) =>
        state.InstanceHandle.Null ? throw new ArgumentNullException(nameof(state), "State is null") : (GameRoomState)state.EnumInterface.Ordinal();
}
