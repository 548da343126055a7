namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public sealed class Runnable
{
    public const string Signature = "java/lang/Runnable";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodRun = ClassHandle.Handle.GetMethodHandle("run", "()V");

    public Object ObjectInterface { get; set; }
    public InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Runnable CreateFromInstanceHandle(InstanceHandle handle) => new() { ObjectInterface = Object.CreateFromInstanceHandle(handle) };
    public static InstanceDispatchTable<Runnable> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Runnable> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public void Run() => InstanceHandle.CallRetVoid(methodRun, Args.Empty);
    public override string? ToString() => InstanceHandle.JavaText;
}
