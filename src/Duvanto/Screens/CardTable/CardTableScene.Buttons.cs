using System.Numerics;

namespace Duvanto;

public static partial class CardTableScene
{
    /// <summary>Below the played cards.</summary>
    private static readonly Vector3 buttonPlace = new(0, BoardY - 2.1f, 0);

    private static void BuildButtons(CardTable table, SampleGameLogicScript game, bool isFlat)
    {
        Corner("New", "new", 0, 0).Clicked.Bind(table.Controller.Restart);
        var decks = game.Object.Add<DeckSwitch>();
        decks.Game = game;
        Corner("Skins", "cards", 1, 0).Clicked.Bind(decks.Switch);
        Corner("OtherView", isFlat ? "depth" : "flat", 1, 1).Clicked.Bind(isFlat ? game.To3DScene : game.To2DScene);

        var take = Make.Button("Take", table.Signs, "");
        var number = take.TextLabel();
        number.Rect.Fill(110, 14, 30, 18);
        Make.Icon("Icon", take.Object, "take", 68).Rect.AnchoredPosition = new Vector2(-36, 3);
        take.Clicked.Bind(game.PlayerTakeCards);
        OnBoard(take, 220);
        var again = Make.IconButton("Again", table.Signs, "new", "roundPrimaryButton");
        again.Clicked.Bind(table.Controller.Restart);
        OnBoard(again, Theme.ButtonHeight);
        game.Object.Add<TableButtons>(buttons =>
            (buttons.Game, buttons.Take, buttons.TakeNumber, buttons.Again) = (game, take.Object, number, again.Object));

        Button Corner(string name, string icon, int side, int row)
        {
            var button = Make.IconButton(name, table.Signs, icon);
            var inwards = Theme.Edge + Theme.ButtonHeight / 2;
            var place = new Vector2(inwards * (1 - 2 * side), -inwards - row * (Theme.ButtonHeight + Theme.Gap));
            button.Object.Rect!.Place(new Vector2(side, 1), place, new Vector2(Theme.ButtonHeight));
            return button;
        }

        void OnBoard(Button button, float width)
        {
            button.Object.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(width, Theme.ButtonHeight));
            button.Object.Add<StandsOver>(over => (over.Pile, over.Point) = (table.Root, buttonPlace));
            button.Object.Add<Appear>();
            button.Object.SetActive(false);
        }
    }
}
