/*
 * Builds the tic-tac-toe screen: a bar with both players and the turn arrow, the board with a
 * button in each cell, and the foot with message and exits. The controller is added first, since
 * the controls are bound to its methods and stored in its fields. Two local functions do the
 * repeated work, one for each side of the bar and one for each cell. Texts stay empty here until
 * the controller fills them.
 */
using System.Numerics;

namespace QuilloAlpha.TicTacToe;

/// <summary>The two players, the board, what to do, and the way out.</summary>
public static class TTTGameScene
{
    public static void Build()
    {
        var it = Make.Canvas("TTTGame", SceneActivator.BuildContent());
        var game = it.Add<TTTGameSceneController>();
        Make.Background(it);

        game.topPanel = Make.Skinned("Players", it, "playerBar").Object;
        game.topPanel.Rect!.Place(Theme.Centre, new Vector2(0, 660), new Vector2(1040, 236));
        game.topPanel.Add<Appear>().From = 1;
        // Stays hidden until the controller shows its first state.
        game.topPanel.SetActive(false);
        (game.player1NameText, game.player1MarkerText, game.player1AvatarImage) = Player(-1);
        (game.player2NameText, game.player2MarkerText, game.player2AvatarImage) = Player(1);
        game.turnMarkerText = TurnArrow.Build(game.topPanel, 92);

        // Select passes each cell's index on as its id, so the cells must come in the order that
        // OnButtonClick turns back into coordinates.
        game.fieldsButtons = [.. SmallBoard.Build(it).Select(Field)];
        // Above the board's shadow.
        (game.messageText, game.quitButton, game.finishButton) = GameFoot.Build(it, game.OnQuitClick, game.OnFinish);

        // On the left (-1) or on the right (1).
        (Label Name, Label Marker, RawImage Avatar) Player(int side)
        {
            var portrait = Make.Portrait("Portrait", game.topPanel, "red", 152);
            portrait.Rect.AnchoredPosition = new Vector2(side * 412, 0);
            var name = Make.Label("Name", game.topPanel, "", Theme.ButtonSize, bold: true);
            name.Rect.Place(Theme.Centre, new Vector2(side * 190, 46), new Vector2(230, 60));
            name.Alignment = side < 0 ? Theme.Left : Theme.Right;
            var place = Make.Box("Mark", game.topPanel);
            place.Rect!.Place(Theme.Centre, new Vector2(side * 265, -40), new Vector2(86));
            var marker = Make.Label("Text", place, "");
            MarkPiece.Build(place, marker, 86, lands: false);
            return (name, marker, portrait.Object.Child("Avatar")!.Get<RawImage>()!);
        }

        Button Field(SceneObject cell, int id)
        {
            var button = Make.PictureButton("Field", cell);
            MarkPiece.Build(cell, Make.Label("Text", button.Object, ""), 250, lands: true);
            button.Clicked.Bind(game.OnButtonClick, id);
            return button;
        }
    }
}
