namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Byte(Number NumberInterface)
{
    public const string Signature = "java/lang/Byte";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorB = ClassHandle.Handle.GetMethodHandle("<init>", "(B)V");

    public readonly InstanceHandle InstanceHandle => NumberInterface.InstanceHandle;
    public static Byte CreateFromInstanceHandle(InstanceHandle handle) => new(Number.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Byte> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Byte> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly byte? Value => InstanceHandle.Null ? null : NumberInterface.ByteValue();
    public static Byte Create(byte? value) => value is null ? default : CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorB, Args.Builder.New(1).addByte((sbyte)value.Value).build()));
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
