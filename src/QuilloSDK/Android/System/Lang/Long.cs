namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Long(Number NumberInterface)
{
    public const string Signature = "java/lang/Long";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorJ = ClassHandle.Handle.GetMethodHandle("<init>", "(J)V");

    public readonly InstanceHandle InstanceHandle => NumberInterface.InstanceHandle;
    public static Long CreateFromInstanceHandle(InstanceHandle handle) => new(Number.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Long> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Long> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly long? Value => InstanceHandle.Null ? null : NumberInterface.LongValue();
    public static Long Create(long? value) => value is null ? default : CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorJ, Args.Builder.New(1).addLong(value.Value).build()));
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
