namespace Phone;

/// <summary>The attribution service and its module for what advertisements earn. Neither key nor token reaches the event file.</summary>
internal sealed class Attribution(EventFile events) : IAttribution, IAdRevenue
{
    private IConversionListener? listener;
    private bool isAnonymous;

    public void Init(string developerKey, string? appId, IConversionListener listener) => this.listener = listener;

    public void Start()
    {
        Write("start", [new("anonymous", isAnonymous.ToString())]);
        MainThread.Post(() => listener?.onConversionDataSuccess("""{"install":"organic"}"""));
    }

    void IAdRevenue.Start() => events.Write("ad revenue", "start");

    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) => Write(name, values.Select(it => KeyValuePair.Create(it.Key, (object)it.Value)));

    public void UpdateUninstallToken(string token) => Write("uninstall token updated");

    public void SetAnonymizeUser(bool on) => isAnonymous = on;

    /// <summary>The event file shows all there is to see.</summary>
    public void SetDebug(bool on) { }

    public void Log(string callback, string text) => Write(callback, [new("text", text)]);

    public void Log(string network, MediationNetwork kind, double revenue, string currency, IReadOnlyDictionary<string, string> extra) => events.Write(
        "ad revenue", network,
        [new("mediation", kind.ToString()), new("revenue", revenue), new("currency", currency), .. extra.Select(it => KeyValuePair.Create(it.Key, (object)it.Value))]);

    private void Write(string name, IEnumerable<KeyValuePair<string, object>>? parameters = null) => events.Write("attribution", name, parameters);
}
