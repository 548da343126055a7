using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace Duvanto.Tests.Cards;

public sealed class PileTests : TableTest
{
    private CardContainerScript Pile => Piles[0];

    [Fact]
    public void Cards_keep_the_order_that_is_asked_for()
    {
        Begin([0, 1, 2, 3]);
        Pile.SetCardsOrder([Card(2), null, Card(0)], moveIfNotPresent: false);
        Assert.Equal("1 3 2 0", Ids(Pile));
        Pile.GetCardToTop(0, animatedReArrange: false);
        Assert.Equal("3 2 0 1", Ids(Pile));
        (Card(2).wildCard, Card(1).wildCard) = (true, true);
        Pile.GetWildCardsToListStart();
        Assert.Equal("2 1 3 0", Ids(Pile));
        (Card(0).sortValue, Card(3).sortValue) = (2, 1);
        Pile.OrderCards();
        Assert.Equal("1 3 2 0", Ids(Pile));

        // Two cards that remember one place, and one that remembers a place far beyond the end.
        (Card(1).lastReArrangePosNr, Card(3).lastReArrangePosNr, Card(2).lastReArrangePosNr, Card(0).lastReArrangePosNr) = (1, 0, 1, 9);
        Pile.ApplyCardsLastReArrangePosOrder(animateReArrange: false);
        Assert.Equal("3 1 2 0", Ids(Pile));
    }

    [Theory]
    [InlineData("1 2", 1, "0 3 1 2 4")]
    [InlineData("3", 5, "0 1 2 4 3")]
    [InlineData("0 1", -1, "0 1 2 3 4")]
    [InlineData("1 3", -2, "1 3 0 2 4")]
    public void Chosen_cards_move_without_overtaking_each_other(string places, int by, string expected)
    {
        Begin([0, 1, 2, 3, 4]);
        Pile.MoveChosenCards([.. places.Split(' ').Select(int.Parse)], by);
        Assert.Equal(expected, Ids(Pile));
    }

    [Fact]
    public void A_card_at_its_place_stays_and_one_on_another_parent_comes_back()
    {
        Begin([0, 1]);
        Pile.ReArrangeCardsAnimated();
        Assert.Equal(AnimationType.NONE, Card(1).GetAnimScript()!.animType);
        Card(1).Object.SetParent(Piles[1].Object);
        Pile.ReArrangeCardsAnimated();
        Pass(1);
        Assert.Equal(Pile.Object, Card(1).Object.Parent);
    }

    [Fact]
    public void A_card_turns_over_half_way_and_a_pile_laid_out_meanwhile_only_leads_it()
    {
        Begin([0, 1]);
        Piles[0].cardsHidden = true;
        Pile.ReArrangeOneCardAnimated(1, 1, instaApplyZ: false);
        Pass(0.25f);
        var it = Card(1);
        Assert.Equal((0.5f, it.frontSprite), (it.Object.LocalScale.X, it.Image!.Sprite));
        Pile.GetCardToTop(0, animatedReArrange: true);
        Pass(0.5f);
        Assert.Equal((0.5f, it.backSprite), (MathF.Round(it.Object.LocalScale.X, 3), it.Image.Sprite));
        Pass(0.25f + Frame);
        Assert.Equal((AnimationType.NONE, false, Vector3.Zero), (it.GetAnimScript()!.animType, it.front, it.Object.LocalPosition));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_card_that_turns_over_shows_its_points_only_with_its_face(bool isAnimated)
    {
        Table.defaultPointsDisplay = 1;
        Begin([0]);
        var it = Card(0);
        (it.displayPoints, it.myPointDisplays) = (true, [new CounterInfo { baseObj = new SceneObject("Points", it.Object) }]);
        foreach (var isHidden in (ReadOnlySpan<bool>)[true, false])
        {
            Pile.cardsHidden = isHidden;
            if (isAnimated)
                Pile.ReArrangeCardsAnimated(false, 1, false, false, false);
            else
                Pile.ReArrangeCards(false, true);
            Pass(0.75f);
            Assert.Equal((!isHidden, !isHidden), (it.front, it.myPointDisplays[0].baseObj!.Active));
            Pass(0.5f);
        }
    }

    [Fact]
    public void The_outline_surrounds_the_first_and_the_last_card()
    {
        Pile.selectionObj = new SceneObject("Outline", Pile.Object, active: false);
        Pile.SetSelected(true);
        Assert.Equal(new Vector3(2, 2, 1), Pile.selectionObj.LocalScale);
        Begin([0, 1, 2]);
        Pile.SetSelected(true);
        Assert.Equal((new Vector3(1, 0, -0.3f), new Vector3(4, 2, 1)), (Pile.selectionObj.LocalPosition, Pile.selectionObj.LocalScale));
        Test.Step();
        Pile.selectionType = SelectionType.TOP_CARD;
        Pile.SetSelected(true);
        Assert.Equal((new Vector3(2, 0, -0.3f), 3.5f), (Pile.selectionObj.LocalPosition, Pile.selectionObj.LocalScale.X));
        Pile.myCards.Clear();
        Pile.selectionType = SelectionType.ASSIGN_TOP_CARDS_POS_ROT_SCALE;
        Pile.SetSelected(true);
        Assert.Equal(3.5f, Pile.selectionObj.LocalScale.X);
    }

    [Fact]
    public void Deselecting_reaches_cards_on_plain_piles_only()
    {
        Begin([], [], [0, 1]);
        var plain = new SceneObject("Plain").Add<CardContainerScript>();
        plain.AddCard(Card(0), gonnaAddMore: false);
        Pile.AddCards([plain.Object, Piles[2].Object]);
        Card(0).SetSelected(true);
        Card(1).SetSelected(true);
        Pile.SetAllChildrenSelected(newSelected: false, includeDragged: true);
        Assert.Equal((false, true), (Card(0).selected, Card(1).selected));
    }

    [Fact]
    public void The_counter_shows_how_many_cards_there_are_and_sits_on_the_last_one()
    {
        Pile.myCounters = [.. Enumerable.Range(0, 2).Select(i => new CounterInfo
        {
            baseObj = new SceneObject($"Counter {i}", Pile.Object),
            counter = new SceneObject("Text", Pile.Object).Add<TextRenderer>(),
            counterPos = CardOrientType.WITH_TOP_CARD,
        })];
        Table.defaultCounterDisplay = 2;
        Begin([0, 1, 2]);
        var counter = Pile.myCounters[1];
        Assert.Equal(("3", new Vector3(2, 0, -1.2f), true), (counter.counter!.Text, counter.baseObj!.LocalPosition, counter.baseObj.Active));
        Assert.False(Pile.myCounters[0].baseObj!.Active);
        Pile.RemoveCards([Card(0), Card(1), Card(2)]);
        Pile.UpdateUI(false, false);
        Assert.False(counter.baseObj.Active);
        Pile.countersDisplayMethod = CounterApplyType.ALWAYS_USE_FIRST_COUNTER;
        Pile.UpdateUI(false, false);
        Assert.Equal(("0", true), (Pile.myCounters[0].counter!.Text, Pile.myCounters[0].baseObj!.Active));
    }

    [Theory]
    [InlineData(2.5f, false, 3)]
    [InlineData(-3, false, 0)]
    [InlineData(-3, true, -2)]
    [InlineData(9, true, 6)]
    public void The_nearest_place_is_found(float x, bool mayExceed, int expected)
    {
        Begin([0, 1, 2, 3, 4]);
        Pile.cardIdCanExceedCardIds = mayExceed;
        Assert.Equal(expected, Pile.GetIdOfCardClosestToPos(new Vector3(x, 0, 0)));
    }

    [Theory]
    [InlineData(2.5f, false, false, 1)]
    [InlineData(2.5f, false, true, 2.5f)]
    [InlineData(-1, false, false, 0)]
    [InlineData(-3, true, false, -1)]
    public void A_selected_card_follows_the_finger_so_far(float way, bool back, bool beyond, float expected)
    {
        Begin([0, 1]);
        Card(1).SetSelected(true);
        (Pile.useDrawOffset, Pile.usePreReArrDrawOffset) = (true, true);
        (Pile.preReArrDrawCanNegative, Pile.preReArrDrawCanExceed) = (back, beyond);
        Table.touchState = CardGraphicsControllerScript.TouchState.MIDDLE;
        Table.containersToUpdateSelected = [Pile];
        Assert.Equal(Vector3.Zero, Pile.GetExtraCardOffset(1));
        Table.touchWorldPos = new Vector3(0, way, 0);
        Assert.Equal((new Vector3(0, expected, 0), Vector3.Zero), (Pile.GetExtraCardOffset(1), Pile.GetExtraCardOffset(0)));
    }

    [Fact]
    public void The_box_that_a_finger_must_leave_grows_with_the_pile()
    {
        Pile.Object.LocalScale = new Vector3(2);
        Pile.selectionSweepDist = new Vector3(1, 1, 0);
        Assert.Equal(
            (false, true, true),
            (Pile.CheckSweepDistance(new Vector3(1.5f, 0, 0), false), Pile.CheckSweepDistance(new Vector3(2, 0, 0), false),
                Pile.CheckSweepDistance(Vector3.Zero, true)));
    }
}
