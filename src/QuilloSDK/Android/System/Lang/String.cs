namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct String(Object ObjectInterface)
{
    public const string Signature = "java/lang/String";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static String CreateFromInstanceHandle(InstanceHandle handle) => new(Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<String> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<String> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
