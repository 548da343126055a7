namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="BuddyManager"/>.</summary>
public interface IBuddyManagerImpl
{
    event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent;

    event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent;

    /// <summary>The facade that speaks for it.</summary>
    BuddyManager? BuddyManager { get; set; }

    BuddyManagerState State { get; }

    Buddy? MySelf { get; }
}
