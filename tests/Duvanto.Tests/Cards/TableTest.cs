using System.Numerics;
using Duvanto.Tests.App.Animation;
using static CardEngine.CardGraphicsInterfaceScript;

namespace Duvanto.Tests.Cards;

/// <summary>Base of tests at a card table: four piles in rows, one below the other, and the way of a game to them.</summary>
public abstract class TableTest : MoveTest
{
    protected TableTest()
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var template = new SceneObject("Card", new SceneObject("Templates", active: false));
        template.Add<SpriteRenderer>();
        template.Add<BoxCollider>();
        template.Add<MoveAnimationScript>();
        template.Add<CardScript>();
        Table = new SceneObject("Table").Add<CardGraphicsControllerScript>();
        Table.cardTemplate = template;
        Table.cardSprites = [new(Enumerable.Range(0, 5).Select(_ => new Sprite(new Picture(100, 150))))];
        Table.cardBackSprites = [new([new Sprite(new Picture(100, 150))])];
        Bridge = new SceneObject("Bridge").Add<CardGraphicsInterfaceScript>();
        Bridge.showBaseDebugLogs = false;
        Piles = [.. Enumerable.Range(0, 4).Select(NewRow)];
        Test.Step();
    }

    protected CardGraphicsControllerScript Table { get; }

    protected CardGraphicsInterfaceScript Bridge { get; }

    protected List<CardContainerScript> Piles { get; }

    /// <summary>Cards lie side by side, the later ones nearer.</summary>
    protected sealed class Row : CardContainerScript
    {
        public List<string> Heard { get; } = [];

        public override Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset) =>
            new Vector3(cardNr, 0, -0.1f * cardNr) + (includeExtraOffset ? GetExtraCardOffset(cardNr) : default);

        public override void OnBecomeFilled() => Heard.Add("filled");

        public override void OnSweepFieldMove(float change) => Heard.Add($"scrolled {MathF.Round(change, 2)}");

        public override void OnCardAdded(BaseItemScript? newCard)
        {
            Heard.Add($"+{newCard?.index}");
            base.OnCardAdded(newCard);
        }

        public override void OnCardRemoved(BaseItemScript? newCard)
        {
            Heard.Add($"-{newCard?.index}");
            base.OnCardRemoved(newCard);
        }
    }

    /// <summary>One pile's cards after another, by their ids.</summary>
    protected static List<SimpleCardStruct> State(params int[][] piles) =>
        [.. piles.SelectMany((cards, pile) => cards.Select(id => new SimpleCardStruct { index = id, containerIndex = pile, sortValue = id }))];

    /// <summary>Lays these cards on the table, face up.</summary>
    protected void Begin(params int[][] piles)
    {
        Bridge.InsideUpdateGraphics(State(piles), Piles, null, UpdateType.GAME_START, -1);
        Pass(1 + 2 * Frame);
    }

    protected CardScript Card(int id) => (CardScript)Table.cardsList[id]!;

    /// <summary>The ids of a pile's cards.</summary>
    protected static string Ids(CardContainerScript pile) => string.Join(' ', pile.myCards.Select(card => card.index));

    protected string AllIds => string.Join(" | ", Piles.Select(Ids));

    private static CardContainerScript NewRow(int index) =>
        new SceneObject($"Row {index}") { LocalPosition = new Vector3(0, -2 * index, 0) }.Add<Row>(it => it.index = index);
}
