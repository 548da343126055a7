// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class MatchHistoryManagerSync
{
    public const string Signature = "com/corvane/quillo/sdk/MatchHistoryManagerSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/MatchHistoryManager;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetMatchHistory = ClassHandle.Handle.GetStaticMethodHandle("getMatchHistory", "(Lcom/corvane/quillo/sdk/MatchHistoryManager;II)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/MatchHistoryManager;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/MatchHistoryManager;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/MatchHistoryManager;)V");
    private static readonly StaticMethodHandle methodStaticReportMatch = ClassHandle.Handle.GetStaticMethodHandle("reportMatch", "(Lcom/corvane/quillo/sdk/MatchHistoryManager;ZJ)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/MatchHistoryManager;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(MatchHistoryManagerSync), nameof(MatchHistoryManagerSync), ClassHandle.Handle);

    public static bool Equals(MatchHistoryManager thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult GetMatchHistory(MatchHistoryManager thizz, int first, int count) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetMatchHistory), methodStaticGetMatchHistory, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addInt(first).addInt(count).build()));
    public static int HashCode(MatchHistoryManager thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(MatchHistoryManager thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(MatchHistoryManager thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult ReportMatch(MatchHistoryManager thizz, bool winner, long score) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(ReportMatch), methodStaticReportMatch, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addBoolean(winner).addLong(score).build()));
    public static string? ToString(MatchHistoryManager thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
