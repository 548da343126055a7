namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

public record struct Map(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "java/util/Map";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Map CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Map> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Map> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
