namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct RuntimeException(Exception ExceptionInterface)
{
    public const string Signature = "java/lang/RuntimeException";

    public readonly InstanceHandle InstanceHandle => ExceptionInterface.InstanceHandle;
    public static RuntimeException CreateFromInstanceHandle(InstanceHandle handle) => new(Exception.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<RuntimeException> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<RuntimeException> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string? ToString() => ExceptionInterface.ToString();
}
