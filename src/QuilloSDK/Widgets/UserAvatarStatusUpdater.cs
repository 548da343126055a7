using Args = QuilloSDK.Internal.Utils.StateMachine.StateMachineEventArgs<QuilloSDK.UserAvatarStatusUpdaterEventType>;

namespace QuilloSDK;

/// <summary>Shows in the raw image beside it, as a badge, how the local user appears to the buddies.</summary>
public sealed class UserAvatarStatusUpdater : Component
{
    public ResourceSize size;

    private RawImage image = null!;
    private Quillo quillo = null!;
    private ResourcesProvider resourcesProvider = null!;

    // Kept, because every read of the session gives new ones, or none after a log-out.
    private BuddyManager? buddies;
    private Buddy? followed;

    protected override void OnCreated()
    {
        image = Get<RawImage>()!;
        quillo = QuilloProvider.Instance!.Quillo;
        resourcesProvider = new ResourcesProvider();
    }

    protected override void OnEnabled()
    {
        buddies = quillo.BuddyManager;
        if (buddies is null)
            return;
        buddies.StateEnterEvent += OnStateEnter;
        buddies.StateExitEvent += OnStateExit;
        Handle(buddies.State, Args.EnterEvent(null));
    }

    protected override void OnDisabled()
    {
        if (buddies is null)
            return;
        buddies.StateEnterEvent -= OnStateEnter;
        buddies.StateExitEvent -= OnStateExit;
        Handle(buddies.State, Args.ExitEvent());
    }

    private void OnStateEnter(object? sender, BuddyManagerStateEventArgs args) => Handle(args.State, Args.EnterEvent(null));

    private void OnStateExit(object? sender, BuddyManagerStateEventArgs args) => Handle(args.State, Args.ExitEvent());

    private void OnOnlineStateChange(object? sender, EventArgs args) =>
        Handle(buddies!.State, Args.CreateEvent(UserAvatarStatusUpdaterEventType.BuddyOnlineStateChanged, null));

    private void OnDataUpdate(object? sender, EventArgs args) =>
        Handle(buddies!.State, Args.CreateEvent(UserAvatarStatusUpdaterEventType.BuddyDataChanged, null));

    private void Handle(BuddyManagerState state, Args args)
    {
        switch (state)
        {
            case BuddyManagerState.NotConnected or BuddyManagerState.NotAuthenticated when args.Enter:
                Show(online: false, null);
                break;
            case BuddyManagerState.Ready when args.Exit:
                Follow(null);
                break;
            case BuddyManagerState.Ready:
                var mySelf = buddies!.MySelf;
                if (args.Enter)
                    Follow(mySelf);
                if (mySelf is not null)
                    Show(mySelf.Online, mySelf.State);
                break;
        }
    }

    private void Follow(Buddy? buddy)
    {
        followed?.OnlineStateChangeEvent -= OnOnlineStateChange;
        followed?.DataUpdateEvent -= OnDataUpdate;
        followed = buddy;
        followed?.OnlineStateChangeEvent += OnOnlineStateChange;
        followed?.DataUpdateEvent += OnDataUpdate;
    }

    private void Show(bool online, UserState? state)
    {
        if (resourcesProvider.GetBuddyStateTexture2D(online, state, size) is { } badge)
            image.Picture = badge;
    }
}
