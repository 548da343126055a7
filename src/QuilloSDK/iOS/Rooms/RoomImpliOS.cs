using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public class RoomImpliOS : NSObject, IRoomImpl
{
    private readonly MultiDelegateProxyManager userEnterRoomEventDelegateProxyManager, userExitRoomEventDelegateProxyManager;

    protected RoomImpliOS(InstanceHandle handle) : base(handle)
    {
        Method.MethodProxyFactory[] user =
            [new Method.HandleHandle.MethodProxyFactory("room:userDidEnter:"), new Method.HandleHandle.MethodProxyFactory("room:userDidExit:")];
        userEnterRoomEventDelegateProxyManager = new(handle, "QlRoomUserEnterRoomEventDelegateProxy", user);
        userExitRoomEventDelegateProxyManager = new(handle, "QlRoomUserExitRoomEventDelegateProxy", user);
    }

    public event EventHandler<RoomUserEventArgs>? UserEnterRoomEvent
    {
        add => userEnterRoomEventDelegateProxyManager.Add(
            "addUserListener:", value, Method.HandleHandle.MethodProxy.On(
                "room:userDidEnter:", (_, user) => value!(Room, new() { User = User.Create(UserImpliOS.Create(user)) })));
        remove => userEnterRoomEventDelegateProxyManager.Remove("removeUserListener:", value, it => it.Clear());
    }

    public event EventHandler<RoomUserEventArgs>? UserExitRoomEvent
    {
        add => userExitRoomEventDelegateProxyManager.Add(
            "addUserListener:", value, Method.HandleHandle.MethodProxy.On(
                "room:userDidExit:", (_, user) => value!(Room, new() { User = User.Create(UserImpliOS.Create(user)) })));
        remove => userExitRoomEventDelegateProxyManager.Remove("removeUserListener:", value, it => it.Clear());
    }

    public override string ClassName => "QlRoom";

    public Room? Room { get; set; }

    public int Id => InstanceHandle.CallRetInt("id");

    public string Name => NSString.TextOf(InstanceHandle.CallRetHandle("name"))!;

    public ICollection<User> JoinedUsers =>
        NSArray<User>.CreateFromHandle(InstanceHandle.CallRetHandle("joinedUsers"), static it => User.Create(UserImpliOS.Create(it))!)?.ToList()!;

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
}
