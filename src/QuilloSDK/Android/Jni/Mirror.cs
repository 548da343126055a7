using QuilloSDK.Internal.Utils;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Calls a Java class of static methods; each call is timed and told to the log when somebody wants to know.</summary>
internal sealed class Mirror(object context, string name, ClassHandle type)
{
    private readonly Internal.Utils.Logger logger = new(context);

    public void CallRetVoid(string member, StaticMethodHandle method, Args args)
    {
        var profiler = Begin(member);
        type.CallStaticRetVoid(method, args);
        profiler.EndSample();
        profiler.Log(logger);
    }

    /// <param name="format">What the log says besides the time.</param>
    public void CallRetVoid(string member, StaticMethodHandle method, Args args, string format, params object?[] said)
    {
        var profiler = Begin(member);
        type.CallStaticRetVoid(method, args);
        profiler.EndSample();
        profiler.Log(logger, format, said);
    }

    public bool CallRetBoolean(string member, StaticMethodHandle method, Args args) => End(Begin(member), type.CallStaticRetBoolean(method, args));
    public int CallRetInt(string member, StaticMethodHandle method, Args args) => End(Begin(member), type.CallStaticRetInt(method, args));

    /// <param name="isQuiet">The log says the time alone.</param>
    public string? CallRetString(string member, StaticMethodHandle method, Args args, bool isQuiet = false) =>
        End(Begin(member), type.CallStaticRetString(method, args), isQuiet);

    public InstanceHandle CallRetInstanceHandle(string member, StaticMethodHandle method, Args args, bool isQuiet = false) =>
        End(Begin(member), type.CallStaticRetInstanceHandle(method, args), isQuiet);

    private Profiler Begin(string member)
    {
        var isWanted = logger.VerboseEnabled;
        var profiler = new Profiler(isWanted ? $"{name}.{member}" : "", isWanted);
        profiler.BeginSample("duration");
        return profiler;
    }

    private T End<T>(Profiler profiler, T result, bool isQuiet = false)
    {
        profiler.EndSample();
        if (isQuiet)
            profiler.Log(logger);
        else
            profiler.Log(logger, "result: {0}", result);
        return result;
    }
}
