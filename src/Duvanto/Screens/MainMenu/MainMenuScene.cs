using System.Numerics;
using QuilloSDK.Internal;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The ways to everything that is no match: discs on the table.</summary>
public static class MainMenuScene
{
    private const int Words = 1;

    public static void Build(Scene scene)
    {
        var page = new PageFrame("MainMenu", GAME_MENU_BTN_KEY);
        page.Column.Add<StandsInMiddle>();
        page.Column.Get<ColumnLayout>()!.Spacing = 52;
        var it = page.LedBy<ZelMainMenuController>(it => it.ToStartMenu);

        // What needs a service that is not there has no disc.
        List<(string Sign, LanguageKeyConstants.KeyName Word, Action Open)> ways =
        [
            ("statistics", STATS_KEY, it.ToStatsMenu), ("settings", SETTINGS_KEY, it.ToSettings),
            ("rules", RULES_KEY, it.ToTutorialMenu), ("info", ABOUT_KEY, it.ToAboutMenu),
        ];
        if (Platform.GameService is not null)
            ways.Insert(0, ("achievements", ACHIEVEMENTS_KEY, it.ShowAchievements));
        if (QuilloPlatform.Current.IsOnline)
        {
            ways.InsertRange(0,
            [
                ("profile", PLAYER_PROFILE_BTN_KEY, it.ShowPlayerProfile), ("people", PLAYERS_KEY, it.ShowPlayers),
                ("leaderboard", HIGHSCORES_KEY, it.ShowLeaderboard), ("history", MATCH_HISTORY_KEY, it.ShowMatchHistory),
            ]);
        }
        // Few ones lie larger, and two in a row.
        var (inRow, size) = ways.Count > 6 ? (3, 236) : (2, 288);
        foreach (var line in ways.Chunk(inRow))
        {
            var row = Make.Box("Row", page.Column);
            row.Rect!.Size = new Vector2(PageFrame.Width, size + 84);
            row.Add<RowLayout>().Spacing = inRow == 3 ? 16 : 72;
            foreach (var (sign, word, open) in line)
                Make.DiscButton(sign, row, sign, size).Translated(page.Texts, word, Words).Clicked.Bind(open);
        }
    }
}
