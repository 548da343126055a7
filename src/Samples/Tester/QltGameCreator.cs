using System.Globalization;

namespace QuilloTester;

/// <summary>Puts a match together: who plays, how they are shown, and the host that leads it. The screen then starts the host.</summary>
public static class QltGameCreator
{
    private static readonly Logger logger = new(typeof(QltGameCreator));

    public static IGameHost CreateSinglePlayerGame(Quillo quillo, QltIGameUI gameUI)
    {
        var provider = new ResourcesProvider();
        List<QltGamePlayerInfo> infos =
        [
            PlayersInfos.Me(quillo, provider),
            PlayersInfos.Computer(1, provider),
            PlayersInfos.Computer(2, provider),
            PlayersInfos.Computer(3, provider),
        ];
        return LocalHost(
        [
            new QltHumanGamePlayer(0, infos, gameUI, updateUI: true, handleEventsAlways: true),
            new QltAIGamePlayer(1),
            new QltAIGamePlayer(2),
            new QltAIGamePlayer(3),
        ]);
    }

    public static IGameHost CreateHotSeatGame(QltIGameUI gameUI)
    {
        var provider = new ResourcesProvider();
        var ids = Enumerable.Range(0, Tester.PlayersCount);
        List<QltGamePlayerInfo> infos =
        [
            .. ids.Select(id => PlayersInfos.Offline(
                id, string.Format(CultureInfo.InvariantCulture, QltStrings.GamePlayer, id), provider, provider.GetAvatarForOfflineUsageDominantColor())),
        ];
        return LocalHost([.. ids.Select(id => new QltHumanGamePlayer(id, infos, gameUI, updateUI: true, handleEventsAlways: false))]);
    }

    /// <summary>None when everybody else has left before the match could begin.</summary>
    public static IGameHost? CreateMultiPlayerGame(Quillo quillo, GameRoom? gameRoom, QltIGameUI gameUI)
    {
        var mySelf = quillo.MySelf;
        if (gameRoom is null || mySelf is null || gameRoom.JoinedUsers.All(user => user.Equals(mySelf)))
        {
            logger.Warning("There is nobody to play with. gameRoom: {0}", gameRoom);
            return null;
        }

        PlayersInfos.LogStart(logger, gameRoom);
        var provider = new ResourcesProvider();
        User[] users = [.. gameRoom.JoinedUsers];
        List<QltGamePlayerInfo> infos = [.. users.Select(user => PlayersInfos.Online(user, mySelf, provider))];
        var human = new QltHumanGamePlayer(mySelf.Id, infos, gameUI, updateUI: true, handleEventsAlways: true);
        return gameRoom.MeStarts
            ? LocalHost([.. users.Select(PlayerFor)])
            : new QuilloGameRemoteHost(quillo, gameRoom, human, new QltGameState(users.Select(user => user.Id)), new QltGameStateSerializer());

        IGamePlayer PlayerFor(User user) => user.Equals(mySelf)
            ? new QuilloLocalPlayer(quillo, gameRoom, human)
            : new QuilloRemotePlayer(quillo, gameRoom, user, new QltGameStateSerializer());
    }

    private static GameLocalHost LocalHost(List<IGamePlayer> players) => new(new QltGame(players), players);
}
