// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct BuddyManager_BuddyListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/BuddyManager$BuddyListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnBuddyAdd = ClassHandle.Handle.GetMethodHandle("onBuddyAdd", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/Buddy;)V");
    private static readonly MethodHandle methodOnBuddyRemove = ClassHandle.Handle.GetMethodHandle("onBuddyRemove", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/Buddy;)V");

    public static BuddyManager_BuddyListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<BuddyManager_BuddyListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<BuddyManager_BuddyListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnBuddyAdd(BuddyManager buddyManager, Buddy buddy) =>
        InstanceHandle.CallRetVoid(methodOnBuddyAdd, Args.Builder.New(2).addInstanceHandle(buddyManager.InstanceHandle).addInstanceHandle(buddy.InstanceHandle).build());
    public void OnBuddyRemove(BuddyManager buddyManager, Buddy buddy) =>
        InstanceHandle.CallRetVoid(methodOnBuddyRemove, Args.Builder.New(2).addInstanceHandle(buddyManager.InstanceHandle).addInstanceHandle(buddy.InstanceHandle).build());
    public override readonly string ToString() => nameof(BuddyManager_BuddyListener);
}
