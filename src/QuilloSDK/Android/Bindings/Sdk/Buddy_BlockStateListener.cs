// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Buddy_BlockStateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/Buddy$BlockStateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnBuddyBlockStateChanged = ClassHandle.Handle.GetMethodHandle("onBuddyBlockStateChanged", "(Lcom/corvane/quillo/sdk/Buddy;)V");

    public static Buddy_BlockStateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<Buddy_BlockStateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Buddy_BlockStateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnBuddyBlockStateChanged(Buddy buddy) =>
        InstanceHandle.CallRetVoid(methodOnBuddyBlockStateChanged, Args.Builder.New(1).addInstanceHandle(buddy.InstanceHandle).build());
    public override readonly string ToString() => nameof(Buddy_BlockStateListener);
}
