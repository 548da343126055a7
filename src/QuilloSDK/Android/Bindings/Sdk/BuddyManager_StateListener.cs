// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct BuddyManager_StateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/BuddyManager$StateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnStateEnter = ClassHandle.Handle.GetMethodHandle("onStateEnter", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$State;)V");
    private static readonly MethodHandle methodOnStateExit = ClassHandle.Handle.GetMethodHandle("onStateExit", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$State;)V");

    public static BuddyManager_StateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<BuddyManager_StateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<BuddyManager_StateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnStateEnter(BuddyManager buddyManager, BuddyManager_State state) =>
        InstanceHandle.CallRetVoid(methodOnStateEnter, Args.Builder.New(2).addInstanceHandle(buddyManager.InstanceHandle).addInstanceHandle(state.InstanceHandle).build());
    public void OnStateExit(BuddyManager buddyManager, BuddyManager_State state) =>
        InstanceHandle.CallRetVoid(methodOnStateExit, Args.Builder.New(2).addInstanceHandle(buddyManager.InstanceHandle).addInstanceHandle(state.InstanceHandle).build());
    public override readonly string ToString() => nameof(BuddyManager_StateListener);
}
