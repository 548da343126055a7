namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Short(Number NumberInterface)
{
    public const string Signature = "java/lang/Short";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorS = ClassHandle.Handle.GetMethodHandle("<init>", "(S)V");

    public readonly InstanceHandle InstanceHandle => NumberInterface.InstanceHandle;
    public static Short CreateFromInstanceHandle(InstanceHandle handle) => new(Number.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Short> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Short> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly short? Value => InstanceHandle.Null ? null : NumberInterface.ShortValue();
    public static Short Create(short? value) => value is null ? default : CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorS, Args.Builder.New(1).addShort(value.Value).build()));
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
