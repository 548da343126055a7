using System.Collections;
using static Duvanto.PrefsValues;
using SocialType = Duvanto.AnalyticsHelper.SocialType;

namespace Duvanto;

/// <summary>Invitations and sharing. The words depend on the screen where the player began.</summary>
public sealed partial class ZelMenusManager
{
    public Picture? imageForPosting;

    private static SocialScript.ShareMethod Method => ConvertToSocialShareMethod(PrefsManager.Instance.sharePressPlace);

    public void SendInviteMail() => Share(SocialType.INVITE_MAIL, social => social.SendInviteMailPreFilled(Method));

    public void SendShareMessage() =>
        Share(SocialType.SHARE_FACEBOOK, social => social.FBSendShareMessagePreFilled(Method), forFacebook: true);

    // The actions run when the other app turns out to be missing.
    public void SendTwitterMessage(Action? noAppFoundAction) => Share(SocialType.TWITTER, social => social.SendTwitterMessagePreFilled(
        Method, noAppFoundAction, TexturesScript.Instance?.GenerateShareImage(TexturesScript.TargetSocialService.TWITTER)));

    public void SendIMessage(Action? noIMessageAction) =>
        Share(SocialType.IMESSAGE, social => social.SendIMessagePreFilled(Method, noIMessageAction));

    public void SendTelegram(Action? noAppAction) =>
        Share(SocialType.TELEGRAM, social => social.SendTelegramPreFilled(Method, noAppAction));

    public void SendLine(Action? noAppAction) => Share(SocialType.LINE, social => social.SendLinePreFilled(Method, noAppAction));

    /// <summary>The one that is not reported.</summary>
    public void SendKakao(Action? noAppAction) => Share(null, social => social.SendKakaoPreFilled(Method, noAppAction));

    public void SendWhatsAppMessage(Action? noWhatsAppAction)
    {
        StartRoutine(TryOpenWhatsApp(noWhatsAppAction));
        AnalyticsHelper.instance?.LogSocialActivity(SocialType.WHATSAPP);
    }

    public IEnumerator TryOpenWhatsApp(Action? noWhatsAppAction)
    {
        Share(null, social => social.SendWhatsAppMessagePreFilled(Method, noWhatsAppAction));
        yield return null;
    }

    /// <summary>Keeps the screen as it is, to be shared, and opens the invite screen. The caller runs it on itself.</summary>
    public IEnumerator TakeScreenshotAndGoToInviteScene()
    {
        if (World.Current.PrepareCapture() is { } preparation)
            yield return preparation;
        if (TexturesScript.Instance is { } pictures)
            yield return pictures.SaveScreenshot();
        ToInviteScene();
    }

    /// <summary>Fills in what the shared texts name.</summary>
    public void UpdateSocialVars(bool forFacebook)
    {
        var (social, settings) = (SocialScript.Instance, PrefsManager.Instance);
        social.playerName = QuilloProvider.Instance?.Quillo is { Connected: true, MySelf: { } me } ? me.Name : Device.Name;
        social.opponentName = settings.sharePressPlace == SharePlace.SUMMUP_ONLINE ? settings.LastOnlineOpponent : settings.OpponentName;
        if (LanguageManager.Instance?.GetLangString(LanguageKeyConstants.LANGUAGES_LIST_KEY) is { Length: > 0 } languages)
            social.languagesList = languages;
        social.gameSite = forFacebook ? MenuLinks.Current.GAME_URL_FACEBOOK : MenuLinks.Current.GAME_URL_NO_FACEBOOK;
        Log.Write($"UpdateSocialVars called! Set gameSite to {social.gameSite}!");
    }

    /// <summary>By name: the numbers of the two lists differ.</summary>
    public static SocialScript.ShareMethod ConvertToSocialShareMethod(SharePlace method) => method switch
    {
        SharePlace.STATISTICS => SocialScript.ShareMethod.STATISTICS,
        SharePlace.SUMMUP_ONLINE => SocialScript.ShareMethod.SUMMUP_ONLINE,
        SharePlace.SUMMUP_OFFLINE => SocialScript.ShareMethod.SUMMUP_OFFLINE,
        _ => SocialScript.ShareMethod.NORMAL,
    };

    public static SocialScript.ShareMethod ConvertToSocialShareMethod(int methodNr) => (SocialScript.ShareMethod)methodNr;

    public bool IsAppInstalled(string bundleID) => AndroidApps.IsInstalled(bundleID);

    /// <summary>Makes a picture of coloured noise.</summary>
    public void InitShareTexture()
    {
        Log.Write("Initiating instagram texture for the first time.");
        imageForPosting = new Picture(500, 400);
        for (var y = 0; y < imageForPosting.Height; y++)
        {
            for (var x = 0; x < imageForPosting.Width; x++)
                imageForPosting[x, y] = new Color(Dice.Range(0f, 1f), Dice.Range(0f, 1f), Dice.Range(0f, 1f));
        }
    }

    private void Share(SocialType? kind, Action<SocialScript> send, bool forFacebook = false)
    {
        UpdateSocialVars(forFacebook);
        send(SocialScript.Instance);
        if (kind is { } activity)
            AnalyticsHelper.instance?.LogSocialActivity(activity);
    }
}
