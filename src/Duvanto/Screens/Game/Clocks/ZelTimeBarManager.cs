/*
 * Switches two progress bars so that the clock of the side to move runs and the other stands.
 * InitTimerBar shows them once the match state is known; after that ReactivateTimerBar, called
 * directly or through its event, either resumes or restarts a clock, depending on the timer mode.
 * An empty bar comes back through FinishTime with its tag, which stops both clocks and passes the
 * result on by game mode. The static flags of ZelPawnManager hold all this back while a disc is on
 * its way.
 */
using static QuilloZel.Utils.ZelEventManager.GameEvents;
using static QuilloZel.ZelRulesSet;

namespace QuilloZel;

/// <summary>Runs the players' clocks in turn and decides what an empty one means. Hidden, with them, in a match without a timer.</summary>
public sealed class ZelTimeBarManager : Component
{
    public const string TIME_BAR_MANAGER_TAG = "ZelTimeBarManagerTag";

    private static readonly Logger logger = new(typeof(ZelTimeBarManager));

    public ZelGameSceneController gameSceneController = null!;
    public ZelProgressBar upperProgressBar = null!;
    public ZelProgressBar bottomProgressBar = null!;

    /// <summary>
    /// Kept in fields so that enabling and disabling hand the event manager the same two delegates.
    /// OnCreated must set them before either hook runs.
    /// </summary>
    private Action reactivateTimeBarsListener = null!;
    private Action pauseTimeBarsListener = null!;
    /// <summary>
    /// Read only by the log: what stops a clock is its own canRunning.
    /// </summary>
    private bool isPaused;
    private long startTick;

    public static ZelTimeBarManager? FindTagged() => World.Current.FindTagged(TIME_BAR_MANAGER_TAG)?.Get<ZelTimeBarManager>();

    /// <summary>
    /// Counts as off until there is a match state, so InitTimerBar called too early leaves the
    /// clocks hidden, and ReactivateTimerBar then starts none.
    /// </summary>
    private TimerMode TimerMode => gameSceneController.qgmGameState?.rulesSet.timerMode ?? TimerMode.TIMER_MODE_OFF;

    private static long Now => World.Current.Options.Clock.GetUtcNow().Ticks;

    protected override void OnCreated()
    {
        reactivateTimeBarsListener = ReactivateTimerBar;
        pauseTimeBarsListener = PauseTimerProgressBars;
        upperProgressBar.Object.SetActive(false);
        bottomProgressBar.Object.SetActive(false);
        Object.SetActive(false);
    }

    protected override void OnEnabled()
    {
        ZelEventManager.StartListening(PAUSE_TIMER_PROGRESS_BARS, pauseTimeBarsListener);
        ZelEventManager.StartListening(REACTIVATE_TIMER_BAR, reactivateTimeBarsListener);
    }

    protected override void OnDisabled()
    {
        ZelEventManager.StopListening(PAUSE_TIMER_PROGRESS_BARS, pauseTimeBarsListener);
        ZelEventManager.StopListening(REACTIVATE_TIMER_BAR, reactivateTimeBarsListener);
    }

    protected override void OnPause(bool paused)
    {
        isPaused = paused;
        if (paused)
            startTick = Now;
        LogBars("OnApplicationPause");
        if (paused)
            return;
        // Frames don't count this time, so it is worked out from the two clock readings, in ticks.
        var away = new TimeSpan(Now - startTick);
        // Only the local player's clock in a multiplayer match pays for the absence, and only on
        // that player's turn. Four seconds away take 0.4 off a ten-second clock; in the other
        // modes the bar stays where it was.
        if (IsUserTimerActive() && gameSceneController.GetGameMode() == GameMode.MULTI_PLAYER)
            bottomProgressBar.RefreshTimerAfterPause((float)away.TotalSeconds);
    }

    protected override void OnFocus(bool focused)
    {
        isPaused = !focused;
        LogBars("OnApplicationFocus");
    }

    /// <summary>Shows the clocks when the match has any.</summary>
    public void InitTimerBar()
    {
        if (TimerMode == TimerMode.TIMER_MODE_OFF)
            return;
        Object.SetActive(true);
        upperProgressBar.Object.SetActive(true);
        bottomProgressBar.Object.SetActive(true);
    }

    /// <summary>The side to move gets a full clock, and only that one runs.</summary>
    public void LaunchTimerBars()
    {
        if (gameSceneController.playerBarManager.IsBottomPlayerActive)
            LaunchBottomTimerBar();
        else
            LaunchUpperTimerBar();
    }

    public void LaunchTimerBarsMultiplayer() => LaunchTimerBars();

    public void LaunchBottomTimerBar()
    {
        bottomProgressBar.StartProgressBar();
        // Stopping also refills, so after a launch both bars are full and only one of them drains.
        upperProgressBar.StopProgressBar();
    }

    public void LaunchUpperTimerBar()
    {
        upperProgressBar.StartProgressBar();
        bottomProgressBar.StopProgressBar();
    }

    /// <summary>The clock of the side to move goes on where it stood.</summary>
    public void ResumeGameTimerBars()
    {
        if (gameSceneController.playerBarManager.IsBottomPlayerActive)
            ResumeBottomTimerBar();
        else
            ResumeUpperTimerBar();
    }

    public void ResumeBottomTimerBar()
    {
        bottomProgressBar.ResumeProgressBar();
        // Pausing, unlike stopping, keeps the level: in a timer for the whole game the waiting
        // side must find its remaining time again.
        upperProgressBar.PauseProgressBar();
    }

    public void ResumeUpperTimerBar()
    {
        upperProgressBar.ResumeProgressBar();
        bottomProgressBar.PauseProgressBar();
    }

    public void PauseTimerProgressBars()
    {
        upperProgressBar.PauseProgressBar();
        bottomProgressBar.PauseProgressBar();
    }

    /// <summary>Lets the side to move have its time. While a disc is on its way nobody pays for it.</summary>
    public void ReactivateTimerBar()
    {
        if (ZelPawnManager.PawnIsMoving)
            return;
        // With time for the whole game, a 60-second clock at 0.4 goes on with 24 seconds. With
        // time for each move, a ten-second clock starts again from ten.
        if (TimerMode == TimerMode.TIMER_MODE_GAME)
            ResumeGameTimerBars();
        else if (TimerMode == TimerMode.TIMER_MODE_MOVE)
            LaunchTimerBars();
    }

    /// <summary>The clock of the person who is to move. The computer's and the remote player's are not asked for.</summary>
    public ZelProgressBar GetCurrentPlayerProgressBar() =>
        gameSceneController.GetGameMode() == GameMode.HOT_SEAT
        && !gameSceneController.playerBarManager.bottomPlayerBar.portraitImage.IsHighlighted()
            ? upperProgressBar
            : bottomProgressBar;

    public bool GameSceneControllerIsReady() =>
        gameSceneController.OrNone() is { qgmGameState: not null, qgmPlayersInfos: not null };

    /// <summary>
    /// The readiness check comes first because the next condition reads the game state without a
    /// null check.
    /// </summary>
    public bool IsUserTimerActive() => GameSceneControllerIsReady()
        && gameSceneController.qgmGameState!.rulesSet.timerValue != TimerValue.TIMER_OFF
        && gameSceneController.playerBarManager.IsBottomPlayerActive;

    /// <summary>A clock is empty. While a disc flies nothing happens: the clock asks again in the next frame.</summary>
    public void FinishTime(string tagBar)
    {
        logger.Debug("FinishTime: BarTag: {0}, PawnIsMoving: {1}", tagBar, ZelPawnManager.PawnIsMoving);
        if (ZelPawnManager.PawnIsMoving)
        {
            logger.Debug("FinishTime: waiting for moving pawn");
            return;
        }
        // Clears canRunning on both clocks, so the empty bar doesn't report again in the next
        // frame.
        PauseTimerProgressBars();
        // Past the check above only PawnIsAnimating can still be set; it is cleared before the end
        // of time is handled.
        ZelPawnManager.PawnIsMoving = ZelPawnManager.PawnIsAnimating = false;

        var isBottom = tagBar == ZelFilledBar.BOTTOM_FILLED_BAR_TAG;
        switch (gameSceneController.GetGameMode())
        {
            // Both players sit at this device, so either clock ends the time in the same way.
            case GameMode.HOT_SEAT:
                gameSceneController.OnTimeFinished();
                break;
            case GameMode.SINGLE_PLAYER when isBottom:
                logger.Debug("FinishTime 1");
                gameSceneController.OnTimeFinished();
                break;
            // The upper clock is the computer's here. Its end goes out as an event instead of a
            // call to the scene controller.
            case GameMode.SINGLE_PLAYER:
                logger.Debug("FinishTime 3");
                ZelEventManager.TriggerEvent(TIME_IS_UP_AI);
                break;
            // When the upper bar runs empty, both clocks stay paused and nothing more happens
            // here. The colour is undefined while the scene controller lacks its match state or
            // player infos.
            case GameMode.MULTI_PLAYER:
                var myColor = gameSceneController.pawnManager.GetMyPawnColor();
                logger.Debug("FinishTime MultiPlayer: MyPawnColor {0}", myColor);
                // The opponent's own device ends the match for the opponent.
                if (isBottom && myColor != PawnColor.UNDEFINED_PAWN)
                    gameSceneController.OnTimeFinished();
                break;
        }
    }

    private void LogBars(string occasion) => logger.Warning(
        "{0}: isPaused: {1}, bottom: {2}, upper: {3}", occasion, isPaused,
        bottomProgressBar.filledBar.mainFilledBar.FillAmount, upperProgressBar.filledBar.mainFilledBar.FillAmount);
}
