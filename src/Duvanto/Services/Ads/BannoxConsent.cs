/*
 * Carries the consent settings inside a BannoxConfiguration; BannoxManager uses its testConsent in
 * test mode and otherwise a new object with ManagedCMPGoogle.
 */
namespace Duvanto;

/// <summary>How the ad SDK asks for consent, or what was answered elsewhere. Crosses with the <see cref="BannoxConfiguration"/>.</summary>
public sealed class BannoxConsent
{
    /// <summary>
    /// The enum fields need their initializers, since zero has a meaning of its own: without them
    /// Type would be ManagedCMPGoogle and NonIABConsent would be Obtained.
    /// </summary>
    public ConsentTypes Type = ConsentTypes.None;
    public NonIABConsentType NonIABConsent = NonIABConsentType.Unknown;
    /// <summary>
    /// Both lists start empty, not null, so networks can be added at once.
    /// </summary>
    public List<BannoxBinding.AdNetwork> VendorConsentObtainedNetworks = [];
    public List<BannoxBinding.AdNetwork> NoConsentNetworkStopSet = [];
    public NonIABConsentType ConsentForPennock = NonIABConsentType.Unknown;
    public string AssetKeyCMPOgury = "";
    public ShowIfNeededSettingType ShowIfNeededSetting = ShowIfNeededSettingType.ServerSideControl;
    public int SourcePointAccountId = -1;
    public int SourcePointPropertyId = -1;
    public string SourcePointPropertyName = "";
    public string SourcePointPMId = "";

    public enum ConsentTypes { ManagedCMPGoogle = 0, ManagedCMPOgury = 1, ManagedCMPSourcePoint = 2, Simple = 3, Vendor = 4, None = 5 }

    public enum NonIABConsentType { Obtained = 0, Unknown = 1, Withheld = 2 }

    public enum ShowIfNeededSettingType { Always = 0, Never = 1, ServerSideControl = 2 }
}
