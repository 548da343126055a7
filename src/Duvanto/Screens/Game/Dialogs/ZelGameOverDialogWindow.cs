namespace QuilloZel;

/// <summary>Says that the match is over and why, and leads on to the summary.</summary>
public sealed partial class ZelGameOverDialogWindow : Component
{
    private static readonly Logger logger = new(typeof(ZelGameOverDialogWindow));

    public ZelTimerDialogManager dialogGameManager = null!;
    public ZelGameSceneController gameSceneController = null!;
    public GameDialogType dialogType = GameDialogType.GAME_OVER_DIALOG;

    /// <summary>Adds the name of the calling operation to the result.</summary>
    public bool isEnabledDebugLog;

    private readonly ZelResultTextHelper resultTextHelper = new();
    private bool summaryIsShown;

    public void ShowGameOverDialog(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState) =>
        Show(nameof(ShowGameOverDialog), gamePlayersInfos, gameState, ReasonOf(gamePlayersInfos, gameState));

    public void ShowGameOverDialogAtOppLeft(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState) =>
        Show(nameof(ShowGameOverDialogAtOppLeft), gamePlayersInfos, gameState, ZelGameOverReason.OPPONENT_LEFT_GAME);

    public void ShowGameOverDialogAtQuit(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, bool isMenuExit) =>
        Show(nameof(ShowGameOverDialogAtQuit), gamePlayersInfos, gameState, ZelGameOverReason.GAME_FINISHED);

    public ZelGameOverDetails GetGameOverDetails(
        string methodName, List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, ZelGameOverReason gameOverReason)
    {
        var sentence = resultTextHelper.GetGameOverSentence(gameState, gamePlayersInfos);
        return new ZelGameOverDetails(
            LanguageManager.Text("game_over", "GAME OVER!"),
            isEnabledDebugLog ? $"{sentence}\n{methodName}" : sentence,
            gameOverReason,
            resultTextHelper.GetDescriptionReason(gameOverReason, gameState, gamePlayersInfos),
            GetCounterPawnsOnBoard());
    }

    public void ShowTimerDialogAndGoToSummaryScene(
        List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, ZelGameOverDetails gameOverDetails) =>
        dialogGameManager.ShowTimerDialog(
            gameOverDetails.gameOverTitle, gameOverDetails.gameOverSentence, gameOverDetails.gameOverReasonDesc,
            () => GoToSummary(gamePlayersInfos, gameState, gameOverDetails),
            dialogType, gameOverDetails.gameOverReason, gameState.WinnerIsHere(gamePlayersInfos));

    /// <summary>Tells the result of a finished match again, in the language that was chosen meanwhile.</summary>
    public void UpdateTranslations(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState) =>
        dialogGameManager.WriteResult(resultTextHelper.GetGameOverSentence(gameState, gamePlayersInfos), gameState.WinnerIsHere(gamePlayersInfos));

    /// <summary>After a match without a timer only.</summary>
    public void ShowFullScreenAd(ZelRulesSet.TimerValue timerValue)
    {
        if (timerValue == ZelRulesSet.TimerValue.TIMER_OFF)
            BannoxManager.Instance?.ShowMainInterstitial();
    }

    public ZelField.CounterPawns GetCounterPawnsOnBoard() => new()
    {
        whitePawnsCounter = GetColorPawns(PawnColor.WHITE_PAWN),
        blackPawnsCounter = GetColorPawns(PawnColor.BLACK_PAWN),
    };

    public int GetColorPawns(PawnColor pawnColor) => gameSceneController.pawnManager.CountPlayerPawns(pawnColor);

    private void Show(string methodName, List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, ZelGameOverReason reason)
    {
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.PAUSE_TIMER_PROGRESS_BARS);
        // There is nothing left to ask.
        if (gameSceneController.sureDialog.OrNone() is { } sureDialog && sureDialog.IsDialogOnTheScreen())
            sureDialog.CloseDialog();
        ShowTimerDialogAndGoToSummaryScene(
            gamePlayersInfos, gameState, GetGameOverDetails(methodName, gamePlayersInfos, gameState, reason));
    }

    private static ZelGameOverReason ReasonOf(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState)
    {
        var myId = gameState.GetMyPlayerId(gamePlayersInfos);
        var (iWon, iQuit) = (gameState.IsPlayerWinner(myId), myId == gameState.quitterId);
        var isLoggedIn = QuilloProvider.Instance is { Quillo.Authenticated: true };
        logger.Debug("ShowGameOverDialog: won: {0}, quitter: {1}, logged in: {2}", iWon, iQuit, isLoggedIn);
        if (gameState.isTimeFinished)
            return ZelGameOverReason.TIME_IS_UP;
        if (gameState.rulesSet.gameMode != GameMode.MULTI_PLAYER || isLoggedIn || iWon || !iQuit)
            return ZelGameOverReason.GAME_FINISHED;
        logger.Debug("ShowGameOverDialog: the connection is lost");
        return ZelGameOverReason.CONNECTION_LOST;
    }

    /// <summary>Once for each match: the panel's button and its timer both lead here.</summary>
    private void GoToSummary(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, ZelGameOverDetails details)
    {
        if (summaryIsShown)
            return;
        summaryIsShown = true;
        ShowFullScreenAd(gameState.rulesSet.timerValue);
        ZelSceneLoader.FindInstance()?.SwitchToScene(ZelSummarySceneController.SceneName);
        ZelSummarySceneController.FindInstance()?.ShowSummary(
            gamePlayersInfos, gameState, details.counterPawns, details.gameOverReason, details.gameOverReasonDesc);
    }
}
