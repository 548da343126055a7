using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The maker, the legal pages, and the ways to say what one thinks of the game.</summary>
public static class AboutScene
{
    public static void Build(Scene scene)
    {
        var page = new PageFrame("About", ABOUT_KEY);
        var it = page.LedBy<ZelAboutController>(it => it.ToMainMenu);
        var opinion = page.AddGroup();
        opinion.AddLink("star", RATE_THIS_GAME_BTN_KEY).Clicked.Bind(it.RateThisGame);
        opinion.AddLink("mail", FEEDBACK_BTN_KEY).Clicked.Bind(it.SendFeedback);
        var makers = page.AddGroup();
        makers.AddLink("online", ABOUT_CORVANE_KEY).Clicked.Bind(it.ToCorvaneSite);
        makers.AddLink("cards", MORE_GAMES__KEY).Clicked.Bind(() => PlatformHelper.Instance?.LoadMoreGamesSite());
        makers.AddLink("thumb", ABOUT_VISIT_FACEBOOK_KEY).Clicked.Bind(it.ToFacebookSite);
        makers.AddValue("discs", ABOUT_DEVELOPED_BY_KEY, it.ToDirodUdeSite).WriteValue("MARLO LAB");
        var legal = page.AddGroup();
        legal.AddLink("shield", ABOUT_PRIVACY_POLICY_KEY).Clicked.Bind(it.ToPrivacyPolicySite);
        legal.AddLink("page", ABOUT_USAGE_RULES_KEY).Clicked.Bind(it.ToUsageRulesSite);
        legal.AddLink("board", ABOUT_IMPRESSUM_KEY).Clicked.Bind(it.ToImpressumSite);
        page.AddGroup().AddValue("info", INFO_KEY, it.ToInfoMenu).WriteValue(Device.Version);
    }
}
