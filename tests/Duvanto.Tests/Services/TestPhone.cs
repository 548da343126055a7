namespace Duvanto.Tests.Services;

/// <summary>A phone that notes what it is told, one line for each call, and answers as the test wants.</summary>
public sealed class TestPhone : IAnalytics, IEngineAnalytics, IAttribution, IAdRevenue, IPermissions
{
    public TestPhone()
    {
        (Platform.Analytics, Platform.EngineAnalytics, Platform.Attribution, Platform.AdRevenue, Platform.Permissions) = (this, this, this, this, this);
        Java.Register(BannoxBinding.PluginClass, typeof(TestAdSdk));
        Java.Register("android.os.Build$VERSION", typeof(AndroidVersion));
        AndroidVersion.SDK_INT = 33;
        TestAdSdk.Phone.Value = this;
    }

    public event EventHandler<string>? TokenReceived;

    public List<string> Told { get; } = [];

    public DependencyStatus Status { get; set; }

    public int TriesUntilAd { get; set; } = 1;

    public bool AsksForConsent { get; set; }

    public bool HasPermission { get; set; }

    /// <summary>The question for a permission that is open.</summary>
    public PermissionCallbacks? Question { get; private set; }

    public Task<DependencyStatus> CheckAndFixDependenciesAsync() => Task.FromResult(Status);

    public void LogEvent(string name, IReadOnlyList<PlatformParameter> parameters) =>
        Note("platform", name, parameters.Select(it => (it.Name, it.Value)));

    public AnalyticsResult CustomEvent(string name, IDictionary<string, object> map)
    {
        Note("engine", name, map.Select(it => (it.Key, it.Value)));
        return AnalyticsResult.Ok;
    }

    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) =>
        Note("attribution", name, values.Select(it => (it.Key, (object)it.Value)));

    public void Log(string network, MediationNetwork kind, double revenue, string currency, IReadOnlyDictionary<string, string> extra) =>
        Note("revenue", FormattableString.Invariant($"{network} {kind} {revenue} {currency}"), extra.Select(it => (it.Key, (object)it.Value)));

    public void Log(string callback, string text) => Told.Add($"log {callback} {text}");

    public void Init(string developerKey, string? appId, IConversionListener listener) => Told.Add($"init {developerKey}");

    public void UpdateUninstallToken(string token) => Told.Add($"token {token}");

    public void Start() { }

    public void SetDebug(bool on) { }

    public void SetAnonymizeUser(bool on) { }

    public void FetchPrivacyUrl(Action<string> ok, Action<string>? failed) { }

    public bool HasUserAuthorized(string permission) => HasPermission;

    public void Request(string permission, PermissionCallbacks callbacks) => Question = callbacks;

    public void TellToken(string token) => TokenReceived?.Invoke(this, token);

    /// <summary>What was told since the last time, of this kind if one is given.</summary>
    public string[] Take(string kind = "")
    {
        string[] taken = [.. Told.Where(line => line.StartsWith(kind, StringComparison.Ordinal))];
        Told.Clear();
        return taken;
    }

    private void Note(string kind, string name, IEnumerable<(string, object)> parameters) =>
        Told.Add($"{kind} {name}{string.Concat(parameters.Select(it => FormattableString.Invariant($" {it.Item1}={it.Item2}")))}");

    private static class AndroidVersion
    {
        public static int SDK_INT;
    }
}
