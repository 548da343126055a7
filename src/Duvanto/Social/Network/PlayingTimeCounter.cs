using System.Collections;

namespace Duvanto;

/// <summary>
/// Counts the seconds that the game is played, in this run and altogether, and hands them once a second to the social network and to the
/// analytics.
/// </summary>
public sealed class PlayingTimeCounter : Component
{
    public const string ALL_PLAYING_TIME_KEY = "playingTimeCounter";

    private static readonly SingleInstance<PlayingTimeCounter> registered = new();
    private static readonly Logger logger = new(typeof(PlayingTimeCounter));

    /// <summary>Writes all of it in every frame.</summary>
    public bool isEnabledDebugLog;

    // Each total is followed by its parts, as they were after the last second.
    public int playTimeAll;
    public int secondsAll;
    public int minutesAll;
    public int hoursAll;
    public int daysAll;

    public int playTimeCurrent;
    public int secondsCurrent;
    public int minutesCurrent;
    public int hoursCurrent;
    public int daysCurrent;

    public static PlayingTimeCounter? instance => registered.Value;

    protected override void OnCreated()
    {
        if (!registered.Take(this))
            return;
        playTimeAll = LoadAllPlayingTime();
        StartRoutine(CountAll());
        StartRoutine(CountCurrent());
    }

    protected override void OnFrame()
    {
        if (!isEnabledDebugLog)
            return;
        logger.Debug(
            "{0}",
            $" PlayTimeAll: {playTimeAll};\n SecondsAll: {secondsAll};\n MinutesAll: {minutesAll};\n HoursAll: {hoursAll};\n DaysAll: {daysAll};\n"
            + $"\n PlayTimeCurrent: {playTimeCurrent};\n SecondsCurrent: {secondsCurrent};\n MinutesCurrent: {minutesCurrent};\n"
            + $" HoursCurrent: {hoursCurrent};\n DaysCurrent: {daysCurrent};\n");
    }

    protected override void OnPause(bool paused)
    {
        logger.Debug("OnPause: {0}", paused);
        SaveAllPlayingTime();
    }

    public int GetPlayingTimeAll() => playTimeAll;

    public int GetPlayingTimeCurrent() => playTimeCurrent;

    public int LoadAllPlayingTime() => Prefs.GetInt(ALL_PLAYING_TIME_KEY);

    public void SaveAllPlayingTime() => Prefs.SetInt(ALL_PLAYING_TIME_KEY, playTimeAll);

    private static (int Seconds, int Minutes, int Hours, int Days) Parts(int time) => (time % 60, time / 60 % 60, time / 3600 % 24, time / 86400 % 365);

    private IEnumerator CountAll()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            FacebookHelper.Instance.TryToLogMinutesPlay(playTimeAll);
            (secondsAll, minutesAll, hoursAll, daysAll) = Parts(++playTimeAll);
        }
    }

    private IEnumerator CountCurrent()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            AnalyticsHelper.instance?.LogMinutesPlayedOncePerSessionIfPossible(playTimeCurrent);
            (secondsCurrent, minutesCurrent, hoursCurrent, daysCurrent) = Parts(++playTimeCurrent);
        }
    }
}
