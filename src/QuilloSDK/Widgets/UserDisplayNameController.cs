namespace QuilloSDK;

/// <summary>Shows the logged-in user's display name in the label beside it, and nothing while nobody is logged in.</summary>
public sealed class UserDisplayNameController : SessionFollower<UserDisplayNameControllerState, UserDisplayNameControllerEventType>
{
    private Label text = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        text = Get<Label>()!;
        Follow();
    }

    protected override void OnDestroyed() => Unfollow();

    protected override void Show(UserProfile? profile) => text.Text = profile?.DisplayName ?? "";

    protected override void ShowNobody() => text.Text = "";
}
