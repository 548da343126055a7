namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Boolean(Object ObjectInterface)
{
    public const string Signature = "java/lang/Boolean";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorZ = ClassHandle.Handle.GetMethodHandle("<init>", "(Z)V");
    private static readonly MethodHandle methodBooleanValue = ClassHandle.Handle.GetMethodHandle("booleanValue", "()Z");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Boolean CreateFromInstanceHandle(InstanceHandle handle) => new(Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Boolean> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Boolean> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly bool BooleanValue() => InstanceHandle.CallRetBoolean(methodBooleanValue, Args.Empty);
    public readonly bool? Value => InstanceHandle.Null ? null : BooleanValue();
    public static Boolean Create(bool? value) => value is null ? default : CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorZ, Args.Builder.New(1).addBoolean(value.Value).build()));
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
