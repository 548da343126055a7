namespace QuilloZel;

/// <summary>What the person can do besides placing discs.</summary>
public partial class ZelGameSceneController
{
    /// <summary>In hot seat either person leaves, but only the first one's player answers: this is what was chosen here.</summary>
    private bool? chosenExit;

    public void OnUndoClick()
    {
        logger.Debug("OnUndoClick");
        if (qgmGameState is not { Finished: false, historyFieldsManager: { } history } || gameMode == GameMode.MULTI_PLAYER)
            return;
        if (!performingMove || !gameTouchDetector.GlobalTouchEnabled || DiscsAreMoving || history.GetHistoryTurnNumber() <= 0)
            return;
        performingMove = false;
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.STOP_AI_THREAD_ADAPTER);
        Tell(listener => listener.onUndo(this), "NotifyOnUndo");
    }

    public void OnOfferDrawClick()
    {
        logger.Debug("OnOfferDrawClick");
        if (qgmGameState is { Finished: false } && performingMove)
            sureDialog.ShowSureDrawDialog();
    }

    public void OnConfirmOfferDrawClick()
    {
        if (!performingMove)
            return;
        performingMove = false;
        tieBtnCounter.UseNumber++;
        tieBtnCounter.RunTieSequenceAnimation();
        AnalyticsHelper.instance?.LogDrawOfferRequest(tieBtnCounter.UseNumber);
        Tell(listener => listener.onOfferDraw(this), "NotifyOnDrawOffer");
    }

    /// <summary>The answer to the opponent's draw offer.</summary>
    public void OnDrawDialogClick(bool isOk)
    {
        if (Act(listener => listener.onDrawDialogButton(this, isOk), $"NotifyOnDraw: isOKBtn {isOk}"))
            AnalyticsHelper.instance?.LogDrawOfferReply(isOk);
    }

    public void OnConfirmMustPassClick()
    {
        logger.Debug("OnConfirmMustPassClick");
        Act(listener => listener.onMustPass(this), "NotifyOnMustPass");
    }

    /// <summary>The time of the side to move ran out. Who has acted and waits for the next state can't lose any.</summary>
    public void OnTimeFinished()
    {
        logger.Debug("OnTimeFinished");
        if (!performingMove || qgmGameState is not { Finished: false })
            return;
        performingMove = false;
        Tell(listener => listener.onTimeIsFinished(this), "NotifyOnTimeFinished");
    }

    /// <summary>The menu button and the back key. A match against the computer can be continued later.</summary>
    public void OnMenuButtonClick()
    {
        logger.Debug("OnMenuButtonClick");
        if (WaitsForOpponent)
        {
            OnQuitClick(true);
            return;
        }
        if (!MatchRuns(nameof(OnMenuButtonClick)))
            return;
        if (gameMode == GameMode.MULTI_PLAYER)
        {
            sureDialog.ShowSureMainMenuDialog();
            return;
        }
        gameWatchTimer.Stop();
        SaveGame();
        OnQuitClick(true);
    }

    public void OnNewGameButtonClick()
    {
        logger.Debug("OnNewGameButtonClick");
        if (MatchRuns(nameof(OnNewGameButtonClick)))
            sureDialog.ShowSureNewGameDialog();
    }

    /// <summary>Gives the match up, for the main menu or for a new one.</summary>
    public void OnQuitClick(bool isMenuExit)
    {
        logger.Debug("OnQuitClick: isMenuExit:{0}", isMenuExit);
        chosenExit = isMenuExit;
        if (qgmGameState is { Finished: false } || WaitsForOpponent)
            Tell(listener => listener.onQuit(this, isMenuExit), "NotifyQuit");
        else
            Quit(qgmPlayersInfos ?? [], qgmGameState, isMenuExit);
    }

    public void ClickableButtons()
    {
        if (debuggerEnabled)
            logger.Debug("ClickableButtons");
        menuButtons.OrNone()?.ClickableButtons();
        // No offer may be left.
        RefreshDrawButton();
    }

    public void UnclickableButtons()
    {
        if (debuggerEnabled)
            logger.Debug("UnclickableButtons");
        menuButtons.OrNone()?.UnclickableButtons();
    }

    /// <summary>The whole scene is told that the language has changed.</summary>
    public void OnLanguageChange()
    {
        if (qgmGameState is null)
            return;
        if (gameMode == GameMode.SINGLE_PLAYER)
            playerBarManager.SetFakeCpuDiffCountryNameForSinglePlayerGame();
        else if (gameMode == GameMode.MULTI_PLAYER)
            playerBarManager.SetFakeCorrectNamesForCountries();
        if (qgmGameState.Finished && qgmPlayersInfos is not null)
            gameOverDialog.UpdateTranslations(qgmPlayersInfos, qgmGameState);
        UpdateTranslations();
    }

    public void UpdateTranslations() => translator.OrNone()?.UpdateFieldsAndApplyTranslations();

    private bool MatchRuns(string command)
    {
        if (qgmGameState is null)
            logger.Warning("{0}: game state is null!", command);
        return qgmGameState is { Finished: false };
    }
}
