// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Buddy_OnlineStateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/Buddy$OnlineStateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnBuddyOnlineStateChanged = ClassHandle.Handle.GetMethodHandle("onBuddyOnlineStateChanged", "(Lcom/corvane/quillo/sdk/Buddy;)V");

    public static Buddy_OnlineStateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<Buddy_OnlineStateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Buddy_OnlineStateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnBuddyOnlineStateChanged(Buddy buddy) =>
        InstanceHandle.CallRetVoid(methodOnBuddyOnlineStateChanged, Args.Builder.New(1).addInstanceHandle(buddy.InstanceHandle).build());
    public override readonly string ToString() => nameof(Buddy_OnlineStateListener);
}
