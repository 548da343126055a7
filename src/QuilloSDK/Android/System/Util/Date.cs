namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

public record struct Date(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "java/util/Date";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Date CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Date> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Date> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
