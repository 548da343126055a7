using QuilloSDK.Internal;

namespace QuilloZel.Helpers;

/// <summary>Builds the players, the game and the host of a match. The screen then starts the host.</summary>
public class ZelGameCreatorHelper
{
    public const string ComputerName = "CPU";

    private static readonly Logger logger = new(typeof(ZelGameCreatorHelper));

    private readonly ZelPlayerNamesHelper playerNamesHelper = new();

    public ZelGameCreatorHelper() => logger.Debug("constructor");

    /// <summary>One person against the computer.</summary>
    public IGameHost CreateSinglePlayerGame(
        QuilloSDK.Quillo quillo, GameMode gameMode, ZelGameSceneController gameSceneController, bool isLocalGameToLoad)
    {
        var provider = new ResourcesProvider();
        List<ZelGamePlayerInfo> infos = [];
        var human = new ZelHumanGamePlayer(0, infos, gameSceneController, updateUI: true, handleEventsAlways: true);
        var computer = new ZelAIGamePlayer(1);

        var profile = ProfileOf(quillo);
        infos.Add(LocalPerson(provider, profile, "Player"));
        infos[0].color = profile is null ? provider.GetAvatarForOfflineUsageDominantColor() : provider.GetAvatarDominantColor(profile);
        infos[0].country = profile is null ? "" : CountryOf(provider, profile);

        infos.Add(new ZelGamePlayerInfo
        {
            ID = 1,
            name = PrefsManager.Instance.ComputersName,
            avatar = provider.GetAvatarForAIPlayerResource(ResourceSize.NORMAL),
            largeAvatar = provider.GetAvatarForAIPlayerResource(ResourceSize.LARGE),
            color = provider.GetAvatarForAIPlayerDominantColor(),
        });
        var game = new ZelGame([human, computer], gameMode, NoNewRules(), isLocalGameToLoad);
        infos[1].country = playerNamesHelper.GetCpuDiffCountryNameForSinglePlayerGame(((ZelGameState)game.GameState).rulesSet.difficultyMode);
        return new GameLocalHost(game, [human, computer]);
    }

    /// <summary>Two people at one device.</summary>
    public IGameHost CreateHotSeatGame(
        QuilloSDK.Quillo quillo, GameMode gameMode, ZelGameSceneController gameSceneController, bool isLocalGameToLoad)
    {
        var provider = new ResourcesProvider();
        var colors = provider.GetNUniqueAvatarDominantColors(2);
        List<ZelGamePlayerInfo> infos = [];
        var first = new ZelHumanGamePlayer(0, infos, gameSceneController, updateUI: true, handleEventsAlways: false);
        var second = new ZelHumanGamePlayer(1, infos, gameSceneController, updateUI: false, handleEventsAlways: false);

        infos.Add(LocalPerson(provider, ProfileOf(quillo), PrefsValues.PREFS_PLAYER_NAME));
        infos[0].color = colors[0];
        infos.Add(new ZelGamePlayerInfo
        {
            ID = 1,
            name = PrefsManager.Instance.OpponentName,
            avatar = OtherPersonsAvatar(),
            largeAvatar = OtherPersonsAvatar(),
            color = colors[1],
            country = "",
        });
        return LocalHost([first, second], gameMode, NoNewRules(), isLocalGameToLoad);
    }

    /// <summary>A match over a game room; none when the room or one of its two players is gone.</summary>
    public IGameHost? CreateMultiPlayerGame(
        QuilloSDK.Quillo quillo, GameRoom? gameRoom, GameMode gameMode, ZelGameSceneController gameSceneController)
    {
        if (gameRoom is null)
        {
            logger.Warning("CreateMultiPlayerGame: gameRoom is null!");
            return null;
        }

        var meStarts = gameRoom.MeStarts;
        logger.Debug("Game start. meStarts: {0}", meStarts);
        var me = quillo.MySelf;
        var opponent = gameRoom.JoinedUsers?.FirstOrDefault(user => user is not null && !user.Equals(me));
        if (me is not { Profile: { } myProfile } || opponent is not { Profile: { } opponentProfile })
        {
            logger.Warning("CreateMultiPlayerGame: a player has left the game room.");
            return null;
        }

        var rules = RulesKnownToAll(gameRoom);
        var provider = new ResourcesProvider();
        (var myColor, var opponentColor) = ColorsOf(provider, myProfile, opponentProfile);
        List<ZelGamePlayerInfo> infos =
        [
            OnlinePlayer(provider, me.Id, myProfile, myColor, mySelf: true),
            OnlinePlayer(provider, opponent.Id, opponentProfile, opponentColor, mySelf: false),
        ];
        var human = new ZelHumanGamePlayer(me.Id, infos, gameSceneController, updateUI: true, handleEventsAlways: true);
        if (!meStarts)
        {
            // What the person is shown when the opponent leaves before the first state.
            var noMoves = new ZelGameState([me.Id, opponent.Id]) { rulesSet = new ZelRulesHelper(rules).GetMultiplayerRulesSet() };
            return new QuilloGameRemoteHost(quillo, gameRoom, human, noMoves, new ZelGameStateSerializer());
        }

        return LocalHost(
            [
                new QuilloLocalPlayer(quillo, gameRoom, human),
                new QuilloRemotePlayer(quillo, gameRoom, opponent, new ZelGameStateSerializer()),
            ],
            gameMode, rules, isLocalGameToLoad: false);
    }

    private static GameLocalHost LocalHost(
        List<IGamePlayer> players, GameMode gameMode, Dictionary<string, bool> compatibilityFlags, bool isLocalGameToLoad) =>
        new(new ZelGame(players, gameMode, compatibilityFlags, isLocalGameToLoad), players);

    private static UserProfile? ProfileOf(QuilloSDK.Quillo quillo) => quillo.Authenticated ? quillo.MySelf?.Profile : null;

    private static ZelGamePlayerInfo LocalPerson(ResourcesProvider provider, UserProfile? profile, string offlineName) => new()
    {
        ID = 0,
        name = profile is null ? offlineName : profile.DisplayName,
        avatar = Avatar(provider, profile, ResourceSize.NORMAL),
        largeAvatar = Avatar(provider, profile, ResourceSize.LARGE),
        mySelf = true,
        country = "",
    };

    private static Resource? Avatar(ResourcesProvider provider, UserProfile? profile, ResourceSize size) =>
        profile is null ? provider.GetAvatarForOfflineUsageResource(size) : provider.GetAvatarResource(profile, size);

    /// <summary>Without an account the first person has the SDK's picture: the other one must not look the same.</summary>
    private static Resource OtherPersonsAvatar() => new(ResourceImplVelmar.CreateWithTexture("Pictures/Avatars/blue"));

    private static ZelGamePlayerInfo OnlinePlayer(
        ResourcesProvider provider, int id, UserProfile profile, Color color, bool mySelf) => new()
        {
            ID = id,
            name = profile.DisplayName,
            avatar = provider.GetAvatarResource(profile, ResourceSize.NORMAL),
            largeAvatar = provider.GetAvatarResource(profile, ResourceSize.LARGE),
            color = color,
            mySelf = mySelf,
            country = CountryOf(provider, profile),
        };

    /// <summary>Its name is in the device's language, which may have letters that the game lacks: then its code is shown.</summary>
    private static string CountryOf(ResourcesProvider provider, UserProfile profile)
    {
        var name = provider.GetCountryName(profile.Country);
        return Fonts.Default.Has(name) ? name : profile.Country ?? "";
    }

    /// <summary>The avatars' colours, or two others when the avatars are the same.</summary>
    private static (Color Mine, Color Opponents) ColorsOf(ResourcesProvider provider, UserProfile mine, UserProfile opponents)
    {
        if (mine.Avatar != opponents.Avatar)
            return (provider.GetAvatarDominantColor(mine), provider.GetAvatarDominantColor(opponents));
        var colors = provider.GetNUniqueAvatarDominantColors(2);
        return (colors[0], colors[1]);
    }

    private static Dictionary<string, bool> NoNewRules() => new()
    {
        [ZelRulesHelper.SupportsTieProposals] = false,
        [ZelRulesHelper.RequiredMovesNumberToRaport] = false,
    };

    /// <summary>A rule counts only when the applications of all players know it.</summary>
    private static Dictionary<string, bool> RulesKnownToAll(GameRoom gameRoom)
    {
        var rules = NoNewRules();
        foreach (var rule in rules.Keys.ToArray())
        {
            rules[rule] = gameRoom.JoinedUsers?.All(user => user?.GetUserVariable(rule)?.BoolValue == true) ?? false;
            logger.Info(rule + ": {0}", rules[rule]);
        }

        return rules;
    }
}
