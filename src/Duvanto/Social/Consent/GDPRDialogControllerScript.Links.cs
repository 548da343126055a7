/*
 * Copies the links from the settings asset into fields and opens the terms, privacy and analytics
 * pages from them. StartMethods calls LoadEditorSettings before the first question; until then
 * both getters answer an empty text, which Open ignores. Each click also sets a flag that
 * OnUserDialogAnswer reports and Begin clears before the next question.
 */
namespace GDPRPopUpNS;

/// <summary>The pages that explain what is asked.</summary>
public sealed partial class GDPRDialogControllerScript
{
    public bool editorSettingsLoaded;
    public bool applyDefTermsLinks;
    public bool applyDefPrivacyLinks;
    public string termsAndroidLink = "";
    public string termsIOSLink = "";
    public string privacyAndroidLink = "";
    public string privacyIOSLink = "";

    public static string defaultTermsAndroidLink => MenuLinks.Current.USAGE_RULES_URL;

    public static string defaultTermsIOSLink => MenuLinks.Current.USAGE_RULES_URL;

    public static string defaultPrivacyAndroidLink => MenuLinks.Current.PRIVACY_POLICY_URL;

    public static string defaultPrivacyIOSLink => MenuLinks.Current.PRIVACY_POLICY_URL;

    public void LoadEditorSettings()
    {
        var settings = GDPRPopUpSettings.CreateOrLoad(GDPRPopUpSettings.RESOURCE_DIR, GDPRPopUpSettings.ASSET_NAME);
        (appName, appNameRegex) = (settings.appName, settings.appNameRegex);
        (applyDefTermsLinks, termsAndroidLink, termsIOSLink) = (settings.openDefaultTermsLink, settings.termsAndroidLink, settings.termsIOSLink);
        (applyDefPrivacyLinks, privacyAndroidLink, privacyIOSLink) =
            (settings.openDefaultPrivacyLink, settings.privacyAndroidLink, settings.privacyIOSLink);
        editorSettingsLoaded = true;
    }

    /// <summary>
    /// With applyDefTermsLinks set, the usage rules address of MenuLinks wins, whatever
    /// termsAndroidLink holds. Without it the asset's own link counts, and an empty one opens
    /// nothing.
    /// </summary>
    public string GetTermsLink() => !editorSettingsLoaded ? "" : applyDefTermsLinks ? defaultTermsAndroidLink : termsAndroidLink;

    public string GetPrivLink() => !editorSettingsLoaded ? "" : applyDefPrivacyLinks ? defaultPrivacyAndroidLink : privacyAndroidLink;

    public void LoadTermsOfServiceSite()
    {
        // Set before the link is looked up, so the click counts, and the event below is raised,
        // even when there is no page to open.
        termsClicked = true;
        Open(GetTermsLink());
        onLoadTermsOfServiceEvent?.Invoke();
    }

    public void LoadPrivacyPolicySettings()
    {
        privacyClicked = true;
        Open(GetPrivLink());
        onLoadPrivacyPolicyEvent?.Invoke();
    }

    /// <summary>The engine's analytics have a page of their own, and say where.</summary>
    public void OnVelmarLinkClicked()
    {
        // The address arrives later, in OnPrivacyUrlFetched. Without EngineAnalytics nothing is
        // fetched, but the click is still noted.
        Platform.EngineAnalytics?.FetchPrivacyUrl(OnPrivacyUrlFetched, null);
        velmarClicked = true;
    }

    public void OnPrivacyUrlFetched(string url) => Links.Open(url);

    private static void Open(string link)
    {
        if (link.Length > 0)
            Links.Open(link);
    }
}
