using System.Collections;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>Tells that a player can't move and must pass.</summary>
public sealed class ZelMustPassGameDialogWindow : Component
{
    private const float Delay = 0.5f;

    private static readonly Logger logger = new(typeof(ZelMustPassGameDialogWindow));

    public ZelGameDialogManager mustPassDialogGameManager = null!;
    public ZelGameSceneController gameSceneController = null!;
    public GameDialogType dialogType = GameDialogType.MUST_PASS_DIALOG;
    public bool debuggerEnabled;

    /// <summary>A notice is on its way. Until then nobody can place a disc.</summary>
    public bool NoticeIsComing { get; private set; }

    protected override void OnStart()
    {
        if (debuggerEnabled)
            logger.Debug("start");
    }

    /// <summary>The person must pass; the button does it.</summary>
    public void ShowMustPassDialog()
    {
        Show(LanguageManager.Text("player_cant_move", "You can't make any possible move"), MustPassAction);
        // Two people look at it: it speaks to one of them.
        if (gameSceneController.OrNone() is { gameMode: GameMode.HOT_SEAT, qgmGameState: { } state }
            && state.WhoseTurn() != gameSceneController.pawnManager.GetMyPawnColor())
        {
            mustPassDialogGameManager.FaceFarSide();
        }
    }

    public void ShowOpponentMustDialog() =>
        Show(LanguageManager.Text("opponent_cant_move", "Your opponent can't make any possible move. Your turn"), OpponentMustPassAction);

    /// <summary>The board takes no touch from now on until the notice is closed.</summary>
    public void ShowOpponentMustDialogWithDelay()
    {
        NoticeIsComing = true;
        StartRoutine(WaitAndShowOpponentMustPasDialogWithDelay(Delay));
    }

    public bool IsDialogOnTheScreen() => mustPassDialogGameManager.IsDialogOnTheScreen();

    public void CloseDialog() => mustPassDialogGameManager.CloseDialog();

    /// <summary>Passes first: the hints are those of the person opposite then.</summary>
    public void MustPassAction()
    {
        gameSceneController.OnConfirmMustPassClick();
        gameSceneController.RefreshTurnView();
    }

    /// <summary>What waits to be shown goes on a little later.</summary>
    public void OpponentMustPassAction() => StartRoutine(WaitAndDoAction(Delay));

    public IEnumerator WaitAndShowOpponentMustPasDialogWithDelay(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        gameSceneController.RefreshTurnView();
        LogBorrowing();
        NoticeIsComing = false;
        ShowOpponentMustDialog();
    }

    public IEnumerator WaitAndDoAction(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        ZelEventManager.TriggerEvent(SHOW_ANIMATION_MOVE_WITH_FINISH);
    }

    private void Show(string notice, Action onSeen)
    {
        mustPassDialogGameManager.SetSign("board");
        mustPassDialogGameManager.ShowDialog(notice, onSeen, dialogType);
    }

    /// <summary>Who moves twice in a row can run out of discs: the next one comes from the other tray.</summary>
    private void LogBorrowing()
    {
        var pawns = gameSceneController.pawnManager;
        switch (pawns.GetMyPawnColor())
        {
            case PawnColor.BLACK_PAWN when !pawns.IsAvailablePawnToMove(pawns.blackPawnList):
                logger.Warning("Borrow Pawn: WhitePawn from opponent and change to your color: Black");
                break;
            case PawnColor.WHITE_PAWN when !pawns.IsAvailablePawnToMove(pawns.whitePawnList):
                logger.Warning("Borrow Pawn: BlackPawn from opponent and change to your color: White");
                break;
        }
    }
}
