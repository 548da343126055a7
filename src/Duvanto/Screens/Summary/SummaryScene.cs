using System.Numerics;
using QuilloSDK.Internal;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>After a match: the result, the two players with their score, and the statistics.</summary>
public static class SummaryScene
{
    private const float Width = 1080 - 2 * Theme.Edge;
    private const float DiscSize = 190;
    private const int Captions = 1;
    private const int Buttons = 2;

    /// <summary>A desktop has no online matches, and so fewer statistics.</summary>
    private static bool IsOnline => QuilloPlatform.Current.IsOnline;

    public static void Build(Scene scene)
    {
        var it = Make.Screen("SummaryScreen");
        var texts = it.Add<TranslationApplyScript>();
        var summary = it.Add<ZelSummarySceneController>();
        summary.translator = texts;
        Make.Background(it);
        var body = Make.Box("Body", it);
        body.Add<Appear>().From = 1;
        BuildResult(body, summary);
        BuildPlayers(body, texts, summary);
        BuildStatistics(body, texts, summary);
        BuildButtons(body, texts, summary);
    }

    private static void BuildResult(SceneObject body, ZelSummarySceneController summary)
    {
        // Above it hangs the game's name when the screen is shared.
        summary.myPlayerAvatar = BuildAvatar(body, "MyAvatar", new Vector2(0, 652), 190, ResourceSize.LARGE);
        summary.winnerText = Make.Label("Result", body, "", Theme.TitleSize, bold: true);
        summary.winnerText.Rect.Place(Theme.Centre, new Vector2(0, 476), new Vector2(Width, 100));
        summary.descWinnerText = Make.Label("Reason", body, "");
        summary.descWinnerText.Color = Theme.QuietText;
        summary.descWinnerText.Rect.Place(Theme.Centre, new Vector2(0, 402), new Vector2(Width, 60));
    }

    private static void BuildPlayers(SceneObject body, TranslationApplyScript texts, ZelSummarySceneController summary)
    {
        var panel = Make.Panel("Players", body).Object;
        panel.Rect!.Place(Theme.Centre, new Vector2(0, IsOnline ? 160 : 120), new Vector2(Width, 380));
        (summary.firstPlayerAvatar, summary.firstPlayerName, summary.firstCountryName) = Player("First", -1);
        (summary.secondPlayerAvatar, summary.secondPlayerName, summary.secondCountryName) = Player("Second", 1);

        var discs = Make.Box("Discs", panel);
        discs.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(2 * DiscSize + Theme.Gap, DiscSize));
        discs.Add<RowLayout>().Spacing = Theme.Gap;
        summary.resultsPawnPanel = discs.Add<SummaryResultsPawns>();
        summary.resultsPawnPanel.whiteResultPawn = BuildDisc(discs, "white", Theme.OnAccent);
        summary.resultsPawnPanel.blackResultPawn = BuildDisc(discs, "black", Theme.Text);

        (RawImage, Label, Label) Player(string name, int side)
        {
            var column = Make.Box(name, panel);
            column.Rect!.Place(Theme.Centre, new Vector2(side * 350, 0), new Vector2(270, 380));
            column.Add<ColumnLayout>();
            var avatar = BuildAvatar(column, $"{name}Avatar", Vector2.Zero, 152, ResourceSize.NORMAL);
            var title = Make.Label($"{name}Name", column, "", bold: true);
            title.Rect.Size = new Vector2(250, 60);
            // A long name doesn't shrink the other.
            texts.AddLabelToTranslationTargets(title, -1 - texts.translationTargets.Count, default, sizeIgnore: false, dontCutTooLong: false, dontApplyTranslation: true);
            var country = Make.Label($"{name}Country", column, "", Theme.SmallestSize);
            country.Color = Theme.QuietText;
            country.Rect.Size = new Vector2(240, 46);
            country.Alignment = new Vector2(0.5f, 1); // a long one goes on below
            return (avatar, title, country);
        }
    }

    private static RawImage BuildAvatar(SceneObject parent, string name, Vector2 place, float size, ResourceSize maskSize)
    {
        var picture = Make.Box(name, parent).Add<RawImage>();
        picture.IsTouchTarget = false;
        picture.Rect.Place(Theme.Centre, place, new Vector2(size));
        // The frame's picture surrounds an avatar of 152.
        var frame = Make.Picture("Frame", picture.Object, "Pictures/Interface/portrait-frame");
        frame.Rect.Place(Theme.Centre, Vector2.Zero, frame.PreferredSize * size / 152);
        picture.Object.Add<SummaryPlayerAvatar>(avatar => (avatar.mainImage, avatar.maskSize) = (picture, maskSize));
        return picture;
    }

    private static SummaryResultPawn BuildDisc(SceneObject discs, string colour, Color numberColour)
    {
        var it = Make.Box(colour, discs);
        it.Rect!.Size = new Vector2(DiscSize);
        var result = it.Add<SummaryResultPawn>();
        result.pawnImg = Make.Box("Disc", it).Add<Image>();
        result.pawnImg.Sprite = DiscSet.Own.Disc($"plain-{colour}");
        result.counterTxt = Make.Label("Count", result.pawnImg.Object, "", Theme.TitleSize, bold: true);
        result.counterTxt.Color = numberColour;
        result.counterTxt.Rect.Fill(30, 30, 30, 30);
        result.timeIsUpImg = Make.Icon("TimeIsUp", it, "time-up", 120);
        result.connectionLostImg = Make.Icon("ConnectionLost", it, "connection-lost", 120);
        return result;
    }

    private static void BuildStatistics(SceneObject body, TranslationApplyScript texts, ZelSummarySceneController summary)
    {
        var panel = Make.Panel("Statistics", body).Object;
        panel.Rect!.Place(Theme.Centre, new Vector2(0, IsOnline ? -300 : -345), new Vector2(Width, IsOnline ? 460 : 260));
        Caption(0, STATS_OFFLINE_GAMES_PLAYED_KEY);
        summary.offlineGamesPlayedValueText = Value(0, Width - 60);
        Caption(1, STATS_OFFLINE_GAMES_WON_KEY);
        summary.offlineGamesWonValueText = Value(1, Width - 260);
        summary.offlineGamesWonPercentageValueText = Value(1, Width - 60);
        if (!IsOnline)
            return;
        summary.onlineGamesTitleText = Caption(2, STATS_ONLINE_GAMES_PLAYED_KEY);
        summary.onlineGamesPlayedValueText = Value(2, Width - 60);
        summary.onlineGamesWonTitleText = Caption(3, STATS_ONLINE_GAMES_WON_KEY);
        summary.onlineGamesWonValueText = Value(3, Width - 260);
        summary.onlineGamesWonPercentageValueText = Value(3, Width - 60);

        Label Caption(int row, LanguageKeyConstants.KeyName key)
        {
            var label = Make.Label(key.ToString(), panel, "", Theme.SmallestSize).Translated(texts, key, Captions);
            label.Alignment = Theme.Left;
            label.Rect.Pivot = Theme.Left;
            label.Rect.Place(new Vector2(0, 1), new Vector2(48, RowY(row)), new Vector2(590, 70));
            return label;
        }

        Label Value(int row, float right)
        {
            var label = Make.Label($"Value {row}", panel, "–", bold: true);
            label.Alignment = Theme.Right;
            label.Rect.Pivot = Theme.Right;
            label.Rect.Place(new Vector2(0, 1), new Vector2(right, RowY(row)), new Vector2(190, 70));
            return label;
        }

        static float RowY(int row) => -80 - row * 100;
    }

    private static void BuildButtons(SceneObject body, TranslationApplyScript texts, ZelSummarySceneController summary)
    {
        Corner("Share", "share", Vector2.One, -Theme.Edge, summary.LoadInviteScene);
        if (IsOnline)
        {
            Corner("Leaderboard", "leaderboard", new Vector2(0, 1), Theme.Edge, summary.LoadLeaderboards);
            Corner("History", "history", new Vector2(0, 1), Theme.Edge + Make.CornerSize + Theme.RowGap, summary.LoadHistory);
        }
        Button("Menu", GAME_MENU_BTN_KEY, "normalButton", -1).Clicked.Bind(summary.BackToStartMenu);
        Button("New", GAME_NEW_GAME_BTN_KEY, "primaryButton", 1).Clicked.Bind(summary.LoadNewGame);

        void Corner(string name, string icon, Vector2 corner, float x, Action open)
        {
            var button = Make.CornerButton(name, body, icon);
            button.Object.Rect!.Pivot = corner;
            button.Object.Rect.Place(corner, new Vector2(x, -Theme.Edge), new Vector2(Make.CornerSize));
            button.Clicked.Bind(open);
        }

        Button Button(string name, LanguageKeyConstants.KeyName key, string look, int side)
        {
            var button = Make.Button(name, body, "", look).Translated(texts, key, Buttons);
            button.Object.Rect!.Place(Theme.Centre, new Vector2(side * 225, -680), new Vector2(426, Theme.ButtonHeight));
            return button;
        }
    }
}
