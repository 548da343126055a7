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

    public bool CallRetBoolean(string member, StaticMethodHandle method, Args args) => End(Begin(member), type.CallStaticRetBoolean(method, args));
    public int CallRetInt(string member, StaticMethodHandle method, Args args) => End(Begin(member), type.CallStaticRetInt(method, args));

    /// <param name="isSecret">The result stays out of the log.</param>
    public string? CallRetString(string member, StaticMethodHandle method, Args args, bool isSecret = false) =>
        End(Begin(member), type.CallStaticRetString(method, args), isSecret);

    public InstanceHandle CallRetInstanceHandle(string member, StaticMethodHandle method, Args args) => End(Begin(member), type.CallStaticRetInstanceHandle(method, args));

    private Profiler Begin(string member)
    {
        var isWanted = logger.VerboseEnabled;
        var profiler = new Profiler(isWanted ? $"{name}.{member}" : "", isWanted);
        profiler.BeginSample("duration");
        return profiler;
    }

    private T End<T>(Profiler profiler, T result, bool isSecret = false)
    {
        profiler.EndSample();
        if (isSecret)
            profiler.Log(logger);
        else
            profiler.Log(logger, "result: {0}", result);
        return result;
    }
}
