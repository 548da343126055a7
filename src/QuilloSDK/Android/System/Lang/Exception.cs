namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Exception(Object ObjectInterface)
{
    public const string Signature = "java/lang/Exception";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Exception CreateFromInstanceHandle(InstanceHandle handle) => new(Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Exception> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Exception> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
