// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Internal.Tasks;

public record struct Task(InstanceHandle InstanceHandle, Java.Lang.Runnable RunnableInterface, Pendingresult.PendingResult PendingResultInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/internal/tasks/Task";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodSetParam = ClassHandle.Handle.GetMethodHandle("setParam", "(Ljava/lang/Object;)V");

    public static Task CreateFromInstanceHandle(InstanceHandle handle) =>
        new(handle, Java.Lang.Runnable.CreateFromInstanceHandle(handle), Pendingresult.PendingResult.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Task> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Task> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void SetParam(Java.Lang.Object param) =>
        InstanceHandle.CallRetVoid(methodSetParam, Args.Builder.New(1).addInstanceHandle(param.InstanceHandle).build());
    public override readonly string ToString() => nameof(Task);
}
