namespace Engine;

/// <summary>What somebody on this device answers in place of a server.</summary>
/// <param name="Body">None for a page that doesn't exist.</param>
public sealed record WebAnswer(byte[]? Body);
