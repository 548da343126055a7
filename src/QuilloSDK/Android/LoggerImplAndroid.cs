using QuilloSDK.Internal.Logger;

namespace QuilloSDK.Internal.PlatformBridge.Android;

internal sealed class LoggerImplAndroid(string tag) : ILoggerImpl
{
    private static readonly GlobalRef<ClassHandle> log = JavaClass.Load("android/util/Log");
    private static readonly StaticMethodHandle println = log.Handle.GetStaticMethodHandle("println", "(ILjava/lang/String;Ljava/lang/String;)I");
    private static readonly StaticMethodHandle isLoggable = log.Handle.GetStaticMethodHandle("isLoggable", "(Ljava/lang/String;I)Z");
    private static volatile bool[] levels = [];
    private static int counter = 1000;

    public bool LogTypeEnabled(LogType logType)
    {
        if (Interlocked.Increment(ref counter) >= 1000)
        {
            levels = [.. Enumerable.Range(2, 5).Select(priority => log.Handle.CallStaticRetBoolean(isLoggable, Args.Builder.New(2).addString(tag).addInt(priority).build()))];
            Volatile.Write(ref counter, 0);
        }
        return levels[(int)logType];
    }

    public void LogFormat(LogType logType, object? context, string? format, params object?[]? args)
    {
        if (!LogTypeEnabled(logType))
            return;
        foreach (var line in LoggerImplVelmar.Format(format, args).Split('\n'))
            log.Handle.CallStaticRetInt(println, Args.Builder.New(3).addInt((int)logType + 2).addString(tag).addString($"{context}: {line}").build());
    }
}
