using System.Collections;

namespace SocialManager;

/// <summary>
/// The ways that a message can go. Those that end in "PreFilled" choose the words by occasion; the actions run when the app is missing.
/// </summary>
public sealed partial class SocialScript
{
    /// <summary>An app that takes the address is in front by then.</summary>
    private const float PatienceSeconds = 0.5f;

    // What the keys of the texts begin with.
    private const string MailTitle = "mail_title_";
    private const string MailBody = "mail_body_";
    private const string Post = "fb_share_";
    private const string Twitter = "twitter_";
    private const string WhatsApp = "whatsapp_";
    private const string ShortMessage = "imessage_";
    private const string Telegram = "telegram_";
    private const string Line = "line_";

    public string MyEscapeURL(string url) => ShareAddress.Mail(url);

    public void SendInviteMailPreFilled(ShareMethod messageType) =>
        SendInviteMail(TextFor(MailTitle, messageType), TextFor(MailBody, messageType), "");

    public void SendInviteMail(string inviteMailSubject, string inviteMailBody, string inviteMailRecipments)
    {
        Log.Write($"SendInviteMail called with inviteMailSubject = {inviteMailSubject}, inviteMailBody = {inviteMailBody}, "
            + $"inviteMailRecipments = {inviteMailRecipments}");
        SendEmail(ApplyAllRegex(inviteMailSubject), ApplyAllRegex(inviteMailBody), inviteMailRecipments);
    }

    public void SendEmail(string subject, string body, string receiver)
    {
        Log.Write($"SendEmail called with subject = {subject}, body = {body}, receiver = {receiver}");
        (subject, body) = (MyEscapeURL(subject), MyEscapeURL(body));
        Log.Write($"SendEmail, just before calling OpenUrl with subject = {subject}, body = {body}, receiver = {receiver}");
        Links.Open($"mailto:{receiver}?subject={subject}&body={body}");
    }

    public void FBSendShareMessagePreFilled(ShareMethod messageType) =>
        FBSendShareMessage(TextFor(MailTitle, messageType), TextFor(Post, messageType));

    /// <summary>A post needs whole addresses of the game and of its icon.</summary>
    public void FBSendShareMessage(string shareTitle, string shareBody)
    {
        if (Platform.SocialNetwork is not { } network)
            return;
        if (!network.IsInitialized)
            network.Init(null);
        (shareBody, shareTitle) = (ApplyAllRegex(shareBody), ApplyAllRegex(shareTitle));
        if (network.IsInitialized && WebAddress(gameSite) is { } game && WebAddress(gameIconAdress) is { } icon)
            network.ShareLink(game, shareTitle, shareBody, icon, _ => { });
    }

    /// <summary>The page that it opens takes neither a picture nor an action.</summary>
    public void SendTwitterMessagePreFilled(ShareMethod messageType, Action? noAppFoundAction, Picture? image) =>
        SendTwitterMessage(TextFor(Twitter, messageType), noAppFoundAction, image);

    public void SendTwitterMessage(string messageBody, Action? noAppFoundAction, Picture? image) =>
        StartRoutine(TryOpenTwitterUrl(messageBody, noAppFoundAction));

    public void SendTwitterUrlMessagePreFilled(ShareMethod messageType, Action? noAppAction) =>
        SendTwitterUrlMessage(TextFor(Twitter, messageType), noAppAction);

    public void SendTwitterUrlMessage(string messageBody, Action? noAppAction) => StartRoutine(TryOpenTwitterUrl(messageBody, noAppAction));

    public void SendWhatsAppMessagePreFilled(ShareMethod messageType, Action? noWhatsAppAction) =>
        SendWhatsAppMessage(TextFor(WhatsApp, messageType), noWhatsAppAction);

    public void SendWhatsAppMessage(string messageBody, Action? noWhatsAppAction) => StartRoutine(TryOpenWhatsApp(messageBody, noWhatsAppAction));

    public void SendTelegramPreFilled(ShareMethod messageType, Action? noAppAction) => SendTelegram(TextFor(Telegram, messageType), noAppAction);

    public void SendTelegram(string messageBody, Action? noAppAction) => StartRoutine(TryOpenTelegram(messageBody, noAppAction));

    public void SendLinePreFilled(ShareMethod messageType, Action? noAppAction) => SendLine(TextFor(Line, messageType), noAppAction);

    public void SendLine(string messageBody, Action? noAppAction) => StartRoutine(TryOpenLine(messageBody, noAppAction));

    public void SendKakaoPreFilled(ShareMethod messageType, Action? noAppAction) => SendKakao(TextFor(ShortMessage, messageType), noAppAction);

    public void SendKakao(string messageBody, Action? noAppAction) => StartRoutine(TryOpenKakao(messageBody, noAppAction));

    public void SendIMessagePreFilled(ShareMethod messageType, Action? noWhatsAppAction) =>
        SendIMessage(TextFor(ShortMessage, messageType), noWhatsAppAction);

    /// <summary>Android has no such app.</summary>
    public void SendIMessage(string messageBody, Action? noWhatsAppAction)
    {
        Log.Write("SocialScript.SendIMEssage called.");
        ApplyAllRegex(messageBody);
        noWhatsAppAction?.Invoke();
    }

    public IEnumerator TryOpenTwitterUrl(string messageBody, Action? noAppAction)
    {
        var address = MenuLinks.Current.TWITTER_URL + ShareAddress.Form(ApplyAllRegex(messageBody));
        Log.Write($"SocialScript.TryOpenTwitterUrl attempting to open url: {address}");
        Links.Open(address);
        yield return null;
    }

    public IEnumerator TryOpenWhatsApp(string messageBody, Action? noWhatsAppAction) =>
        TryOpen($"whatsapp://send?text={ShareAddress.Form(ApplyAllRegex(messageBody))}", noWhatsAppAction);

    public IEnumerator TryOpenTelegram(string messageBody, Action? noAppAction)
    {
        var address = $"tg://msg?text={ShareAddress.Form(ApplyAllRegex(messageBody))}";
        Log.Write($"SocialScript.TryOpenTelegram Attempting to call url: {address}");
        return TryOpen(address, noAppAction);
    }

    public IEnumerator TryOpenLine(string messageBody, Action? noAppAction)
    {
        var address = $"line://msg/text/{ShareAddress.Uri(ApplyAllRegex(messageBody))}";
        Log.Write($"SocialScript.TryOpenLine Attempting to call url: {address}");
        return TryOpen(address, noAppAction);
    }

    public IEnumerator TryOpenKakao(string messageBody, Action? noAppAction)
    {
        var address = $"{MenuLinks.Current.KAKAO_URL}?text={ShareAddress.Uri(ApplyAllRegex(messageBody))}";
        Log.Write($"SocialScript.TryOpenKakao Attempting to call url: {address}");
        Links.Open(address);
        yield return null;
    }

    private string TextFor(string channel, ShareMethod occasion) => GetLangString(channel + occasion switch
    {
        ShareMethod.STATISTICS => "stats",
        ShareMethod.SUMMUP_OFFLINE => "result_offline",
        ShareMethod.SUMMUP_ONLINE => "result_online",
        _ => "generic",
    });

    private IEnumerator TryOpen(string address, Action? noAppAction)
    {
        leftApp = false;
        Links.Open(address);
        yield return Wait.Seconds(PatienceSeconds);
        if (!leftApp)
            noAppAction?.Invoke();
        yield return null;
    }

    private static Uri? WebAddress(string text) =>
        System.Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" ? address : null;
}
