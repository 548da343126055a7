// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameJoinListenerOnGameJoinVelmar(GameJoinListener GameJoinListenerInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/GameJoinListenerOnGameJoinVelmar";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(ILcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackOIO;)V");
    private static readonly MethodHandle methodGetDelegate = ClassHandle.Handle.GetMethodHandle("getDelegate", "()Lcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackOIO;");

    public readonly InstanceHandle InstanceHandle => GameJoinListenerInterface.InstanceHandle;
    public static GameJoinListenerOnGameJoinVelmar CreateFromInstanceHandle(InstanceHandle handle) =>
        new(GameJoinListener.CreateFromInstanceHandle(handle));

    public static GameJoinListenerOnGameJoinVelmar Create(int hashCode, DelegateCallbackOIO delegateCallback) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInt(hashCode).addInstanceHandle(delegateCallback.ObjectInterface.InstanceHandle).build()));
    public DelegateCallbackOIO DelegateCallback =>
        DelegateCallbackOIO.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDelegate, Args.Empty));
    public override readonly string ToString() => nameof(GameJoinListenerOnGameJoinVelmar);
}
