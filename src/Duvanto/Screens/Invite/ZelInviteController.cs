using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>Sends an invitation, or a result with a picture, the way that the player chooses.</summary>
public sealed class ZelInviteController : MenuBaseScript
{
    public const string sceneName = SceneNames.Invite;

    /// <summary>Only for a plain invitation: a shared result doesn't go by mail.</summary>
    public SceneObject? mailButton;

    /// <summary>Shown when the chosen app is missing. It goes by itself.</summary>
    public SceneObject? noAppFoundMessage;

    /// <summary>Hidden whenever the screen opens.</summary>
    public SceneObject[] objsToDisableOnIOS = [];

    private static ZelMenusManager Menus => ZelMenusManager.Instance;

    protected override void OnEnabled() => OnSceneOpen();

    public void OnSceneOpen()
    {
        foreach (var it in objsToDisableOnIOS)
            it.OrNone()?.SetActive(false);
        noAppFoundMessage.OrNone()?.SetActive(false);
        mailButton.OrNone()?.SetActive(PrefsManager.Instance.sharePressPlace == SharePlace.NORMAL);
    }

    public void SendInviteMail() => Menus.SendInviteMail();

    public void SendShareMessage() => Menus.SendShareMessage();

    public void SendTwitterMessage() => Menus.SendTwitterMessage(ShowNoAppFoundMessage);

    public void SendWhatsAppMessage() => Menus.SendWhatsAppMessage(ShowNoAppFoundMessage);

    public void SendIMessage() => Menus.SendIMessage(ShowNoAppFoundMessage);

    public void SendTelegram() => Menus.SendTelegram(ShowNoAppFoundMessage);

    public void SendLine() => Menus.SendLine(ShowNoAppFoundMessage);

    public void SendKakao() => Menus.SendKakao(ShowNoAppFoundMessage);

    public void ShowNoAppFoundMessage()
    {
        // Whoever has left by now isn't told.
        if (!Object.Active || noAppFoundMessage.OrNone()?.Get<Notice>() is not { } message)
            return;
        AudioManager.instance?.PlayReleaseSound();
        message.Show();
    }

    /// <summary>After a match the menus have to be loaded first.</summary>
    public void ToStartMenu()
    {
        if (PrefsManager.Instance.sharePressPlace is SharePlace.SUMMUP_ONLINE or SharePlace.SUMMUP_OFFLINE)
            ZelSceneLoadingHelper.LoadMenuScenes();
        else
            Menus.ToStartMenu();
    }

    /// <summary>For developers: shares at the social network with ever more filled in, and an app request.</summary>
    public void SendTest(int testNr)
    {
        if (Platform.SocialNetwork is not { } network)
            return;
        var links = MenuLinks.Current;
        var (link, picture) = (new Uri(links.INVITE_URL), new Uri(links.GAME_IMAGE_ADRESS));
        switch (testNr)
        {
            case 0: network.FeedShare("", null, "", "", "", null, "", null); break;
            case 1: network.FeedShare("", link, "Link name", "", "", null, "", null); break;
            case 2: network.FeedShare("", link, "Link name", "Link Caption", "Link Description", picture, "", null); break;
            case 3: network.FeedShare("", link, "Link name", "Link Caption", "Link Description", picture, picture.ToString(), null); break;
            case 4: network.AppRequest("Message text", "Message title", null); break;
        }
    }
}
