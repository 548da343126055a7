/*
 * Turns what the person does on the screen into changes of gameState, the state last received, and
 * reports the result through Report. Most handlers first stop listening, then change the state,
 * then record an AnimMove for the screen to animate. They advance the field's turn counter but
 * leave turnColor to the game.
 */
namespace QuilloZel;

/// <summary>What the person does on the screen.</summary>
public partial class ZelHumanGamePlayer
{
    public void onMove(ZelGameUI gameUI, int x, int y)
    {
        logger.Debug("onMove");
        // Done before the move is applied, so a second touch cannot reach a player whose turn is
        // being reported.
        StopListening(gameUI);
        ManageMoveActionForHumanPlayer(x, y, isLongMove: false);
        Report();
    }

    public void onLongMove(ZelGameUI gameUI, int indexFrom, int indexTarget) => logger.Debug("onLongMove");

    public void onUndo(ZelGameUI gameUI)
    {
        logger.Debug("onUndo");
        StopListening(gameUI);
        // Without a history, or with no saved turn in it, the state is reported unchanged.
        if (gameState!.historyFieldsManager is { } history && history.GetLastHistoryTurn() is { historyLogicField: { } field } last)
        {
            // The board goes back to the one saved before the last legal placement, its turn
            // counter included.
            gameState.currentBoardField = field.Copy();
            Record(gameState, ZelGameState.AnimMove.ActionType.UNDO_ACTION);
            gameState.aniMove.hTurn = last.Copy();
            // Removed only after its field and the turn itself were copied into the state.
            history.RemoveLastHistoryTurn();
            gameSceneController.UndoWasUsed = true;
        }

        Report();
    }

    public void onMustPass(ZelGameUI gameUI)
    {
        logger.Debug("onMustPass");
        gameState!.currentBoardField.turn++;
        gameState.mustPassMove = new ZelMustPassTurn();
        Record(gameState, ZelGameState.AnimMove.ActionType.MUST_PASS_ACTION);
        Report();
    }

    public void onOfferDraw(ZelGameUI gameUI)
    {
        gameState!.drawOffer.draw_offered = 1;
        gameState.drawOffer.draw_declined = 0;
        gameState.currentBoardField.turn++;
        Record(gameState, ZelGameState.AnimMove.ActionType.DRAW_ACTION);
        Report();
    }

    public void onDrawDialogButton(ZelGameUI gameUI, bool isOkBtn)
    {
        logger.Debug("onDrawDialogButton");
        StopListening(gameUI);
        gameState!.drawOffer.draw_offered = 0;
        if (isOkBtn)
            gameState.drawOffer.draw_accepted = 1;
        else
            gameState.drawOffer.draw_declined = gameState.currentBoardField.turn;
        // Comes after draw_declined has taken the old number: declining at turn 11 stores 11 and
        // moves on to 12.
        gameState.currentBoardField.turn++;
        Record(gameState, ZelGameState.AnimMove.ActionType.DRAW_ACTION);
        Report();
    }

    public void onTimeIsFinished(ZelGameUI gameUI)
    {
        logger.Debug("onTimeIsFinished");
        StopListening(gameUI);
        gameState!.isTimeFinished = true;
        Report();
    }

    public void onQuit(ZelGameUI? gameUI, bool isMenuExit)
    {
        logger.Debug("onQuit");
        if (gameUI is not null)
            StopListening(gameUI);
        // There is no state if the person leaves before a match began. In a running match this
        // names the quitter and settles the result.
        gameState?.PlayerQuit(id);
        this.isMenuExit = isMenuExit;
        if (gameUI is not null && updateUI)
            gameUI.Quit(gamePlayersInfos, gameState, isMenuExit);
        Report();
    }

    public void onGameFinished(ZelGameUI gameUI)
    {
        logger.Debug("onGameFinished");
        StopListening(gameUI);
        Report();
    }

    public void onNotifyState(ZelGameUI gameUI)
    {
        logger.Debug("onNotifyState");
        // Sends the report that TakeTurn put off in an online match.
        Report();
    }

    /// <summary>Of two people at one device each listens only while it is to move.</summary>
    private void StopListening(ZelGameUI gameUI)
    {
        if (!handleEventsAlways)
            gameUI.SetEventListener(null);
    }
}
