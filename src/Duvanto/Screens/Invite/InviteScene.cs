using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>Eight ways to tell a friend, each on a disc.</summary>
public static class InviteScene
{
    private const float TileHeight = 300;
    private const int Names = 1;

    public static void Build(Scene scene)
    {
        var page = new PageFrame("Invite", INVITE_FRIENDS_KEY);
        page.Column.Add<StandsInMiddle>();
        var it = page.LedBy<ZelInviteController>(it => it.ToLastScene);
        it.noAppFoundMessage = Make.Notice("NoAppFound", Make.Foot(page.Screen), "warning").Translated(page.Texts, NO_APP_FOUND_KEY).Object.Parent!;
        var message = it.noAppFoundMessage.Rect!;
        message.Place(Theme.Top, new Vector2(0, message.Height / 2), message.SizeDelta);

        var panel = Make.Panel("Ways", page.Column).Object;
        panel.Rect!.Size = new Vector2(PageFrame.Width, 4 * TileHeight + 16);
        panel.Add<ColumnLayout>();
        // These two are called the same in every language.
        Line(Way("thumb", "Facebook", it.SendShareMessage), Way("hash", "Twitter", it.SendTwitterMessage, TWITTER_KEY));
        Line(Way("call", "WhatsApp", it.SendWhatsAppMessage, WHATSAPP_KEY), Way("message", "iMessage", it.SendIMessage, IMESSAGE_KEY));
        Line(Way("plane", "Telegram", it.SendTelegram, TELEGRAM_KEY), Way("chat", "Line", it.SendLine, LINE_KEY));
        // Alone on its line, the last one stands in the middle.
        var mail = Way("mail", "Mail", it.SendInviteMail, EMAIL_KEY);
        Line(Way("talk", "Kakao", it.SendKakao), mail);
        it.mailButton = mail;

        SceneObject Way(string icon, string name, Action send, LanguageKeyConstants.KeyName? text = null)
        {
            var tile = Make.PictureButton(name, panel);
            tile.Object.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(PageFrame.Width / 2, TileHeight));
            tile.Clicked.Bind(send);
            Make.SignedDisc(tile.Object, icon, new Vector2(0, 34), 196);
            var label = Make.Label("Text", tile.Object, name);
            label.Rect.Place(Theme.Bottom, new Vector2(0, 52), new Vector2(440, 60));
            if (text is { } key)
                label.Translated(page.Texts, key, Names);
            return tile.Object;
        }

        void Line(SceneObject left, SceneObject right)
        {
            var line = Make.Box("Line", panel);
            line.Rect!.Size = new Vector2(PageFrame.Width, TileHeight);
            line.Add<RowLayout>();
            left.SetParent(line, keepWorldPose: false);
            right.SetParent(line, keepWorldPose: false);
        }
    }
}
