namespace Engine;

/// <summary>Exactly one of them is called, with the permission's name, when the player has answered.</summary>
public sealed record PermissionCallbacks(Action<string> Granted, Action<string> Denied, Action<string> DeniedAndDontAskAgain);
