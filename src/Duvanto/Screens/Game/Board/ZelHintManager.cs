using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel.Hints;

/// <summary>Shows where the side to move may place a disc.</summary>
public class ZelHintManager : Component
{
    private static readonly Logger logger = new(typeof(ZelHintManager));

    public ZelGameSceneController gameSceneController = null!;
    public ZelHintMove hintMoveTemplate = null!;

    /// <summary>By row and column.</summary>
    public ZelHintMove[,] hintTab = new ZelHintMove[0, 0];

    public bool debuggerEnabled;

    private Action? hintListener;

    public bool HintsWereShown { get; set; }

    private static bool IsWanted => PrefsManager.Instance.ShowPossibleMovesMode == PrefsValues.YesNoValue.YES;

    protected override void OnCreated()
    {
        if (IsWanted)
            hintListener = CheckPossibleHints;
    }

    protected override void OnEnabled()
    {
        if (IsWanted)
            ZelEventManager.StartListening(CHECK_POSSIBLE_HINTS, hintListener);
    }

    protected override void OnDisabled() => ZelEventManager.StopListening(CHECK_POSSIBLE_HINTS, hintListener);

    public void Init(ZelGameState gameState)
    {
        HintsWereShown = false;
        var cells = gameState.currentBoardField.boardPos;
        hintTab = new ZelHintMove[cells.GetLength(0), cells.GetLength(1)];
        CreateHintMoves();
    }

    /// <summary>One marker for each touch spot of the board, all off.</summary>
    public void CreateHintMoves()
    {
        var columns = hintTab.GetLength(1);
        foreach (var spot in gameSceneController.board.touchSpotsTab)
        {
            var it = hintMoveTemplate.Object.Copy(Object);
            it.SetActive(false);
            it.Name = $"ZelHintMove_[{spot.rowX}][{spot.columnY}](Clone)";
            it.Position = spot.Object.Position;
            it.LocalScale = spot.Object.WorldScale;
            var hint = it.Get<ZelHintMove>()!;
            (hint.hintID, hint.posX, hint.posY) = (spot.rowX * columns + spot.columnY, spot.rowX, spot.columnY);
            hintTab[spot.rowX, spot.columnY] = hint;
        }
    }

    public void ShowPossibleMoves()
    {
        // Switched on in the middle of a match, they come with the next one.
        if (hintTab.Length == 0)
            return;
        Debug("ShowPossibleMoves");
        var state = gameSceneController.qgmGameState!;
        var moves = ZelDuvantoMovesGenerator.GetInstance().GeneratePossibleMoves(state.currentBoardField, state.rulesSet);
        Debug("ShowPossibleMoves:Count:{0}", moves.Count);
        foreach (var move in moves)
        {
            if (move is { touchedX: >= 0, touchedY: >= 0 })
                Appear.Show(hintTab[move.touchedX, move.touchedY].Object);
        }
        HintsWereShown = true;
    }

    public void HideActivePossibleTargetMoves()
    {
        foreach (var hint in hintTab)
            Appear.Hide(hint.Object);
        HintsWereShown = false;
    }

    /// <summary>Shows them anew after an undo.</summary>
    public void CheckPossibleTargetHints(ZelGameState gameState)
    {
        Debug("CheckPossibleTargetHints");
        HideActivePossibleTargetMoves();
        ShowPossibleMoves();
    }

    /// <summary>Decides anew whether they are shown: to both people in hot seat, else to the local player only.</summary>
    public void CheckPossibleHints()
    {
        Debug("CheckPossibleHints");
        if (gameSceneController.qgmGameState is not { } state)
            return;
        Debug("CheckPossibleHints: OppTurn: {0} HintsWereShown:{1}", state.OpponentTurn(), HintsWereShown);
        if (HintsWereShown)
            HideActivePossibleTargetMoves();
        if (PrefsManager.Instance.GameMode == GameMode.HOT_SEAT)
            ShowPossibleMoves();
        else if (!ZelPawnManager.PawnIsMoving && !ZelPawnManager.PawnIsAnimating
            && gameSceneController.qgmPlayersInfos?.Find(info => info.mySelf) is { } me
            && state.turnColor == state.ColorOf(me.ID))
            ShowPossibleMoves();
    }

    private void Debug(string format, params object?[] args)
    {
        if (debuggerEnabled)
            logger.Debug(format, args);
    }
}
