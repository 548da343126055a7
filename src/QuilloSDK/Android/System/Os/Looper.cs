namespace QuilloSDK.Internal.PlatformBridge.Android.Android.Os;

public record struct Looper(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "android/os/Looper";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticGetMainLooper = ClassHandle.Handle.GetStaticMethodHandle("getMainLooper", "()Landroid/os/Looper;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Looper CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Looper> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Looper> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public static Looper MainLooper => ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticGetMainLooper, Args.Empty, CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(Looper);
}
