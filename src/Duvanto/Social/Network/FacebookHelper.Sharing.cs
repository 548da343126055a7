using static ShareModule.ShareLanguageKeyConstants;

namespace Duvanto;

/// <summary>Posts and invitations in the network's own dialogs.</summary>
public sealed partial class FacebookHelper
{
    public const string APP_NAME = "DUVANTO";
    public const string APP_NAME_REGEX = "@Gametitle";
    public const string USERNAME_REGEX = "@PlayerName";
    public const string CORVANE_SITE_REGEX = "@CorvaneSite";

    /// <summary>The player's name in the built-in texts.</summary>
    private const string OldUserNameRegex = "@ScreenName";

    public static string APP_SITE_ANDROID_GP_STORE => PlatformLinks.Current.RTG_SITE_GP;

    public static string APP_PROMO_GFX_URL => MenuLinks.Current.GAME_IMAGE_ADRESS;

    public static string CORVANE_SITE => PlatformLinks.Current.CORVANE_SITE;

    private static string GameName => LanguageManager.Text("game_name", APP_NAME);

    public void ShareLink() => Post(network => network.ShareLink(GetStoreURL(), "", "", null, HandleResult));

    public void ShareLinkPhoto(string userName) => Post(network =>
        network.ShareLink(GetStoreURL(), GetShareTitle(), GetShareDescription(userName), new Uri(APP_PROMO_GFX_URL), HandleResult));

    public void FeedSharePhoto(string userName) => Post(network => network.FeedShare(
        "", GetStoreURL(), GetShareTitle(), GetInviteCaption(), GetShareDescription(userName), new Uri(APP_PROMO_GFX_URL), "", HandleResult));

    public string GetShareTitle() =>
        Text(FB_SHARE_TITLE_KEY, "I’ve just discovered @Gametitle by CORVANE Games!").Replace(APP_NAME_REGEX, GameName);

    public string GetShareDescription(string userName) =>
        Text(FB_SHARE_PLAY_KEY, "Play against me in multiplayer mode if you dare!") + "\n"
        + Named(FB_SHARE_USERNAME_KEY, "You will find me in the app under the username @ScreenName", userName);

    public string GetInviteCaption() =>
        Text(FB_INVITE_POSTSCRIPTUM_KEY, "PS: You’ll find other great games at @CorvaneSite").Replace(CORVANE_SITE_REGEX, CORVANE_SITE);

    public string GetInviteTitle() => Text(FB_INVITE_HELLO_KEY, "Hello, I’ve just discovered @Gametitle!").Replace(APP_NAME_REGEX, GameName);

    public string GetInviteDescription(string userName) =>
        Text(FB_INVITE_INSTALL_KEY, "Install the free app and play against me in multiplayer mode.") + "\n"
        + Named(FB_INVITE_USERNAME_KEY, "You will find me in the app under the username @ScreenName.", userName) + "\n"
        + Text(FB_INVITE_FAREWELL_KEY, "Can’t wait to see you there!");

    private static string Text(string key, string defaultText) =>
        ShareLanguageManager.Instance?.GetLangStringWithDefault(key, defaultText) ?? defaultText;

    private static string Named(string key, string defaultText, string userName) =>
        Text(key, defaultText).Replace(USERNAME_REGEX, userName).Replace(OldUserNameRegex, userName);

    private static Uri GetStoreURL()
    {
        Write($"StoreLink: {APP_SITE_ANDROID_GP_STORE}");
        return new Uri(APP_SITE_ANDROID_GP_STORE);
    }

    private static void Post(Action<ISocialNetwork> post)
    {
        if (IsOnPhone && Network is { } network)
            post(network);
    }

    private static void HandleResult(IResult? result)
    {
        if (result is null)
        {
            Write("HandleResult: Null Response\n", LogLevel.Warning);
            return;
        }
        Write("HandleResult: " + result switch
        {
            { Error.Length: > 0 } => $"Error Response:\n{result.Error}",
            { Cancelled: true } => $"Cancelled Response:\n{result.RawResult}",
            { RawResult.Length: > 0 } => $"Success Response:\n{result.RawResult}",
            _ => "Empty Response\n",
        });
        Write($"HandleResult: {result}");
    }
}
