namespace QuilloSDK;

/// <summary>The state that was entered or left.</summary>
public sealed class BuddyManagerStateEventArgs : EventArgs
{
    public BuddyManagerState State { get; set; }
}
