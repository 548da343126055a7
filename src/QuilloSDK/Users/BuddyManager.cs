using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>The buddy list's state, and the local user's own entry in it.</summary>
public sealed class BuddyManager
{
    public BuddyManager(IBuddyManagerImpl impl)
    {
        Impl = impl;
        impl.BuddyManager = this;
    }

    public IBuddyManagerImpl Impl { get; set; }

    public event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent
    {
        add => Impl.StateEnterEvent += value;
        remove => Impl.StateEnterEvent -= value;
    }

    public event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent
    {
        add => Impl.StateExitEvent += value;
        remove => Impl.StateExitEvent -= value;
    }

    public BuddyManagerState State => Impl.State;

    public Buddy? MySelf => Impl.MySelf;

    [return: NotNullIfNotNull(nameof(impl))]
    public static BuddyManager? Create(IBuddyManagerImpl? impl) => impl is null ? null : new BuddyManager(impl);

    public override string? ToString() => Impl.ToString();
}
