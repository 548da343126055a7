namespace Engine;

/// <summary>The analytics service that comes with an engine.</summary>
public interface IEngineAnalytics
{
    AnalyticsResult CustomEvent(string name, IDictionary<string, object> map);

    /// <summary>Asks for the address of the page about data privacy.</summary>
    void FetchPrivacyUrl(Action<string> ok, Action<string>? failed);
}
