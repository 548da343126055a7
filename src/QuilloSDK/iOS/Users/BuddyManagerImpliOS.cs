using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class BuddyManagerImpliOS : NSObject, IBuddyManagerImpl
{
    private readonly MultiDelegateProxyManager stateEnterEventDelegateProxyManager, stateExitEventDelegateProxyManager;

    private BuddyManagerImpliOS(InstanceHandle handle) : base(handle)
    {
        Method.MethodProxyFactory[] state =
            [new Method.HandleInt.MethodProxyFactory("buddyManager:didEnterState:"), new Method.HandleInt.MethodProxyFactory("buddyManager:didExitState:")];
        stateEnterEventDelegateProxyManager = new(handle, "QlBuddyManagerStateEnterEventDelegateProxy", state);
        stateExitEventDelegateProxyManager = new(handle, "QlBuddyManagerStateExitEventDelegateProxy", state);
    }

    public event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent
    {
        add => stateEnterEventDelegateProxyManager.Add(
            "addStateListener:", value, Method.HandleInt.MethodProxy.On(
                "buddyManager:didEnterState:", (_, state) => value!(BuddyManager, new() { State = BuddyManagerStateiOSExtensions.FromiOSEnum(state) })));
        remove => stateEnterEventDelegateProxyManager.Remove("removeStateListener:", value, it => it.Clear());
    }

    public event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent
    {
        add => stateExitEventDelegateProxyManager.Add(
            "addStateListener:", value, Method.HandleInt.MethodProxy.On(
                "buddyManager:didExitState:", (_, state) => value!(BuddyManager, new() { State = BuddyManagerStateiOSExtensions.FromiOSEnum(state) })));
        remove => stateExitEventDelegateProxyManager.Remove("removeStateListener:", value, it => it.Clear());
    }

    public override string ClassName => "QlBuddyManager";

    public BuddyManager? BuddyManager { get; set; }

    public BuddyManagerState State => BuddyManagerStateiOSExtensions.FromiOSEnum(InstanceHandle.CallRetInt("state"));

    public Buddy? MySelf => Buddy.Create(BuddyImpliOS.Create(InstanceHandle.CallRetHandle("mySelf")));

    public static BuddyManagerImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);
}
