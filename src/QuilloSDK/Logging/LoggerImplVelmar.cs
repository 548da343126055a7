using System.Globalization;

namespace QuilloSDK.Internal.Logger;

/// <summary>
/// Writes to the engine's log. Every level counts as enabled, yet a message that the engine's log would drop is never
/// formatted: some hold the text of a whole match state.
/// </summary>
public sealed class LoggerImplVelmar(string tag) : ILoggerImpl
{
    public bool LogTypeEnabled(LogType logType) => true;

    public void LogFormat(LogType logType, object? context, string? format, params object?[]? args)
    {
        var level = logType switch
        {
            LogType.Error => LogLevel.Error,
            LogType.Warning => LogLevel.Warning,
            _ => LogLevel.Ordinary,
        };
        if (Log.Takes(level))
            Log.Write(level, $"{tag}: {context}: {Format(format, args)}");
    }

    /// <summary>The message, or why it can't be made: whoever logs has other worries.</summary>
    internal static string Format(string? format, object?[]? args)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, format!, args!);
        }
        catch (ArgumentNullException failure)
        {
            return $"Failed to format message. Format is null. Exception: {failure}";
        }
        catch (FormatException failure)
        {
            return $"Failed to format message. Invalid arguments. Exception: {failure}";
        }
    }
}
