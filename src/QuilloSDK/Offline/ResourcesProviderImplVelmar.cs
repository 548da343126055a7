using QuilloSDK.Internal.Utils;

namespace QuilloSDK.Internal;

/// <summary>Pictures from the game's own resources, drawn large enough for every size.</summary>
public class ResourcesProviderImplVelmar : IResourcesProviderImpl
{
    private const string NoAvatar = "QuilloSDK/avatar_small_none";

    private static readonly Color red = new(1, 0, 0);
    private static readonly Color blue = new(0, 0, 1);

    public static readonly Color[] Colors =
    [
        new(0, 1, 1),
        new(0.5f, 0.5f, 0.5f),
        new(0, 1, 0),
        new(1, 0, 1),
        red,
        new(1, 0.92156863f, 0.015686275f),
        blue,
        new(0, 0, 0),
    ];

    public Resource GetAvatarResource(UserProfile? userProfile, ResourceSize size) => Local(NoAvatar);

    public Resource GetAvatarForOfflineUsageResource(ResourceSize size) => Local(NoAvatar);

    public Resource GetAvatarForAIPlayerResource(ResourceSize size) => Local("QuilloSDK/avatar_small_ai");

    public Color GetAvatarDominantColor(UserProfile userProfile) => throw new NotSupportedException("There are no profiles offline.");

    public Color GetAvatarForOfflineUsageDominantColor() => red;

    public Color GetAvatarForAIPlayerDominantColor() => blue;

    public IList<Color> GetNUniqueAvatarDominantColors(int n)
    {
        // The whole palette is refused as well: it has always been so.
        if (n < 0 || n >= Colors.Length)
            throw new ArgumentOutOfRangeException(null, $"n should be between 0 and {Colors.Length}, but is equal {n}");
        var colors = Colors[..n];
        colors.Shuffle();
        return colors;
    }

    public Picture? GetAvatarMaskTexture2D(ResourceSize size) => Picture("avatar_small_mask");

    public Picture? GetAvatarAlphaMaskTexture2D(ResourceSize size) => Picture("avatar_small_mask_alpha");

    public string GetGenderName(int? gender) => throw new NotSupportedException("There are no names of genders offline.");

    public string GetCountryName(string? country) => throw new NotSupportedException("There are no names of countries offline.");

    public Picture? GetBuddyStateTexture2D(bool online, UserState? state, ResourceSize size) => Picture("status_small_offline");

    public Picture? GetBuddyStateAvatarMaskTexture2D(ResourceSize size) => Picture("status_small_mask");

    public Picture? GetBuddyStateAvatarAlphaMaskTexture2D(ResourceSize size) => Picture("status_small_mask_alpha");

    private static Resource Local(string path) => new(ResourceImplVelmar.CreateWithTexture(path));

    private static Picture? Picture(string name) => Runtime.Resources.Picture($"QuilloSDK/{name}");
}
