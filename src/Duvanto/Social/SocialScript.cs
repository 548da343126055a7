namespace Duvanto;

/// <summary>Writes what a player shares and opens the apps that send it. There is none until sharing comes.</summary>
public abstract class SocialScript : Component
{
    /// <summary>The occasion, which decides on the words.</summary>
    public enum ShareMethod { NORMAL = 0, STATISTICS = 1, SUMMUP_OFFLINE = 2, SUMMUP_ONLINE = 3 }

    private static readonly PerRun<SocialScript> registered = new();

    public static SocialScript? Instance { get => registered.Value; protected set => registered.Value = value; }

    // What the texts name.
    public string playerName = "";
    public string opponentName = "";
    public string languagesList = "";
    public string gameSite = "";

    public abstract void SendInviteMailPreFilled(ShareMethod method);

    public abstract void FBSendShareMessagePreFilled(ShareMethod method);

    public abstract void SendTwitterMessagePreFilled(ShareMethod method, Action? noAppFoundAction, Picture? image);

    public abstract void SendWhatsAppMessagePreFilled(ShareMethod method, Action? noAppFoundAction);

    public abstract void SendIMessagePreFilled(ShareMethod method, Action? noAppFoundAction);

    public abstract void SendTelegramPreFilled(ShareMethod method, Action? noAppFoundAction);

    public abstract void SendLinePreFilled(ShareMethod method, Action? noAppFoundAction);

    public abstract void SendKakaoPreFilled(ShareMethod method, Action? noAppFoundAction);
}
