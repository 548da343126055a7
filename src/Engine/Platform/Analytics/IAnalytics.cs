namespace Engine;

/// <summary>A mobile analytics platform with its crash reports and push messages.</summary>
public interface IAnalytics
{
    Task<DependencyStatus> CheckAndFixDependenciesAsync();

    void LogEvent(string name, IReadOnlyList<PlatformParameter> parameters);

    /// <summary>The token under which this device gets push messages; once a run, after the check, on the main thread.</summary>
    event EventHandler<string>? TokenReceived;
}
