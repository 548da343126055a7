namespace GDPRPopUpNS;

/// <summary>What the consent pop-up names and opens: a settings asset.</summary>
public sealed class GDPRPopUpSettings
{
    public const string ASSET_NAME = "GDPRPopUp/GDPRPopUpSettings";
    public const string RESOURCE_DIR = "Resources";
    public const string RecGamesDataAssetExtension = ".asset";

    /// <summary>The product's when it is empty.</summary>
    public string appName = "";

    // The links count only where the default ones are switched off.
    public bool openDefaultTermsLink = true;
    public string termsAndroidLink = "";
    public string termsIOSLink = "";
    public bool openDefaultPrivacyLink = true;
    public string privacyAndroidLink = "";
    public string privacyIOSLink = "";

    /// <summary>Stands for the game's name in the texts.</summary>
    public string appNameRegex = "@Gametitle";

    public string AppName { get => appName; set => appName = value; }

    public bool OpenDefaultTermsLink { get => openDefaultTermsLink; set => openDefaultTermsLink = value; }

    public string TermsAndroidLink { get => termsAndroidLink; set => termsAndroidLink = value; }

    public string TermsIOSLink { get => termsIOSLink; set => termsIOSLink = value; }

    public bool OpenDefaultPrivacyLink { get => openDefaultPrivacyLink; set => openDefaultPrivacyLink = value; }

    public string PrivacyAndroidLink { get => privacyAndroidLink; set => privacyAndroidLink = value; }

    public string PrivacyIOSLink { get => privacyIOSLink; set => privacyIOSLink = value; }

    public string AppNameRegex { get => appNameRegex; set => appNameRegex = value; }

    /// <summary>The shared asset, or a new object when there is none.</summary>
    public static GDPRPopUpSettings CreateOrLoad(string resourcesDir, string assetName) => Resources.Settings<GDPRPopUpSettings>(assetName) ?? new();
}
