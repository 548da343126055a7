namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Runnable(Object ObjectInterface)
{
    public const string Signature = "java/lang/Runnable";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodRun = ClassHandle.Handle.GetMethodHandle("run", "()V");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Runnable CreateFromInstanceHandle(InstanceHandle handle) => new(Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Runnable> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Runnable> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly void Run() => InstanceHandle.CallRetVoid(methodRun, Args.Empty);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
