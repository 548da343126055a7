using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace Duvanto.Tests.App.Animation;

public sealed class ItemTests : MoveTest
{
    private readonly BaseItemScript item;

    public ItemTests()
    {
        var it = new SceneObject("Item") { LocalScale = new Vector3(2) };
        it.Add<SpriteRenderer>().FixedSize = new Vector2(20, 10);
        it.Add<MoveAnimationScript>();
        item = it.Add<BaseItemScript>();
        Pass(Frame);
    }

    [Fact]
    public void A_highlighted_item_grows_and_comes_back_to_its_place()
    {
        Manager.AddGameObjToSceneParentDic(item.Object.Scene.Name, new SceneObject("Moving"));
        var place = new SceneObject("Place") { LocalPosition = Vector3.One, LocalRotation = Rotation.AboutZ(90) };
        item.Object.SetParent(place);
        item.isDragged = true;
        item.SetHighlighted(true);
        Assert.False(item.highlighted);
        item.isDragged = false;
        item.SetHighlighted(true);
        Pass(0.125f);
        Assert.Equal((new Vector3(2.2f, 2.2f, 2), place), (item.Object.LocalScale, item.Object.Parent));
        item.SetHighlighted(false);
        Pass(Frame);
        item.SetHighlighted(true);
        Pass(0.125f);
        Assert.Equal((new Vector3(2.2f, 2.2f, 2), place), (item.Object.LocalScale, item.Object.Parent));
        Assert.Equal(0, Rotation.AngleAboutZ(item.Object.WorldRotation));

        Start(item.GetAnimScript()!, At(1, Vector3.Zero, place));
        item.SetHighlighted(false);
        Assert.Equal(new Vector3(2), item.GetAnimScript()!.GetLastFrame().scale);
    }

    [Fact]
    public void A_shadow_lies_the_farther_off_the_higher_its_item_is()
    {
        var shadow = new SceneObject("Shadow", item.Object);
        item.shadowRenderer = shadow.Add<SpriteRenderer>();
        (item.useShadow, item.updateShadowDuringAnimation) = (true, true);
        item.UpdateShadow();
        Assert.False(shadow.Active);
        Start(item.GetAnimScript()!, At(1, new Vector3(8, 0, 0)) with { height = 4, scale = new Vector3(2) });
        Pass(0.5f);
        Assert.Equal((true, new Vector3(2, 0, 0.02f), new Vector3(2)), (shadow.Active, shadow.Position, shadow.WorldScale));

        var table = new SceneObject("Table").Add<CardGraphicsControllerScript>();
        table.parentForShadows = table.Object;
        (table.applyShadowsConstPosY, table.shadowConstPosY) = (true, -3);
        (table.applyShadowsConstRotX, table.shadowConstRotX) = (true, 90);
        item.UpdateShadow();
        Assert.Equal((table.Object, -3, 90), (shadow.Parent, shadow.Position.Y, Rotation.ToEuler(shadow.WorldRotation).X));
    }

    [Fact]
    public void The_chosen_counter_goes_where_its_item_is_not_covered()
    {
        var counters = Enumerable.Range(0, 2).Select(i => new CounterInfo
        {
            baseObj = new SceneObject($"Counter {i}", item.Object),
            counter = new SceneObject("Text", item.Object).Add<TextRenderer>(),
            counterMove = CounterMoveType.MOVE_HORIZONTALLY,
            counterMoveMultiplier = 0.5f,
        }).ToList();
        counters[1].baseObj!.Add<MoveAnimationScript>();
        (item.myPointDisplays, item.points, item.displayPoints) = (counters, 7, true);
        var settings = new SceneObject("Settings").Add<Settings>();
        item.OnPartGetOvershadowed(BaseItemScript.DirectionEnum.RIGHT, 10);
        Assert.Equal((-0.5f, "7", "", false), (item.notVisibleHor, counters[1].counter!.Text, counters[0].counter!.Text, counters[0].baseObj!.Active));
        Pass(0.5f);
        Assert.Equal(-5, counters[1].baseObj!.Position.X, 3);
        item.OnPartGetOvershadowed(BaseItemScript.DirectionEnum.RIGHT, 30);
        Pass(1);
        Assert.Equal(-10, counters[1].baseObj!.LocalPosition.X);

        item.pointsDisplayMethod = CounterApplyType.DONT_DISPLAY_COUNTER;
        item.UpdateUI(false, false);
        Assert.DoesNotContain(counters, counter => counter.baseObj!.Active);
        (item.displayPoints, item.pointsDisplayMethod) = (false, CounterApplyType.ALWAYS_USE_FIRST_COUNTER);
        item.UpdateUI(false, false);
        Assert.True(counters[0].baseObj!.Active);
    }

    [Fact]
    public void The_marker_keeps_its_size_when_the_game_gives_none()
    {
        item.selectionObj = new SceneObject("Marker", item.Object, active: false);
        item.selectionRenderer = item.selectionObj.Add<SpriteRenderer>(it => it.FixedSize = Vector2.One);
        new SceneObject("Settings").Add<CardsVarInterfaceScript>();
        item.selectionSpriteSizeControl = SpriteSizeControlType.FROM_VAR_INTERFACE;
        item.UpdateSelectionSprite();
        Assert.Equal(Vector2.One, item.selectionRenderer.FixedSize);
        item.selectionSpriteSizeControl = SpriteSizeControlType.SAME_AS_MY_SIZE;
        item.UpdateSelectionSprite();
        item.SetSelected(true);
        Assert.Equal((new Vector2(20, 10), true), (item.selectionRenderer.FixedSize, item.selectionObj.Active));
    }

    [Fact]
    public void A_card_lands_on_a_pile_and_is_heard()
    {
        var sounds = new SceneObject("Sounds").Add<Sounds>();
        sounds.Object.Add<CardSoundsControllerScript>().mySoundProcessor = sounds;
        var table = new SceneObject("Table").Add<CardGraphicsControllerScript>();
        var (deck, hand) = (Pile(3), Pile(4));
        Pass(Frame);
        hand.selectableAsGroup = true;
        hand.onCardSwipeMakeThisDragParent = true;
        var card = new SceneObject("Card", deck.Object).Add<CardScript>();
        var mover = card.Object.Add<MoveAnimationScript>();
        card.SetMyOwner(deck, isPreview: false);
        card.SetMyOwner(hand, isPreview: true);
        hand.AddCard(card, gonnaAddMore: false);
        Assert.Equal((deck, true), (card.myTrueOwner, card.trueOwnerChanged));
        Assert.Equal((hand, hand, hand), (card.GetOnTouchScript(), card.GetOnSwipeNewDragContainer(), CardEngineTools.GetTopOwnerScript(card)));

        (card.front, card.lastAnimStartContainer, mover.animType) = (true, deck, AnimationType.TO_DECK);
        Start(mover, At(0.5f, Vector3.Zero, hand.Object) with { frameActions = [card.OnThisAnimEnd] });
        Pass(0.5f + Frame);
        Assert.False(card.front);
        table.itemsToMakeNoEndSound.Add(card);
        card.OnThisAnimEnd();
        Assert.Equal(["leaves 3 for 4", "arrives from 3 on 4"], sounds.Heard);
        Assert.Empty(table.itemsToMakeNoEndSound);
    }

    [Fact]
    public void The_item_below_the_finger_is_found()
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        item.Object.Position = new Vector3(1, 0, 0);
        item.Object.Add<BoxCollider>().Size = new Vector3(0.5f, 0.5f, 0);
        var centre = new Vector3(540, 960, 0);
        Assert.Same(item, CardEngineTools.GetBaseItemUnderPos(centre + new Vector3(100, 0, 0)));
        Assert.Null(CardEngineTools.GetBaseItemUnderPos(centre));
        Assert.Equal(new Vector3(0, 0, -6), CardEngineTools.Get3DWorldPosUnderScreenPos(centre));
        Assert.Equal(new Vector3(0, 0, 10), CardEngineTools.CalcSweepPos(item.Object, centre));
        item.SetTouchColliderActive(false);
        Assert.Null(CardEngineTools.GetBaseItemUnderPos(centre + new Vector3(100, 0, 0)));
    }

    private static CardContainerScript Pile(int index) =>
        new SceneObject($"Pile {index}").Add<CardContainerScript>(pile => (pile.index, pile.cardsHidden) = (index, true));

    private sealed class Settings : CardsVarInterfaceScript
    {
        public override int GetPointsDisplay(string pilePointsCounterSetName) => 2;
    }
}
