namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Integer(Number NumberInterface)
{
    public const string Signature = "java/lang/Integer";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorI = ClassHandle.Handle.GetMethodHandle("<init>", "(I)V");

    public readonly InstanceHandle InstanceHandle => NumberInterface.InstanceHandle;
    public static Integer CreateFromInstanceHandle(InstanceHandle handle) => new(Number.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Integer> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Integer> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly int? Value => InstanceHandle.Null ? null : NumberInterface.IntValue();
    public static Integer Create(int? value) => value is null ? default : CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorI, Args.Builder.New(1).addInt(value.Value).build()));
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
