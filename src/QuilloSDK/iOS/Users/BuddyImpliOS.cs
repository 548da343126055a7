using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class BuddyImpliOS : NSObject, IBuddyImpl
{
    private readonly MultiDelegateProxyManager onlineState, blockState, dataUpdate;

    private BuddyImpliOS(InstanceHandle handle) : base(handle)
    {
        onlineState = new(this, "QlBuddyOnlineStateChangeEventDelegateProxy", "OnlineStateListener", Method.Handle("buddyOnlineStateDidChange:"));
        blockState = new(this, "QlBuddyBlockStateChangeEventDelegateProxy", "BlockStateListener", Method.Handle("buddyBlockStateDidChange:"));
        dataUpdate = new(this, "QlBuddyDataUpdateEventDelegateProxy", "DataUpdateListener", Method.Handle("buddyDataDidUpdate:"));
    }

    public event EventHandler? OnlineStateChangeEvent { add => onlineState.Add(value, _ => value!(Buddy, EventArgs.Empty)); remove => onlineState.Remove(value); }

    public event EventHandler? BlockStateChangeEvent { add => blockState.Add(value, _ => value!(Buddy, EventArgs.Empty)); remove => blockState.Remove(value); }

    public event EventHandler? DataUpdateEvent { add => dataUpdate.Add(value, _ => value!(Buddy, EventArgs.Empty)); remove => dataUpdate.Remove(value); }

    public override string ClassName => "QlBuddy";

    public Buddy? Buddy { get; set; }

    public bool Online => InstanceHandle.CallRetBool("online");

    public UserState? State
    {
        get => UserStateiOSExtensions.FromiOSEnum(InstanceHandle.CallRetInt("state"));
        set => InstanceHandle.CallRetVoid("setState:", value.ToiOSEnum());
    }

    public static BuddyImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public override bool Equals(object? obj) => IsEqual(obj);

    public override int GetHashCode() => HashInt();
}
