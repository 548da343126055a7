using System.Numerics;

namespace Samples;

/// <summary>The menu stands on the board: its ways lie on the cells.</summary>
public static class MenuScene
{
    public static void Build<TSample>() where TSample : ISample
    {
        var it = Make.Canvas(TSample.Prefix + "Menu", SceneActivator.BuildContent());
        var menu = it.Add<MenuSceneController<TSample>>();
        Make.Background(it);
        Make.Label("Title", it, TSample.Title, 96, bold: true).Rect.Place(Theme.Centre, new Vector2(0, 670), new Vector2(960, 130));
        if (ChoiceScene.IsWayBack)
        {
            var back = Make.IconButton("Back", it, "back");
            back.Object.Rect!.Place(new Vector2(0, 1), new Vector2(Theme.Edge + Theme.ButtonHeight / 2, -130), new Vector2(Theme.ButtonHeight));
            back.Object.Add<PressedByBackKey>();
            back.Clicked.Bind(ChoiceScene.Open);
        }

        var cells = SmallBoard.Build(it);
        // Without a multiplayer service there is nothing behind most of them, and the rest fills one row.
        var isOnline = QuilloSDK.Internal.QuilloPlatform.Current.IsOnline;
        Way(isOnline ? 0 : 3, "computer", "1 player", menu.StartSinglePlayer, "roundPrimaryButton");
        Way(isOnline ? 1 : 4, "people", $"{TSample.PlayersCount} players", menu.StartHotSeat);
        Way(isOnline ? 8 : 5, "info", "About", menu.ShowAbout);
        if (!isOnline)
            return;
        Way(2, "online", "Online", menu.StartMultiplayer);
        Way(3, "profile", "Profile", menu.ShowUserProfile);
        Way(4, "history", "Matches", menu.ShowMatchHistory);
        Way(5, "invite", "Players", menu.ShowPlayers);
        Way(6, "leaderboard", "Leaderboard", menu.ShowLeaderboard);
        Way(7, "statistics", "Statistics", menu.ShowStatistics);
        OwnPlayer.Build(it);

        void Way(int cell, string icon, string text, Action action, string look = "roundButton")
        {
            var button = Make.IconButton(text, cells[cell], icon, look);
            button.Object.Rect!.Place(Theme.Centre, new Vector2(0, 30), new Vector2(172));
            button.Object.Child("Icon")!.Rect!.Size = new Vector2(92);
            button.Clicked.Bind(action);
            SmallBoard.Text(cells[cell], text);
        }
    }
}
