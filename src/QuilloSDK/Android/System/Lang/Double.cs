namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Double(Number NumberInterface)
{
    public const string Signature = "java/lang/Double";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorD = ClassHandle.Handle.GetMethodHandle("<init>", "(D)V");

    public readonly InstanceHandle InstanceHandle => NumberInterface.InstanceHandle;
    public static Double CreateFromInstanceHandle(InstanceHandle handle) => new(Number.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Double> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Double> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly double? Value => InstanceHandle.Null ? null : NumberInterface.DoubleValue();
    public static Double Create(double? value) => value is null ? default : CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorD, Args.Builder.New(1).addDouble(value.Value).build()));
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
