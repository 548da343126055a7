using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class GameRoomImpliOS : RoomImpliOS, IGameRoomImpl
{
    private readonly MultiDelegateProxyManager stateChangeEventDelegateProxyManager, userResourcesLoadedEventDelegateProxyManager;
    private readonly MultiDelegateProxyManager messageEventDelegateProxyManager;

    private GameRoomImpliOS(InstanceHandle handle) : base(handle)
    {
        stateChangeEventDelegateProxyManager = new(
            handle, "QlGameRoomStateChangeEventDelegateProxy", new Method.Handle.MethodProxyFactory("gameRoomDidChangeState:"));
        userResourcesLoadedEventDelegateProxyManager = new(
            handle, "QlGameRoomUserResourcesLoadedEventDelegateProxy", new Method.HandleHandle.MethodProxyFactory("gameRoom:userDidLoadResources:"));
        messageEventDelegateProxyManager = new(
            handle, "QlGameRoomMessageEventDelegateProxy", new Method.HandleHandleHandle.MethodProxyFactory("gameRoom:didReceiveMessage:fromUser:"));
    }

    public event EventHandler? StateChangeEvent
    {
        add => stateChangeEventDelegateProxyManager.Add(
            "addStateListener:", value, Method.Handle.MethodProxy.On("gameRoomDidChangeState:", _ => value!(GameRoom, EventArgs.Empty)));
        remove => stateChangeEventDelegateProxyManager.Remove("removeStateListener:", value, it => it.Clear());
    }

    public event EventHandler<UserResourcesLoadedEventArgs>? UserResourcesLoadedEvent
    {
        add => userResourcesLoadedEventDelegateProxyManager.Add(
            "addUserResourcesLoadedListener:", value, Method.HandleHandle.MethodProxy.On(
                "gameRoom:userDidLoadResources:", (_, user) => value!(GameRoom, new() { User = User.Create(UserImpliOS.Create(user)) })));
        remove => userResourcesLoadedEventDelegateProxyManager.Remove("removeUserResourcesLoadedListener:", value, it => it.Clear());
    }

    public event EventHandler<GameRoomMessageEventArgs>? MessageEvent
    {
        add => messageEventDelegateProxyManager.Add(
            "addMessageListener:", value, Method.HandleHandleHandle.MethodProxy.On(
                "gameRoom:didReceiveMessage:fromUser:", (_, message, user) => value!(GameRoom, new()
                {
                    Message = Data.Create(DataImpliOS.FromDataInstanceHandle(message)),
                    User = User.Create(UserImpliOS.Create(user)),
                })));
        remove => messageEventDelegateProxyManager.Remove("removeMessageListener:", value, it => it.Clear());
    }

    public override string ClassName => "QlGameRoom";

    public GameRoom? GameRoom { get; set; }

    public GameRoomState State => (GameRoomState)InstanceHandle.CallRetInt("state");

    public bool MeStarts => InstanceHandle.CallRetBool("meStarts");

    public User? StartingPlayer => User.Create(UserImpliOS.Create(InstanceHandle.CallRetHandle("startingPlayer")));

    public static new GameRoomImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public bool IsUserResourcesLoaded(User user) => InstanceHandle.CallRetBool("userResourcesLoadedForUser:", Native(user));

    public void SetUserResourcesLoaded() => InstanceHandle.CallRetVoid("setMyResourcesLoaded");

    public void SendMessage(Data message) => InstanceHandle.CallRetVoid("sendMessage:", Native(message));

    public void SendMessage(Data message, User recipient) =>
        InstanceHandle.CallRetVoid("sendMessage:recipient:", Native(message), recipient is null ? null : Native(recipient));

    public void SendMessage(Data message, ICollection<User> recipients)
    {
        using var users = NSMutableArray<User>.Create(recipients, static it => User.Create(UserImpliOS.Create(it))!, Native);
        InstanceHandle.CallRetVoid("sendMessage:recipients:", Native(message), users.InstanceHandle);
    }

    private static InstanceHandle Native(Data message) => ((DataImpliOS)message.Impl!).InstanceHandle;

    private static InstanceHandle Native(User user) => ((UserImpliOS)user.Impl).InstanceHandle;
}
