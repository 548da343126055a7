namespace QuilloSDK.Internal.Logger;

/// <summary>Where the messages of one tag end up. Called from any thread.</summary>
public interface ILoggerImpl
{
    bool LogTypeEnabled(LogType logType);

    /// <summary>Formats and writes one message, or neither when nobody would see it.</summary>
    void LogFormat(LogType logType, object? context, string? format, params object?[]? args);
}
