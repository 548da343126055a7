using System.Numerics;
using static CardEngine.CardGraphicsInterfaceScript;

namespace Duvanto.Tests.Cards;

/// <summary>A card game of one's own: what the table's maker switches on is all that it takes.</summary>
public sealed class CardTableTests : WorldTest
{
    private readonly List<CardContainerScript> piles = [];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Cards_are_dragged_from_pile_to_pile(bool isInDepth)
    {
        Begin(isInDepth);
        foreach (var card in CardGraphicsControllerScript.Instance!.cardsList)
            Assert.True(DepthOf(card!.shadowRenderer!.Object) > DepthOf(card.Object), "A shadow is drawn above its card.");
        Drag(Card(1), Card(3));
        Assert.Equal("0 | 2 3 1 | ", Ids);
        // An empty pile, and then beside all.
        Drag(Card(0), piles[2].Object);
        Assert.Equal(" | 2 3 1 | 0", Ids);
        Drag(Card(1), World.Find("Nowhere")!);
        Assert.Equal((" | 2 3 1 | 0", piles[1].Object), (Ids, Card(1).Parent));
    }

    [Fact]
    public void A_short_tap_chooses_a_card_and_not_the_one_below()
    {
        Begin(isInDepth: false);
        // So far from the pile's middle the finger takes it along at once.
        Test.Click(Camera.ToScreen(Camera.Main, Card(1).ToWorld(new Vector3(0, 0.5f, 0))));
        Assert.Equal([1], CardGraphicsControllerScript.Instance!.GetSelectedCardsIds(false));
    }

    private static CardGraphicsInterfaceScript Bridge => CardGraphicsInterfaceScript.Instance!;

    private string Ids => string.Join(" | ", piles.Select(static pile => string.Join(' ', pile.myCards.Select(static card => card.index))));

    private static SceneObject Card(int id) => CardGraphicsControllerScript.Instance!.cardsList[id]!.Object;

    private static float DepthOf(SceneObject it) => CardEngineTools.GetPointCameraDist(it.Position);

    private void Begin(bool isInDepth)
    {
        AppServices.Build();
        Test.Load(_ => Build(isInDepth));
        Bridge.InsideUpdateGraphics(
            [.. Enumerable.Range(0, 4).Select(id => new SimpleCardStruct { index = id, containerIndex = id / 2 })], piles, null, UpdateType.GAME_START, -1);
        Test.Step(90);
    }

    private void Build(bool isInDepth)
    {
        if (isInDepth)
            CardTable.CameraInDepth();
        else
            CardTable.FitFlat(CardTable.FlatCamera(), static _ => { });
        var table = new CardTable(new SceneObject("Table"), isInDepth);
        table.Controller.cardSprites = table.Controller.cardBackSprites = [new([new Sprite(new Picture(1, 1))])];
        // Chosen cards need no marker.
        table.Controller.cardTemplate!.Get<CardScript>()!.selectionRenderer = null;
        foreach (var x in (ReadOnlySpan<float>)[-3, 0, 3])
        {
            var pile = table.Stack<Column>("Pile", new Vector2(x, 0), 2.3f);
            (pile.index, pile.generalHeightForCardsInThis) = (piles.Count, CardTable.RestingHeight);
            table.LetDrop(pile, new Vector2(1, 1.35f));
            table.LetDrag(pile, new Vector2(0.4f));
            piles.Add(pile);
        }
        table.DragPile(2);
        new SceneObject("Nowhere", table.Root) { LocalPosition = new Vector3(0, 5, 0) };
        new SceneObject("Bridge").Add<CardGraphicsInterfaceScript>(bridge =>
            (bridge.showBaseDebugLogs, bridge.cardLogicScript) = (false, new TestGame(bridge, piles)));
    }

    private void Drag(SceneObject card, SceneObject to)
    {
        var (from, end) = (Camera.ToScreen(Camera.Main, card.Position), Camera.ToScreen(Camera.Main, to.Position));
        World.Pointer.Press(from);
        for (var i = 1; i <= 20; i++)
        {
            World.Pointer.Move(Vector2.Lerp(from, end, i / 20f));
            Test.Step();
        }
        World.Pointer.Release(end);
        Test.Step(90);
    }

    /// <summary>A kind of pile of one's own.</summary>
    private sealed class Column : GrowingStackScript;
}
