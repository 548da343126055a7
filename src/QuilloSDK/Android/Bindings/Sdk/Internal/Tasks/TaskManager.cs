// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk.Internal.Tasks;

public record struct TaskManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/internal/tasks/TaskManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticLogger = ClassHandle.Handle.GetStaticFieldHandle("logger", "Lorg/slf4j/Logger;");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly MethodHandle methodRunTask = ClassHandle.Handle.GetMethodHandle("runTask", "(Lcom/corvane/quillo/sdk/internal/tasks/Task;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly MethodHandle methodRunTasksSequence = ClassHandle.Handle.GetMethodHandle("runTasksSequence", "([Lcom/corvane/quillo/sdk/internal/tasks/Task;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static TaskManager CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<TaskManager> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<TaskManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static InstanceHandle Logger => ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticLogger);
    public static TaskManager Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Empty));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult RunTask(Task task) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodRunTask, Args.Builder.New(1).addInstanceHandle(task.InstanceHandle).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult RunTasksSequence(Task[] task) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodRunTasksSequence, Args.Builder.New(1).addInstanceHandle(InstanceHandle.FromInstanceHandleArray(task, static it => it.InstanceHandle, "com/corvane/quillo/sdk/internal/tasks/Task")).build()));
    public override readonly string ToString() => nameof(TaskManager);
}
