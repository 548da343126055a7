using QuilloSDK.Internal;

namespace QuilloSDK.Tests.Widgets;

/// <summary>The buddy list and the local user's own entry in it.</summary>
internal sealed class StagedBuddies : IBuddyManagerImpl, IBuddyImpl
{
    private UserState? presence = UserState.Available;

    public event EventHandler<BuddyManagerStateEventArgs>? StateEnterEvent;
    public event EventHandler<BuddyManagerStateEventArgs>? StateExitEvent;
    public event EventHandler? OnlineStateChangeEvent;
    public event EventHandler? BlockStateChangeEvent { add { } remove { } }
    public event EventHandler? DataUpdateEvent;

    public int Followers => (OnlineStateChangeEvent?.GetInvocationList().Length ?? 0) + (DataUpdateEvent?.GetInvocationList().Length ?? 0);

    public BuddyManager? BuddyManager { get; set; }

    public Buddy? Buddy { get; set; }

    public BuddyManagerState State { get; private set; }

    public Buddy? MySelf => State == BuddyManagerState.Ready ? new Buddy(this) : null;

    public bool Online { get; private set; } = true;

    UserState? IBuddyImpl.State
    {
        get => presence;
        set
        {
            presence = value;
            DataUpdateEvent?.Invoke(Buddy, EventArgs.Empty);
        }
    }

    public void Move(BuddyManagerState state)
    {
        var left = State;
        State = state;
        StateExitEvent?.Invoke(BuddyManager, new BuddyManagerStateEventArgs { State = left });
        StateEnterEvent?.Invoke(BuddyManager, new BuddyManagerStateEventArgs { State = state });
    }

    public void GoOffline()
    {
        Online = false;
        OnlineStateChangeEvent?.Invoke(Buddy, EventArgs.Empty);
    }
}
