namespace ShareModule;

/// <summary>Names of the texts for posts and invitations in the social network.</summary>
public static class ShareLanguageKeyConstants
{
    public const string FB_ABBR_KEY = "fb_abbr";
    public const string FB_INVITE_HELLO_KEY = "fb_invite_hello_paragraph";
    public const string FB_INVITE_INSTALL_KEY = "fb_invite_install_paragraph";
    public const string FB_INVITE_USERNAME_KEY = "fb_invite_userName_paragraph";
    public const string FB_INVITE_FAREWELL_KEY = "fb_invite_farewell_paragraph";
    public const string FB_INVITE_POSTSCRIPTUM_KEY = "fb_invite_postscriptum_paragraph";
    public const string FB_SHARE_TITLE_KEY = "fb_share_title_paragraph";
    public const string FB_SHARE_PLAY_KEY = "fb_share_play_paragraph";
    public const string FB_SHARE_USERNAME_KEY = "fb_share_userName_paragraph";
}
