using System.Numerics;
using QuilloSDK.Internal;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The ways to everything that is no match: discs on the table, three in a row.</summary>
public static class MainMenuScene
{
    private const float RowHeight = 320;
    private const int Words = 1;

    public static void Build(Scene scene)
    {
        var page = new PageFrame("MainMenu", GAME_MENU_BTN_KEY);
        page.Column.Add<StandsInMiddle>();
        page.Column.Get<ColumnLayout>()!.Spacing = 52;
        var it = page.LedBy<ZelMainMenuController>(it => it.ToStartMenu);

        // What needs a service that is not there has no disc.
        var isOnline = QuilloPlatform.Current.IsOnline;
        Row(
            Way(isOnline, "profile", PLAYER_PROFILE_BTN_KEY, it.ShowPlayerProfile), Way(isOnline, "people", PLAYERS_KEY, it.ShowPlayers),
            Way(isOnline, "leaderboard", HIGHSCORES_KEY, it.ShowLeaderboard));
        Row(
            Way(isOnline, "history", MATCH_HISTORY_KEY, it.ShowMatchHistory),
            Way(Platform.GameService is not null, "achievements", ACHIEVEMENTS_KEY, it.ShowAchievements),
            Way(true, "statistics", STATS_KEY, it.ToStatsMenu));
        Row(
            Way(true, "settings", SETTINGS_KEY, it.ToSettings), Way(true, "rules", RULES_KEY, it.ToTutorialMenu),
            Way(true, "info", ABOUT_KEY, it.ToAboutMenu));

        static (bool Exists, string Sign, LanguageKeyConstants.KeyName Word, Action Open) Way(
            bool exists, string sign, LanguageKeyConstants.KeyName word, Action open) => (exists, sign, word, open);

        void Row(params (bool Exists, string Sign, LanguageKeyConstants.KeyName Word, Action Open)[] ways)
        {
            var row = Make.Box("Row", page.Column);
            row.Rect!.Size = new Vector2(PageFrame.Width, RowHeight);
            row.Add<RowLayout>().Spacing = 16;
            foreach (var (_, sign, word, open) in ways.Where(way => way.Exists))
                Make.DiscButton(sign, row, sign).Translated(page.Texts, word, Words).Clicked.Bind(open);
            row.SetActive(row.Children.Count > 0);
        }
    }
}
