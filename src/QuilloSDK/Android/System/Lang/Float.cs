namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Float(Number NumberInterface)
{
    public const string Signature = "java/lang/Float";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorF = ClassHandle.Handle.GetMethodHandle("<init>", "(F)V");

    public readonly InstanceHandle InstanceHandle => NumberInterface.InstanceHandle;
    public static Float CreateFromInstanceHandle(InstanceHandle handle) => new(Number.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Float> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Float> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly float? Value => InstanceHandle.Null ? null : NumberInterface.FloatValue();
    public static Float Create(float? value) => value is null ? default : CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorF, Args.Builder.New(1).addFloat(value.Value).build()));
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
