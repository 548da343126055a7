/*
 * Builds the host for each of the three ways to play. Each method first makes the infos that the
 * screen shows, then the players, whose ids must match those infos, and joins them in a host.
 * Offline matches, and online ones that this device starts, run the rules here; otherwise a remote
 * host is made and no TTTGame is created on this device.
 */
namespace QuilloAlpha.TicTacToe;

/// <summary>Puts a match together: who plays, how they are shown, and the host that leads it. The screen then starts the host.</summary>
public static class TTTGameCreator
{
    private static readonly Logger logger = new(typeof(TTTGameCreator));

    public static IGameHost CreateSinglePlayerGame(Quillo quillo, TTTIGameUI gameUI)
    {
        var provider = new ResourcesProvider();
        List<TTTGamePlayerInfo> infos = [PlayersInfos.Me(quillo, provider), PlayersInfos.Computer(1, provider)];
        return LocalHost(new TTTHumanGamePlayer(0, infos, gameUI, updateUI: true, handleEventsAlways: true), new TTTAIGamePlayer(1));
    }

    public static IGameHost CreateHotSeatGame(TTTIGameUI gameUI)
    {
        var provider = new ResourcesProvider();
        var colors = provider.GetNUniqueAvatarDominantColors(2);
        List<TTTGamePlayerInfo> infos =
        [
            PlayersInfos.Offline(0, TTTStrings.GamePlayer1, provider, colors[0], mySelf: true),
            PlayersInfos.Offline(1, TTTStrings.GamePlayer2, provider, colors[1]),
        ];
        // Both people share one screen, and only the first player is made to update it.
        return LocalHost(
            new TTTHumanGamePlayer(0, infos, gameUI, updateUI: true, handleEventsAlways: false),
            new TTTHumanGamePlayer(1, infos, gameUI, updateUI: false, handleEventsAlways: false));
    }

    /// <summary>None when the opponent has left before the match could begin.</summary>
    public static IGameHost? CreateMultiPlayerGame(Quillo quillo, GameRoom? gameRoom, TTTIGameUI gameUI)
    {
        var mySelf = quillo.MySelf;
        // Takes the last joined user who is not this one. A missing room gives null here and is
        // caught below.
        var opponent = gameRoom?.JoinedUsers.LastOrDefault(user => !user.Equals(mySelf));
        if (gameRoom is null || mySelf is null || opponent is null)
        {
            logger.Warning("There is nobody to play with. gameRoom: {0}", gameRoom);
            return null;
        }

        PlayersInfos.LogStart(logger, gameRoom);
        var provider = new ResourcesProvider();
        List<TTTGamePlayerInfo> infos = [PlayersInfos.Online(mySelf, mySelf, provider), PlayersInfos.Online(opponent, mySelf, provider)];
        // Two missing avatars count as equal too, so those players also get different colours.
        if (mySelf.Profile?.Avatar == opponent.Profile?.Avatar)
        {
            // Equal avatars have equal colours, and so would the marks.
            var colors = provider.GetNUniqueAvatarDominantColors(2);
            infos = [infos[0] with { color = colors[0] }, infos[1] with { color = colors[1] }];
        }

        var human = new TTTHumanGamePlayer(mySelf.Id, infos, gameUI, updateUI: true, handleEventsAlways: true);
        // The starting device sees the opponent as a remote player. The other one begins with a
        // state that holds only the two ids, without marks.
        return gameRoom.MeStarts
            ? LocalHost(
                new QuilloLocalPlayer(quillo, gameRoom, human),
                new QuilloRemotePlayer(quillo, gameRoom, opponent, new TTTGameStateSerializer()))
            : new QuilloGameRemoteHost(quillo, gameRoom, human, new TTTGameState([mySelf.Id, opponent.Id]), new TTTGameStateSerializer());
    }

    /// <summary>
    /// Rules and host get the same list, which keeps the order of players that TTTGame relies on.
    /// </summary>
    private static GameLocalHost LocalHost(params List<IGamePlayer> players) => new(new TTTGame(players), players);
}
