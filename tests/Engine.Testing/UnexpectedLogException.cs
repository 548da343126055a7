namespace Engine.Testing;

/// <summary>Errors were logged that the test did not announce, or announced ones did not come.</summary>
public sealed class UnexpectedLogException(LogEntry[] unannounced, string[] missing) : Exception(
    string.Join('\n', [.. unannounced.Select(entry => "Logged: " + entry.Text), .. missing.Select(text => "Never logged: " + text)]));
