using static Duvanto.PrefsValues;
using static QuilloZel.Utils.ZelEventManager.GameEvents;
using static QuilloZel.ZelGameState.AnimMove;

namespace QuilloZel;

/// <summary>
/// Shows the actions one after another. Whatever is shown ends by raising SHOW_ANIMATION_MOVE_WITH_FINISH, which brings the next one.
/// </summary>
public partial class ZelGameSceneController
{
    public readonly Queue<ZelGameState.AnimMove> aniMoveQueue = [];

    /// <summary>The action that is being shown, or was last.</summary>
    public ZelGameState.AnimMove? aniMove;

    public void ShowAnimationMoveWithFinish()
    {
        logger.Debug(
            "ShowAnimationMoveWithFinish: {0} hasToWait: {1} AniMoveQueue: {2}, MustPass: {3}",
            aniMove, hasToWait, aniMoveQueue.Count, qgmGameState?.mustPassMove);
        // The end of that move asks again.
        if (DiscsAreMoving)
            return;
        if (aniMoveQueue.Count == 0)
        {
            raportGameHelper.OrNone()?.RaportGameTurnEnd(qgmGameState, qgmPlayersInfos ?? [], pawnManager);
            if (qgmGameState is not { } state)
                return;
            if (state.Finished)
            {
                EndMatch();
                return;
            }
            if (state.mustPassMove is not { mustPassTurn: true })
                return;
            state.aniMove = CreateMustPassGameAniMove(state);
            aniMoveQueue.Enqueue(state.aniMove.Copy());
        }
        ShowAnimationMove();
        // A peer can send an action that shows nothing: it must not keep the end from coming.
        if (qgmGameState is { Finished: true } && !DiscsAreMoving)
            ShowAnimationMoveWithFinish();
    }

    public void ShowAnimationMove()
    {
        logger.Debug("ShowAnimationMove: {0} AniMoveQueue: {1}", aniMove, aniMoveQueue.Count);
        hasToWait = false;
        var shown = aniMove = aniMoveQueue.TryDequeue(out var next) ? next : qgmGameState!.aniMove;
        switch (shown.owner, shown.typeAction)
        {
            case (MoveTypeOwner.GAME_MOVE, _):
                ManageAnimationGameMove(shown);
                break;
            case (MoveTypeOwner.AI_PLAYER_MOVE, _):
                ManageAnimationCpuMove(shown);
                break;
            case (MoveTypeOwner.HUMAN_PLAYER_MOVE, ActionType.MUST_PASS_ACTION):
                ManageHumanMustPassMove(shown);
                break;
            case (MoveTypeOwner.HUMAN_PLAYER_MOVE, ActionType.DRAW_ACTION):
                ManageHumanDrawMove(shown);
                break;
            case (MoveTypeOwner.HUMAN_PLAYER_MOVE, ActionType.UNDO_ACTION):
                ManageHumanUndoMove();
                break;
            case (MoveTypeOwner.HUMAN_PLAYER_MOVE, _):
                ManageHumanPawnMove(shown);
                break;
        }
    }

    /// <summary>Turns the screen to the side to move: highlight, clock and hints.</summary>
    public void RefreshTurnView()
    {
        ZelEventManager.TriggerEvent(SET_HIGHLIGHTED_PORTRAIT);
        if (HasTimer)
            ZelEventManager.TriggerEvent(REACTIVATE_TIMER_BAR);
        if (HintsAreOn)
            ZelEventManager.TriggerEvent(CHECK_POSSIBLE_HINTS);
    }

    private void RefreshViewAtMustPassTurn()
    {
        gameTouchDetector.GlobalTouchEnabled = true;
        RefreshTurnView();
    }

    private void ManageHumanPawnMove(ZelGameState.AnimMove move)
    {
        logger.Debug("ManageAnimationHumanMove: legalMoveFound: {0}", move.legalMoveFound);
        if (move.legalMoveFound)
            PawnNormalMove(move);
    }

    /// <summary>Lets a disc fly to its cell. Until it has turned the others nobody can touch the board.</summary>
    private void PawnNormalMove(ZelGameState.AnimMove move)
    {
        var (x, y) = (move.logicMove.touchedX, move.logicMove.touchedY);
        logger.Debug("PawnNormalMove: [{0}][{1}]", x, y);
        if (x == -1 || y == -1)
        {
            logger.Warning("PawnNormalMove can't be done");
            return;
        }
        if (pawnManager.MovePawnToBoard(move.logicMove, PawnMove.MOVE_NORMAL, move))
            gameTouchDetector.GlobalTouchEnabled = false;
    }

    private void ManageAnimationCpuMove(ZelGameState.AnimMove move)
    {
        logger.Debug("ManageAnimationCpuMove: ret:{0}, legalMoveFound: {1}", move.ret, move.legalMoveFound);
        if (!move.legalMoveFound)
        {
            logger.Debug("ManageAnimationCpuMove: illegalMove");
            ManageCpuMustPassMove();
        }
        else if (move.ret != 0)
        {
            PawnNormalMove(move);
        }
        else if (move.typeAction == ActionType.DRAW_ACTION)
        {
            ManageCpuDrawMove();
        }
    }

    private void ManageCpuMustPassMove()
    {
        if (PrefsManager.Instance.NoMoveWarning == YesNoValue.YES)
        {
            mustPassDialog.ShowOpponentMustDialogWithDelay();
            return;
        }
        RefreshViewAtMustPassTurn();
        ZelEventManager.TriggerEvent(SHOW_ANIMATION_MOVE_WITH_FINISH);
    }

    private void ManageHumanUndoMove()
    {
        var state = qgmGameState!;
        if (state.aniMove.hTurn is not { } turn)
            return;
        if (pawnManager.UpdatePawnLists(turn.historyWhitePawnStateList, turn.historyBlackPawnStateList))
            pawnManager.UpdateBoardPawnTab();
        if (HintsAreOn)
            hintManager.OrNone()?.CheckPossibleTargetHints(state);
        // The clock that runs is that of the highlighted side.
        ShowWhoseTurn();
        if (LiveScoresAreOn)
            ZelEventManager.TriggerEvent(REFRESH_LIVE_SCORE);
    }

    private void ShowWhoseTurn()
    {
        playerBarManager.SetHighglightedPortrait();
        if (HasTimer)
            timerBarManager.ReactivateTimerBar();
    }
}
