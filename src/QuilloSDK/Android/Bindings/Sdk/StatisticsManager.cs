// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct StatisticsManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/StatisticsManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodGetMyStatistics = ClassHandle.Handle.GetMethodHandle("getMyStatistics", "()Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static StatisticsManager CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<StatisticsManager> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<StatisticsManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static StatisticsManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult GetMyStatistics() =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetMyStatistics, Args.Empty));
    public override readonly string ToString() => nameof(StatisticsManager);
}
