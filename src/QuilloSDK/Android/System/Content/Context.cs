namespace QuilloSDK.Internal.PlatformBridge.Android.Android.Content;

public record struct Context(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "android/content/Context";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Context CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Context> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Context> CreateGlobalRef() => new(this, InstanceDispatchTable);
}
