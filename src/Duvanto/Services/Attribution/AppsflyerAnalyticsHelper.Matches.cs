namespace Duvanto;

/// <summary>What a match that has ended means to the attribution service.</summary>
public static partial class AppsflyerAnalyticsHelper
{
    public const string APPSFLYER_EVENT_WIN_ONE_ONLINE_GAME = "winOneOnlineGame_AF";
    public const string APPSFLYER_EVENT_WIN_THREE_ONLINE_GAME = "winThreeOnlineGame_AF";
    public const string APPSFLYER_EVENT_WIN_ONE_OFFLINE_GAME = "winOneOfflineGame_AF";
    public const string APPSFLYER_EVENT_WIN_THREE_OFFLINE_GAME = "winThreeOfflineGame_AF";
    public const string APPSFLYER_EVENT_CONQUER_THREE_FROM_FOUR_CORNERS = "conquerThreeFromFourCorners_AF";
    public const string APPSFLYER_EVENT_CONQUER_ALL_FOUR_CORNERS = "conquerAllFourCorners_AF";
    public const string APPSFLYER_EVENT_WIN_AGAINST_HIGHEST_DIFFICULTY = "winAgainstHighestDifficulty_AF";

    // Count the wins.
    public const string APPSFLYER_ONLINE_WINS = "onlineWins_AF";
    public const string APPSFLYER_OFFLINE_WINS = "offlineWins_AF";

    public static void LogGameEnd(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos, bool isEnabledDebugLog)
    {
        Debug(isEnabledDebugLog, "LogGameEndImpl");
        if (gameState.result == ZelResult.WIN && gameState.WinnerIsMe(gamePlayersInfos))
            LogWin(gameState.rulesSet, isEnabledDebugLog);
        switch (CountConqueredCorners(gameState.currentBoardField, gameState.GetMyPawnColor(gamePlayersInfos)))
        {
            case 3:
                LogOnce(APPSFLYER_EVENT_CONQUER_THREE_FROM_FOUR_CORNERS, "LogConqueredCorners", isEnabledDebugLog);
                break;
            case 4:
                LogOnce(APPSFLYER_EVENT_CONQUER_ALL_FOUR_CORNERS, "LogConqueredCorners", isEnabledDebugLog);
                break;
        }
        Prefs.SaveSoon();
    }

    /// <summary>Who has no colour holds the empty ones.</summary>
    public static int CountConqueredCorners(ZelField field, PawnColor playerColor)
    {
        var last = field.boardSizeOneDimensionValue - 1;
        ZelLink[] corners = [new(0, 0), new(0, last), new(last, 0), new(last, last)];
        return corners.Count(corner => field.boardPos[corner.posX, corner.posY] == playerColor.ToBoardValue());
    }

    private static void LogWin(ZelRulesSet rules, bool isEnabledDebugLog)
    {
        if (rules.gameMode == GameMode.MULTI_PLAYER)
        {
            LogWinsNumber(
                APPSFLYER_ONLINE_WINS, APPSFLYER_EVENT_WIN_ONE_ONLINE_GAME, APPSFLYER_EVENT_WIN_THREE_ONLINE_GAME, isEnabledDebugLog);
            return;
        }
        LogWinsNumber(
            APPSFLYER_OFFLINE_WINS, APPSFLYER_EVENT_WIN_ONE_OFFLINE_GAME, APPSFLYER_EVENT_WIN_THREE_OFFLINE_GAME, isEnabledDebugLog);
        if (rules.difficultyMode == ZelRulesSet.DifficultyMode.DIFF_VERY_HARD)
            LogOnce(APPSFLYER_EVENT_WIN_AGAINST_HIGHEST_DIFFICULTY, "LogAgainstHighestDifficulty", isEnabledDebugLog);
    }

    private static void LogWinsNumber(
        string counterWinsKey, string appsFlyerOneWinEventKey, string appsFlyerThreeWinsEventKey, bool isEnabledDebugLog)
    {
        var wins = Prefs.GetInt(counterWinsKey) + 1;
        Prefs.SetInt(counterWinsKey, wins);
        if (wins is not (1 or 3))
            return;
        var eventName = wins == 1 ? appsFlyerOneWinEventKey : appsFlyerThreeWinsEventKey;
        Debug(isEnabledDebugLog, $"LogWinsNumber: {eventName}");
        Send(eventName, wins);
    }

    private static void LogOnce(string eventName, string operation, bool isEnabledDebugLog)
    {
        if (Prefs.GetInt(eventName) != 0)
            return;
        Debug(isEnabledDebugLog, operation);
        Send(eventName, true);
        Prefs.SetInt(eventName, 1);
    }

    private static void Send(string eventName, object value) =>
        AppsFlyerManager.Instance.LogAppsFlyerRichEvent(eventName, new Dictionary<string, object> { [eventName] = value });

    private static void Debug(bool isEnabledDebugLog, string text)
    {
        if (isEnabledDebugLog)
            logger.Debug("{0}: {1}", LOG_TAG, text);
    }
}
