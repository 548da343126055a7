namespace Corvane.Utils;

/// <summary>Tagged lines in the engine's log.</summary>
public static class KzDebugUtils
{
    public enum MessageType { Normal = 0, Warning = 1, Error = 2 }

    public static void Log(string tag, string msg, MessageType msgType) => Log($"{tag}: {msg}", msgType);

    public static void Log(string msg, MessageType msgType) => Engine.Log.Write(
        msgType switch
        {
            MessageType.Warning => LogLevel.Warning,
            MessageType.Error => LogLevel.Error,
            _ => LogLevel.Ordinary,
        },
        msg);

    /// <summary>Takes the tag from the type argument, not from the object.</summary>
    public static void LogWithAutoTag<T>(T objToTag, string msg, MessageType msgType) => Log(typeof(T).Name, msg, msgType);
}
