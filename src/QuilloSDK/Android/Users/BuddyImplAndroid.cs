using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class BuddyImplAndroid(Sdk.Buddy obj, EventLoopHandler eventLoopHandler) : IBuddyImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(BuddyImplAndroid));

    public event EventHandler? OnlineStateChangeEvent
    {
        add => Sdk.BuddySync.AddOnlineStateListener(Obj.Handle, CreateBuddyOnlineStateListenerOnBuddyOnlineStateChangedVelmar(value!));
        remove => Sdk.BuddySync.RemoveOnlineStateListener(Obj.Handle, CreateBuddyOnlineStateListenerOnBuddyOnlineStateChangedVelmar(value!));
    }

    public event EventHandler? BlockStateChangeEvent
    {
        add => Sdk.BuddySync.AddBlockStateListener(Obj.Handle, CreateBuddyBlockStateListenerOnBuddyBlockStateChangedVelmar(value!));
        remove => Sdk.BuddySync.RemoveBlockStateListener(Obj.Handle, CreateBuddyBlockStateListenerOnBuddyBlockStateChangedVelmar(value!));
    }

    public event EventHandler? DataUpdateEvent
    {
        add => Sdk.BuddySync.AddDataUpdateListener(Obj.Handle, CreateBuddyDataUpdateListenerOnBuddyDataUpdateVelmar(value!));
        remove => Sdk.BuddySync.RemoveDataUpdateListener(Obj.Handle, CreateBuddyDataUpdateListenerOnBuddyDataUpdateVelmar(value!));
    }

    public GlobalRef<Sdk.Buddy> Obj { get; } = obj.CreateGlobalRef();

    public Buddy? Buddy { get; set; }

    public bool Online => Sdk.BuddySync.IsOnline(Obj.Handle);

    public UserState? State
    {
        get => Sdk.BuddySync.GetState(Obj.Handle).FromJavaObject();
        set => Sdk.BuddySync.SetState(Obj.Handle, value.ToJavaObject());
    }

    public static BuddyImplAndroid? Create(Sdk.Buddy obj, EventLoopHandler eventLoopHandler) => obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public override bool Equals(object? obj) =>
        ReferenceEquals(this, obj) || (obj is BuddyImplAndroid other && Sdk.BuddySync.Equals(Obj.Handle, other.Obj.Handle.ObjectInterface));

    public override int GetHashCode() => Sdk.BuddySync.HashCode(Obj.Handle);

    public override string? ToString() => Sdk.BuddySync.ToString(Obj.Handle);

    private Sdk.Buddy_OnlineStateListener CreateBuddyOnlineStateListenerOnBuddyOnlineStateChangedVelmar(EventHandler handler) =>
        Sdk.BuddyOnlineStateListenerOnBuddyOnlineStateChangedVelmar.Create(
            HandlerHash.Of(handler), Notice("Buddy.OnlineStateListener.onBuddyOnlineStateChanged", handler)).OnlineStateListenerInterface;

    private Sdk.Buddy_BlockStateListener CreateBuddyBlockStateListenerOnBuddyBlockStateChangedVelmar(EventHandler handler) =>
        Sdk.BuddyBlockStateListenerOnBuddyBlockStateChangedVelmar.Create(
            HandlerHash.Of(handler), Notice("Buddy.BlockStateListener.onBuddyBlockStateChanged", handler)).BlockStateListenerInterface;

    private Sdk.Buddy_DataUpdateListener CreateBuddyDataUpdateListenerOnBuddyDataUpdateVelmar(EventHandler handler) =>
        Sdk.BuddyDataUpdateListenerOnBuddyDataUpdateVelmar.Create(
            HandlerHash.Of(handler), Notice("Buddy.DataUpdateListener.onBuddyDataUpdate", handler)).DataUpdateListenerInterface;

    private DelegateCallbackO Notice(string name, EventHandler handler) => new Notices(eventLoopHandler, logger).Of(
        name, handler.Invoke, (InstanceHandle buddy) => (Buddy.Create(Create(Sdk.Buddy.CreateFromInstanceHandle(buddy), eventLoopHandler)), EventArgs.Empty));
}
