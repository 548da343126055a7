using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class GameRoomImplAndroid(Sdk.GameRoom obj, EventLoopHandler eventLoopHandler) : RoomImplAndroid(obj.RoomInterface, eventLoopHandler), IGameRoomImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(GameRoomImplAndroid));

    private readonly Notices notices = new(eventLoopHandler, logger);

    public event EventHandler? StateChangeEvent
    {
        add => Sdk.GameRoomSync.AddStateListener(Match, OnStateChange(value!));
        remove => Sdk.GameRoomSync.RemoveStateListener(Match, OnStateChange(value!));
    }

    public event EventHandler<UserResourcesLoadedEventArgs>? UserResourcesLoadedEvent
    {
        add => Sdk.GameRoomSync.AddUserResourcesLoadedListener(Match, OnUserResourcesLoaded(value!));
        remove => Sdk.GameRoomSync.RemoveUserResourcesLoadedListener(Match, OnUserResourcesLoaded(value!));
    }

    public event EventHandler<GameRoomMessageEventArgs>? MessageEvent
    {
        add => Sdk.GameRoomSync.AddMessageListener(Match, OnMessage(value!));
        remove => Sdk.GameRoomSync.RemoveMessageListener(Match, OnMessage(value!));
    }

    public GameRoom? GameRoom { get; set; }

    public GameRoomState State =>
        Sdk.GameRoomSync.GetState(Match) is { InstanceHandle.Null: false } state ? (GameRoomState)state.EnumInterface.Ordinal() : throw new NullReferenceException("State is null");

    public bool MeStarts => Sdk.GameRoomSync.IsMeStarts(Match);

    public User? StartingPlayer => UserOf(Sdk.GameRoomSync.GetStartingPlayer(Match).InstanceHandle);

    /// <summary>The same reference as the room's own, which keeps it.</summary>
    private Sdk.GameRoom Match => Sdk.GameRoom.CreateFromInstanceHandle(Obj.Handle.InstanceHandle);

    public static GameRoomImplAndroid? Create(Sdk.GameRoom obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public bool IsUserResourcesLoaded(User user) => Sdk.GameRoomSync.IsUserResourcesLoaded(Match, JavaOf(user));

    public void SetUserResourcesLoaded() => Sdk.GameRoomSync.SetMyResourcesLoaded(Match);

    public void SendMessage(Data message) => Sdk.GameRoomSync.SendMessage1(Match, JavaOf(message));

    public void SendMessage(Data message, User recipient) => Sdk.GameRoomSync.SendMessage2(Match, JavaOf(message), recipient is null ? default : JavaOf(recipient));

    public void SendMessage(Data message, ICollection<User> recipients) => Sdk.GameRoomSync.SendMessage3(
        Match, JavaOf(message), Java.Util.ArrayList.Create(recipients, user => JavaOf(user).ObjectInterface).ListInterface.CollectionInterface);

    public override string? ToString() => Sdk.GameRoomSync.ToString(Match);

    private static Sdk.User JavaOf(User user) => ((UserImplAndroid)user.Impl).Obj.Handle;

    private static Sdk.Data JavaOf(Data message) => ((DataImplAndroid)message.Impl!).Obj;

    private Sdk.GameRoom_StateListener OnStateChange(EventHandler handler) => Sdk.GameRoomStateListenerOnStateChangeVelmar.Create(
        HandlerHash.Of(handler),
        notices.Of("GameRoom.StateListener.onStateChange", handler.Invoke, (InstanceHandle room) => (Sender(room), EventArgs.Empty))).StateListenerInterface;

    private Sdk.GameRoom_UserResourcesLoadedListener OnUserResourcesLoaded(EventHandler<UserResourcesLoadedEventArgs> handler) =>
        Sdk.GameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar.Create(
            HandlerHash.Of(handler),
            notices.Of("GameRoom.UserResourcesLoadedListener.onUserResourcesLoaded", handler, (InstanceHandle room, InstanceHandle user) =>
                (Sender(room), new UserResourcesLoadedEventArgs { User = UserOf(user) }))).UserResourcesLoadedListenerInterface;

    private Sdk.GameRoom_MessageListener OnMessage(EventHandler<GameRoomMessageEventArgs> handler) => Sdk.GameRoomMessageListenerOnMessageVelmar.Create(
        HandlerHash.Of(handler),
        notices.Of("GameRoom.MessageListener.onMessage", handler, (InstanceHandle _, InstanceHandle message, InstanceHandle user) =>
            (null, new GameRoomMessageEventArgs
            {
                Message = Data.Create(DataImplAndroid.FromDataJavaObj(Sdk.Data.CreateFromInstanceHandle(message))),
                User = UserOf(user),
            }))).MessageListenerInterface;

    private object? Sender(InstanceHandle room) => GameRoom.Create(Create(Sdk.GameRoom.CreateFromInstanceHandle(room), EventLoopHandler));
}
