using static Duvanto.AnalyticsHelper;

namespace Duvanto;

public static class SocialTypeExtensions
{
    /// <summary>The name under which the analytics have always known this way of sharing.</summary>
    public static string GetBackwardCompatibilityAttrName(this SocialType socialType) => socialType switch
    {
        SocialType.INVITE_MAIL => "mailInvite",
        SocialType.INVITE_FACEBOOK => "facebookInvite",
        SocialType.SHARE_FACEBOOK => "facebookShare",
        SocialType.TWITTER => "twitter",
        SocialType.WHATSAPP => "whatsApp",
        SocialType.IMESSAGE => "iMessage",
        _ => socialType.ToString(),
    };
}
