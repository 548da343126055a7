using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class BuddyManagerImplAndroid(Sdk.BuddyManager obj, EventLoopHandler eventLoopHandler) : IBuddyManagerImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(BuddyManagerImplAndroid));

    private readonly Notices notices = new(eventLoopHandler, logger);

    public event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent
    {
        add => Sdk.BuddyManagerSync.AddStateListener(Obj.Handle, OnStateEnter(value!));
        remove => Sdk.BuddyManagerSync.RemoveStateListener(Obj.Handle, OnStateEnter(value!));
    }

    public event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent
    {
        add => Sdk.BuddyManagerSync.AddStateListener(Obj.Handle, OnStateExit(value!));
        remove => Sdk.BuddyManagerSync.RemoveStateListener(Obj.Handle, OnStateExit(value!));
    }

    public GlobalRef<Sdk.BuddyManager> Obj { get; } = obj.CreateGlobalRef();

    public BuddyManager? BuddyManager { get; set; }

    public BuddyManagerState State => StateOf(Sdk.BuddyManagerSync.GetState(Obj.Handle));

    public Buddy? MySelf => Buddy.Create(BuddyImplAndroid.Create(Sdk.BuddyManagerSync.GetMySelf(Obj.Handle), eventLoopHandler));

    public static BuddyManagerImplAndroid? Create(Sdk.BuddyManager obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public override string? ToString() => Sdk.BuddyManagerSync.ToString(Obj.Handle);

    private static BuddyManagerState StateOf(Sdk.BuddyManager_State state) => (BuddyManagerState)state.EnumInterface.Ordinal();

    private Sdk.BuddyManager_StateListener OnStateEnter(EventHandler<BuddyManagerStateEventArgs> handler) => Sdk.BuddyManagerStateListenerOnStateEnterVelmar.Create(
        HandlerHash.Of(handler), notices.Of("BuddyManager.StateListener.onStateEnter", handler, Read)).StateListenerInterface;

    private Sdk.BuddyManager_StateListener OnStateExit(EventHandler<BuddyManagerStateEventArgs> handler) => Sdk.BuddyManagerStateListenerOnStateExitVelmar.Create(
        HandlerHash.Of(handler), notices.Of("BuddyManager.StateListener.onStateExit", handler, Read)).StateListenerInterface;

    private (object?, BuddyManagerStateEventArgs) Read(InstanceHandle manager, InstanceHandle state) => (
        BuddyManager.Create(Create(Sdk.BuddyManager.CreateFromInstanceHandle(manager), eventLoopHandler)),
        new BuddyManagerStateEventArgs { State = StateOf(Sdk.BuddyManager_State.CreateFromInstanceHandle(state)) });
}
