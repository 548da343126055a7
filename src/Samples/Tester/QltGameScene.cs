/*
 * Builds the match screen of the Tester sample: a canvas, its controller, a panel for the list of
 * players and two large buttons for moves. The controller is added before the controls because
 * their presses are bound to its methods, and each control is then stored in the field through
 * which the controller reaches it later. Nothing here knows who plays. One hidden row serves as
 * the template from which the controller builds the list when the first state arrives.
 */
using System.Numerics;

namespace QuilloTester;

/// <summary>The players on their way to ten, and the two moves there are.</summary>
public static class QltGameScene
{
    private const float RowHeight = 200;
    private const float Width = 1000;

    public static void Build()
    {
        var it = Make.Canvas("QltGame", SceneActivator.BuildContent());
        var game = it.Add<QltGameSceneController>();
        Make.Background(it);
        (game.messageText, game.quitGameButton, game.finishGameButton) = GameFoot.Build(it, game.OnQuitGameClick, game.OnFinishGameClick);

        game.playersPanel = Make.Panel("Players", it).Object;
        game.playersPanel.Add<Appear>().From = 1;
        game.playersPanel.SetActive(false);
        // Room for four rows: 4 * 200 + 40 = 840 high, the spare 40 matching the two insets of 20
        // below. The controller takes 200 off again for each missing player.
        game.playersPanel.Rect!.Place(Theme.Centre, new Vector2(0, 370), new Vector2(Width, Tester.PlayersCount * RowHeight + 40));
        game.players = Make.Box("View", game.playersPanel).Add<ScrollView>();
        game.players.Object.Rect!.Fill(0, 20, 0, 20);
        var content = game.players.Content = Make.Box("Content", game.players.Object);
        content.Rect!.AnchorMin = new Vector2(0, 1);
        content.Rect.Pivot = Theme.Top;
        content.Rect.SizeDelta = Vector2.Zero;
        game.playerRowTemplate = BuildRow(new SceneObject("Templates", it, active: false));

        // The captions are plain text, so they must be kept equal to MoveIncrement and
        // FinishIncrement. The sides -1 and 1 put the buttons at x = -215 and 215.
        game.moveButton = Move("Move", "+1", -1, "roundPrimaryButton", game.OnMoveClick);
        game.finishButton = Move("Ten", "+10", 1, "roundButton", game.OnFinishClick);

        Button Move(string name, string text, int side, string look, Action action)
        {
            var button = Make.Button(name, it, text, look);
            button.Object.Rect!.Place(Theme.Centre, new Vector2(side * 215, -330), new Vector2(330));
            button.Clicked.Bind(action);
            var label = button.TextLabel();
            label.FontSize = label.BestFitMax = 110;
            label.Rect.Fill(40, 50, 40, 40);
            return button;
        }
    }

    private static QltPlayerRow BuildRow(SceneObject parent)
    {
        parent.MakeRect().Fill();
        var it = Make.Picture("Player", parent, "Pictures/Interface/bar-highlight").Object;
        it.Rect!.Pivot = Theme.Top;
        it.Rect.Place(Theme.Top, Vector2.Zero, new Vector2(Width, RowHeight));
        var row = it.Add<QltPlayerRow>();
        var portrait = Make.Portrait("Portrait", it, "red", 125);
        portrait.Rect.AnchoredPosition = new Vector2(-390, 0);
        row.avatar = portrait.Object.Child("Avatar")!.Get<RawImage>()!;
        row.label = Make.Label("Name", it, "", Theme.ButtonSize);
        row.label.Rect.Place(Theme.Left, new Vector2(460, 34), new Vector2(480, 60));
        row.label.Alignment = Theme.Left;
        row.track = Tester.ScoreTrack(it, 540, 0);
        // ScoreTrack gives the fill, not the track. Moving the fill's parent moves both together.
        row.track.Object.Parent!.Rect!.AnchoredPosition = new Vector2(-10, -34);
        row.score = Make.Label("Score", it, "", Theme.TitleSize, bold: true);
        row.score.Rect.Place(Theme.Right, new Vector2(-110, 0), new Vector2(140, 100));
        return row;
    }
}
