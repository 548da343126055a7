using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class GameManagerImplAndroid(Sdk.GameManager obj, EventLoopHandler eventLoopHandler) : IGameManagerImpl
{
    public GlobalRef<Sdk.GameManager> Obj { get; } = obj.CreateGlobalRef();

    public GameRoom? GameRoom => GameRoom.Create(GameRoomImplAndroid.Create(Sdk.GameManagerSync.GetGameRoom(Obj.Handle), eventLoopHandler));

    public static GameManagerImplAndroid? Create(Sdk.GameManager obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public void Cancel() => Sdk.GameManagerSync.Cancel(Obj.Handle);

    public override string? ToString() => Sdk.GameManagerSync.ToString(Obj.Handle);
}
