using System.Collections;

namespace QuilloZel;

/// <summary>Asks whether a draw offer is accepted, and tells who offered when it was not.</summary>
public sealed class ZelDrawGameDialogWindow : Component
{
    private const float Delay = 0.5f;

    private static readonly Logger logger = new(typeof(ZelDrawGameDialogWindow));

    /// <summary>The turn of the last refusal that was told here.</summary>
    public int rejectedDialogTurn;

    public ZelGameDialogManager dialogDrawGameManager = null!;
    public ZelRejectedDrawDialogManager dialogRejectedDrawManager = null!;
    public ZelGameSceneController gameSceneController = null!;
    public GameDialogType dialogType = GameDialogType.DRAW_DIALOG;

    public void ShowDrawDialog(string drawText, ZelGameState gameState)
    {
        dialogDrawGameManager.SetSign("tie");
        dialogDrawGameManager.ShowDialog(drawText, () => OkDrawAction(gameState), () => CancelDrawAction(gameState), dialogType);
    }

    public void ShowRejectedDrawDialog(int declinedDrawOffer)
    {
        logger.Warning("ShowRejectedDrawDialog");
        SetRejectedDialogTurn(declinedDrawOffer);
        var (title, desc) = RejectionTexts();
        dialogRejectedDrawManager.ShowDialog(title, desc, RejectedDrawAction, dialogType);
    }

    public void ShowRejectedDrawDialogWithDelay(int declinedDrawOffer)
    {
        SetRejectedDialogTurn(declinedDrawOffer);
        var (title, desc) = RejectionTexts();
        StartRoutine(WaitAndShowRejectedDrawDialog(Delay, title, desc));
    }

    /// <summary>Each refusal is told once.</summary>
    public bool CanDisplayRejectedDrawOfferDialog(int declinedDrawOffer) => declinedDrawOffer != rejectedDialogTurn;

    public void SetRejectedDialogTurn(int declinedDrawOffer) => rejectedDialogTurn = declinedDrawOffer;

    public void OkDrawAction(ZelGameState gameState) => gameSceneController.OnDrawDialogClick(true);

    public void CancelDrawAction(ZelGameState gameState) => gameSceneController.OnDrawDialogClick(false);

    public void RejectedDrawAction()
    {
        logger.Debug("RejectedDrawDialog Click");
        StartRoutine(WaitAndDoAction(Delay));
    }

    public IEnumerator WaitAndShowRejectedDrawDialog(float waitTime, string drawTitle, string drawDesc)
    {
        yield return Wait.Seconds(waitTime);
        dialogRejectedDrawManager.ShowDialog(drawTitle, drawDesc, RejectedDrawAction, dialogType);
    }

    public IEnumerator WaitAndDoAction(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.DISABLE_DIALOG_TOUCH_MODE);
    }

    private static (string Title, string Desc) RejectionTexts() =>
        (LanguageManager.Text("draw_offer_rejection", "Your draw offer has been rejected."),
        LanguageManager.Text("draw_offer_renew", "You can renew your offer @Counter more time."));
}
