// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Internal.Utils;

public record struct UnanimousVoting(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/internal/utils/UnanimousVoting";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly MethodHandle methodAddVoter = ClassHandle.Handle.GetMethodHandle("addVoter", "(Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting$Voter;)V");
    private static readonly MethodHandle methodContainsVoter = ClassHandle.Handle.GetMethodHandle("containsVoter", "(Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting$Voter;)Z");
    private static readonly MethodHandle methodGetListener = ClassHandle.Handle.GetMethodHandle("getListener", "()Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting$Listener;");
    private static readonly MethodHandle methodGetResult = ClassHandle.Handle.GetMethodHandle("getResult", "()Z");
    private static readonly MethodHandle methodRemoveVoter = ClassHandle.Handle.GetMethodHandle("removeVoter", "(Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting$Voter;)V");
    private static readonly MethodHandle methodRequestVoteCounting = ClassHandle.Handle.GetMethodHandle("requestVoteCounting", "()V");
    private static readonly MethodHandle methodSetListener = ClassHandle.Handle.GetMethodHandle("setListener", "(Lcom/corvane/quillo/sdk/internal/utils/UnanimousVoting$Listener;)V");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static UnanimousVoting CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<UnanimousVoting> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UnanimousVoting> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static UnanimousVoting Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Empty));
    public void AddVoter(UnanimousVoting_Voter voter) =>
        InstanceHandle.CallRetVoid(methodAddVoter, Args.Builder.New(1).addInstanceHandle(voter.InstanceHandle).build());
    public bool ContainsVoter(UnanimousVoting_Voter voter) =>
        InstanceHandle.CallRetBoolean(methodContainsVoter, Args.Builder.New(1).addInstanceHandle(voter.InstanceHandle).build());
    public UnanimousVoting_Listener GetListener() =>
        UnanimousVoting_Listener.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetListener, Args.Empty));
    public bool GetResult() => InstanceHandle.CallRetBoolean(methodGetResult, Args.Empty);
    public void RemoveVoter(UnanimousVoting_Voter voter) =>
        InstanceHandle.CallRetVoid(methodRemoveVoter, Args.Builder.New(1).addInstanceHandle(voter.InstanceHandle).build());
    public void RequestVoteCounting() => InstanceHandle.CallRetVoid(methodRequestVoteCounting, Args.Empty);
    public void SetListener(UnanimousVoting_Listener listener) =>
        InstanceHandle.CallRetVoid(methodSetListener, Args.Builder.New(1).addInstanceHandle(listener.InstanceHandle).build());
    public override readonly string ToString() => nameof(UnanimousVoting);
}
