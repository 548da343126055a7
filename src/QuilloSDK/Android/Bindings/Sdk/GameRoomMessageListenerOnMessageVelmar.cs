// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameRoomMessageListenerOnMessageVelmar(GameRoom_MessageListener MessageListenerInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoomMessageListenerOnMessageVelmar";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(ILcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackOOO;)V");
    private static readonly MethodHandle methodGetDelegate = ClassHandle.Handle.GetMethodHandle("getDelegate", "()Lcom/corvane/quillo/sdk/internal/platformbridge/android/sdk/DelegateCallbackOOO;");

    public readonly InstanceHandle InstanceHandle => MessageListenerInterface.InstanceHandle;
    public static GameRoomMessageListenerOnMessageVelmar CreateFromInstanceHandle(InstanceHandle handle) =>
        new(GameRoom_MessageListener.CreateFromInstanceHandle(handle));

    public static GameRoomMessageListenerOnMessageVelmar Create(int hashCode, DelegateCallbackOOO delegateCallback) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInt(hashCode).addInstanceHandle(delegateCallback.ObjectInterface.InstanceHandle).build()));
    public DelegateCallbackOOO DelegateCallback =>
        DelegateCallbackOOO.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDelegate, Args.Empty));
    public override readonly string ToString() => nameof(GameRoomMessageListenerOnMessageVelmar);
}
