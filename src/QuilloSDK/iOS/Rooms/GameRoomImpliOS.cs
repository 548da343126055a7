using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class GameRoomImpliOS : RoomImpliOS, IGameRoomImpl
{
    private readonly MultiDelegateProxyManager stateChange, resourcesLoaded, message;

    private GameRoomImpliOS(InstanceHandle handle) : base(handle)
    {
        stateChange = new(this, "QlGameRoomStateChangeEventDelegateProxy", "StateListener", Method.Handle("gameRoomDidChangeState:"));
        resourcesLoaded = new(
            this, "QlGameRoomUserResourcesLoadedEventDelegateProxy", "UserResourcesLoadedListener", Method.HandleHandle("gameRoom:userDidLoadResources:"));
        message = new(this, "QlGameRoomMessageEventDelegateProxy", "MessageListener", Method.HandleHandleHandle("gameRoom:didReceiveMessage:fromUser:"));
    }

    public event EventHandler? StateChangeEvent { add => stateChange.Add(value, _ => value!(GameRoom, EventArgs.Empty)); remove => stateChange.Remove(value); }

    public event EventHandler<UserResourcesLoadedEventArgs>? UserResourcesLoadedEvent
    {
        add => resourcesLoaded.Add(value, it => value!(GameRoom, new() { User = User.Create(UserImpliOS.Create(it.Second)) }));
        remove => resourcesLoaded.Remove(value);
    }

    public event EventHandler<GameRoomMessageEventArgs>? MessageEvent
    {
        add => message.Add(value, it => value!(GameRoom, new()
        {
            Message = Data.Create(DataImpliOS.FromDataInstanceHandle(it.Second)),
            User = User.Create(UserImpliOS.Create(it.Third)),
        }));
        remove => message.Remove(value);
    }

    public override string ClassName => "QlGameRoom";

    public GameRoom? GameRoom { get; set; }

    public GameRoomState State => (GameRoomState)InstanceHandle.CallRetInt("state");

    public bool MeStarts => InstanceHandle.CallRetBool("meStarts");

    public User? StartingPlayer => User.Create(UserImpliOS.Create(InstanceHandle.CallRetHandle("startingPlayer")));

    public static new GameRoomImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public bool IsUserResourcesLoaded(User user) => InstanceHandle.CallRetBool("userResourcesLoadedForUser:", Native(user).InstanceHandle);

    public void SetUserResourcesLoaded() => InstanceHandle.CallRetVoid("setMyResourcesLoaded");

    public void SendMessage(Data message)
    {
        using var data = ((DataImpliOS)message.Impl!).ToNative();
        InstanceHandle.CallRetVoid("sendMessage:", data.InstanceHandle);
    }

    public void SendMessage(Data message, User recipient)
    {
        using var data = ((DataImpliOS)message.Impl!).ToNative();
        InstanceHandle.CallRetVoid("sendMessage:recipient:", data.InstanceHandle, recipient is null ? null : Native(recipient).InstanceHandle);
    }

    public void SendMessage(Data message, ICollection<User> recipients)
    {
        using var data = ((DataImpliOS)message.Impl!).ToNative();
        using var users = NSMutableArray.Create(recipients, Native);
        InstanceHandle.CallRetVoid("sendMessage:recipients:", data.InstanceHandle, ToInstanceHandle(users));
    }

    private static UserImpliOS Native(User user) => (UserImpliOS)user.Impl;
}
