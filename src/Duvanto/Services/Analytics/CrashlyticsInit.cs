namespace Duvanto;

/// <summary>Starts the analytics platform, which also reports crashes, and knows whether it can be used.</summary>
public sealed class CrashlyticsInit : Component
{
    private const string loggerClassName = nameof(CrashlyticsInit);

    private static readonly SingleInstance<CrashlyticsInit> registered = new();

    private volatile bool isServiceInitialized;

    /// <summary>Makes one when there is none.</summary>
    public static CrashlyticsInit Instance => registered.Demand(nameof(CrashlyticsInit));

    /// <summary>False until the platform has said that it has all it needs, and for good if it hasn't.</summary>
    public bool IsServiceInitialized => isServiceInitialized;

    /// <summary>Raised when the platform has answered, on whatever thread it does.</summary>
    public event Action<DependencyStatus>? OnFirebaseInitEvent;

    protected override void OnCreated() => registered.Take(this);

    /// <summary>An answer that is already there counts at once: the session that the next frame begins needs it.</summary>
    protected override void OnStart() =>
        Platform.Analytics?.CheckAndFixDependenciesAsync().ContinueWith(TakeAnswer, TaskContinuationOptions.ExecuteSynchronously);

    protected override void OnDestroyed() => OnFirebaseInitEvent = null;

    private void TakeAnswer(Task<DependencyStatus> check)
    {
        if (!check.IsCompletedSuccessfully)
        {
            Log.Error($"{loggerClassName}: Could not resolve all Firebase dependencies: {check.Exception?.GetBaseException().Message}");
            return;
        }
        var status = check.Result;
        isServiceInitialized = status == DependencyStatus.Available;
        if (isServiceInitialized)
            Log.Write($"{loggerClassName}: Firebase Crashlytics Init: {status}");
        else
            Log.Error($"{loggerClassName}: Could not resolve all Firebase dependencies: {status}");
        OnFirebaseInitEvent?.Invoke(status);
    }
}
