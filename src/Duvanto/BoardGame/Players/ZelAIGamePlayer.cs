/*
 * Plays one side of a match by itself. ProcessGameState keeps the state it is handed; on the
 * computer's turn PerformMove starts either a delayed search or a delayed answer to a draw offer.
 * The outcome comes back as a ZelEventManager event, whose handler changes that same state object
 * and raises GamePlayerStateChangeEvent. The thinking flag ties the steps together: it refuses a
 * second search while one is on order and drops a result that comes after a cancel. The handlers
 * only hear events between StartVelmarAIListening, which the constructor calls, and
 * StopVelmarAIListening.
 */
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>
/// The computer as a player: on its turn it pretends to think for a moment, searches, moves and reports. It declines every draw offer.
/// </summary>
public class ZelAIGamePlayer : IGamePlayer
{
    private static readonly Logger logger = new(typeof(ZelAIGamePlayer));

    /// <summary>
    /// Must equal the id of one of the state's playersStates, since ColorOf(id) decides whose turn
    /// it is.
    /// </summary>
    public int id;

    /// <summary>The last state received; the computer moves on it.</summary>
    public ZelGameState? gameState;

    /// <summary>1 from the order to search until its result is applied or dropped.</summary>
    public int thinking;

    /// <summary>
    /// Cell of the computer's last move, worked out from the search's index; after a pass both hold
    /// half the board's side.
    /// </summary>
    public int lastX;
    public int lastY;
    public int dist;
    public ZelMove cpuLogicMove = new();
    public ZelAILogic vombrikAI;
    public ZelCpuOpponentHelper cpuHelper;
    public ZelGameSceneController? gameSceneController;
    public bool debuggerEnabled;

    /// <summary>
    /// Kept in fields so that StopVelmarAIListening hands over the same delegates that were
    /// registered.
    /// </summary>
    private Action moveIsFoundListener = null!;
    private Action timeIsUpListener = null!;
    private Action destroyAIThreadListener = null!;
    private Action stopAIThreadListener = null!;
    private Action replyToDrawOfferListener = null!;

    public ZelAIGamePlayer(int id)
    {
        this.id = id;
        gameSceneController = World.Current.FindTagged(ZelGameSceneController.Tag)?.Get<ZelGameSceneController>();
        vombrikAI = new ZelAILogic(gameSceneController);
        // A helper already in the world is reused; otherwise one is added under the scene
        // controller's object, or without a parent if there is no controller.
        cpuHelper = World.Current.FindFirst<ZelCpuOpponentHelper>()
            ?? new SceneObject(nameof(ZelCpuOpponentHelper), gameSceneController.OrNone()?.Object).Add<ZelCpuOpponentHelper>();
        // The delegates have to exist before they are registered.
        CreateVelmarAIListeners();
        StartVelmarAIListening();
    }

    public event EventHandler<GamePlayerStateChangeEventArgs>? GamePlayerStateChangeEvent;

    public int Id => id;

    public void CreateVelmarAIListeners()
    {
        moveIsFoundListener = CpuFoundBestMove;
        timeIsUpListener = TimeIsUp;
        destroyAIThreadListener = DestroyAIThreadAdapter;
        stopAIThreadListener = StopAIThreadAdapter;
        replyToDrawOfferListener = ReplyToDrawOffer;
    }

    public void StartVelmarAIListening()
    {
        ZelEventManager.StartListening(CPU_FOUND_BEST_MOVE, moveIsFoundListener);
        ZelEventManager.StartListening(TIME_IS_UP_AI, timeIsUpListener);
        ZelEventManager.StartListening(DESTROY_AI_THREAD_ADAPTER, destroyAIThreadListener);
        ZelEventManager.StartListening(STOP_AI_THREAD_ADAPTER, stopAIThreadListener);
        ZelEventManager.StartListening(REPLY_TO_DRAW_OFFER, replyToDrawOfferListener);
    }

    /// <summary>
    /// Mirrors StartVelmarAIListening pair by pair; an event added there must be added here too, or
    /// its handler stays registered.
    /// </summary>
    public void StopVelmarAIListening()
    {
        ZelEventManager.StopListening(CPU_FOUND_BEST_MOVE, moveIsFoundListener);
        ZelEventManager.StopListening(TIME_IS_UP_AI, timeIsUpListener);
        ZelEventManager.StopListening(DESTROY_AI_THREAD_ADAPTER, destroyAIThreadListener);
        ZelEventManager.StopListening(STOP_AI_THREAD_ADAPTER, stopAIThreadListener);
        ZelEventManager.StopListening(REPLY_TO_DRAW_OFFER, replyToDrawOfferListener);
    }

    public void ProcessGameState(IGameState gs)
    {
        logger.Debug("Received game state. mySelf: {0}, gameState: {1}", this, gs);
        // The state is kept, not copied, and later moves change it in place.
        gameState = (ZelGameState)gs;
        switch (gameState.playState)
        {
            case ZelGameState.PlayState.STATE_OVER:
                CancelSearch();
                // The match is over already, so PlayerQuit only marks this player as quitted and
                // leaves result and winner as they are.
                gameState.PlayerQuit(id);
                NotifyGameStateChanged(gameState);
                break;
            case ZelGameState.PlayState.STATE_RUNNING when IsToMove:
                PerformMove(gameState);
                break;
            // Not the computer's turn: the state is reported back unchanged.
            case ZelGameState.PlayState.STATE_RUNNING:
                NotifyGameStateChanged(gameState);
                break;
        }
    }

    /// <summary>
    /// Compares turnColor, which only the game sets. The actions here advance the field's turn
    /// counter instead, so this can still be true after a move, until the next state arrives.
    /// </summary>
    private bool IsToMove =>
        gameState is { playState: ZelGameState.PlayState.STATE_RUNNING } && gameState.turnColor == gameState.ColorOf(id);

    public void PerformMove(ZelGameState gameState)
    {
        logger.Debug("PerformMove");
        // A state that arrives during a search must not order a second one, and after an accepted
        // draw there is nothing left to play.
        if (thinking != 0 || gameState.drawOffer.draw_accepted != 0)
            return;
        // A waiting offer is answered instead of moving; the answer itself uses up the turn.
        if (gameState.drawOffer.draw_offered == 0)
            FindBestMove(gameState);
        else
            cpuHelper.SendReplyToDrawOfferWithDelay();
    }

    public void FindBestMove(ZelGameState gameState)
    {
        // Set before the helper's wait of 0.5 to 1 s, so that the pretended thinking already
        // counts as a search.
        thinking = 1;
        cpuHelper.FindBestMove(vombrikAI, gameState);
    }

    /// <summary>Applies the search's result and reports it.</summary>
    public void CpuFoundBestMove()
    {
        // With thinking back at 0 the search was called off, and its late result is dropped. A
        // best of -1 means that there is no move to apply.
        if (thinking != 1 || vombrikAI.BestMoveIsDone() is var best && best == -1 || gameState!.drawOffer.draw_accepted != 0)
            return;

        logger.Debug("notifyMoveIsDone: bestmoveisdone2: {0}", best);
        thinking = 0;
        var field = gameState.currentBoardField;
        var side = field.boardSizeOneDimensionValue;
        // Cells are numbered from 0 to side * side - 1, so side * side itself can stand for a
        // pass: 64 on a board with side 8.
        if (best == side * side)
        {
            // A pass is shown as a placement on the middle of the board, which is always taken.
            field.turn++;
            lastX = lastY = side / 2;
        }
        else
        {
            (lastY, lastX) = Math.DivRem(best, side);
            // With side 8, index 19 gives lastY = 2 (the quotient) and lastX = 3 (the remainder).
            logger.Debug("notifyMoveIsDone: bestmoveisdone2: pos:[{0}][{1}]", lastX, lastY);
        }

        dist = 0;
        // DoCpuPawnLogicMove and Record read the move from this field, so it has to be set before
        // they run.
        cpuLogicMove = new ZelMove(lastX, lastY);
        if (debuggerEnabled)
            logger.Debug("Draw not Accepted Thinking: {0} CPU_Move: {1}", thinking, cpuLogicMove);
        DoCpuPawnLogicMove(gameState, id);
        NotifyGameStateChanged(gameState);
    }

    public void DoCpuPawnLogicMove(ZelGameState gameState, int playerId)
    {
        logger.Debug("DoCpuPawnLogicMove: [{0}][{1}]", cpuLogicMove.touchedX, cpuLogicMove.touchedY);
        thinking = 0;
        var generator = ZelDuvantoMovesGenerator.GetInstance();
        var field = gameState.currentBoardField;
        // Move changes the field in place; the turned discs are found by comparing it with this
        // earlier copy.
        var before = field.Copy();
        var turned = generator.Move(field, gameState.rulesSet, cpuLogicMove.touchedX, cpuLogicMove.touchedY, useHelper: false);

        // Record puts a new AnimMove in place, so the details below must be filled in after it.
        Record(gameState, ZelGameState.AnimMove.ActionType.PAWN_ACTION);
        gameState.aniMove.playerID = playerId;
        gameState.aniMove.ret = turned;
        // Overrides the true set by Record: a move that turns nothing, such as a pass shown on a
        // taken cell, is marked as not legal.
        gameState.aniMove.legalMoveFound = turned != 0;
        gameState.aniMove.listTurnerMoves = generator.GetTurnerMoveList(cpuLogicMove.touchedX, cpuLogicMove.touchedY, field, before);
    }

    /// <summary>The computer never offers a draw.</summary>
    public bool CpuShouldOfferDraw(ZelGameState gameState) => false;

    /// <summary>
    /// Changes the state without reporting it; the notification is left to the caller. The offer
    /// counts as a turn, so the opponent is next to act.
    /// </summary>
    public void OfferDraw(ZelGameState gameState)
    {
        gameState.drawOffer.draw_offered = 1;
        gameState.drawOffer.draw_declined = 0;
        gameState.currentBoardField.turn++;
        Record(gameState, ZelGameState.AnimMove.ActionType.DRAW_ACTION);
    }

    /// <summary>Declines the offer that waits, if the match still runs.</summary>
    public void ReplyToDrawOffer()
    {
        // The event comes 0.5 to 1 s after the offer was seen. Without this second check a late
        // one would use up a turn in a match that has ended or moved on.
        if (!IsToMove || gameState!.drawOffer.draw_offered == 0)
            return;
        ReplyToDrawOffer(gameState);
        NotifyGameStateChanged(gameState);
    }

    public void ReplyToDrawOffer(ZelGameState gameState)
    {
        gameState.drawOffer.draw_offered = 0;
        gameState.drawOffer.draw_accepted = 0;
        // Stores the turn in which the offer was declined, so it must come before the increment:
        // at turn 11, draw_declined becomes 11 and the counter 12.
        gameState.drawOffer.draw_declined = gameState.currentBoardField.turn;
        gameState.currentBoardField.turn++;
        Record(gameState, ZelGameState.AnimMove.ActionType.DRAW_ACTION);
        thinking = 0;
        if (debuggerEnabled)
            logger.Debug("ReplyToDrawOffer");
    }

    /// <summary>Reports a pass as one. The computer's own passes come from the search and look like placements.</summary>
    public void SendMustPassTurn()
    {
        // Needs a state received earlier. A fresh ZelMustPassTurn replaces the one that called for
        // the pass.
        gameState!.currentBoardField.turn++;
        gameState.mustPassMove = new ZelMustPassTurn();
        Record(gameState, ZelGameState.AnimMove.ActionType.MUST_PASS_ACTION);
        NotifyGameStateChanged(gameState);
    }

    /// <summary>
    /// The computer's clock ran out. The screen's clock can still run while it shows a move that was reported long ago:
    /// then it is no longer the computer's turn, and nothing happens.
    /// </summary>
    public void TimeIsUp()
    {
        if (!IsToMove)
            return;
        // Only raises the flag; playState stays as it is, and ending the match is left to whoever
        // receives the report.
        gameState!.isTimeFinished = true;
        DestroyAIThreadAdapter();
        NotifyGameStateChanged(gameState);
    }

    /// <summary>
    /// Cancels first, so that thinking is 0 before the adapters go. The loop reaches every
    /// ThreadAdapter in the world, inactive ones included, not just those of this player.
    /// </summary>
    public void DestroyAIThreadAdapter()
    {
        logger.Debug("DestroyAIThreadAdapter");
        CancelSearch();
        foreach (var adapter in World.Current.FindAll<ThreadAdapter>(inactiveToo: true))
            adapter.DestroyThreadAdapter();
    }

    /// <summary>
    /// Same steps as DestroyAIThreadAdapter, but the adapters are told to stop their work rather
    /// than to be destroyed.
    /// </summary>
    public void StopAIThreadAdapter()
    {
        logger.Debug("StopAIThreadAdapter");
        CancelSearch();
        foreach (var adapter in World.Current.FindAll<ThreadAdapter>(inactiveToo: true))
            adapter.StopWorkThreadAdapter();
    }

    public void NotifyGameStateChanged(ZelGameState gameState)
    {
        logger.Debug("Sending game state. mySelf: {0}, gameState: {1}", this, gameState);
        // Listeners receive the player's own state object, not a copy.
        GamePlayerStateChangeEvent?.Invoke(this, new GamePlayerStateChangeEventArgs { GameState = gameState });
    }

    public override string ToString() => $"class: {nameof(ZelAIGamePlayer)}, id: {id}";

    /// <summary>Calls off the search, or the pretended thinking before it.</summary>
    private void CancelSearch()
    {
        // Stopping the routines covers a search still waiting to start, and a delayed draw answer
        // as well; the abort covers one that is running. Resetting thinking then makes
        // CpuFoundBestMove ignore a result already on its way.
        cpuHelper.StopRoutines();
        vombrikAI.AbortMyThread();
        thinking = 0;
    }

    /// <summary>
    /// Draws and passes carry the last cpuLogicMove too, since it is copied whatever the action.
    /// The colour comes from the id, not the turn counter, so it does not matter whether the turn
    /// was advanced before.
    /// </summary>
    private void Record(ZelGameState gameState, ZelGameState.AnimMove.ActionType action) => gameState.aniMove = new ZelGameState.AnimMove
    {
        playerID = id,
        typeAction = action,
        owner = ZelGameState.AnimMove.MoveTypeOwner.AI_PLAYER_MOVE,
        turnPawnColor = gameState.ColorOf(id),
        legalMoveFound = true,
        logicMove = cpuLogicMove.Copy(),
    };
}
