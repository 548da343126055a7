namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public sealed class Exception
{
    public const string Signature = "java/lang/Exception";

    public Object ObjectInterface { get; set; }
    public InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Exception CreateFromInstanceHandle(InstanceHandle handle) => new() { ObjectInterface = Object.CreateFromInstanceHandle(handle) };
    public static InstanceDispatchTable<Exception> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Exception> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override string? ToString() => InstanceHandle.JavaText;
}
