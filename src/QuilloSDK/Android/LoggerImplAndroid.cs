using QuilloSDK.Internal.Logger;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Writes to the device's log. Which levels that takes is asked once in a while, and holds for all tags.</summary>
internal sealed class LoggerImplAndroid(string tag) : ILoggerImpl
{
    private const int LevelsConfigCheckInterval = 1000;

    private static readonly Dictionary<LogType, int> LevelsIds = new()
    {
        [LogType.Verbose] = 2,
        [LogType.Debug] = 3,
        [LogType.Info] = 4,
        [LogType.Warning] = 5,
        [LogType.Error] = 6,
    };

    private static readonly GlobalRef<ClassHandle> androidLoggerClass = JavaClass.Load("android/util/Log");
    private static readonly StaticMethodHandle androidLoggerMethodPrintln =
        androidLoggerClass.Handle.GetStaticMethodHandle("println", "(ILjava/lang/String;Ljava/lang/String;)I");
    private static readonly StaticMethodHandle androidLoggerMethodIsLoggable =
        androidLoggerClass.Handle.GetStaticMethodHandle("isLoggable", "(Ljava/lang/String;I)Z");

    // Replaced as a whole: every thread logs.
    private static volatile Dictionary<LogType, bool> levelsConfig = [];
    private static int levelsConfigCheckCounter = LevelsConfigCheckInterval;

    public bool LogTypeEnabled(LogType logType)
    {
        if (Interlocked.Increment(ref levelsConfigCheckCounter) >= LevelsConfigCheckInterval)
        {
            UpdateLevelsConfig();
            Volatile.Write(ref levelsConfigCheckCounter, 0);
        }
        return levelsConfig[logType];
    }

    public void LogFormat(LogType logType, object? context, string? format, params object?[]? args)
    {
        try
        {
            if (LogTypeEnabled(logType))
                Write(logType, context, LoggerImplVelmar.Format(format, args));
        }
        catch (Exception)
        {
            // Java may be out of memory, and who logs that must not fail once more: on a thread of Java it would end the process.
            new LoggerImplVelmar(tag).LogFormat(logType, context, format, args);
        }
    }

    private void Write(LogType logType, object? context, string message)
    {
        var javaTag = InstanceHandle.FromText(tag);
        foreach (var line in message.Split('\n'))
        {
            var text = InstanceHandle.FromText($"{context}: {line}");
            androidLoggerClass.Handle.CallStaticRetInt(
                androidLoggerMethodPrintln, Args.Builder.New(3).addInt(LevelsIds[logType]).addInstanceHandle(javaTag).addInstanceHandle(text).build());
            text.Delete();
        }
        javaTag.Delete();
    }

    private void UpdateLevelsConfig() => levelsConfig = LevelsIds.Keys.ToDictionary(level => level, CheckLogEnabled);

    private bool CheckLogEnabled(LogType logType)
    {
        // Who starts the program with its log wants to see the notices, too.
        if (logType == LogType.Debug && Log.Takes(LogLevel.Ordinary))
            return true;
        var javaTag = InstanceHandle.FromText(tag);
        var isEnabled = androidLoggerClass.Handle.CallStaticRetBoolean(
            androidLoggerMethodIsLoggable, Args.Builder.New(2).addInstanceHandle(javaTag).addInt(LevelsIds[logType]).build());
        javaTag.Delete();
        return isEnabled;
    }
}
