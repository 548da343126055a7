using QuilloSDK.Internal.Logger;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Writes through NSLog. The environment variable LOG_LEVEL says from which level on, or else the program's own log.</summary>
public sealed class LoggerImpliOS(string tag) : ILoggerImpl
{
    // The line is never a format: it may hold a per cent sign.
    private static readonly NSString logFormat = new("%@");

    private readonly LogType logType = GetLogTypeFromName(
        Environment.GetEnvironmentVariable("LOG_LEVEL"), Log.Takes(LogLevel.Ordinary) ? LogType.Debug : LogType.Info);

    public static LogType GetLogTypeFromName(string? name, LogType fallback) => name switch
    {
        "VERBOSE" => LogType.Verbose,
        "DEBUG" => LogType.Debug,
        "INFO" => LogType.Info,
        "WARN" => LogType.Warning,
        "ERROR" or "ASSERT" => LogType.Error,
        _ => fallback,
    };

    public bool LogTypeEnabled(LogType logType) => logType >= this.logType;

    public void LogFormat(LogType logType, object? context, string? format, params object?[]? args)
    {
        if (!LogTypeEnabled(logType))
            return;
        using var line = new NSString($"{logType} [{tag}] {context}: {LoggerImplVelmar.Format(format, args)}");
        Foundation.Global.NSLog(logFormat, line);
    }
}
