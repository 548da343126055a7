using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class BuddyManagerImplAndroid(Sdk.BuddyManager obj, EventLoopHandler eventLoopHandler) : IBuddyManagerImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(BuddyManagerImplAndroid));

    private readonly Notices notices = new(eventLoopHandler, logger);

    public event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent
    {
        add => Sdk.BuddyManagerSync.AddStateListener(Obj.Handle, CreateBuddyManagerStateListenerOnStateEnterVelmar(value!));
        remove => Sdk.BuddyManagerSync.RemoveStateListener(Obj.Handle, CreateBuddyManagerStateListenerOnStateEnterVelmar(value!));
    }

    public event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent
    {
        add => Sdk.BuddyManagerSync.AddStateListener(Obj.Handle, CreateBuddyManagerStateListenerOnStateExitVelmar(value!));
        remove => Sdk.BuddyManagerSync.RemoveStateListener(Obj.Handle, CreateBuddyManagerStateListenerOnStateExitVelmar(value!));
    }

    public GlobalRef<Sdk.BuddyManager> Obj { get; } = obj.CreateGlobalRef();

    public BuddyManager? BuddyManager { get; set; }

    public BuddyManagerState State => Sdk.BuddyManagerSync.GetState(Obj.Handle).FromJavaObject()!.Value;

    public Buddy? MySelf => Buddy.Create(BuddyImplAndroid.Create(Sdk.BuddyManagerSync.GetMySelf(Obj.Handle), eventLoopHandler));

    public static BuddyManagerImplAndroid? Create(Sdk.BuddyManager obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public override string? ToString() => Sdk.BuddyManagerSync.ToString(Obj.Handle);

    private Sdk.BuddyManager_StateListener CreateBuddyManagerStateListenerOnStateEnterVelmar(EventHandler<BuddyManagerStateEventArgs> handler) =>
        Sdk.BuddyManagerStateListenerOnStateEnterVelmar.Create(
            HandlerHash.Of(handler), notices.Of("BuddyManager.StateListener.onStateEnter", handler, Read)).StateListenerInterface;

    private Sdk.BuddyManager_StateListener CreateBuddyManagerStateListenerOnStateExitVelmar(EventHandler<BuddyManagerStateEventArgs> handler) =>
        Sdk.BuddyManagerStateListenerOnStateExitVelmar.Create(
            HandlerHash.Of(handler), notices.Of("BuddyManager.StateListener.onStateExit", handler, Read)).StateListenerInterface;

    private (object?, BuddyManagerStateEventArgs) Read(InstanceHandle manager, InstanceHandle state) => (
        BuddyManager.Create(Create(Sdk.BuddyManager.CreateFromInstanceHandle(manager), eventLoopHandler)),
        new BuddyManagerStateEventArgs { State = Sdk.BuddyManager_State.CreateFromInstanceHandle(state).FromJavaObject()!.Value });
}
