/*
 * Stands between the game and the screen for one person. ProcessGameState takes a state and either
 * shows the end or takes the turn: it flags a forced pass, shows the state and lets the person
 * act, or reports back at once or after a delay when the other side is to move. Input then arrives
 * through the IEventListener methods, which change the same gameState object and raise
 * GamePlayerStateChangeEvent. Two flags set at construction, updateUI and handleEventsAlways, let
 * two players share one screen.
 */
namespace QuilloZel;

/// <summary>
/// The person at the device as a player: shows the states it is handed on the screen, applies what the person does
/// to its copy and reports that.
/// </summary>
public partial class ZelHumanGamePlayer : IGamePlayer, IEventListener
{
    private static readonly Logger logger = new(typeof(ZelHumanGamePlayer));

    public int id;
    public List<ZelGamePlayerInfo> gamePlayersInfos;
    /// <summary>
    /// The same object as gameSceneController, seen through the interface.
    /// </summary>
    public ZelGameUI gameUI;

    /// <summary>This player shows the states; of two people at one device only the first does.</summary>
    public bool updateUI;

    /// <summary>This player hears the screen all the time, not only while it is to move.</summary>
    public bool handleEventsAlways;

    /// <summary>The person left for the main menu rather than for a new match.</summary>
    public bool isMenuExit = true;

    /// <summary>The last state received. Actions change it and report it.</summary>
    public ZelGameState? gameState;

    /// <summary>The screen again, for its hints, its discs and its undo flag.</summary>
    public ZelGameSceneController gameSceneController;

    public ZelHumanGamePlayer(
        int id, List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameSceneController gameSceneControllerUI,
        bool updateUI, bool handleEventsAlways)
    {
        this.id = id;
        this.gamePlayersInfos = gamePlayersInfos;
        gameUI = gameSceneControllerUI;
        gameSceneController = gameSceneControllerUI;
        this.updateUI = updateUI;
        this.handleEventsAlways = handleEventsAlways;
        // A player that listens all the time registers once, here; the others register in TakeTurn
        // at the start of each of their turns.
        if (handleEventsAlways)
            gameUI.SetEventListener(this);
    }

    public event EventHandler<GamePlayerStateChangeEventArgs>? GamePlayerStateChangeEvent;

    public int Id => id;

    public void ProcessGameState(IGameState? gs)
    {
        // Stored even when null, so the state before it is gone.
        gameState = (ZelGameState?)gs;
        if (gameState is null)
        {
            logger.Warning("ProcessGameState: gameState is null!");
            return;
        }

        logger.Debug("Received game state. mySelf: {0}, gameState: {1}", this, gameState);
        if (gameState.playState == ZelGameState.PlayState.STATE_OVER)
            ShowEnd(gameState);
        else if (gameState.playState == ZelGameState.PlayState.STATE_RUNNING)
            TakeTurn(gameState);
    }

    private void ShowEnd(ZelGameState gameState)
    {
        // Only marks this player as quitted, since a finished match keeps its result and winner.
        gameState.PlayerQuit(id);
        if (!updateUI)
            return;
        // Nobody left (-1), or this player did: the state is shown like any other, and nothing is
        // reported here. That follows from onGameFinished, once the screen has shown the end.
        if (gameState.quitterId == id || gameState.quitterId == -1)
        {
            gameUI.ShowGameState(gamePlayersInfos, gameState);
            return;
        }

        // The other player left. Online the screen tells the person so; in the other modes it is
        // simply closed.
        if (gameState.rulesSet.gameMode == GameMode.MULTI_PLAYER)
            gameUI.FinishAtOppLeft(gamePlayersInfos, gameState, isMenuExit);
        else
            gameUI.Quit(gamePlayersInfos, gameState, isMenuExit);
        Report();
    }

    private void TakeTurn(ZelGameState gameState)
    {
        // Checked whoever is to move, so that the screen also learns of a pass the opponent has to
        // make.
        if (ZelDuvantoMovesGenerator.GetInstance().MustPass(gameState.currentBoardField, gameState.rulesSet))
        {
            logger.Debug("ProcessGameState: MustPass");
            gameState.mustPassMove = new ZelMustPassTurn { mustPassTurn = true, mustPassColor = gameState.WhoseTurn() };
        }

        // Goes by turnColor, which the game sets, whereas the pass above takes its colour from the
        // board's turn counter.
        var isMyTurn = gameState.turnColor == gameState.ColorOf(id);
        if (isMyTurn)
        {
            if (!handleEventsAlways)
                gameUI.SetEventListener(this);
            logger.Debug("ProcessGameState: MyMove");
        }

        // The state is shown before input is allowed, so the person acts on the current board.
        if (updateUI)
            gameUI.ShowGameState(gamePlayersInfos, gameState);
        // When the other side is to move the state still has to be reported: online after 1 to 2
        // s, by way of onNotifyState, otherwise at once.
        if (isMyTurn)
            gameUI.PerformMove();
        else if (gameState.rulesSet.gameMode == GameMode.MULTI_PLAYER)
            gameUI.OnNotifyStateWithDelay();
        else
            Report();
    }

    /// <summary>Places a disc and says whether that was legal.</summary>
    private bool ManageMoveActionForHumanPlayer(int x, int y, bool isLongMove)
    {
        logger.Debug("ManageMoveActionForHumanPlayer:  pawnPos:[{0}][{1}], isLongMove: {2}", x, y, isLongMove);
        var generator = ZelDuvantoMovesGenerator.GetInstance();
        var field = gameState!.currentBoardField;
        // Move changes the field in place, and GetTurnerMoveList needs the board as it was before.
        var oldField = field.Copy();
        // Saved before Move runs, and only for a legal cell, so that an undo returns to the board
        // before the placement and illegal touches add no entry. Online matches save nothing.
        if (gameState.rulesSet.gameMode != GameMode.MULTI_PLAYER && generator.MoveIsCorrect(field, gameState.rulesSet, x, y))
            SaveCurrentTurn(gameState);

        var turned = generator.Move(field, gameState.rulesSet, x, y, useHelper: false);
        var isLegal = turned != 0;
        // After an illegal touch this is an empty move, not the touched cell.
        gameState.logicMove = isLegal ? new ZelMove(x, y) : new ZelMove();
        // Replaces aniMove as a whole, so the lines below must follow it.
        Record(gameState, ZelGameState.AnimMove.ActionType.PAWN_ACTION);
        gameState.aniMove.ret = turned;
        gameState.aniMove.legalMoveFound = isLegal;
        gameState.aniMove.logicMove = gameState.logicMove.Copy();
        if (isLegal)
        {
            gameState.aniMove.listTurnerMoves = generator.GetTurnerMoveList(x, y, field, oldField);
            return true;
        }

        logger.Debug("TouchEnd: ret == illegaler zug");
        // An illegal touch is still reported by onMove, with legalMoveFound false and the turn not
        // passed on here.
        AudioManager.instance?.PlayErrorSound();
        if (PrefsManager.Instance.ShowPossibleMovesMode == PrefsValues.YesNoValue.YES)
            gameSceneController.hintManager.OrNone()?.CheckPossibleHints();
        return false;
    }

    private void SaveCurrentTurn(ZelGameState gameState)
    {
        var pawns = gameSceneController.pawnManager;
        // Without a history manager nothing is saved. The disc lists come from the screen's
        // pawnManager and so must still match the board before the move.
        gameState.historyFieldsManager?.SaveCurrentTurnInHistory(
            new ZelHistoryTurnState(gameState.currentBoardField, pawns.whitePawnList, pawns.blackPawnList));
    }

    /// <summary>
    /// Leaves legalMoveFound false, ret 0 and the list of turned discs null; only a placement fills
    /// them in afterwards.
    /// </summary>
    private void Record(ZelGameState gameState, ZelGameState.AnimMove.ActionType action) => gameState.aniMove = new ZelGameState.AnimMove
    {
        playerID = id,
        typeAction = action,
        owner = ZelGameState.AnimMove.MoveTypeOwner.HUMAN_PLAYER_MOVE,
        turnPawnColor = gameState.ColorOf(id),
    };

    private void Report() => NotifyGameStateChanged(gameState);

    /// <summary>
    /// The state may be null, when the person leaves before a match began, so a listener has to
    /// allow for that.
    /// </summary>
    private void NotifyGameStateChanged(ZelGameState? gameState)
    {
        logger.Debug("Sending game state. mySelf: {0}, gameState: {1}", this, gameState);
        GamePlayerStateChangeEvent?.Invoke(this, new GamePlayerStateChangeEventArgs { GameState = gameState });
    }

    public override string ToString() => $"class: {nameof(ZelHumanGamePlayer)}, id: {id}";
}
