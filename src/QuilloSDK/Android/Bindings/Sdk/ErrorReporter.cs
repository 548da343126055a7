// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct ErrorReporter(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/ErrorReporter";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnError = ClassHandle.Handle.GetMethodHandle("onError", "(Ljava/lang/RuntimeException;)V");

    public static ErrorReporter CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<ErrorReporter> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<ErrorReporter> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnError(Java.Lang.RuntimeException runtimeException) =>
        InstanceHandle.CallRetVoid(methodOnError, Args.Builder.New(1).addInstanceHandle(runtimeException.InstanceHandle).build());
    public override readonly string ToString() => nameof(ErrorReporter);
}
