// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct LeaderboardSummaryType(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/LeaderboardSummaryType";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticMonthly = ClassHandle.Handle.GetStaticFieldHandle("MONTHLY", "Lcom/corvane/quillo/sdk/LeaderboardSummaryType;");
    private static readonly StaticFieldHandle fieldStaticOverall = ClassHandle.Handle.GetStaticFieldHandle("OVERALL", "Lcom/corvane/quillo/sdk/LeaderboardSummaryType;");
    private static readonly StaticFieldHandle fieldStaticWeekly = ClassHandle.Handle.GetStaticFieldHandle("WEEKLY", "Lcom/corvane/quillo/sdk/LeaderboardSummaryType;");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/LeaderboardSummaryType;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/LeaderboardSummaryType;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static LeaderboardSummaryType CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<LeaderboardSummaryType> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<LeaderboardSummaryType> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static LeaderboardSummaryType Monthly =>
        LeaderboardSummaryType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticMonthly));
    public static LeaderboardSummaryType Overall =>
        LeaderboardSummaryType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticOverall));
    public static LeaderboardSummaryType Weekly =>
        LeaderboardSummaryType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticWeekly));
    public static LeaderboardSummaryType ValueOf(string? name) =>
        LeaderboardSummaryType.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static LeaderboardSummaryType[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(LeaderboardSummaryType.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(LeaderboardSummaryType);
}
