namespace QuilloSDK.Internal.PlatformBridge.Android.Android.App;

public record struct Activity(Java.Lang.Object ObjectInterface, Android.Content.Context ContextInterface)
{
    public const string Signature = "android/app/Activity";

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Activity CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle), Android.Content.Context.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Activity> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Activity> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public override readonly string ToString() => nameof(Activity);
}
