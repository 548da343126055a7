// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct UserProfile_UpdateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/UserProfile$UpdateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnUpdate = ClassHandle.Handle.GetMethodHandle("onUpdate", "(Lcom/corvane/quillo/sdk/UserProfile;)V");

    public static UserProfile_UpdateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<UserProfile_UpdateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UserProfile_UpdateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnUpdate(UserProfile userProfile) =>
        InstanceHandle.CallRetVoid(methodOnUpdate, Args.Builder.New(1).addInstanceHandle(userProfile.InstanceHandle).build());
    public override readonly string ToString() => nameof(UserProfile_UpdateListener);
}
