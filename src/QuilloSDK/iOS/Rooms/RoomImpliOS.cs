using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public class RoomImpliOS : NSObject, IRoomImpl
{
    private readonly MultiDelegateProxyManager userEnter, userExit;

    protected RoomImpliOS(InstanceHandle handle) : base(handle)
    {
        Method enter = Method.HandleHandle("room:userDidEnter:"), exit = Method.HandleHandle("room:userDidExit:");
        userEnter = new(this, "QlRoomUserEnterRoomEventDelegateProxy", "UserListener", enter, exit);
        userExit = new(this, "QlRoomUserExitRoomEventDelegateProxy", "UserListener", exit, enter);
    }

    public event EventHandler<RoomUserEventArgs>? UserEnterRoomEvent { add => userEnter.Add(value, it => value!(Room, Args(it))); remove => userEnter.Remove(value); }

    public event EventHandler<RoomUserEventArgs>? UserExitRoomEvent { add => userExit.Add(value, it => value!(Room, Args(it))); remove => userExit.Remove(value); }

    public override string ClassName => "QlRoom";

    public Room? Room { get; set; }

    public int Id => InstanceHandle.CallRetInt("id");

    public string Name => NSString.TextOf(InstanceHandle.CallRetHandle("name"))!;

    public ICollection<User> JoinedUsers => NSMutableArray.ToList(InstanceHandle.CallRetHandle("joinedUsers"), it => User.Create(UserImpliOS.Create(it))!)!;

    public int MaxUsers => InstanceHandle.CallRetInt("maxUsers");

    /// <summary>By exact class: an object of another one is refused, also of a subclass.</summary>
    public static RoomImpliOS? Create(InstanceHandle? handle)
    {
        if (handle is null)
            return null;
        if (handle.CallRetBool("isMemberOfClass:", ClassHandle.ForClass("QlRoom")))
            return new RoomImpliOS(handle);
        return handle.CallRetBool("isMemberOfClass:", ClassHandle.ForClass("QlGameRoom"))
            ? GameRoomImpliOS.Create(handle)
            : throw new ArgumentException($"Object with unknown type. className: {handle.GetClassName()}");
    }

    public User? GetUserById(int userId) => User.Create(UserImpliOS.Create(InstanceHandle.CallRetHandle("getUserById:", userId)));

    public override bool Equals(object? obj) => IsEqual(obj);

    public override int GetHashCode() => HashInt();

    private static RoomUserEventArgs Args(Message it) => new() { User = User.Create(UserImpliOS.Create(it.Second)) };
}
