// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct BuddyManagerStateListenerOnStateExitVelmar(BuddyManager_StateListener StateListenerInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/BuddyManagerStateListenerOnStateExitVelmar";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(ILcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackOO;)V");
    private static readonly MethodHandle methodGetDelegate = ClassHandle.Handle.GetMethodHandle("getDelegate", "()Lcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackOO;");

    public readonly InstanceHandle InstanceHandle => StateListenerInterface.InstanceHandle;
    public static BuddyManagerStateListenerOnStateExitVelmar CreateFromInstanceHandle(InstanceHandle handle) =>
        new(BuddyManager_StateListener.CreateFromInstanceHandle(handle));

    public static BuddyManagerStateListenerOnStateExitVelmar Create(int hashCode, DelegateCallbackOO delegateCallback) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInt(hashCode).addInstanceHandle(delegateCallback.ObjectInterface.InstanceHandle).build()));
    public DelegateCallbackOO DelegateCallback =>
        DelegateCallbackOO.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDelegate, Args.Empty));
    public override readonly string ToString() => nameof(BuddyManagerStateListenerOnStateExitVelmar);
}
