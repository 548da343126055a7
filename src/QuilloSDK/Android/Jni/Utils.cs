namespace QuilloSDK.Internal.PlatformBridge.Android;

public static unsafe class Utils
{
    /// <summary>Turns a Java exception that the last call left behind into one of ours.</summary>
    public static void CheckException()
    {
        var pending = ((delegate* unmanaged<nint**, nint>)JavaMachine.Function(15))(JavaMachine.Environment);
        if (pending == 0)
            return;
        ClearException();
        throw new Exception($"JNI Exception. exception: {new InstanceHandle(pending).JavaText}");
    }

    internal static void ClearException() => ((delegate* unmanaged<nint**, void>)JavaMachine.Function(17))(JavaMachine.Environment);
}
