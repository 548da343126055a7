using System.Collections;
using System.Numerics;
using static Duvanto.PrefsValues;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel.Pawns;

/// <summary>Shows a placement: a disc leaves its tray, flies to its cell, and the discs it brackets turn one after another.</summary>
public partial class ZelPawnManager
{
    /// <summary>A disc of the list still lies in a tray.</summary>
    public bool IsAvailablePawnToMove(List<ZelPawn> pawns) => pawns.Exists(pawn => pawn.CurrentPawnState == PawnState.STATE_OUT_BOARD);

    /// <summary>The mover's discs, or the other ones when none of those is left.</summary>
    public void SetCurrentActivePawnList(ZelGameState.AnimMove aniMove)
    {
        var isWhite = aniMove.turnPawnColor == PawnColor.WHITE_PAWN;
        var (own, other) = isWhite ? (whitePawnList, blackPawnList) : (blackPawnList, whitePawnList);
        currentPawnList = IsAvailablePawnToMove(own) ? own : other;
    }

    /// <summary>Shows a placement. Answers whether there was a disc for it.</summary>
    public bool MovePawnToBoard(ZelMove move, PawnMove type, ZelGameState.AnimMove aniMove)
    {
        Debug("MovePawnToBoard");
        if (!IsOnBoard(move.touchedX, move.touchedY))
        {
            logger.Warning("MovePawnToBoard: there is no cell {0}", move);
            return false;
        }
        SetCurrentActivePawnList(aniMove);
        if (TakeUnusedPawn(currentPawnList!) is not { } pawn)
            return false;

        // From now on, and not only from its flight: meanwhile the clocks stand and nobody touches the board.
        PawnIsMoving = true;
        ZelEventManager.TriggerEvent(PAUSE_TIMER_PROGRESS_BARS);
        pawnToMove = pawn;
        var face = aniMove.turnPawnColor.ToBoardValue();
        if (pawn.LogicSymbol != face && face != ZelField.BoardValue.EMPTY)
            pawn.SetColorMode(face);
        PutOnCell(pawn, move.touchedX, move.touchedY);
        var target = PlaceOf(move.touchedX, move.touchedY);
        if (animationIsOff)
        {
            pawn.SetActivePawnForm(true);
            pawn.StartMove(target, type, aniMove);
        }
        else
        {
            var seconds = DiscTimes.LeaveTray / animatorPawnSpeed;
            pawn.PlayMovePawnFromTrayAnimation();
            pawn.SetOff(target, seconds);
            StartRoutine(WaitAndDoPawnMove(seconds, target, type, aniMove));
        }
        return true;
    }

    /// <summary>Turns the bracketed discs. The disc that has landed calls it.</summary>
    public void ReplacePawnsOnBoard(ZelGameState.AnimMove aniMove)
    {
        var turners = aniMove.listTurnerMoves ?? [];
        Debug("ReplacePawnsOnBoard: AniMove ListTurner:Count:{0}", turners.Count);
        // Without a disc to turn this ends at once: the match goes on only when it ends.
        StartRoutine(ShowPawnOppositeAnimation(0, turners, 0));
    }

    private IEnumerator WaitAndDoPawnMove(float waitTime, Vector3 target, PawnMove type, ZelGameState.AnimMove aniMove)
    {
        yield return Wait.Seconds(waitTime);
        pawnToMove!.StartMove(target, type, aniMove);
    }

    private IEnumerator ShowPawnOppositeAnimation(float waitTime, List<ZelMove> tableTurner, int index)
    {
        for (; ; index++)
        {
            yield return Wait.Seconds(waitTime);
            if (index >= tableTurner.Count)
                break;
            Turn(tableTurner[index]);
            waitTime = DiscTimes.BetweenTurns;
        }
        FinishTurnerPawnsAnimation();
    }

    private void Turn(ZelMove cell)
    {
        if (PawnAt(cell) is not { } pawn)
            logger.Warning("ReplacePawnsOnBoard: sth went wrong for [{0}][{1}]:", cell.touchedX, cell.touchedY);
        else if (animationIsOff)
            pawn.SetOppositeSpriteMode();
        else
            pawn.PlayTurnToOppositeColorAnimation();
        RefreshLiveScore();
    }

    private void FinishTurnerPawnsAnimation()
    {
        Debug("FinishTurnerPawnsAnimation");
        PawnIsAnimating = false;
        gameSceneController.gameTouchDetector.GlobalTouchEnabled = true;
        ZelEventManager.TriggerEvent(SHOW_ANIMATION_MOVE_WITH_FINISH);
        ZelEventManager.TriggerEvent(SET_HIGHLIGHTED_PORTRAIT);
        if (gameSceneController.qgmGameState!.rulesSet.timerMode != ZelRulesSet.TimerMode.TIMER_MODE_OFF)
            ZelEventManager.TriggerEvent(REACTIVATE_TIMER_BAR);
        if (PrefsManager.Instance.ShowPossibleMovesMode == YesNoValue.YES)
            ZelEventManager.TriggerEvent(CHECK_POSSIBLE_HINTS);
        RefreshLiveScore();
    }

    private static void RefreshLiveScore()
    {
        if (PrefsManager.Instance.LiveScores == YesNoValue.YES)
            ZelEventManager.TriggerEvent(REFRESH_LIVE_SCORE);
    }

    private ZelPawn? TakeUnusedPawn(List<ZelPawn> pawns)
    {
        foreach (var pawn in pawns)
        {
            if (pawn.CurrentPawnState != PawnState.STATE_OUT_BOARD)
                continue;
            Debug("GetUnusedPawnToMove: SrcIndexPawnList:{0}, CurrentIndexBoardXY:[{1}][{2}], PawnLogicSymbol: {3}",
                pawn.srcIndexPawnList, pawn.currentIndexBoardX, pawn.currentIndexBoardY, pawn.LogicSymbol);
            pawn.CurrentPawnState = PawnState.STATE_ON_BOARD;
            pawn.Object.SetActive(true);
            return pawn;
        }
        return null;
    }

    private bool IsOnBoard(int x, int y) =>
        x >= 0 && y >= 0 && x < boardPawnTab2Col.GetLength(0) && y < boardPawnTab2Col.GetLength(1);

    /// <summary>The disc on a cell, also while it is on its way there.</summary>
    internal ZelPawn? PawnAt(ZelMove cell) =>
        IsOnBoard(cell.touchedX, cell.touchedY) ? boardPawnTab2Col[cell.touchedX, cell.touchedY] : null;

    private Vector3 PlaceOf(int x, int y) => gameSceneController.board.touchSpotsTab[x, y].Object.Position;

    private void PutOnCell(ZelPawn pawn, int x, int y)
    {
        boardPawnTab2Col[x, y] = pawn;
        (pawn.currentIndexBoardX, pawn.currentIndexBoardY) = (x, y);
        pawn.CurrentPawnState = PawnState.STATE_ON_BOARD;
    }
}
