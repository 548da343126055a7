namespace QuilloSDK.Internal;

public sealed class BuddyManagerImplVelmar : IBuddyManagerImpl
{
    // Kept, and never raised: nothing happens offline.
#pragma warning disable CS0067
    public event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent;
    public event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent;
#pragma warning restore CS0067

    public BuddyManager? BuddyManager { get; set; }

    public BuddyManagerState State => BuddyManagerState.NotConnected;

    public Buddy? MySelf => null;
}
