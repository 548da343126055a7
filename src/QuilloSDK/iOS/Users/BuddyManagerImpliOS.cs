using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class BuddyManagerImpliOS : NSObject, IBuddyManagerImpl
{
    private readonly MultiDelegateProxyManager stateEnter, stateExit;

    private BuddyManagerImpliOS(InstanceHandle handle) : base(handle)
    {
        Method enter = Method.HandleInt("buddyManager:didEnterState:"), exit = Method.HandleInt("buddyManager:didExitState:");
        stateEnter = new(this, "QlBuddyManagerStateEnterEventDelegateProxy", "StateListener", enter, exit);
        stateExit = new(this, "QlBuddyManagerStateExitEventDelegateProxy", "StateListener", exit, enter);
    }

    public event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent
    {
        add => stateEnter.Add(value, it => value!(BuddyManager, new() { State = (BuddyManagerState)it.Number }));
        remove => stateEnter.Remove(value);
    }

    public event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent
    {
        add => stateExit.Add(value, it => value!(BuddyManager, new() { State = (BuddyManagerState)it.Number }));
        remove => stateExit.Remove(value);
    }

    public override string ClassName => "QlBuddyManager";

    public BuddyManager? BuddyManager { get; set; }

    public BuddyManagerState State => (BuddyManagerState)InstanceHandle.CallRetInt("state");

    public Buddy? MySelf => Buddy.Create(BuddyImpliOS.Create(InstanceHandle.CallRetHandle("mySelf")));

    public static BuddyManagerImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);
}
