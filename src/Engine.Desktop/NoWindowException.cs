namespace Engine.Desktop;

/// <summary>The machine can't show a window: there is no screen, or no library to reach it.</summary>
public sealed class NoWindowException(string? reason) : Exception($"No window can be opened: {reason}");
