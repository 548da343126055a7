using QuilloSDK.Internal;

namespace Duvanto.Tests.BoardGame;

/// <summary>As offline, but it knows the colours and countries of profiles, which only online players have.</summary>
internal sealed class PlatformWithProfiles : QuilloPlatform
{
    public override string Version => "test";

    public override IQuilloProviderImpl Start(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName) =>
        new QuilloProviderImplVelmar();

    public override IResourcesProviderImpl CreateResourcesProvider() => new WithProfiles();

    private sealed class WithProfiles : ResourcesProviderImplVelmar, IResourcesProviderImpl
    {
        Color IResourcesProviderImpl.GetAvatarDominantColor(UserProfile userProfile) => new(userProfile.Avatar!.Length / 10f, 0, 0);

        string IResourcesProviderImpl.GetCountryName(string? country) => country == "PL" ? "Poland" : "مصر";
    }
}
