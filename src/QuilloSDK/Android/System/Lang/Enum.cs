namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Enum(Object ObjectInterface)
{
    public const string Signature = "java/lang/Enum";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOrdinal = ClassHandle.Handle.GetMethodHandle("ordinal", "()I");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Enum CreateFromInstanceHandle(InstanceHandle handle) => new(Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Enum> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Enum> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly int Ordinal() => InstanceHandle.CallRetInt(methodOrdinal, Args.Empty);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
