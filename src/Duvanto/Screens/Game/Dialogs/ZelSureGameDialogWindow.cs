namespace QuilloZel;

/// <summary>Asks before something is lost: a match, or one of the draw offers.</summary>
public sealed class ZelSureGameDialogWindow : Component
{
    private static readonly Logger logger = new(typeof(ZelSureGameDialogWindow));

    public ZelGameDialogManager sureDialogGameManager = null!;
    public ZelGameSceneController gameSceneController = null!;
    public GameDialogType dialogType = GameDialogType.SURE_DIALOG;
    public bool debuggerEnabled;

    protected override void OnStart()
    {
        if (debuggerEnabled)
            logger.Debug("start");
    }

    public void ShowSureMainMenuDialog() => AskToGiveUp(OkMainMenuAction);

    public void ShowSureNewGameDialog() => AskToGiveUp(OkNewGameAction);

    public void ShowSureDrawDialog() =>
        Ask("tie", LanguageManager.Text("draw_offer_question", "Do you want to offer a draw?"), DrawOfferAction);

    public void OkMainMenuAction() => gameSceneController.OnQuitClick(true);

    public void OkNewGameAction()
    {
        AnalyticsHelper.instance?.LogNewGameRequest(PrefsManager.Instance.GameMode, AnalyticsHelper.GameStartRequest.BUTTON_IN_GAME);
        gameSceneController.OnQuitClick(false);
    }

    public void DrawOfferAction() => gameSceneController.OnConfirmOfferDrawClick();

    /// <summary>The panel closes itself.</summary>
    public void CancelAction() { }

    public bool IsDialogOnTheScreen() => sureDialogGameManager.IsDialogOnTheScreen();

    public void CloseDialog() => sureDialogGameManager.CloseDialog();

    private void AskToGiveUp(Action onYes) =>
        Ask("flag", LanguageManager.Text("sure_game_terminated_question", "Current game will be lost. Are you sure?"), onYes);

    private void Ask(string sign, string question, Action onYes)
    {
        sureDialogGameManager.SetSign(sign);
        sureDialogGameManager.ShowDialog(question, onYes, CancelAction, dialogType);
    }
}
