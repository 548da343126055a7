using System.Numerics;

namespace QuilloZel;

/// <summary>When the board may be touched, and what a touch means.</summary>
public partial class ZelGameSceneController
{
    protected override void OnFrame()
    {
        if (WaitsForOpponent && Keys.WentDown(Key.Escape))
            OnMenuButtonClick();
        if (!performingMove || !gameTouchDetector.GlobalTouchEnabled)
            return;
        var mayTouch = !DiscsAreMoving && qgmGameState is not { drawOffer.draw_offered: not 0 };
        if (mayTouch)
            gameTouchDetector.ManagePlayerTouch();
        if (CanOfferDraw() && tieBtnCounter.GetDrawBtnInteractable() != mayTouch)
            tieBtnCounter.SetDrawBtnInteractable(mayTouch);
    }

    /// <summary>The pointer went down on the board, at a point of the world.</summary>
    public void PlayerTouchDownEndSystem(float x, float y)
    {
        if (gameTouchDetector.GetTouchedSpotByOverlapPoint(x, y) is { } spot && qgmGameState is not null && IsLegal(spot))
            AudioManager.instance?.PlayDotFelt1();
    }

    /// <summary>The pointer was let go on the board: a legal cell gets a disc.</summary>
    public void PlayerTouchEndSystem(float x, float y)
    {
        if (gameTouchDetector.GetTouchedSpotByOverlapPoint(x, y) is not { } spot || qgmGameState is not { } state)
            return;
        if (spot.touchSpotID < 0 || spot.touchSpotID >= state.currentBoardField.boardPos.Length)
            return;
        if (!IsLegal(spot))
        {
            AudioManager.instance?.PlayErrorSound();
        }
        else if (TimeIsActiveForCurrentPlayer())
        {
            OnMove(spot.rowX, spot.columnY);
            if (HintsAreOn)
                hintManager.OrNone()?.HideActivePossibleTargetMoves();
        }
        else
        {
            OnTimeFinished();
        }
    }

    public void PlayerTouchMovingEndSystem(Pawns.ZelPawn? pawn, float x, float y) =>
        logger.Debug("PlayerTouchMovingEndSystem: {0}, x: {1}, y: {2}", pawn, x, y);

    public bool TimeIsActiveForCurrentPlayer()
    {
        if (!HasTimer || timerBarManager.GetCurrentPlayerProgressBar().filledBar.mainFilledBar.FillAmount != 0)
            return true;
        logger.Warning("TimeIsActiveForPlayer: timeIsFinished, gameMode: {0}", gameMode);
        return false;
    }

    public void EnableDialogTouchMode() => SetDialogTouchMode(nameof(EnableDialogTouchMode), true);

    public void DisableDialogTouchMode() => SetDialogTouchMode(nameof(DisableDialogTouchMode), false);

    protected override void OnImmediateLabels(ImmediateLabels labels)
    {
        if (!debuggerEnabled)
            return;
        labels.Write(
            $"Touches: PerformingMove:{performingMove} GlobalTouch:{gameTouchDetector.GlobalTouchEnabled}\n HasToWait:{hasToWait}",
            new Vector2(40, 100), 2 * Screen.Height / 100, new Color(0, 0, 0.5f));
    }

    private bool IsLegal(ZelTouchSpot spot) => ZelDuvantoMovesGenerator.GetInstance()
        .MoveIsCorrect(qgmGameState!.currentBoardField, qgmGameState.rulesSet, spot.rowX, spot.columnY);

    private bool CanOfferDraw() =>
        qgmGameState is { } state && tieBtnCounter.IsDrawBtnActive() && tieBtnCounter.CanBeInteractable(state.currentBoardField.turn);

    private void SetDialogTouchMode(string name, bool isDialog)
    {
        if (debuggerEnabled)
            logger.Debug(name);
        gameTouchDetector.GlobalTouchEnabled = !isDialog;
    }
}
