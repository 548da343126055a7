// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Internal.Utils;

public record struct UnanimousVoting_Voter(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/internal/utils/UnanimousVoting$Voter";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodGetVote = ClassHandle.Handle.GetMethodHandle("getVote", "()Z");

    public static UnanimousVoting_Voter CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<UnanimousVoting_Voter> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UnanimousVoting_Voter> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public bool GetVote() => InstanceHandle.CallRetBoolean(methodGetVote, Args.Empty);
    public override readonly string ToString() => nameof(UnanimousVoting_Voter);
}
