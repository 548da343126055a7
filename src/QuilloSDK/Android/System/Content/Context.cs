namespace QuilloSDK.Internal.PlatformBridge.Android.Android.Content;

public record struct Context(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "android/content/Context";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodGetMainLooper = ClassHandle.Handle.GetMethodHandle("getMainLooper", "()Landroid/os/Looper;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Context CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Context> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Context> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly Os.Looper MainLooper => InstanceHandle.CallRetInstanceHandle(methodGetMainLooper, Args.Empty, Os.Looper.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(Context);
}
