namespace Engine;

/// <summary>A Java class or member was asked for that this device does not have.</summary>
public sealed class JavaException(string message, Exception? cause = null) : Exception(message, cause);
