// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct UserProfileUpdateListenerOnUpdateVelmar(UserProfile_UpdateListener UpdateListenerInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/UserProfileUpdateListenerOnUpdateVelmar";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(ILcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackO;)V");
    private static readonly MethodHandle methodGetDelegate = ClassHandle.Handle.GetMethodHandle("getDelegate", "()Lcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackO;");

    public readonly InstanceHandle InstanceHandle => UpdateListenerInterface.InstanceHandle;
    public static UserProfileUpdateListenerOnUpdateVelmar CreateFromInstanceHandle(InstanceHandle handle) =>
        new(UserProfile_UpdateListener.CreateFromInstanceHandle(handle));

    public static UserProfileUpdateListenerOnUpdateVelmar Create(int hashCode, DelegateCallbackO delegateCallback) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInt(hashCode).addInstanceHandle(delegateCallback.ObjectInterface.InstanceHandle).build()));
    public DelegateCallbackO DelegateCallback =>
        DelegateCallbackO.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDelegate, Args.Empty));
    public override readonly string ToString() => nameof(UserProfileUpdateListenerOnUpdateVelmar);
}
