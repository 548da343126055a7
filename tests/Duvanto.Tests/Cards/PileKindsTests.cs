using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace Duvanto.Tests.Cards;

/// <summary>Where the kinds of piles lay their cards, and what they do with them. Cards are 1 wide and 1.5 high.</summary>
public sealed class PileKindsTests : TableTest
{
    [Theory]
    [InlineData(15, 0.01f, 0.05f)]
    [InlineData(20, 0.03f, 0.1f)]
    [InlineData(40, 0.07f, 0.2f)]
    public void A_higher_stack_spreads_farther(int cards, float aside, float deep)
    {
        var deck = Fill<DeckControllerScript>(cards, it => (it.cardsBigGroupDiff, it.cardsBigZDiff) = (new Vector2(0.07f, 0), 0.2f));
        AssertClose(new Vector3(aside, 0, 5 * deep), deck.CalcCardLocalPos(5, true));
        Assert.Equal((4, 1.01f), (deck.GetCardGroupNr(), deck.CalcCardLocalScale(5).X));
    }

    [Fact]
    public void Shuffled_cards_fly_and_lie_in_the_new_order()
    {
        var deck = Fill<DeckControllerScript>(4);
        var cards = deck.myCards.ToArray();
        var foreign = NewCard();
        List<BaseItemScript> order = [cards[3], foreign, cards[0]];
        deck.ShuffleCards(order, 1);
        Assert.Equal([cards[1], cards[2], cards[3], cards[0]], deck.myCards);
        Assert.DoesNotContain(foreign, order);
        Assert.Contains(cards, card => card.GetAnimScript()!.animType == AnimationType.IN_DECK);
        Pass(1);
        Assert.All(cards, card => Assert.Equal(deck.CalcCardLocalPos(deck.myCards.IndexOf(card), true), card.Object.LocalPosition));

        deck = Fill<DeckControllerScript>(40);
        cards = [.. deck.myCards];
        deck.ShuffleCards(null, 1);
        Assert.NotEqual(cards, deck.myCards);
        Assert.Equal(cards.ToHashSet(), deck.myCards.ToHashSet());
    }

    [Fact]
    public void Played_cards_that_are_shuffled_into_the_stock_end_face_down_and_can_be_touched()
    {
        Begin([.. Enumerable.Range(0, 15)]);
        var cards = Piles[0].myCards.Cast<CardScript>().ToArray();
        var deck = Fill<DeckControllerScript>(0, it => it.cardsHidden = true);
        Table.MoveCards([.. cards.Select(card => card.GetAnimScript()!)], [.. cards.Select(_ => deck)]);
        deck.ShuffleCards(null, 1);
        Pass(1 - Frame);
        // Those that the shuffle leaves alone are still on their way.
        Assert.Contains(cards, static card => card.GetAnimScript()!.animType == AnimationType.TO_DECK);
        Pass(2 * Frame);
        Assert.All(cards, card => Assert.Equal((card.backSprite, false, true), (card.Image!.Sprite, card.front, card.Collider!.Enabled)));
    }

    [Fact]
    public void A_card_that_is_sent_back_while_it_turns_over_and_then_put_there_shows_its_face()
    {
        Begin([0]);
        var card = Card(0);
        var deck = Fill<DeckControllerScript>(0, it => it.cardsHidden = true);
        Table.MoveCards([card.GetAnimScript()!], [deck]);
        Pass(0.6f);
        Assert.Equal(card.backSprite, card.Image!.Sprite);
        Table.MoveCards([card.GetAnimScript()!], [Piles[0]]);
        Pass(0.2f);
        Table.InstaEndAllAnimations();
        Assert.Equal(card.frontSprite, card.Image.Sprite);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void A_covered_card_turns_over_also_where_nothing_takes_time(float seconds)
    {
        var pile = Fill<DragPileControllerScript>(1, static it => it.useCalcCardHidden = true);
        Assert.True(((CardScript)pile.myCards[0]).front);
        pile.AddCard(NewCard(pile), gonnaAddMore: false);
        pile.ReArrangeCardsAnimated(false, seconds, false, false, false);
        Pass(seconds + 2 * Frame);
        Assert.Equal([false, true], pile.myCards.Select(static card => ((CardScript)card).front));
    }

    [Fact]
    public void A_deal_gives_each_hand_its_cards_from_the_top()
    {
        (Table.dealCardDelay, Table.dealCardsPerHand) = (0.1f, 2);
        var deck = Fill<DeckControllerScript>(5);
        var cards = deck.myCards.ToArray();
        List<HandControllerScript> hands = [Fill<HandControllerScript>(0), Fill<HandControllerScript>(0)];
        Assert.Equal((1.4f, 0), (deck.DealAllCards(hands), deck.DealAllCards(hands)));
        Assert.Equal([cards[4], cards[3]], hands[0].myCards);
        Assert.Equal([cards[2], cards[1]], hands[1].myCards);
        Assert.Single(deck.myCards);
        Pass(1.5f);
        Assert.False(deck.isBusy);
    }

    [Fact]
    public void The_first_wild_card_of_played_ones_lies_apart()
    {
        var (hand, pile) = (Fill<HandControllerScript>(2), Fill<DiscardControllerScript>(5));
        var (wild, other) = ((CardScript)hand.myCards[0], (CardScript)hand.myCards[1]);
        (wild.wildCard, other.wildCard) = (true, true);
        Table.MoveCards([wild.GetAnimScript()!, other.GetAnimScript()!], [pile, pile]);
        AssertClose(new Vector3(1.01f, 1, 1.25f), pile.CalcCardLocalPos(5, true));
        AssertClose(90, Rotation.AngleAboutZ(pile.CalcCardLocalRotation(5)));
        AssertClose(0, Rotation.AngleAboutZ(pile.CalcCardLocalRotation(6)));
        pile.SetCardsOrder([pile.myCards[0]], moveIfNotPresent: false);
        pile.ReArrangeCardsAnimated();
        Pass(2);
        AssertClose(new Vector3(1.01f, 1, 1.2f), wild.Object.LocalPosition);
        pile.RemoveCard(wild, gonnaRemoveMore: false);
        pile.RemoveCard(other, gonnaRemoveMore: false);
        Assert.Equal(-1, pile.currFirstWildCardNr);
    }

    [Theory]
    [InlineData(1, 0, 0, 0.42f, 0)]
    [InlineData(5, 0, -1.6f, -0.0524f, 15)]
    [InlineData(8, 7, 2.5f, -0.5864f, 345)]
    public void A_hand_is_a_fan(int cards, int place, float x, float y, float degrees)
    {
        var hand = Fill<HandControllerScript>(cards);
        AssertClose(new Vector3(x, y, -0.1f * place), hand.CalcCardLocalPos(place, true));
        AssertClose(degrees, Rotation.AngleAboutZ(hand.CalcCardLocalRotation(place)));
    }

    [Fact]
    public void The_finger_finds_every_place_of_a_full_hand()
    {
        var hand = Fill<HandControllerScript>(17);
        Assert.Equal(Enumerable.Range(0, 17), Enumerable.Range(0, 17).Select(i => hand.GetIdOfCardClosestToPos(hand.CalcCardGlobalPos(i, false) with { Y = 0.3f })));
    }

    [Fact]
    public void A_crowded_hand_has_smaller_cards_and_scrolls_slowly()
    {
        Assert.Equal(1, Fill<HandControllerScript>(24).CalcCardLocalScale(0).X);
        var hand = Fill<HandControllerScript>(25);
        AssertClose(25 / 26f, hand.CalcCardLocalScale(0).X);
        hand.OnSweepFieldMove(0.5f);
        AssertClose(0.1f, hand.additionalXOffset);
        hand.OnSweepFieldMove(9);
        Assert.Equal(0.5f, hand.additionalXOffset);
        // What is selected stays raised.
        (hand.useSelectionExtraOffset, hand.selectionExtraOffset, hand.myCards[3].selected) = (true, Vector3.UnitY, true);
        hand.OnSweepFieldMove(-0.1f);
        AssertClose(hand.CalcCardLocalPos(3, true), hand.myCards[3].Object.LocalPosition);
        hand.minCardsForScrolling = 25;
        hand.RemoveCard(hand.myCards[0], gonnaRemoveMore: false);
        Assert.Equal(0, hand.additionalXOffset);
    }

    [Fact]
    public void Shadows_with_a_common_parent_follow_cards_that_are_scrolled_or_lifted_and_a_pile_that_is_put_elsewhere()
    {
        Table.parentForShadows = new SceneObject("Shadows");
        var hand = Fill<HandControllerScript>(5);
        var card = hand.myCards[0];
        (card.useShadow, card.currHeight, card.shadowGlobalPosMultiplier) = (true, 0.1f, default);
        card.shadowRenderer = new SceneObject("Shadow", card.Object).Add<SpriteRenderer>();
        card.UpdateShadow();
        hand.OnSweepFieldMove(0.3f);
        Assert.Equal(card.Object.Position.X, card.shadowRenderer.Object.Position.X);
        (hand.useSelectionExtraOffset, hand.selectionExtraOffset, card.selected) = (true, Vector3.UnitY, true);
        hand.ReArrangeSelectedCards(false, false, 0, false, false);
        AssertClose(card.Object.Position + card.shadowLocalOffset, card.shadowRenderer.Object.Position);
        (hand.useShadow, hand.currHeight, hand.shadowGlobalPosMultiplier) = (true, 0.1f, default);
        hand.shadowRenderer = new SceneObject("Shadow").Add<SpriteRenderer>();
        hand.Object.Position = Vector3.UnitX;
        hand.ReArrangeCards(true, true);
        AssertClose(hand.Object.Position + hand.shadowLocalOffset, hand.shadowRenderer.Object.Position);
    }

    [Fact]
    public void A_touch_shows_the_name_for_a_while()
    {
        var hand = Fill<HandControllerScript>(1);
        hand.nameObj = new SceneObject("Name", hand.Object, active: false);
        hand.barLongAnimScript = new SceneObject("Bar", hand.Object).Add<MoveAnimationScript>();
        hand.SetNameVisible(false);
        hand.OnTouchStart(default);
        Assert.False(hand.nameObj.Active);
        Pass(0.3f);
        Assert.True(hand.nameObj.Active);
        Pass(5);
        Assert.Equal((false, true), (hand.nameObj.Active, hand.barLongAnimScript.Object.Active));
        Pass(0.4f);
        Assert.False(hand.barLongAnimScript.Object.Active);
    }

    [Fact]
    public void A_long_meld_rolls_down_and_its_wild_cards_lie_apart()
    {
        var meld = Fill<MeldControllerScript>(6);
        AssertClose(new Vector3(0, 2, -0.5f), meld.CalcCardLocalPos(5, false));
        foreach (var wild in new[] { NewCard(), NewCard() })
        {
            wild.wildCard = true;
            meld.AddCard(wild, gonnaAddMore: false);
        }
        Assert.Equal((true, 2), (meld.IsCanasta(), meld.currWildCardsNr));
        Assert.Equal([-0.8f, -0.4f, 0, 0.1f, 0.2f, 0.3f, 0.4f, 0.5f], Enumerable.Range(0, 8).Select(i => MathF.Round(meld.CalcCardLocalPos(i, false).Y, 4)));
        Assert.Equal([0, 1, 7], Enumerable.Range(0, 8).Where(meld.CanMyCardDisplayCounter));
        meld.RemoveCard(meld.myCards[0], gonnaRemoveMore: false);
        Assert.Equal(1, meld.currWildCardsNr);
        meld.SetCardsOrder([meld.myCards[0]], moveIfNotPresent: false);
        meld.ReArrangeCards(false, true);
        Assert.Equal(0, meld.myCards[0].Object.LocalPosition.Y);
    }

    [Fact]
    public void Of_a_long_meld_only_the_last_card_shows_its_points()
    {
        Table.defaultPointsDisplay = 1;
        var meld = Fill<MeldControllerScript>(0, static it => it.useCanMyCardDisplayCounter = true);
        for (var i = 0; i < 8; i++)
        {
            var card = NewCard(meld);
            (card.front, card.displayPoints, card.myPointDisplays) = (true, true, [new CounterInfo { baseObj = new SceneObject("Points", card.Object) }]);
            meld.AddCard(card, gonnaAddMore: false);
        }
        Assert.Equal(meld.myCards[^1], Assert.Single(meld.myCards, static card => card.myPointDisplays[0].baseObj!.ActiveSelf));
        meld.SetCardsOrder([meld.myCards[0]], moveIfNotPresent: false);
        meld.ReArrangeCardsAnimated();
        Assert.Equal(meld.myCards[^1], Assert.Single(meld.myCards, static card => card.myPointDisplays[0].baseObj!.ActiveSelf));
    }

    [Fact]
    public void An_empty_meld_can_be_neither_seen_nor_touched()
    {
        var meld = Fill<MeldControllerScript>(0, it =>
        {
            it.Object.Add<BoxCollider>();
            it.myBaseSprite = new SceneObject("Ground", it.Object).Add<SpriteRenderer>();
            (it.updateCollider, it.modifyColliderHeight, it.colliderVerExtraSize) = (true, true, 1.5f);
        });
        meld.myBaseSprite!.FixedSize = new Vector2(1, 1.5f);
        var box = meld.Get<BoxCollider>()!;
        Assert.Equal((false, false), (meld.myBaseSprite.Enabled, box.Enabled));
        meld.AddCards([NewCard(), NewCard(), NewCard()]);
        Assert.Equal((true, true), (meld.myBaseSprite.Enabled, box.Enabled));
        AssertClose(new Vector3(1, 2.3f, 1), box.Size);
        AssertClose(new Vector3(0, 0.4f, 0), box.Center);
    }

    [Theory]
    [InlineData(4, -1.7f, 0.7f)]
    [InlineData(9, -2, 2)]
    public void Melds_in_a_row_close_up(int melds, float first, float last)
    {
        var field = NewField(melds);
        AssertClose(first, field.CalcCardLocalPos(0, false).X);
        AssertClose(last, field.CalcCardLocalPos(melds - 1, false).X);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_finger_finds_every_meld_beside_free_places(bool inRows)
    {
        var field = NewField(6, it => it.multipleRows = inRows);
        field.AddCards([.. Enumerable.Range(0, 8).Select(_ => Fill<MeldControllerScript>(0).Object)]);
        Assert.Equal(Enumerable.Range(0, 6), Enumerable.Range(0, 6).Select(i => field.GetIdOfCardClosestToPos(field.CalcCardGlobalPos(i, false))));
    }

    [Fact]
    public void A_row_is_scrolled_and_arrows_say_where_more_is()
    {
        Table.defaultScrollableMelds = true;
        new SceneObject("Settings").Add<CardsVarInterfaceScript>();
        var field = NewField(7);
        (field.leftArrowObj, field.rightArrowObj) = (new SceneObject("Left", field.Object), new SceneObject("Right", field.Object));
        field.ReArrangeCards(false, true);
        AssertClose(-1.4f, field.scrollXMinOffset);
        Assert.Equal((false, true), (field.leftArrowObj.Active, field.rightArrowObj.Active));
        // The last meld lies at the edge and has shrunk.
        AssertClose(2.1f, field.CalcCardLocalPos(6, false).X);
        AssertClose(0.25f, field.CalcCardLocalScale(6).X);
        field.myCards[6].GetContainerScript()!.AddCard(NewCard(), gonnaAddMore: false);
        Pass(1);
        Assert.Equal((-1.4f, true, false), (MathF.Round(field.scrollXOffset, 3), field.leftArrowObj.Active, field.rightArrowObj.Active));
        field.OnSweepFieldMove(9);
        Assert.Equal(0, field.scrollXOffset);
    }

    [Fact]
    public void Cards_lie_right_on_a_meld_that_was_scrolled_away_when_it_got_one()
    {
        Table.defaultScrollableMelds = true;
        new SceneObject("Settings").Add<CardsVarInterfaceScript>();
        var field = NewField(9);
        field.ReArrangeCards(false, true);
        var last = (CardContainerScript)field.myCards[8];
        Assert.Equal(0, last.Object.LocalScale.X);
        last.AddCards([NewCard(last), NewCard(last)]);
        last.ReArrangeCardsAnimated();
        Pass(2);
        Assert.Equal(1, last.Object.LocalScale.X);
        AssertClose(last.CalcCardLocalPos(2, true), last.myCards[2].Object.LocalPosition);
        field.OnSweepFieldMove(9);
        last.ReArrangeCardsAnimated();
        AssertClose(last.CalcCardLocalPos(2, true), last.myCards[2].Object.LocalPosition);
    }

    [Theory]
    [InlineData(4, 1, 1)]
    [InlineData(8, 3, 0.9f)]
    [InlineData(40, 13, 0.6f)]
    public void Rows_that_do_not_fit_shrink(int melds, int lastRow, float scale)
    {
        var field = NewField(melds, it => it.multipleRows = true);
        Assert.Equal((lastRow, scale), (field.itemsInfoList[^1].rowNr, MathF.Round(field.currentlyUsedScale, 3)));
    }

    [Fact]
    public void Rows_can_be_scrolled_as_far_as_there_are_melds()
    {
        var field = NewField(20, it => it.multipleRows = true);
        Assert.True(field.scrollYMaxOffset > 0);
        while (field.myCards.Count > 2)
            field.RemoveCard(field.myCards[^1], gonnaRemoveMore: false);
        Assert.Equal(0, field.scrollYMaxOffset);
    }

    [Theory]
    [InlineData(0.2f, -1, "Down")]
    [InlineData(0.15f, -1, "Left")]
    [InlineData(0.1f, 1, "Right")]
    public void An_arrow_points_to_the_meld_that_lacks_a_card(float scale, float x, string expected)
    {
        var pile = new SceneObject("Pile") { LocalPosition = new Vector3(x, 0, 0), LocalScale = new Vector3(scale) };
        SceneObject[] arrows = [new("Down"), new("Left"), new("Right")];
        var arrow = new SceneObject("Arrow").Add<UnfinishedMeldArrowScript>();
        (arrow.arrowDownObj, arrow.arrowLeftObj, arrow.arrowRightObj) = (arrows[0], arrows[1], arrows[2]);
        arrow.unfinishedMarkerObj = new SceneObject("Mark", pile);
        Pass(2 * Frame);
        Assert.Equal((expected, x), (Assert.Single(arrows, static it => it.Active).Name, arrow.Object.Position.X));
        arrow.unfinishedMarkerObj.SetActive(false);
        Test.Step();
        Assert.DoesNotContain(arrows, static it => it.Active);
    }

    [Fact]
    public void A_swipe_over_its_field_scrolls_a_hand()
    {
        var hand = Fill<HandControllerScript>(5);
        var field = Fill<SwipeFieldControllerScript>(0, it => (it.connectedScript, it.valueMultiplier) = (hand, 0.1f));
        field.OnTouchStart(new Vector3(1, 0, 0));
        Assert.True(hand.highlighted);
        field.OnTouchMiddle(new Vector3(3, 0, 0));
        field.OnTouchEnd(default);
        Assert.Equal((0.2f, false), (hand.additionalXOffset, hand.highlighted));
    }

    private MeldFieldScript NewField(int melds, Action<MeldFieldScript>? setUp = null)
    {
        var field = Fill<MeldFieldScript>(0, it => it.baseSize = Vector3.One);
        setUp?.Invoke(field);
        for (var i = 0; i < melds; i++)
        {
            var meld = Fill<MeldControllerScript>(1, it => it.onNewCardInformOwner = true);
            meld.SetMyOwner(field, isPreview: false);
            field.AddCard(meld, gonnaAddMore: i < melds - 1);
        }
        return field;
    }

    private T Fill<T>(int cards, Action<T>? setUp = null) where T : CardContainerScript, new()
    {
        var pile = new SceneObject(typeof(T).Name).Add<T>(setUp);
        pile.AddCards([.. Enumerable.Range(0, cards).Select(_ => NewCard(pile))]);
        Test.Step();
        return pile;
    }

    private static CardScript NewCard(CardContainerScript? owner = null)
    {
        var it = new SceneObject("Card");
        it.Add<SpriteRenderer>().FixedSize = new Vector2(1, 1.5f);
        it.Add<MoveAnimationScript>();
        var card = it.Add<CardScript>();
        card.SetMyOwner(owner, isPreview: false);
        return card;
    }

    private static void AssertClose(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 0.001f, $"expected {expected}, got {actual}");

    private static void AssertClose(float expected, float actual) => Assert.Equal(expected, actual, 0.001f);
}
