// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class StatisticsManagerSync
{
    public const string Signature = "com/corvane/quillo/sdk/StatisticsManagerSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/StatisticsManager;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetMyStatistics = ClassHandle.Handle.GetStaticMethodHandle("getMyStatistics", "(Lcom/corvane/quillo/sdk/StatisticsManager;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/StatisticsManager;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/StatisticsManager;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/StatisticsManager;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/StatisticsManager;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(StatisticsManagerSync), nameof(StatisticsManagerSync), ClassHandle.Handle);

    public static bool Equals(StatisticsManager thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult GetMyStatistics(StatisticsManager thizz) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetMyStatistics), methodStaticGetMyStatistics, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int HashCode(StatisticsManager thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(StatisticsManager thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(StatisticsManager thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? ToString(StatisticsManager thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
