namespace QuilloSDK;

/// <summary>For a button that switches whether the buddies see the local user online.</summary>
public sealed class UserAvatarController : Component
{
    private Quillo quillo = null!;

    public void ToggleOnlineState()
    {
        if (quillo.BuddyManager is not { State: BuddyManagerState.Ready, MySelf: { State: { } state } mySelf })
            return;
        mySelf.State = state == UserState.Available ? UserState.Invisible : UserState.Available;
    }

    protected override void OnCreated() => quillo = QuilloProvider.Instance!.Quillo;
}
