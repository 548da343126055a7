namespace Engine;

/// <summary>One value of an analytics event: a text or a double.</summary>
public sealed record PlatformParameter(string Name, object Value);
