namespace QuilloSDK;

/// <summary>The native SDK has started a match.</summary>
public sealed class GameStartedEventArgs : EventArgs
{
    public int GameRoomId { get; set; }
}
