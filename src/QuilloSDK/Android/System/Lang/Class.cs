namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Class(InstanceHandle InstanceHandle)
{
    public const string Signature = "java/lang/Class";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodGetName = ClassHandle.Handle.GetMethodHandle("getName", "()Ljava/lang/String;");

    public static Class CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<Class> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Class> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public static Class CreateFromClassHandle(ClassHandle handle) => new(handle.InstanceHandle);
    public readonly string? Name => InstanceHandle.CallRetString(methodGetName, Args.Empty);
}
