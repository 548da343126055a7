/*
 * Turns elapsed seconds into shares of a full bar and takes them off the filled bar, which holds
 * the only record of the time left. While canRunning is set, each frame drains one step; starting
 * and stopping refill the bar, resuming and pausing leave its level alone. An empty bar doesn't
 * clear canRunning here, so it reports itself every frame until something pauses it.
 */
using static QuilloZel.ZelRulesSet;

namespace QuilloZel;

/// <summary>A player's clock: drains its bar while it runs.</summary>
public sealed class ZelProgressBar : Component
{
    private static readonly Logger logger = new(typeof(ZelProgressBar));

    public ZelFilledBar filledBar = null!;

    /// <summary>The seconds that a full bar stands for. Known from the start hook on.</summary>
    public float TimeDividend;

    public bool canRunning;
    public ZelGameSceneController? gameSceneController;

    protected override void OnStart()
    {
        gameSceneController = ZelGameSceneController.FindTagged();
        // Read once, so the match state with its rules must be there by now. Without it the length
        // is 0, and the first step drains the whole bar.
        TimeDividend = SecondsOf(gameSceneController.OrNone()?.qgmGameState?.rulesSet.timerValue ?? TimerValue.TIMER_OFF);
        logger.Debug("InitTimeDividend: {0}", TimeDividend);
    }

    protected override void OnFrame()
    {
        if (canRunning)
            UpdateProgressBar();
    }

    /// <summary>Runs from full.</summary>
    public void StartProgressBar()
    {
        ResetProgressBar();
        canRunning = true;
    }

    /// <summary>Stands still, full.</summary>
    public void StopProgressBar()
    {
        canRunning = false;
        ResetProgressBar();
    }

    public void ResumeProgressBar() => canRunning = true;

    public void PauseProgressBar() => canRunning = false;

    public void ResetProgressBar()
    {
        if (!filledBar.Exists())
            return;
        filledBar.ResetBarColor();
        filledBar.ResetFillAmount();
    }

    public void UpdateProgressBar() => filledBar.UpdateFillAmount(ShareOf(Time.Delta));

    /// <summary>Takes off what passed while the application was away.</summary>
    public void RefreshTimerAfterPause(float pauseTimeInSeconds)
    {
        var fill = filledBar.mainFilledBar.FillAmount;
        // An empty bar has nothing left to lose, and another step would only report it again.
        if (fill == 0)
            return;
        // With 60 seconds for a full bar, half full, 15 seconds away make a step of 0.25: the bar
        // falls to 0.25, or 15 seconds, and turns red.
        var step = ShareOf(pauseTimeInSeconds);
        logger.Warning(
            "RefreshTimerAfterPause:\nPauseTimeInSec: {0}\nCurrTimeInSec: {1}\nCurrTimeInSecWithPausingTime: {2}\n" +
            "BarTimeAtPause: {3}\nPausedTimeInPercent: {4}\nBarTimeWithPausingTime: {5}",
            pauseTimeInSeconds, fill * TimeDividend, TimeDividend * (fill - step), fill, step, fill - step);
        filledBar.UpdateFillAmount(step);
    }

    public bool IsTimerRunning() => canRunning;

    public float GetCurrentTimeInSec() => TimeDividend * filledBar.mainFilledBar.FillAmount;

    private static float SecondsOf(TimerValue timer) => timer switch
    {
        TimerValue.TIMER_TWO_SEC_MOVE => 2,
        TimerValue.TIMER_FIVE_SEC_MOVE => 5,
        TimerValue.TIMER_TEN_SEC_MOVE => 10,
        TimerValue.TIMER_THIRTY_SEC_MOVE => 30,
        TimerValue.TIMER_ONE_MIN_GAME => 60,
        TimerValue.TIMER_THREE_MIN_GAME => 180,
        TimerValue.TIMER_FIVE_MIN_GAME => 300,
        TimerValue.TIMER_TEN_MIN_GAME => 600,
        _ => 0,
    };

    /// <summary>A clock without time is empty at once.</summary>
    private float ShareOf(float seconds) => TimeDividend > 0 ? seconds / TimeDividend : 1;
}
