using System.Collections;

namespace QuilloZel;

/// <summary>Starts the match, and lets the players ask for the person's next action.</summary>
public partial class ZelGameSceneController
{
    public void NewGameQuillo()
    {
        currentGameStateIsSaved = gameIsLoaded = UndoWasUsed = false;
        gameIsBeforeFirstState = true;
        gameCreatorHelper = new ZelGameCreatorHelper();
        if (ZelGameSceneSettings.Find() is not { } settings)
        {
            logger.Warning("NewGameQuillo: settings obj is null!");
            return;
        }
        logger.Debug("GameMode: {0}, IsLocalGameToLoad: {1} from GameSettings", settings.GameMode, settings.IsLocalGameToLoad);
        if (QuilloProvider.Instance?.Quillo is not { } quillo)
        {
            logger.Warning("NewGameQuillo: quillo obj is null!");
            return;
        }
        gameMode = settings.GameMode;
        gameHost = gameMode switch
        {
            GameMode.MULTI_PLAYER => gameCreatorHelper.CreateMultiPlayerGame(quillo, quillo.GameManager?.GameRoom, gameMode, this),
            GameMode.HOT_SEAT => gameCreatorHelper.CreateHotSeatGame(quillo, gameMode, this, settings.IsLocalGameToLoad),
            _ => gameCreatorHelper.CreateSinglePlayerGame(quillo, gameMode, this, settings.IsLocalGameToLoad),
        };
        if (gameTouchDetector.Exists())
            gameTouchDetector.GlobalTouchEnabled = true;
        if (gameHost is null)
        {
            // The opponent left while the scene was loading.
            logger.Warning("NewGameQuillo: gameHost is null!");
            quillo.GameManager?.Cancel();
            LoadMainMenuScene();
            return;
        }
        gameHost.StartGame();
        // Two buttons are there until the match brings a third one, and mostly it brings none.
        if (WaitsForOpponent)
            horizLayoutMenuButtons.Spacing = SpacingOfTwoButtons;
        waitingText.OrNone()?.SetActive(WaitsForOpponent);
        gameWatchTimer.Restart();
        if (gameMode != GameMode.MULTI_PLAYER && LiveScoresAreOn)
            ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.REFRESH_LIVE_SCORE);
    }

    public virtual void PerformMove()
    {
        logger.Debug("PerformMove");
        if (performingMove)
            logger.Error("Should not be performing move");
        performingMove = true;
    }

    public virtual void OnNotifyStateWithDelay()
    {
        logger.Debug("OnNotifyStateWithDelay");
        StartRoutine(NotifyState(Dice.Range(1f, 2f)));
    }

    public virtual void SetEventListener(IEventListener? listener) => eventListener = listener;

    /// <summary>The side to move can place a disc.</summary>
    public bool AnyMoveIsFound() => qgmGameState is { } state
        && ZelDuvantoMovesGenerator.GetInstance().FindPossibleMoves(state.currentBoardField.Copy(), state.rulesSet);

    public void OnClick() => logger.Debug("OnClick");

    public void OnMove(int x, int y) => Act(
        listener =>
        {
            // Online the disc flies only when the others have answered.
            ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.PAUSE_TIMER_PROGRESS_BARS);
            listener.onMove(this, x, y);
        },
        "NotifyMove");

    public void OnLongMove(int indexFrom, int indexTarget) => Act(listener => listener.onLongMove(this, indexFrom, indexTarget), "NotifyLongMove");

    private IEnumerator NotifyState(float waitTime)
    {
        logger.Debug("NotifyState:");
        yield return Wait.Seconds(waitTime);
        eventListener?.onNotifyState(this);
    }

    /// <summary>Passes on one action for each time that the person is asked to act. Answers whether it was asked.</summary>
    private bool Act(Action<IEventListener> action, string name)
    {
        if (!performingMove)
            return false;
        performingMove = false;
        Tell(action, name);
        return true;
    }

    private void Tell(Action<IEventListener> action, string name)
    {
        logger.Debug(name);
        if (eventListener is { } listener)
            action(listener);
    }
}
