// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class LeaderboardManagerSync
{
    public const string Signature = "com/corvane/quillo/sdk/LeaderboardManagerSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/LeaderboardManager;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetLeaderboardSummary = ClassHandle.Handle.GetStaticMethodHandle("getLeaderboardSummary", "(Lcom/corvane/quillo/sdk/LeaderboardManager;Ljava/lang/String;IILcom/corvane/quillo/sdk/LeaderboardSummaryType;Ljava/lang/String;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/LeaderboardManager;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/LeaderboardManager;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/LeaderboardManager;)V");
    private static readonly StaticMethodHandle methodStaticSubmitScore = ClassHandle.Handle.GetStaticMethodHandle("submitScore", "(Lcom/corvane/quillo/sdk/LeaderboardManager;Ljava/lang/String;J)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/LeaderboardManager;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(LeaderboardManagerSync), nameof(LeaderboardManagerSync), ClassHandle.Handle);

    public static bool Equals(LeaderboardManager thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult GetLeaderboardSummary(LeaderboardManager thizz, string? leaderboardIdentifier, int first, int count, LeaderboardSummaryType summaryType, string? filter) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetLeaderboardSummary), methodStaticGetLeaderboardSummary, Args.Builder.New(6).addInstanceHandle(thizz.InstanceHandle).addString(leaderboardIdentifier).addInt(first).addInt(count).addInstanceHandle(summaryType.InstanceHandle).addString(filter).build()));
    public static int HashCode(LeaderboardManager thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(LeaderboardManager thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(LeaderboardManager thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SubmitScore(LeaderboardManager thizz, string? leaderboardIdentifier, long score) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(SubmitScore), methodStaticSubmitScore, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addString(leaderboardIdentifier).addLong(score).build()));
    public static string? ToString(LeaderboardManager thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
