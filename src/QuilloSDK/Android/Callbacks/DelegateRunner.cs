namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Has Java call a function of the program, which lets no exception out: at once, or on the device's main thread.</summary>
public sealed unsafe class DelegateRunner
{
    public const string Signature = DelegateCallbacks.Package + nameof(DelegateRunner);
    public static readonly GlobalRef<ClassHandle> ClassHandle = DelegateCallbacks.Load(Signature);
    private static readonly StaticMethodHandle methodStaticRunJ = ClassHandle.Handle.GetStaticMethodHandle("run", "(J)V");
    private static readonly StaticMethodHandle methodStaticRunOnUIThreadJ = ClassHandle.Handle.GetStaticMethodHandle("runOnUIThread", "(J)V");
    private static readonly StaticMethodHandle methodStaticRunOnUIThreadJLL =
        ClassHandle.Handle.GetStaticMethodHandle("runOnUIThread", "(JLjava/lang/Object;Ljava/lang/Object;)V");
    private static readonly Mirror mirror = new(typeof(DelegateRunner), nameof(DelegateRunner), ClassHandle.Handle);

    public Java.Lang.Object ObjectInterface { get; set; }
    public InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static DelegateRunner CreateFromInstanceHandle(InstanceHandle handle) => new() { ObjectInterface = Java.Lang.Object.CreateFromInstanceHandle(handle) };
    public static InstanceDispatchTable<DelegateRunner> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<DelegateRunner> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static void Run(delegate* unmanaged<void> fn) => mirror.CallRetVoid(nameof(Run), methodStaticRunJ, Args.Builder.New(1).addLong((nint)fn).build());

    public static void RunOnUIThread(delegate* unmanaged<void> fn) =>
        mirror.CallRetVoid(nameof(RunOnUIThread), methodStaticRunOnUIThreadJ, Args.Builder.New(1).addLong((nint)fn).build());

    /// <param name="fn">Gets 0 and the two objects, which are valid during the call.</param>
    public static void RunOnUIThread(delegate* unmanaged<int, nint, nint, void> fn, InstanceHandle arg0, InstanceHandle arg1) => mirror.CallRetVoid(
        nameof(RunOnUIThread),
        methodStaticRunOnUIThreadJLL,
        Args.Builder.New(3).addLong((nint)fn).addInstanceHandle(arg0).addInstanceHandle(arg1).build(),
        "arg0: {0}, arg1: {1}", arg0, arg1);

    public override string? ToString() => InstanceHandle.JavaText;
}
