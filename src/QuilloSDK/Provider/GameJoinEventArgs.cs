namespace QuilloSDK;

/// <summary>The native SDK's screens ask to join a lobby.</summary>
public sealed class GameJoinEventArgs : EventArgs
{
    public int LobbyRoomId { get; set; }

    public string? LobbyRoomPassword { get; set; }
}
