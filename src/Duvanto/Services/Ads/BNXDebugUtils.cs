namespace Duvanto;

/// <summary>Tagged lines of the ads code in the engine's log. Callers decide whether a line is written.</summary>
public static class BNXDebugUtils
{
    public enum MessageType { Normal = 0, Warning = 1, Error = 2 }

    public static void Log(string tag, string msg, MessageType msgType) => Log($"{tag}: {msg}", msgType);

    public static void Log(string msg, MessageType msgType) => KzDebugUtils.Log(msg, (KzDebugUtils.MessageType)msgType);
}
