namespace QuilloSDK;

/// <summary>A message and its sender.</summary>
public sealed class GameRoomMessageEventArgs : EventArgs
{
    public Data? Message { get; set; }

    public User? User { get; set; }
}
