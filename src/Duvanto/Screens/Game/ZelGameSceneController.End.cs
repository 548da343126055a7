using System.Collections;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>How a match ends on this screen, is counted, or is kept for later.</summary>
public partial class ZelGameSceneController
{
    private const float SecondsToEnd = 0.3f;

    private bool endHasBegun;
    private bool isCounted;

    protected override void OnPause(bool paused)
    {
        logger.Warning("OnApplicationPause: pauseStatus: {0}", paused);
        if (!paused)
        {
            currentGameStateIsSaved = false;
            return;
        }
        SaveGame();
        // The program may never come back to show the end.
        if (qgmGameState is { Finished: true } state)
            RaportGameOver(qgmPlayersInfos!, state);
    }

    public virtual void FinishGame(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState) => EndMatch();

    /// <summary>The opponent of an online match has left.</summary>
    public virtual void FinishAtOppLeft(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, bool isMenuExit)
    {
        logger.Debug("FinishAtOppLeft");
        if (!gameState.Finished || endHasBegun)
            return;
        endHasBegun = true;
        TakeEnd(gamePlayersInfos, gameState);
        RaportGameOver(gamePlayersInfos, gameState);
        // Both can leave at the same moment.
        if (IsLive)
            gameOverDialog.ShowGameOverDialogAtOppLeft(gamePlayersInfos, gameState);
    }

    public virtual void Quit(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState? gameState, bool isMenuExit)
    {
        if (gameState is { Finished: false })
            return;
        if (gameMode == GameMode.HOT_SEAT)
            isMenuExit = chosenExit ?? isMenuExit;
        TakeEnd(gamePlayersInfos, gameState);
        RaportGameOver(gamePlayersInfos, gameState);
        logger.Debug("Quit: isMenuExit: {0}", isMenuExit);
        if (isMenuExit || gameMode != GameMode.MULTI_PLAYER)
            ZelEventManager.StopTrackingAIEvents();
        ZelEventManager.TriggerEvent(PAUSE_TIMER_PROGRESS_BARS);
        if (isMenuExit)
            LoadMainMenuScene();
        else
            ZelSceneLoadingHelper.LoadMenuScenesAndCreateNewGame();
    }

    /// <summary>Counts the match once, unless it lies in its file to be continued.</summary>
    public void RaportGameOver(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState? gameState)
    {
        performingMove = false;
        ZelEventManager.TriggerEvent(DESTROY_AI_THREAD_ADAPTER);
        gameWatchTimer.Stop();
        var seconds = (int)gameWatchTimer.Elapsed.TotalSeconds;
        logger.Debug("Current game session was played {0} seconds", seconds);
        if (gameState is null)
        {
            logger.Debug("RaportGameOver gameState is null!");
            return;
        }

        var savedGame = ZelLocalGameStateManager.Instance;
        savedGame.GameStateIsLoaded = false;
        var isLocal = gameState.rulesSet.gameMode != GameMode.MULTI_PLAYER;
        if (isLocal)
        {
            if (gameIsBeforeFirstState || currentGameStateIsSaved)
                return;
            seconds += (int)(savedGame.LoadedGameState?.gameTime ?? 0);
            logger.Debug("The whole loaded game session was played {0} seconds", seconds);
        }
        if (isCounted)
            return;
        isCounted = true;
        raportGameHelper.OrNone()?.RaportGameOverStats(gameState, gamePlayersInfos, pawnManager, seconds, UndoWasUsed);
        Prefs.SaveSoon();
        if (isLocal)
            savedGame.RemoveGameState();
    }

    /// <summary>Writes a running match against the computer to its file.</summary>
    public void SaveGame()
    {
        if (gameMode != GameMode.SINGLE_PLAYER || qgmGameState is not { Finished: false } state || qgmPlayersInfos is not { } infos)
            return;
        var (mine, computers) = HasTimer
            ? (timerBarManager.bottomProgressBar.filledBar.mainFilledBar.FillAmount, timerBarManager.upperProgressBar.filledBar.mainFilledBar.FillAmount)
            : (0, 0);
        // With the time before the match was resumed, also when it is saved a second time.
        var savedGame = ZelLocalGameStateManager.Instance;
        var seconds = (savedGame.LoadedGameState?.gameTime ?? 0) + (float)gameWatchTimer.Elapsed.TotalSeconds;
        currentGameStateIsSaved = savedGame.SaveGameStateToJson(state, infos, mine, computers, seconds);
    }

    public void LoadMainMenuScene() => ZelSceneLoadingHelper.LoadMenuScenes();

    /// <summary>After a match without a timer.</summary>
    public void ShowInterstitialGameOverAds()
    {
        if (qgmGameState is { rulesSet.timerValue: ZelRulesSet.TimerValue.TIMER_OFF })
            BannoxManager.Instance?.ShowMainInterstitial();
    }

    public IEnumerator ShowInterstitialAds(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        ShowInterstitialGameOverAds();
    }

    /// <summary>Once for each match: its last move and a clock can both end it.</summary>
    private void EndMatch()
    {
        if (endHasBegun)
            return;
        endHasBegun = true;
        StartRoutine(FinishGame(SecondsToEnd));
    }

    private IEnumerator FinishGame(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        logger.Debug("FinishGame");
        Tell(listener => listener.onGameFinished(this), "NotifyOnGameFinished");
        RaportGameOver(qgmPlayersInfos!, qgmGameState);
        gameOverDialog.ShowGameOverDialog(qgmPlayersInfos!, qgmGameState!);
    }

    /// <summary>The match ended without a last action to show: from now on the screen knows that too.</summary>
    private void TakeEnd(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState? gameState)
    {
        waitingText.OrNone()?.SetActive(false);
        qgmPlayersInfos = gamePlayersInfos;
        qgmGameState = (ZelGameState?)gameState?.Copy();
    }
}
