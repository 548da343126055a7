namespace Duvanto;

/// <summary>Raised when somebody has played for a certain time. Each service has a kind of its own, which sends it.</summary>
public class AnalyticsTimeEvent(string eventName, int timeInSeconds)
{
    public const string LOG_TAG = nameof(AnalyticsTimeEvent);
    public const int ONE_HOUR = 3600;
    public const int THIRTY_MINUTES = 1800;
    public const int TWELVE_MINUTES = 720;
    public const int TEN_MINUTES = 600;
    public const int FIVE_MINUTES = 300;

    /// <summary>Also the key of the preference that says that it was sent.</summary>
    public readonly string eventName = eventName;

    public readonly int eventTimeInSeconds = timeInSeconds;

    /// <summary>It was raised in this run.</summary>
    public bool wasOnceTriggeredInSession;

    public virtual void LogEvent(string eventDescription) => WriteLog(LOG_TAG, eventDescription);

    /// <summary>Notes that it was raised, for good or for this run, and raises it.</summary>
    public void LogOnce(bool oncePerGame)
    {
        if (oncePerGame)
            Prefs.SetInt(eventName, 1);
        else
            wasOnceTriggeredInSession = true;
        LogEvent($"user spent over {eventTimeInSeconds / 60} minutes {(oncePerGame ? "in the game" : "during game session")}");
    }

    protected void WriteLog(string tag, string eventDescription) =>
        Log.Write($"{tag}: LogEvent: {eventName} with Description: {eventDescription}");
}
