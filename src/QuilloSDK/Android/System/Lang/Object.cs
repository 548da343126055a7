namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Object(InstanceHandle InstanceHandle)
{
    public const string Signature = "java/lang/Object";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodGetClass = ClassHandle.Handle.GetMethodHandle("getClass", "()Ljava/lang/Class;");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public static Object CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<Object> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Object> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly Class Class => Java.Lang.Class.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetClass, Args.Empty));
    public override readonly string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
