using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class GameRoomImplAndroid : RoomImplAndroid, IGameRoomImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(GameRoomImplAndroid));

    private readonly Notices notices;

    public GameRoomImplAndroid(Sdk.GameRoom obj, EventLoopHandler eventLoopHandler) : base(obj.RoomInterface, eventLoopHandler)
    {
        notices = new(eventLoopHandler, logger);
        Obj = base.Obj.CreateWeakGlobalRef(static room => Sdk.GameRoom.CreateFromInstanceHandle(room.InstanceHandle), Sdk.GameRoom.InstanceDispatchTable);
    }

    public event EventHandler? StateChangeEvent
    {
        add => Sdk.GameRoomSync.AddStateListener(Obj.Handle, CreateGameRoomStateListenerOnStateChangeVelmar(value!));
        remove => Sdk.GameRoomSync.RemoveStateListener(Obj.Handle, CreateGameRoomStateListenerOnStateChangeVelmar(value!));
    }

    public event EventHandler<UserResourcesLoadedEventArgs>? UserResourcesLoadedEvent
    {
        add => Sdk.GameRoomSync.AddUserResourcesLoadedListener(Obj.Handle, CreateGameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar(value!));
        remove => Sdk.GameRoomSync.RemoveUserResourcesLoadedListener(Obj.Handle, CreateGameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar(value!));
    }

    public event EventHandler<GameRoomMessageEventArgs>? MessageEvent
    {
        add => Sdk.GameRoomSync.AddMessageListener(Obj.Handle, CreateGameRoomMessageListenerOnMessageVelmar(value!));
        remove => Sdk.GameRoomSync.RemoveMessageListener(Obj.Handle, CreateGameRoomMessageListenerOnMessageVelmar(value!));
    }

    /// <summary>The room's own reference, which the base class keeps, as that of a match.</summary>
    public new WeakGlobalRef<Sdk.GameRoom> Obj { get; }

    public GameRoom? GameRoom { get; set; }

    public GameRoomState State => GameRoomStateAndroidExt.from(Sdk.GameRoomSync.GetState(Obj.Handle));

    public bool MeStarts => Sdk.GameRoomSync.IsMeStarts(Obj.Handle);

    public User? StartingPlayer => UserOf(Sdk.GameRoomSync.GetStartingPlayer(Obj.Handle).InstanceHandle);

    public static GameRoomImplAndroid? Create(Sdk.GameRoom obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public bool IsUserResourcesLoaded(User user) => Sdk.GameRoomSync.IsUserResourcesLoaded(Obj.Handle, JavaOf(user));

    public void SetUserResourcesLoaded() => Sdk.GameRoomSync.SetMyResourcesLoaded(Obj.Handle);

    public void SendMessage(Data message) => Sdk.GameRoomSync.SendMessage1(Obj.Handle, JavaOf(message));

    public void SendMessage(Data message, User recipient) => Sdk.GameRoomSync.SendMessage2(Obj.Handle, JavaOf(message), recipient is null ? default : JavaOf(recipient));

    public void SendMessage(Data message, ICollection<User> recipients) => Sdk.GameRoomSync.SendMessage3(
        Obj.Handle, JavaOf(message), Java.Util.ArrayList.Create(recipients, user => JavaOf(user).ObjectInterface).ListInterface.CollectionInterface);

    public override string? ToString() => Sdk.GameRoomSync.ToString(Obj.Handle);

    private static Sdk.User JavaOf(User user) => ((UserImplAndroid)user.Impl).Obj.Handle;

    private static Sdk.Data JavaOf(Data message) => ((DataImplAndroid)message.Impl!).Obj;

    private Sdk.GameRoom_StateListener CreateGameRoomStateListenerOnStateChangeVelmar(EventHandler handler) =>
        Sdk.GameRoomStateListenerOnStateChangeVelmar.Create(
            HandlerHash.Of(handler),
            notices.Of("GameRoom.StateListener.onStateChange", handler.Invoke, (InstanceHandle room) => (Sender(room), EventArgs.Empty))).StateListenerInterface;

    private Sdk.GameRoom_UserResourcesLoadedListener CreateGameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar(EventHandler<UserResourcesLoadedEventArgs> handler) =>
        Sdk.GameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar.Create(
            HandlerHash.Of(handler),
            notices.Of("GameRoom.UserResourcesLoadedListener.onUserResourcesLoaded", handler, (InstanceHandle room, InstanceHandle user) =>
                (Sender(room), new UserResourcesLoadedEventArgs { User = UserOf(user) }))).UserResourcesLoadedListenerInterface;

    private Sdk.GameRoom_MessageListener CreateGameRoomMessageListenerOnMessageVelmar(EventHandler<GameRoomMessageEventArgs> handler) =>
        Sdk.GameRoomMessageListenerOnMessageVelmar.Create(
            HandlerHash.Of(handler),
            notices.Of("GameRoom.MessageListener.onMessage", handler, (InstanceHandle _, InstanceHandle message, InstanceHandle user) =>
                (null, new GameRoomMessageEventArgs
                {
                    Message = Data.Create(DataImplAndroid.FromDataJavaObj(Sdk.Data.CreateFromInstanceHandle(message))),
                    User = UserOf(user),
                }))).MessageListenerInterface;

    private object? Sender(InstanceHandle room) => GameRoom.Create(Create(Sdk.GameRoom.CreateFromInstanceHandle(room), EventLoopHandler));
}
