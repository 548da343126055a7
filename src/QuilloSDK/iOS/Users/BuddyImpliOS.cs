using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class BuddyImpliOS : NSObject, IBuddyImpl
{
    private readonly MultiDelegateProxyManager onlineStateChangeEventDelegateProxyManager, blockStateChangeEventDelegateProxyManager;
    private readonly MultiDelegateProxyManager dataUpdateEventDelegateProxyManager;

    private BuddyImpliOS(InstanceHandle handle) : base(handle)
    {
        onlineStateChangeEventDelegateProxyManager = new(
            handle, "QlBuddyOnlineStateChangeEventDelegateProxy", new Method.Handle.MethodProxyFactory("buddyOnlineStateDidChange:"));
        blockStateChangeEventDelegateProxyManager = new(
            handle, "QlBuddyBlockStateChangeEventDelegateProxy", new Method.Handle.MethodProxyFactory("buddyBlockStateDidChange:"));
        dataUpdateEventDelegateProxyManager = new(
            handle, "QlBuddyDataUpdateEventDelegateProxy", new Method.Handle.MethodProxyFactory("buddyDataDidUpdate:"));
    }

    public event EventHandler? OnlineStateChangeEvent
    {
        add => onlineStateChangeEventDelegateProxyManager.Add(
            "addOnlineStateListener:", value, Method.Handle.MethodProxy.On(
                "buddyOnlineStateDidChange:", _ => value!(Buddy, EventArgs.Empty)));
        remove => onlineStateChangeEventDelegateProxyManager.Remove("removeOnlineStateListener:", value, proxy =>
        {
            proxy.Clear();
            // The manager sends it once more, which the native side is used to.
            InstanceHandle.CallRetVoid("removeOnlineStateListener:", proxy.InstanceHandle);
        });
    }

    public event EventHandler? BlockStateChangeEvent
    {
        add => blockStateChangeEventDelegateProxyManager.Add(
            "addBlockStateListener:", value, Method.Handle.MethodProxy.On(
                "buddyBlockStateDidChange:", _ => value!(Buddy, EventArgs.Empty)));
        remove => blockStateChangeEventDelegateProxyManager.Remove("removeBlockStateListener:", value, it => it.Clear());
    }

    public event EventHandler? DataUpdateEvent
    {
        add => dataUpdateEventDelegateProxyManager.Add(
            "addDataUpdateListener:", value, Method.Handle.MethodProxy.On("buddyDataDidUpdate:", _ => value!(Buddy, EventArgs.Empty)));
        remove => dataUpdateEventDelegateProxyManager.Remove("removeDataUpdateListener:", value, it => it.Clear());
    }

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
