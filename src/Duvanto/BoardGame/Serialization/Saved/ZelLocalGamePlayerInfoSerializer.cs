namespace QuilloZel.Serialization.Local;

/// <summary>Rebuilds the display records of a saved match.</summary>
public class ZelLocalGamePlayerInfoSerializer
{
    /// <summary>Drawn once: the two players must not happen to get the same.</summary>
    private IList<Color>? hotSeatColors;

    public ZelGamePlayerInfo GamePlayerInfoToLocalData(ZelGamePlayerInfo gamePlayerInfo) => gamePlayerInfo;

    public ZelGamePlayerInfo GamePlayerInfoFromLocalData(ZelGamePlayerInfo data, GameMode gameMode)
    {
        var provider = new ResourcesProvider();
        return new ZelGamePlayerInfo
        {
            ID = data.ID,
            name = data.name,
            avatar = LoadAvatarForLocalGamePlayerInfo(provider, data.mySelf, gameMode, ResourceSize.NORMAL),
            largeAvatar = LoadAvatarForLocalGamePlayerInfo(provider, data.mySelf, gameMode, ResourceSize.LARGE),
            color = LoadColorForLocalGamePlayerInfo(provider, data.mySelf, gameMode),
            mySelf = data.mySelf,
            country = data.country,
        };
    }

    public Resource? LoadAvatarForLocalGamePlayerInfo(ResourcesProvider provider, bool mySelf, GameMode gameMode, ResourceSize resSize)
    {
        if (!mySelf && gameMode == GameMode.SINGLE_PLAYER)
            return provider.GetAvatarForAIPlayerResource(resSize);
        return mySelf && OwnProfile is { } profile
            ? provider.GetAvatarResource(profile, resSize)
            : provider.GetAvatarForOfflineUsageResource(resSize);
    }

    public Color LoadColorForLocalGamePlayerInfo(ResourcesProvider provider, bool mySelf, GameMode gameMode) =>
        gameMode == GameMode.SINGLE_PLAYER
            ? LoadColorForSinglePlayerGamePlayerInfo(provider, mySelf)
            : LoadColorForHotSeatGamePlayerInfo(provider, mySelf);

    public Color LoadColorForSinglePlayerGamePlayerInfo(ResourcesProvider provider, bool mySelf)
    {
        if (!mySelf)
            return provider.GetAvatarForAIPlayerDominantColor();
        return OwnProfile is { } profile ? provider.GetAvatarDominantColor(profile) : provider.GetAvatarForOfflineUsageDominantColor();
    }

    public Color LoadColorForHotSeatGamePlayerInfo(ResourcesProvider provider, bool mySelf) =>
        (hotSeatColors ??= provider.GetNUniqueAvatarDominantColors(2))[mySelf ? 0 : 1];

    /// <summary>The logged-in user's profile.</summary>
    private static UserProfile? OwnProfile =>
        QuilloProvider.Instance?.Quillo is { Authenticated: true } quillo ? quillo.MySelf?.Profile : null;
}
