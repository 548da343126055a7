namespace Engine;

/// <summary>The attribution service's module for what advertisements earn.</summary>
public interface IAdRevenue
{
    void Start();

    void SetDebug(bool on);

    void Log(string network, MediationNetwork kind, double revenue, string currency, IReadOnlyDictionary<string, string> extra);
}
