using static Duvanto.PrefsValues;
using static QuilloZel.ZelGameState.AnimMove;

namespace QuilloZel;

/// <summary>Shows passes and draw offers.</summary>
public partial class ZelGameSceneController
{
    /// <summary>A person has passed. The person opposite hears of it when it is at another device.</summary>
    private void ManageHumanMustPassMove(ZelGameState.AnimMove move)
    {
        logger.Debug("ShowAnimationMove: Must Pass Turn, owner: {0}, typeAction: {1}", move.owner, move.typeAction);
        var state = qgmGameState!;
        if (state.mustPassMove is { mustPassTurn: true } || state.WhoseTurn() != pawnManager.GetMyPawnColor())
            return;
        logger.Debug("ShowAnimationMove: Opponent must pass for my turn");
        if (gameMode == GameMode.MULTI_PLAYER)
            ManageCpuMustPassMove();
    }

    /// <summary>The pass that the screen itself found pending: whoever sits here confirms it.</summary>
    private void ManageAnimationGameMove(ZelGameState.AnimMove move)
    {
        if (qgmGameState is not { mustPassMove: { mustPassTurn: true } pass })
            return;
        logger.Debug("ShowAnimationMove: Must Pass Turn, owner: {0}", move.owner);
        if (pass.mustPassColor != pawnManager.GetMyPawnColor() && gameMode != GameMode.HOT_SEAT)
            return;
        if (PrefsManager.Instance.NoMoveWarning == YesNoValue.YES)
        {
            mustPassDialog.ShowMustPassDialog();
            return;
        }
        OnConfirmMustPassClick();
        RefreshViewAtMustPassTurn();
    }

    private ZelGameState.AnimMove CreateMustPassGameAniMove(ZelGameState state)
    {
        var passer = qgmPlayersInfos?.FindLast(info => state.GetPlayerState(info.ID)?.pawnColor == state.mustPassMove.mustPassColor);
        var pass = state.aniMove.Copy();
        pass.ret = 0;
        pass.owner = MoveTypeOwner.GAME_MOVE;
        pass.typeAction = ActionType.MUST_PASS_ACTION;
        pass.turnPawnColor = state.WhoseTurn();
        pass.hTurn = null;
        pass.legalMoveFound = true;
        pass.logicMove = new ZelMove();
        pass.listTurnerMoves = null;
        pass.playerID = passer?.ID ?? -1;
        return pass;
    }

    private void ManageCpuDrawMove()
    {
        var offer = qgmGameState!.drawOffer;
        if (offer.draw_offered == 1)
            ShowHumanDrawOfferDialogMove();
        if (!HasNewRefusal(offer))
            return;
        ShowWhoseTurn();
        drawDialog.ShowRejectedDrawDialog(offer.draw_declined);
    }

    private void ManageHumanDrawMove(ZelGameState.AnimMove move)
    {
        var offer = qgmGameState!.drawOffer;
        if (offer.draw_offered == 1)
        {
            ShowWhoseTurn();
            if (IsHumanPlayerReceiverDrawDialog(move))
                ShowHumanDrawOfferDialogMove();
        }
        else if (move.ret == 0 && HasNewRefusal(offer))
        {
            drawDialog.SetRejectedDialogTurn(offer.draw_declined);
            ShowWhoseTurn();
            if (IsHumanPlayerReceiverDrawDialog(move))
                drawDialog.ShowRejectedDrawDialog(offer.draw_declined);
        }
    }

    private bool HasNewRefusal(ZelDrawOffer offer) => offer is { draw_offered: 0, draw_declined: not 0 }
        && drawDialog.CanDisplayRejectedDrawOfferDialog(offer.draw_declined);

    private void ShowHumanDrawOfferDialogMove() =>
        drawDialog.ShowDrawDialog(LanguageManager.Text("draw_question", "Do you accept a draw?"), qgmGameState!);

    /// <summary>The other player acted: the question or the refusal is for the one at this device.</summary>
    private bool IsHumanPlayerReceiverDrawDialog(ZelGameState.AnimMove move)
    {
        var canShow = gameMode switch
        {
            GameMode.HOT_SEAT => true,
            GameMode.MULTI_PLAYER => qgmPlayersInfos!.Exists(ActedElsewhere),
            _ => false,
        };
        if (debuggerEnabled)
            logger.Debug("IsHumanPlayerReceiverDrawDialog: CanShow: {0}", canShow);
        return canShow;

        bool ActedElsewhere(ZelGamePlayerInfo info)
        {
            logger.Debug("IsHumanPlayerReceiverDrawDialog: playerID: {0}", info.ID);
            return info.ID == move.playerID && !info.mySelf;
        }
    }
}
