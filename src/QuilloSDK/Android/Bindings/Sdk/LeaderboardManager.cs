// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct LeaderboardManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/LeaderboardManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodGetLeaderboardSummary = ClassHandle.Handle.GetMethodHandle("getLeaderboardSummary", "(Ljava/lang/String;IILcom/corvane/quillo/sdk/LeaderboardSummaryType;Ljava/lang/String;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly MethodHandle methodSubmitScore = ClassHandle.Handle.GetMethodHandle("submitScore", "(Ljava/lang/String;J)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static LeaderboardManager CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<LeaderboardManager> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<LeaderboardManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static LeaderboardManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult GetLeaderboardSummary(string? leaderboardIdentifier, int first, int count, LeaderboardSummaryType summaryType, string? filter) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLeaderboardSummary, Args.Builder.New(5).addString(leaderboardIdentifier).addInt(first).addInt(count).addInstanceHandle(summaryType.InstanceHandle).addString(filter).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SubmitScore(string? leaderboardIdentifier, long score) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodSubmitScore, Args.Builder.New(2).addString(leaderboardIdentifier).addLong(score).build()));
    public override readonly string ToString() => nameof(LeaderboardManager);
}
