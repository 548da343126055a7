namespace Engine;

/// <summary>A service that tells a game's maker which advertisement brought a player.</summary>
public interface IAttribution
{
    void Init(string developerKey, string? appId, IConversionListener listener);

    void Start();

    void SendEvent(string name, IReadOnlyDictionary<string, string> values);

    /// <summary>The push token tells the service when the game has been removed.</summary>
    void UpdateUninstallToken(string token);

    void SetAnonymizeUser(bool on);

    void SetDebug(bool on);

    void Log(string callback, string text);
}
