using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>The pictures, colours and names that are shown for players. Make one wherever it is needed.</summary>
public sealed class ResourcesProvider
{
    public IResourcesProviderImpl Impl { get; set; } = ResourcesProviderImplFactory.Create();

    public Resource GetAvatarResource(UserProfile? userProfile, ResourceSize size) => Impl.GetAvatarResource(userProfile, size);

    /// <summary>For a player without a profile.</summary>
    public Resource GetAvatarForOfflineUsageResource(ResourceSize size) => Impl.GetAvatarForOfflineUsageResource(size);

    public Resource GetAvatarForAIPlayerResource(ResourceSize size) => Impl.GetAvatarForAIPlayerResource(size);

    public Color GetAvatarDominantColor(UserProfile userProfile) => Impl.GetAvatarDominantColor(userProfile);

    public Color GetAvatarForOfflineUsageDominantColor() => Impl.GetAvatarForOfflineUsageDominantColor();

    public Color GetAvatarForAIPlayerDominantColor() => Impl.GetAvatarForAIPlayerDominantColor();

    /// <summary>That many avatar colours, no two alike.</summary>
    public IList<Color> GetNUniqueAvatarDominantColors(int n) => Impl.GetNUniqueAvatarDominantColors(n);

    /// <summary>White where a round avatar shows.</summary>
    public Picture? GetAvatarMaskTexture2D(ResourceSize size) => Impl.GetAvatarMaskTexture2D(size);

    /// <summary>Opaque where a round avatar shows.</summary>
    public Picture? GetAvatarAlphaMaskTexture2D(ResourceSize size) => Impl.GetAvatarAlphaMaskTexture2D(size);

    public string GetGenderName(int? gender) => Impl.GetGenderName(gender);

    /// <summary>The name of a country code.</summary>
    public string GetCountryName(string? country) => Impl.GetCountryName(country);

    /// <summary>The badge that shows whether a buddy is online.</summary>
    public Picture? GetBuddyStateTexture2D(bool online, UserState? state, ResourceSize size) => Impl.GetBuddyStateTexture2D(online, state, size);

    /// <summary>White where a round avatar with a badge shows.</summary>
    public Picture? GetBuddyStateAvatarMaskTexture2D(ResourceSize size) => Impl.GetBuddyStateAvatarMaskTexture2D(size);

    /// <summary>Opaque where a round avatar with a badge shows.</summary>
    public Picture? GetBuddyStateAvatarAlphaMaskTexture2D(ResourceSize size) => Impl.GetBuddyStateAvatarAlphaMaskTexture2D(size);

    public override string? ToString() => Impl.ToString();
}
