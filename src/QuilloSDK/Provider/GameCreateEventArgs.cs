namespace QuilloSDK;

/// <summary>The native SDK's screens ask for a new match with these users.</summary>
public sealed class GameCreateEventArgs : EventArgs
{
    public IList<int?> InviteesIds { get; set; } = [];
}
