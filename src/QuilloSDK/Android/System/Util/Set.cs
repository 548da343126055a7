namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

public record struct Set(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "java/util/Set";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Set CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Set> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Set> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
