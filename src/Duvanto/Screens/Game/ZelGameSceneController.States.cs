using System.Collections;
using static QuilloZel.Utils.ZelEventManager.GameEvents;
using static QuilloZel.ZelRulesSet;

namespace QuilloZel;

/// <summary>Takes over the states. The first one sets up the board; the action of each waits in the queue until it can be shown.</summary>
public partial class ZelGameSceneController
{
    public virtual void ShowGameState(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState)
    {
        logger.Debug("ShowGameState");
        var state = (ZelGameState)gameState.Copy();
        qgmGameState = state;
        qgmPlayersInfos = gamePlayersInfos;
        logger.Debug("{0} Turn afterMove", state.currentBoardField.turn);
        if (state.Finished && gameIsBeforeFirstState)
        {
            logger.Warning("Game is over since a start. Coming back to main menu");
            AnalyticsHelper.instance?.LogGameOverBeforeStart(state);
            OnQuitClick(true);
            return;
        }

        SetUpBoardOnce(state);
        RefreshDrawButton();
        if (TakeAction(state))
            ShowAnimationMoveWithFinish();
    }

    /// <summary>Puts the state's action into the queue. Answers whether it can be shown now.</summary>
    private bool TakeAction(ZelGameState state)
    {
        if (state.isTimeFinished)
        {
            hasToWait = false;
            aniMoveQueue.Clear();
            return true;
        }
        // A match that somebody has left still carries its last action. Only a disc that isn't there yet was not shown before.
        if (state.drawOffer.draw_accepted != 0 || state.quitterId != -1 && !IsMissing(state.aniMove))
            return true;
        if (!DiscsAreMoving)
        {
            aniMoveQueue.Enqueue(state.aniMove.Copy());
            return true;
        }

        hasToWait = true;
        var next = state.aniMove;
        if (aniMove is not { } shown)
        {
            logger.Warning("aniMove is null");
        }
        else if (shown.playerID != next.playerID
            || shown.logicMove.touchedX != next.logicMove.touchedX || shown.logicMove.touchedY != next.logicMove.touchedY)
        {
            logger.Warning("aniMove Enqueue: {0}", next);
            aniMoveQueue.Enqueue(next.Copy());
        }
        else
        {
            logger.Warning("aniMove is the same");
        }
        return false;
    }

    private bool IsMissing(ZelGameState.AnimMove move) =>
        move is { typeAction: ZelGameState.AnimMove.ActionType.PAWN_ACTION, legalMoveFound: true } && !pawnManager.PawnAt(move.logicMove).Exists();

    private void SetUpBoardOnce(ZelGameState state)
    {
        if (ZelLocalGameStateManager.Instance.GameStateIsLoaded)
        {
            if (state.Finished || gameIsLoaded)
                return;
            ShowGameStateFirstTime(isNewGame: false);
            // No move will end and ask what comes next, and there is no legal cell to touch.
            if (state.mustPassMove.mustPassTurn)
                StartRoutine(ShowPendingPass());
        }
        else if (gameIsBeforeFirstState && state is { currentBoardField.turn: 0, playState: ZelGameState.PlayState.STATE_RUNNING })
        {
            ShowGameStateFirstTime(isNewGame: true);
            logger.Debug("MyColor: {0}", pawnManager.GetMyPawnColor());
        }
    }

    private void ShowGameStateFirstTime(bool isNewGame)
    {
        logger.Debug("ShowGameStateFirstTime");
        var state = qgmGameState!;
        var infos = qgmPlayersInfos!;
        board.Init(state);
        pawnManager.Init(state);
        if (HintsAreOn)
            hintManager.OrNone()?.Init(state);
        waitingText.OrNone()?.SetActive(false);
        playerBarManager.ActivateContentPlayerBars();
        playerBarManager.InitPlayerPanels(gameMode);
        menuButtons.OrNone()?.AddButtonsToActiveButtonsList(gameMode, state.rulesSet.drawOfferHumanMode);

        var myColor = pawnManager.GetMyPawnColor();
        pawnManager.SetPawnsPosition(myColor);
        pawnManager.SetPawnsActivity(true);
        playerBarManager.SetPlayersOnBars(state, infos, myColor);
        playerBarManager.SetHighglightedPortrait();
        if (HasTimer)
        {
            timerBarManager.InitTimerBar();
            timerBarManager.LaunchTimerBars();
        }
        ShowHints();
        EnabledTopButtons();

        if (isNewGame)
        {
            pawnManager.InitStartingPawnPositions(state.currentBoardField);
            raportGameHelper.OrNone()?.RaportGameStart(state, infos, gameIsBeforeFirstState);
        }
        else
        {
            pawnManager.LoadStartingPawnPositions(state.currentBoardField);
            if (HasTimer)
                ReloadTimer();
            if (HintsAreOn)
                ZelEventManager.TriggerEvent(CHECK_POSSIBLE_HINTS);
        }
        // The discs lie on the board by now.
        if (gameMode == GameMode.MULTI_PLAYER && LiveScoresAreOn)
            ZelEventManager.TriggerEvent(REFRESH_LIVE_SCORE);
        gameIsBeforeFirstState = false;
        gameIsLoaded = !isNewGame;
        UpdateTranslations();
    }

    private static IEnumerator ShowPendingPass()
    {
        yield return null;
        ZelEventManager.TriggerEvent(SHOW_ANIMATION_MOVE_WITH_FINISH);
    }

    /// <summary>Gives the players the time that they had left.</summary>
    private void ReloadTimer()
    {
        timerBarManager.ReactivateTimerBar();
        if (ZelLocalGameStateManager.Instance.LoadedGameState is not { playerTime1: not 0, playerTime2: not 0 } loaded)
            return;
        timerBarManager.bottomProgressBar.filledBar.mainFilledBar.FillAmount = loaded.playerTime1;
        timerBarManager.upperProgressBar.filledBar.mainFilledBar.FillAmount = loaded.playerTime2;
    }

    private void ShowHints()
    {
        if (!HintsAreOn || hintManager.OrNone() is not { } hints)
            return;
        hints.Object.SetActive(true);
        if (gameMode == GameMode.HOT_SEAT || qgmGameState!.GetMyPawnColor(qgmPlayersInfos!) == qgmGameState.rulesSet.firstMovePawnColor)
            hints.ShowPossibleMoves();
    }

    private void EnabledTopButtons()
    {
        var isOnline = gameMode == GameMode.MULTI_PLAYER;
        var draws = isOnline && qgmGameState!.rulesSet.drawOfferHumanMode == DrawOfferHumanMode.DRAW_OFFER_ON;
        undoButton.OrNone()?.Object.SetActive(!isOnline);
        if (draws && !tieBtnCounter.IsDrawBtnActive())
        {
            tieBtnCounter.drawButton.OrNone()?.Object.SetActive(true);
            tieBtnCounter.DisableTransparencyMode();
        }
        else if (!draws)
        {
            tieBtnCounter.drawButton.OrNone()?.Object.SetActive(false);
        }
        horizLayoutMenuButtons.Spacing = isOnline && !draws ? SpacingOfTwoButtons : SpacingOfButtons;
    }

    private void RefreshDrawButton()
    {
        if (CanOfferDraw())
        {
            if (!tieBtnCounter.GetDrawBtnCanvasGroupInteractable())
                tieBtnCounter.SetDrawBtnTransparency(1, true);
        }
        else if (tieBtnCounter.IsDrawBtnActive() && tieBtnCounter.GetDrawBtnCanvasGroupInteractable())
        {
            tieBtnCounter.SetDrawBtnInteractable(false);
        }
    }
}
