using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class GameManagerImpliOS(InstanceHandle handle) : NSObject(handle), IGameManagerImpl
{
    public override string ClassName => "QlGameManager";

    public GameRoom? GameRoom => GameRoom.Create(GameRoomImpliOS.Create(InstanceHandle.CallRetHandle("gameRoom")));

    public static GameManagerImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public void Cancel() => InstanceHandle.CallRetVoid("cancel");
}
