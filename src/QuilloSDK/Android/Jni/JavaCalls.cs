using static QuilloSDK.Internal.PlatformBridge.Android.JavaMachine;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Calls methods and reads fields, of an object or of a class, and turns what Java throws into an exception of ours.</summary>
internal static unsafe class JavaCalls
{
    public static void Call(JniFunction function, nint target, nint method, Args args)
    {
        fixed (long* slots = args.JArgs)
            ((delegate* unmanaged<nint**, nint, nint, long*, void>)Function(function))(Env, target, method, slots);
        Utils.CheckException();
    }

    public static T Call<T>(JniFunction function, nint target, nint method, Args args) where T : unmanaged
    {
        T result;
        fixed (long* slots = args.JArgs)
            result = ((delegate* unmanaged<nint**, nint, nint, long*, T>)Function(function))(Env, target, method, slots);
        Utils.CheckException();
        return result;
    }

    public static InstanceHandle CallForObject(JniFunction function, nint target, nint method, Args args)
    {
        fixed (long* slots = args.JArgs)
            return Checked(((delegate* unmanaged<nint**, nint, nint, long*, nint>)Function(function))(Env, target, method, slots));
    }

    public static T Read<T>(JniFunction function, nint target, nint field) where T : unmanaged
    {
        var value = ((delegate* unmanaged<nint**, nint, nint, T>)Function(function))(Env, target, field);
        Utils.CheckException();
        return value;
    }

    public static InstanceHandle ReadObject(JniFunction function, nint target, nint field) =>
        Checked(((delegate* unmanaged<nint**, nint, nint, nint>)Function(function))(Env, target, field));

    /// <summary>Java gives no object when it throws, so only then there is something to check.</summary>
    public static InstanceHandle Checked(nint result)
    {
        if (result == 0)
            Utils.CheckException();
        return new(result);
    }
}
