// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Buddy_DataUpdateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/Buddy$DataUpdateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnBuddyDataUpdate = ClassHandle.Handle.GetMethodHandle("onBuddyDataUpdate", "(Lcom/corvane/quillo/sdk/Buddy;)V");

    public static Buddy_DataUpdateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<Buddy_DataUpdateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Buddy_DataUpdateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnBuddyDataUpdate(Buddy buddy) =>
        InstanceHandle.CallRetVoid(methodOnBuddyDataUpdate, Args.Builder.New(1).addInstanceHandle(buddy.InstanceHandle).build());
    public override readonly string ToString() => nameof(Buddy_DataUpdateListener);
}
