// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct MatchHistoryManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/MatchHistoryManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodGetMatchHistory = ClassHandle.Handle.GetMethodHandle("getMatchHistory", "(II)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly MethodHandle methodReportMatch = ClassHandle.Handle.GetMethodHandle("reportMatch", "(ZJ)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static MatchHistoryManager CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<MatchHistoryManager> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<MatchHistoryManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static MatchHistoryManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult GetMatchHistory(int first, int count) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetMatchHistory, Args.Builder.New(2).addInt(first).addInt(count).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult ReportMatch(bool winner, long score) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodReportMatch, Args.Builder.New(2).addBoolean(winner).addLong(score).build()));
    public override readonly string ToString() => nameof(MatchHistoryManager);
}
