namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>What the Java library says about the program that it runs in.</summary>
public static class VelmarUtilsAndroid
{
    public const string Signature = "com/corvane/quillo/sdk/internal/velmar/VelmarUtils";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticGetActivity = ClassHandle.Handle.GetStaticMethodHandle("getActivity", "()Landroid/app/Activity;");
    private static readonly StaticMethodHandle methodStaticCloseAllActivities = ClassHandle.Handle.GetStaticMethodHandle("closeAllActivities", "()V");
    private static readonly StaticMethodHandle methodStaticGetDrawableAsPngByteArray =
        ClassHandle.Handle.GetStaticMethodHandle("getDrawableAsPngByteArray", "(Landroid/content/Context;I)[B");

    public static Android.App.Activity GetActivity()
    {
        var activity = ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticGetActivity, Args.Empty);
        return activity.Null ? throw new NullReferenceException("Android activity is null") : Android.App.Activity.CreateFromInstanceHandle(activity);
    }

    /// <summary>Closes the SDK's own screens. From any thread.</summary>
    public static void CloseAllActivities() => ClassHandle.Handle.CallStaticRetVoid(methodStaticCloseAllActivities, Args.Empty);

    public static byte[]? GetDrawableAsPngByteArray(int resId) => ClassHandle.Handle.CallStaticRetInstanceHandle(
        methodStaticGetDrawableAsPngByteArray,
        Args.Builder.New(2).addInstanceHandle(GetActivity().ContextInterface.InstanceHandle).addInt(resId).build()).ToByteArray();
}
