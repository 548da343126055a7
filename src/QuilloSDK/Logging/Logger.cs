namespace QuilloSDK.Internal.Logger;

/// <summary>
/// Writes messages under a tag on behalf of a context, by convention the owning class. Every message goes to the sink,
/// which decides what is written: whoever has a costly text to build asks whether the level is enabled first.
/// </summary>
public class Logger(string tag, object? context)
{
    public static readonly LogType[] LogTypes = Enum.GetValues<LogType>();

    public ILoggerImpl Impl { get; set; } = LoggerImplFactory.Create(tag);

    public bool VerboseEnabled => Impl.LogTypeEnabled(LogType.Verbose);

    public bool DebugEnabled => Impl.LogTypeEnabled(LogType.Debug);

    public bool InfoEnabled => Impl.LogTypeEnabled(LogType.Info);

    public bool WarningEnabled => Impl.LogTypeEnabled(LogType.Warning);

    public bool ErrorEnabled => Impl.LogTypeEnabled(LogType.Error);

    public void Verbose(string? format, params object?[]? args) => Impl.LogFormat(LogType.Verbose, context, format, args);

    public void Debug(string? format, params object?[]? args) => Impl.LogFormat(LogType.Debug, context, format, args);

    public void Info(string? format, params object?[]? args) => Impl.LogFormat(LogType.Info, context, format, args);

    public void Warning(string? format, params object?[]? args) => Impl.LogFormat(LogType.Warning, context, format, args);

    public void Error(string? format, params object?[]? args) => Impl.LogFormat(LogType.Error, context, format, args);
}
