namespace Phone;

/// <summary>The engine's own analytics service.</summary>
internal sealed class EngineAnalytics(EventFile events) : IEngineAnalytics
{
    private const string PrivacyPage = "https://www.velmar.example/privacy";

    public AnalyticsResult CustomEvent(string name, IDictionary<string, object> map)
    {
        if (name.Length == 0)
            return AnalyticsResult.InvalidData;
        events.Write("engine", name, map);
        return AnalyticsResult.Ok;
    }

    public void FetchPrivacyUrl(Action<string> ok, Action<string>? failed) => MainThread.Post(() => ok(PrivacyPage));
}
