namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct RuntimeException(Object ObjectInterface)
{
    public const string Signature = "java/lang/RuntimeException";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static RuntimeException CreateFromInstanceHandle(InstanceHandle handle) => new(Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<RuntimeException> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<RuntimeException> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
