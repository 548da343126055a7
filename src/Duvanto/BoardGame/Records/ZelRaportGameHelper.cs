namespace QuilloZel.Helpers;

/// <summary>Tells the statistics, the achievements and the analytics about a match. Each is told only while it exists.</summary>
public class ZelRaportGameHelper : Component
{
    private static readonly Logger logger = new(typeof(ZelRaportGameHelper));

    public void RaportGameStart(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos, bool gameIsStarted)
    {
        if (!gameIsStarted || AnalyticsHelper.instance is not { } analytics || AchievementsDuvantoScript.Instance is not { } achievements)
            return;
        achievements.OnGameStart();
        analytics.LogGameStarted(gamePlayersInfos, gameState);
        analytics.LogGamePrefsAtGameStarted();
        analytics.LogInternetConnectionAtGameStart(QuilloProvider.Instance is { Quillo.Authenticated: true });
        var phoneVolume = PlatformHelper.Instance?.PhoneVolumeIsEnabled() ?? false;
        if (PrefsManager.Instance.Sound == PrefsValues.YesNoValue.YES)
            analytics.LogSoundIsOnAtGameStarted(phoneVolume);
        else
            analytics.LogSoundIsOffAtGameStarted(phoneVolume);
        analytics.LogFirstGameStarted();
        analytics.LogSecondGameStarted();
    }

    public void RaportGameTurnEnd(ZelGameState? gameState, List<ZelGamePlayerInfo> gamePlayersInfos, ZelPawnManager? pawnManager)
    {
        if (gameState is { currentBoardField: { } field } && pawnManager.OrNone() is { } pawns)
            AchievementsDuvantoScript.Instance?.OnTurnEnd(field, pawns.GetMyPawnColor().ToBoardValue());
    }

    public void RaportGameOverStats(
        ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos, ZelPawnManager? pawnManager,
        float totalSecondsPerGame, bool undoWasUsed)
    {
        logger.Debug("Game was played {0} seconds", (int)totalSecondsPerGame);
        Count(gameState, gamePlayersInfos);
        var isWon = gameState.result == ZelResult.WIN;
        var winnerIsMe = isWon && gameState.WinnerIsMe(gamePlayersInfos);
        var timeOut = isWon && gameState.isTimeFinished;
        var (result, mode) = (gameState.result, gameState.rulesSet.gameMode);
        AchievementsDuvantoScript.Tell(it => it.OnGameEnd(result, winnerIsMe, timeOut, mode, undoWasUsed, totalSecondsPerGame));
        LogEnd(gameState, gamePlayersInfos, winnerIsMe, timeOut);
    }

    /// <summary>A saved match that was given up for a new one.</summary>
    public void RaportGameOverBreakingLoadedState(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos)
    {
        Count(gameState, gamePlayersInfos);
        LogEnd(gameState, gamePlayersInfos, winnerIsMe: false, timeOut: false);
    }

    private static void Count(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos)
    {
        if (StatsManager.instance is not { } stats)
        {
            logger.Warning("There is no StatsManager: the match is not counted.");
            return;
        }

        stats.IncrementAllGames(gameState.rulesSet.gameMode);
        stats.UpdateResultStats(gameState, gamePlayersInfos);
    }

    private static void LogEnd(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos, bool winnerIsMe, bool timeOut)
    {
        if (AnalyticsHelper.instance is not { } analytics)
            return;
        analytics.LogGameFinished(gamePlayersInfos, gameState);
        if (gameState.rulesSet.gameMode == GameMode.SINGLE_PLAYER)
            analytics.LogSingleGameEnd(winnerIsMe, gameState.rulesSet.difficultyMode.ToString());
        else if (gameState.rulesSet.gameMode == GameMode.MULTI_PLAYER)
            analytics.LogOnlineGameEnd(winnerIsMe, timeOut);
        analytics.LogAppsflyerGameEnd(gameState, gamePlayersInfos);
    }
}
