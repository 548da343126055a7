namespace Samples;

/// <summary>What the creators of all samples' matches need to know about the players.</summary>
public static class PlayersInfos
{
    /// <summary>The user variable by which an application says that a match of its can end in an agreed tie.</summary>
    public const string SupportsTieProposals = "supportsTieProposals";

    /// <summary>The person at this device in a match without others.</summary>
    public static GamePlayerInfo Me(Quillo quillo, ResourcesProvider provider) => quillo is { Authenticated: true, MySelf.Profile: { } profile }
        ? new(0, CommonStrings.GamePlayerMe, provider.GetAvatarResource(profile, ResourceSize.SMALL), provider.GetAvatarDominantColor(profile), mySelf: true)
        : Offline(0, CommonStrings.GamePlayerMe, provider, provider.GetAvatarForOfflineUsageDominantColor(), mySelf: true);

    public static GamePlayerInfo Offline(int id, string name, ResourcesProvider provider, Color color, bool mySelf = false) =>
        new(id, name, provider.GetAvatarForOfflineUsageResource(ResourceSize.SMALL), color, mySelf);

    public static GamePlayerInfo Computer(int id, ResourcesProvider provider) => new(
        id, CommonStrings.GamePlayerAI, provider.GetAvatarForAIPlayerResource(ResourceSize.SMALL), provider.GetAvatarForAIPlayerDominantColor());

    public static GamePlayerInfo Online(User user, User? mySelf, ResourcesProvider provider) => new(
        user.Id,
        user.Profile?.DisplayName ?? user.Name,
        provider.GetAvatarResource(user.Profile, ResourceSize.SMALL),
        user.Profile is { } profile ? provider.GetAvatarDominantColor(profile) : provider.GetAvatarForOfflineUsageDominantColor(),
        user.Equals(mySelf));

    /// <summary>Logs how the match begins. No sample makes anything of it.</summary>
    public static void LogStart(QuilloSDK.Internal.Logger.Logger logger, GameRoom gameRoom)
    {
        logger.Debug("Game start. meStarts: {0}", gameRoom.MeStarts);
        logger.Info("supportsTieProposals: {0}", gameRoom.JoinedUsers.All(user => user.GetUserVariable(SupportsTieProposals)?.BoolValue == true));
    }
}
