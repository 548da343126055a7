namespace QuilloSDK;

/// <summary>Who has loaded its resources.</summary>
public sealed class UserResourcesLoadedEventArgs : EventArgs
{
    public User? User { get; set; }
}
