// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct ErrorHandler(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/ErrorHandler";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticDefaultErrorReporter = ClassHandle.Handle.GetStaticFieldHandle("DEFAULT_ERROR_REPORTER", "Lcom/corvane/quillo/sdk/ErrorReporter;");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly MethodHandle methodGetErrorReporter = ClassHandle.Handle.GetMethodHandle("getErrorReporter", "()Lcom/corvane/quillo/sdk/ErrorReporter;");
    private static readonly MethodHandle methodReportError = ClassHandle.Handle.GetMethodHandle("reportError", "(Ljava/lang/RuntimeException;)V");
    private static readonly MethodHandle methodSetErrorReporter = ClassHandle.Handle.GetMethodHandle("setErrorReporter", "(Lcom/corvane/quillo/sdk/ErrorReporter;)V");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static ErrorHandler CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<ErrorHandler> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<ErrorHandler> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static ErrorReporter DefaultErrorReporter =>
        ErrorReporter.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticDefaultErrorReporter));
    public static ErrorHandler Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Empty));
    public ErrorReporter GetErrorReporter() =>
        ErrorReporter.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetErrorReporter, Args.Empty));
    public void ReportError(Java.Lang.RuntimeException runtimeException) =>
        InstanceHandle.CallRetVoid(methodReportError, Args.Builder.New(1).addInstanceHandle(runtimeException.InstanceHandle).build());
    public void SetErrorReporter(ErrorReporter errorReporter) =>
        InstanceHandle.CallRetVoid(methodSetErrorReporter, Args.Builder.New(1).addInstanceHandle(errorReporter.InstanceHandle).build());
    public override readonly string ToString() => nameof(ErrorHandler);
}
