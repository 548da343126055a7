using QuilloSDK.Internal.Utils;

namespace QuilloSDK;

/// <summary>Shows the logged-in user's avatar in the raw image beside it, and the offline avatar while nobody is logged in.</summary>
public sealed class UserAvatarImageUpdater : SessionFollower<UserAvatarImageUpdaterState, UserAvatarImageUpdaterEventType>
{
    private static readonly Logger logger = new(typeof(UserAvatarImageUpdater));

    public ResourceSize size;

    private RawImage image = null!;
    private ResourcesProvider resourcesProvider = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        image = Get<RawImage>()!;
        resourcesProvider = new ResourcesProvider();
    }

    protected override void OnEnabled()
    {
        var mask = resourcesProvider.GetBuddyStateAvatarAlphaMaskTexture2D(size);
        logger.Debug("Mask w: {0}, h: {1}", mask?.Width, mask?.Height);
        image.AlphaMask = mask;
        Follow();
    }

    protected override void OnDisabled()
    {
        Unfollow();
        StopRoutines();
    }

    protected override void Show(UserProfile? profile) => Show(resourcesProvider.GetAvatarResource(profile, size));

    protected override void ShowNobody() => Show(resourcesProvider.GetAvatarForOfflineUsageResource(size));

    private void Show(Resource avatar)
    {
        // A picture asked for earlier must not arrive after this one.
        StopRoutines();
        StartRoutine(avatar.Load(texture =>
        {
            logger.Debug("Tex w: {0}, h: {1}", texture?.Width, texture?.Height);
            if (texture is not null)
                image.Picture = texture;
        }));
    }
}
