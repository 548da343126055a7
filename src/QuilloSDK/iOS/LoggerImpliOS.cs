using QuilloSDK.Internal.Logger;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Writes through NSLog. The environment variable LOG_LEVEL says from which level on.</summary>
internal sealed class LoggerImpliOS(string tag) : ILoggerImpl
{
    private static readonly NSLogWrapper log = new();
    private static readonly NSString asItIs = new("%@");

    private readonly LogType logType = Environment.GetEnvironmentVariable("LOG_LEVEL") switch
    {
        "VERBOSE" => LogType.Verbose,
        "DEBUG" => LogType.Debug,
        "WARN" => LogType.Warning,
        "ERROR" or "ASSERT" => LogType.Error,
        _ => LogType.Info,
    };

    public bool LogTypeEnabled(LogType logType) => logType >= this.logType;

    public void LogFormat(LogType logType, object? context, string? format, params object?[]? args)
    {
        if (!LogTypeEnabled(logType))
            return;
        using var line = new NSString($"{logType} [{tag}] {context}: {LoggerImplVelmar.Format(format, args)}");
        log.InstanceHandle.CallRetVoid("logMessageFormat:arg:", asItIs.InstanceHandle, line.InstanceHandle);
    }

    private sealed class NSLogWrapper : NSObject
    {
        public NSLogWrapper() => InstanceHandle = InstanceHandle.CallRetHandle("init")!;

        public override string ClassName => nameof(NSLogWrapper);
    }
}
