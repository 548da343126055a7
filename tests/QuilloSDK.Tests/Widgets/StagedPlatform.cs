using QuilloSDK.Internal;

namespace QuilloSDK.Tests.Widgets;

/// <summary>The offline platform, except for a session that a test drives and pictures that tell what was asked for.</summary>
internal sealed class StagedPlatform(StagedSession session) : QuilloPlatform
{
    public override string Version => "Staged";

    public override IQuilloProviderImpl Start(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName) => new Provider(session);

    public override IResourcesProviderImpl CreateResourcesProvider() => new Pictures();

    /// <summary>A badge's width tells the presence: 1 for offline, 2 for available, 3 for invisible.</summary>
    public static int BadgeWidth(bool online, UserState? state) => !online ? 1 : state == UserState.Invisible ? 3 : 2;

    private sealed class Provider(StagedSession session) : QuilloProviderImplVelmar, IQuilloProviderImpl
    {
        public new Quillo GetQuillo() => new(session);
    }

    private sealed class Pictures : ResourcesProviderImplVelmar, IResourcesProviderImpl
    {
        public new Resource GetAvatarResource(UserProfile? userProfile, ResourceSize size) =>
            userProfile?.Avatar is { } url ? new Resource(ResourceImplVelmar.CreateWithUrl(url)) : base.GetAvatarForAIPlayerResource(size);

        public new Picture? GetBuddyStateTexture2D(bool online, UserState? state, ResourceSize size) => new(BadgeWidth(online, state), 1);
    }
}
