namespace QuilloSDK.Internal.PlatformBridge.Android.Android.Os;

public record struct Handler(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "android/os/Handler";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtorLooper = ClassHandle.Handle.GetMethodHandle("<init>", "(Landroid/os/Looper;)V");
    private static readonly MethodHandle methodPost = ClassHandle.Handle.GetMethodHandle("post", "(Ljava/lang/Runnable;)Z");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Handler CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Handler> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Handler> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public static Handler Create(Looper looper) => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorLooper, Args.Builder.New(1).addInstanceHandle(looper.InstanceHandle).build()));
    public readonly bool Post(RunnableDelegate runnable) => InstanceHandle.CallRetBoolean(methodPost, Args.Builder.New(1).addInstanceHandle(runnable.InstanceHandle).build());
    public override readonly string ToString() => nameof(Handler);
}
