using System.Numerics;
using QuilloSDK.Internal;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The player's record, offline and online: won, lost and drawn, each below the disc that ends such a match.</summary>
public static class StatisticsScene
{
    private const float Inset = 48;

    public static void Build(Scene scene)
    {
        var page = new PageFrame("Statistics", STATS_KEY);
        page.Column.Add<StandsInMiddle>();
        // Before its controller, which shows them.
        var shown = page.Screen.Add<StartEvent>().Shown;
        var it = page.LedBy<ZelStatsController>(it => it.ToMainMenu);
        TakeLooks();
        // The colours may be others each time.
        shown.Add(TakeLooks);

        // A record that stands alone is larger.
        var isOnline = QuilloPlatform.Current.IsOnline;
        var signSize = isOnline ? 184 : 252;
        var offline = BuildRecord(page, it, STATS_OFFLINE_GAMES_PLAYED_KEY, signSize);
        it.offlineTotalGamesText = offline.Games;
        (it.offlineWinGamesText, it.offlineWinPercentText) = offline.Won;
        (it.offlineLoseGamesText, it.offlineLosePercentText) = offline.Lost;
        (it.offlineDrawGamesText, it.offlineDrawPercentText) = offline.Drawn;
        if (isOnline)
        {
            var online = BuildRecord(page, it, STATS_ONLINE_GAMES_PLAYED_KEY, signSize);
            it.onlineTotalGamesText = online.Games;
            (it.onlineWinGamesText, it.onlineWinPercentText) = online.Won;
            (it.onlineLoseGamesText, it.onlineLosePercentText) = online.Lost;
            (it.onlineDrawGamesText, it.onlineDrawPercentText) = online.Drawn;
            it.onlineTransparentImages = [it.winImages[^1], it.loseImages[^1], it.tieImages[^1]];
        }
        var share = Make.Button("Share", page.Column, "").Translated(page.Texts, SHARE_KEY);
        share.Object.Rect!.Size = new Vector2(560, Theme.ButtonHeight);
        share.Clicked.Bind(it.ToInviteMenu);
        BuildTip(page.Column);

        void TakeLooks() => (it.winSprites, it.loseSprites, it.tieSprites) = (Looks("win-white"), Looks("lose-black"), Looks("tie"));
    }

    /// <summary>How to do better. Its place is there before the tip is, so that nothing moves.</summary>
    private static void BuildTip(SceneObject column)
    {
        var place = Make.Box("Tip", column);
        place.Rect!.Size = new Vector2(PageFrame.Width, 168);
        var panel = Make.Box("Panel", place);
        panel.Add<Appear>().From = 1;
        var icon = Make.Icon("Icon", panel, "hint", 60);
        icon.Color = Theme.QuietText;
        icon.Rect.Place(Theme.Left, new Vector2(Inset + 30, 0), new Vector2(60));
        var text = Make.Label("Text", panel, "");
        (text.Alignment, text.BalancesLines, text.Color) = (Theme.Left, true, Theme.QuietText);
        text.Rect.Fill(Inset + 96, 12, Inset, 12);
        place.Add<HintsPanelScript>(tips => (tips.hintText, tips.hintPanelObj) = (text, panel));
    }

    private static List<Sprite> Looks(string sign) => [.. Enum.GetValues<PrefsValues.StoneSet>().Select(stones => (DiscSet.Own with { Stones = stones }).Result(sign))];

    private static (Label Games, (Label, Label) Won, (Label, Label) Lost, (Label, Label) Drawn) BuildRecord(
        PageFrame page, ZelStatsController it, LanguageKeyConstants.KeyName title, float signSize)
    {
        var height = signSize + 316;
        var panel = Make.Panel("Record", page.Column).Object;
        panel.Rect!.Size = new Vector2(PageFrame.Width, height);
        var caption = Make.Label("Caption", panel, "").Translated(page.Texts, title, 1);
        caption.Alignment = Theme.Left;
        caption.Color = Theme.QuietText;
        caption.Rect.Fill(Inset, height - 112, 300, 32);
        var games = Make.Label("Games", panel, "", Theme.DialogTitleSize, bold: true);
        games.Alignment = Theme.Right;
        games.Rect.Fill(700, height - 112, Inset, 32);
        return (games, Result(-1, it.winImages, it.winSprites), Result(0, it.loseImages, it.loseSprites), Result(1, it.tieImages, it.tieSprites));

        (Label, Label) Result(int place, List<Image> signs, List<Sprite> looks)
        {
            var column = Make.Box("Result", panel);
            column.Rect!.Place(Theme.Bottom, new Vector2(place * 312, signSize / 2 + 104), new Vector2(300, signSize + 176));
            var shadow = Make.Picture("Shadow", column, "Pictures/Discs/shadow/rest");
            shadow.Rect.Place(Theme.Centre, new Vector2(0, 84), new Vector2(signSize));
            var disc = Make.Box("Disc", column).Add<Image>();
            disc.IsTouchTarget = false;
            disc.Sprite = looks[(int)PrefsManager.Instance.StoneSet];
            disc.Rect.Place(Theme.Centre, new Vector2(0, 84), shadow.PreferredSize);
            disc.Object.LocalScale = new Vector3(signSize / shadow.PreferredSize.X);
            signs.Add(disc);
            var count = Make.Label("Count", column, "", Theme.TitleSize, bold: true);
            count.Rect.Place(Theme.Bottom, new Vector2(0, 120), new Vector2(300, 84));
            var share = Make.Label("Share", column, "", Theme.SmallestSize);
            share.Color = Theme.QuietText;
            share.Rect.Place(Theme.Bottom, new Vector2(0, 56), new Vector2(300, 50));
            return (count, share);
        }
    }
}
