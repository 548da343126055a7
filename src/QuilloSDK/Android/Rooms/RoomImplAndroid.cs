using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public class RoomImplAndroid(Sdk.Room obj, EventLoopHandler eventLoopHandler) : IRoomImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(RoomImplAndroid));

    private readonly Notices notices = new(eventLoopHandler, logger);

    public event EventHandler<RoomUserEventArgs>? UserEnterRoomEvent
    {
        add => Sdk.RoomSync.AddUserListener(Obj.Handle, CreateRoomUserListenerOnUserEnterRoomVelmar(value!));
        remove => Sdk.RoomSync.RemoveUserListener(Obj.Handle, CreateRoomUserListenerOnUserEnterRoomVelmar(value!));
    }

    public event EventHandler<RoomUserEventArgs>? UserExitRoomEvent
    {
        add => Sdk.RoomSync.AddUserListener(Obj.Handle, CreateRoomUserListenerOnUserExitRoomVelmar(value!));
        remove => Sdk.RoomSync.RemoveUserListener(Obj.Handle, CreateRoomUserListenerOnUserExitRoomVelmar(value!));
    }

    public GlobalRef<Sdk.Room> Obj { get; } = obj.CreateGlobalRef();

    public EventLoopHandler EventLoopHandler => eventLoopHandler;

    public Room? Room { get; set; }

    public int Id => Sdk.RoomSync.GetId(Obj.Handle);

    public string Name => Sdk.RoomSync.GetName(Obj.Handle)!;

    public ICollection<User> JoinedUsers => Sdk.RoomSync.GetJoinedUsers(Obj.Handle).ToCollection(UserOf)!;

    public int MaxUsers => Sdk.RoomSync.GetMaxUsers(Obj.Handle);

    /// <summary>A game room is a room, too: who needs one as such asks for it.</summary>
    public static RoomImplAndroid? Create(Sdk.Room obj, EventLoopHandler eventLoopHandler)
    {
        if (obj.InstanceHandle.Null)
            return null;
        return obj.InstanceHandle.IsInstanceOf(Sdk.Room.ClassHandle.Handle)
            ? new RoomImplAndroid(obj, eventLoopHandler)
            : throw new ArgumentException($"Object with unknown type. className: {obj.ObjectInterface.Class.Name}");
    }

    public User? GetUserById(int userId) => UserOf(Sdk.RoomSync.GetUserById(Obj.Handle, userId).InstanceHandle);

    public override bool Equals(object? obj) =>
        ReferenceEquals(this, obj)
        || (obj is RoomImplAndroid other && other.GetType() == GetType() && Sdk.RoomSync.Equals(Obj.Handle, other.Obj.Handle.ObjectInterface));

    public override int GetHashCode() => Sdk.RoomSync.HashCode(Obj.Handle);

    public override string? ToString() => Sdk.RoomSync.ToString(Obj.Handle);

    protected User UserOf(InstanceHandle user) => User.Create(UserImplAndroid.Create(Sdk.User.CreateFromInstanceHandle(user), eventLoopHandler))!;

    private Sdk.Room_UserListener CreateRoomUserListenerOnUserEnterRoomVelmar(EventHandler<RoomUserEventArgs> handler) =>
        Sdk.RoomUserListenerOnUserEnterRoomVelmar.Create(
            HandlerHash.Of(handler), notices.Of("Room.UserListener.OnUserEnterRoom", handler, Read)).UserListenerInterface;

    private Sdk.Room_UserListener CreateRoomUserListenerOnUserExitRoomVelmar(EventHandler<RoomUserEventArgs> handler) =>
        Sdk.RoomUserListenerOnUserExitRoomVelmar.Create(
            HandlerHash.Of(handler), notices.Of("Room.UserListener.OnUserExitRoom", handler, Read)).UserListenerInterface;

    private (object?, RoomUserEventArgs) Read(InstanceHandle room, InstanceHandle user) =>
        (Room.Create(Create(Sdk.Room.CreateFromInstanceHandle(room), eventLoopHandler)), new RoomUserEventArgs { User = UserOf(user) });
}
