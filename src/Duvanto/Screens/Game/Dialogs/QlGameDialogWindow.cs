namespace QuilloZel;

/// <summary>A general dialog window that answers a draw offer in the state it is given. The game screen has windows of its own.</summary>
public sealed class QlGameDialogWindow : Component
{
    public ZelGameDialogManager dialogGameManager = null!;
    public GameDialogType dialogType;

    public void ShowGameOverDialog(string gameOverText) => dialogGameManager.ShowDialog(gameOverText, OkNewGameAction, dialogType);

    public void ShowGameOverTimerDialog(string gameOverTitle, string gameOverText) =>
        dialogGameManager.ShowDialog(gameOverTitle, gameOverText, OkNewGameAction, dialogType);

    public void ShowDrawDialog(string drawText, ZelGameState gameState) =>
        dialogGameManager.ShowDialog(drawText, () => OkDrawAction(gameState), () => CancelDrawAction(gameState), dialogType);

    public void ShowSureDialog() => dialogGameManager.ShowDialog(
        "Current game will be lost. Are you sure?", OkNewGameAction, () => CancelAction(""), dialogType);

    public void OkNewGameAction() { }

    public void CancelAction(string test) { }

    public void OkDrawAction(ZelGameState gameState)
    {
        gameState.drawOffer.draw_offered = 0;
        gameState.drawOffer.draw_accepted = 1;
    }

    public void CancelDrawAction(ZelGameState gameState)
    {
        gameState.drawOffer.draw_declined = gameState.currentBoardField.turn;
        gameState.drawOffer.draw_offered = 0;
    }
}
