/*
 * Declares the pictures, colours and names that a platform supplies for showing players.
 * ResourcesProvider forwards its calls here unchanged, on an instance that
 * ResourcesProviderImplFactory gets from the current platform. Avatars come as a Resource, which
 * may still have to be downloaded; masks and badges come as a Picture that may be null, so callers
 * must handle its absence.
 */
namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="ResourcesProvider"/>.</summary>
public interface IResourcesProviderImpl
{
    Resource GetAvatarResource(UserProfile? userProfile, ResourceSize size);

    Resource GetAvatarForOfflineUsageResource(ResourceSize size);

    Resource GetAvatarForAIPlayerResource(ResourceSize size);

    Color GetAvatarDominantColor(UserProfile userProfile);

    Color GetAvatarForOfflineUsageDominantColor();

    Color GetAvatarForAIPlayerDominantColor();

    IList<Color> GetNUniqueAvatarDominantColors(int n);

    Picture? GetAvatarMaskTexture2D(ResourceSize size);

    Picture? GetAvatarAlphaMaskTexture2D(ResourceSize size);

    string GetGenderName(int? gender);

    string GetCountryName(string? country);

    Picture? GetBuddyStateTexture2D(bool online, UserState? state, ResourceSize size);

    Picture? GetBuddyStateAvatarMaskTexture2D(ResourceSize size);

    Picture? GetBuddyStateAvatarAlphaMaskTexture2D(ResourceSize size);
}
