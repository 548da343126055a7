namespace Engine;

/// <summary>How far a player is with an achievement.</summary>
public interface IAchievement
{
    string id { get; set; }

    double percentCompleted { get; set; }

    bool completed { get; }

    bool hidden { get; }

    DateTime lastReportedDate { get; }

    /// <summary>Reports <see cref="percentCompleted"/> to the service.</summary>
    void ReportProgress(Action<bool> callback);
}
