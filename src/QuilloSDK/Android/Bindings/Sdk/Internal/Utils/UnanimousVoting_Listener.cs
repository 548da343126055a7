// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Internal.Utils;

public record struct UnanimousVoting_Listener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/internal/utils/UnanimousVoting$Listener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnVotingChanged = ClassHandle.Handle.GetMethodHandle("onVotingChanged", "(Z)V");

    public static UnanimousVoting_Listener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<UnanimousVoting_Listener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UnanimousVoting_Listener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnVotingChanged(bool result) =>
        InstanceHandle.CallRetVoid(methodOnVotingChanged, Args.Builder.New(1).addBoolean(result).build());
    public override readonly string ToString() => nameof(UnanimousVoting_Listener);
}
