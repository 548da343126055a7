using static QuilloSDK.Internal.PlatformBridge.Android.JavaMachine;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public static unsafe class Utils
{
    [ThreadStatic] private static bool isAskingForText;

    /// <summary>Turns a Java exception that the last call left behind into one of ours.</summary>
    public static void CheckException()
    {
        var pending = ((delegate* unmanaged<nint**, nint>)Function(JniFunction.ExceptionOccurred))(Env);
        if (pending == 0)
            return;
        ClearException();
        if (isAskingForText)
            return; // Java has no memory left to say that it has none
        isAskingForText = true;
        try
        {
            throw new Exception($"JNI Exception. exception: {new InstanceHandle(pending).JavaText}");
        }
        finally
        {
            isAskingForText = false;
        }
    }

    internal static void ClearException() => ((delegate* unmanaged<nint**, void>)Function(JniFunction.ExceptionClear))(Env);
}
