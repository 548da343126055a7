namespace Duvanto;

/// <summary>Opens the maker's, the partner studio's and the legal pages.</summary>
public sealed class ZelAboutController : MenuBaseScript
{
    public const string sceneName = SceneNames.About;

    public static string CORVANE_URL => PlatformLinks.Current.CORVANE_SITE;

    public static string FACEBOOK_URL => PlatformLinks.Current.CORVANE_FB_SITE;

    public static string IMPRESSUM_URL => MenuLinks.Current.IMPRESSUM_URL;

    public static string MARLO_LAB_URL => PlatformLinks.Current.MARLO_SITE;

    public void ToMainMenu() => ZelMenusManager.Instance.ToMainMenu();

    public void ToInfoMenu() => ZelMenusManager.Instance.ToInfoMenu();

    public void ToCorvaneSite() => Open(nameof(ToCorvaneSite), CORVANE_URL);

    public void ToFacebookSite() => Open(nameof(ToFacebookSite), FACEBOOK_URL);

    public void ToImpressumSite() => Open(nameof(ToImpressumSite), IMPRESSUM_URL);

    public void ToDirodUdeSite() => Open(nameof(ToDirodUdeSite), MARLO_LAB_URL);

    public void ToUsageRulesSite()
    {
        Log.Write("ToUsageRulesSite called.");
        ZelMenusManager.Instance.ToUsageRulesSite();
    }

    public void ToPrivacyPolicySite()
    {
        Log.Write("ToPrivacyPolicySite called.");
        ZelMenusManager.Instance.ToPrivacyPolicySite();
    }

    public void SendFeedback() => ZelMenusManager.Instance.SendFeedbackMail();

    /// <summary>Whoever goes to the store's page is not asked for a rating again.</summary>
    public void RateThisGame()
    {
        ZelMenusManager.Instance.OpenRateThisGameSite();
        ZelMenusManager.Instance.OnUserRated();
    }

    private static void Open(string operation, string address)
    {
        Log.Write($"{operation} called.");
        Links.Open(address);
    }
}
