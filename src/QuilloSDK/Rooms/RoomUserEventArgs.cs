namespace QuilloSDK;

/// <summary>Who entered or left a room.</summary>
public sealed class RoomUserEventArgs : EventArgs
{
    public User? User { get; set; }

    public Data? Message { get; set; }
}
