namespace QuilloSDK.Internal.PlatformBridge.Android.Player;

/// <summary>The program, as Java sees it.</summary>
public sealed class VelmarPlayer
{
    public const string Signature = "engine/android/Player";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticCurrentActivity = ClassHandle.Handle.GetStaticFieldHandle("currentActivity", "Landroid/app/Activity;");

    public Java.Lang.Object ObjectInterface { get; set; }
    public InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static VelmarPlayer CreateFromInstanceHandle(InstanceHandle handle) => new() { ObjectInterface = Java.Lang.Object.CreateFromInstanceHandle(handle) };
    public static InstanceDispatchTable<VelmarPlayer> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<VelmarPlayer> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public static Android.App.Activity CurrentActivity => ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticCurrentActivity, Android.App.Activity.CreateFromInstanceHandle);
}
