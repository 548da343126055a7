namespace Duvanto;

/// <summary>What the ad SDK is started with. Its fields cross as JSON, in this order.</summary>
public sealed class BannoxConfiguration
{
    public string AlternativeBundleId = "";
    public bool ConsentRequired = true;
    public string InitialRules = "";
    public bool ShouldCacheRules = true;
    public bool ShouldSkipRules;
    public bool ShouldReportUsingAlternativeBundleId = true;
    public int TestModeAccountId;
    public bool UseDebugShake = true;
    public bool UseGeoLocation;
    public PlatformType Platform = PlatformType.Android;
    public BannoxConsent Consent = new();

    /// <summary>Told after reports were sent. Stays here.</summary>
    public Action<string>? OnReportsSentDelegate;

    public enum PlatformType { Android = 0, Huawei = 1 }
}
