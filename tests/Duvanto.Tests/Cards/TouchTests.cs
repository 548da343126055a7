using System.Numerics;
using Duvanto.Tests.App.Animation;

namespace Duvanto.Tests.Cards;

public sealed class TouchTests : TableTest
{
    private readonly TestGame game;
    private readonly CardContainerScript dragPile;
    private readonly Sounds sounds;

    public TouchTests()
    {
        sounds = new SceneObject("Sounds").Add<Sounds>();
        sounds.Object.Add<CardSoundsControllerScript>().mySoundProcessor = sounds;
        dragPile = new SceneObject("Drag pile", active: false).Add<Row>(it => it.index = 9);
        Table.sweepSelectionContainer = dragPile;
        (Table.dragStartAnimTime, Table.dragEndAnimTime) = (0.125f, 0.125f);
        Bridge.cardLogicScript = game = new TestGame(Bridge, Piles);
        var template = Table.cardTemplate!.Get<CardScript>()!;
        (template.onSelectionSelect, template.selectableWithSwipe) = (true, true);
        Hand.selectionSweepDist = new Vector3(9, 0.8f, 0);
        Hand.contentCanBeDragged = true;
        // A pile below the hand that takes cards.
        Target.Object.Add<BoxCollider>(box => (box.Size, box.Center) = (new Vector3(4, 1, 0), new Vector3(1, 0, 1)));
        (Target.selectableAsGroup, Target.onSelectionCallback, Target.onSwipeAskLogicForSnap) = (true, true, true);
        Begin([0, 1, 2, 3, 4], [], [5]);
    }

    private CardContainerScript Hand => Piles[0];

    private CardContainerScript Target => Piles[2];

    /// <summary>Of the hand's cards.</summary>
    private IEnumerable<float> Heights() => Hand.myCards.Select(card => MathF.Round(card.Object.LocalPosition.Y, 3));

    private string Selected => string.Join(' ', Table.GetSelectedCardsIds(false).Order());

    [Fact]
    public void A_tap_selects_a_card_and_the_next_one_deselects_it()
    {
        Tap(1, 0);
        Tap(3, 0);
        Assert.Equal("1 3", Selected);
        Tap(1, 0);
        Assert.Equal("3", Selected);
        Tap(-4, 4);
        Assert.Equal("", Selected);
        Assert.Equal(["select 1", "select 3"], game.Asked);
    }

    [Fact]
    public void A_sweep_selects_one_run_of_cards_and_takes_it_back()
    {
        Hand.contentDeselectOnSwipeBack = true;
        Press(2, 0);
        Move(4, 0);
        Assert.Equal("2 3 4", Selected);
        Move(3, 0);
        Assert.Equal("2 3", Selected);
        Move(0, 0);
        Assert.Equal("0 1 2", Selected);
        Release();
        Assert.Equal("0 1 2", Selected);
    }

    [Fact]
    public void A_sweep_from_beside_the_cards_selects_them_whatever_was_tapped_before()
    {
        Hand.contentsCanBeSweepedFromOtherPile = true;
        Tap(1, 0);
        Tap(1, 0);
        Press(-4, 0);
        Move(2, 0);
        Assert.Equal("2", Selected);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Chosen_cards_rise_and_sink_with_and_without_highlights(bool areHighlighted)
    {
        (Hand.useSelectionExtraOffset, Hand.selectionExtraOffset) = (true, new Vector3(0, 0.25f, 0));
        foreach (var card in Hand.myCards)
            card.canBeHighlighted = areHighlighted;
        Press(1, 0);
        Move(2, 0);
        Release();
        Pass(0.25f);
        Assert.Equal([0, 0.25f, 0.25f, 0, 0], Heights());
        Tap(1, 0);
        Pass(0.25f);
        Assert.Equal([0, 0, 0.25f, 0, 0], Heights());
    }

    [Fact]
    public void A_card_that_is_chosen_on_its_way_rises_like_the_others()
    {
        (Hand.useSelectionExtraOffset, Hand.selectionExtraOffset) = (true, new Vector3(0, 0.25f, 0));
        Press(1, 0);
        // It is to join a drag, which doesn't come.
        Table.thisTouchAddMovingCardsToDrag = true;
        Bridge.InsideUpdateGraphics(State([0, 1, 2, 3, 4, 5], [], []), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.25f);
        Release();
        Pass(0.5f);
        Assert.Equal(("1 5", 0.25f), (Selected, Card(5).Object.LocalPosition.Y));
    }

    [Fact]
    public void Cards_that_the_finger_draws_along_sink_when_it_begins_to_drag_from_elsewhere()
    {
        (Hand.useDrawOffset, Hand.usePreReArrDrawOffset) = (true, true);
        Press(1, 0);
        Move(1, 0.5f);
        Assert.Equal([0, 0.5f, 0, 0, 0], Heights());
        Table.ChangeCurrDragContainer(Hand);
        Pass(0.25f);
        Assert.Equal([0, 0.5f, 0, 0, 0], Heights());
        Table.ChangeCurrDragContainer(Piles[1]);
        Pass(0.5f);
        Move(1, 0.75f);
        Assert.Equal(new float[5], Heights());
    }

    [Fact]
    public void Dragged_cards_follow_the_finger_and_come_home_as_they_were()
    {
        Tap(1, 0);
        Press(2, 0);
        Move(2, 4);
        Assert.Equal((true, "1 2", Hand), (Table.isDraggingCards, Ids(dragPile), Card(1).myOwner));
        Pass(0.25f);
        Move(3, 5);
        Assert.InRange(Vector3.Distance(new Vector3(3, 5, 0), Card(1).Object.Position), 0, 0.001f);
        Assert.Equal(ColliderState.DISABLED, Card(1).GetTouchColliderState());
        Release();
        Assert.Equal(("1 2", false), (Selected, Table.isDraggingCards));
        Pass(0.25f);
        Assert.Equal((new Vector3(1, 0, -0.1f), Hand.Object, false), (Card(1).Object.LocalPosition, Card(1).Object.Parent, Card(1).isDragged));
        Assert.Equal(ColliderState.ENABLED, Card(2).GetTouchColliderState());
        Assert.Equal("dropped", game.Asked[^1]);
        Assert.Equal(["drag from 0 ends"], sounds.Heard.Where(sound => !sound.StartsWith("leaves")));
    }

    [Fact]
    public void Cards_that_the_finger_holds_stay_chosen_while_others_move()
    {
        Press(2, 0);
        Move(2, 4);
        Bridge.InsideUpdateGraphics(State([0, 1, 2, 3, 4], [5], []), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.25f);
        Assert.Equal("2", Selected);
        Release();
        Assert.Equal("2", Selected);
    }

    [Fact]
    public void A_card_on_its_way_home_gets_there_whatever_follows()
    {
        Table.dragEndAnimTime = 1;
        Press(2, 0);
        Move(2, 4);
        Pass(0.25f);
        Release();
        Tap(-4, 4);
        var distance = Card(2).Object.Position.Y;
        // Another drag begins elsewhere, and a neighbour leaves.
        Press(4, 0);
        Move(-4, 9);
        Assert.InRange(Card(2).Object.Position.Y, 0, distance);
        Bridge.InsideUpdateGraphics(State([1, 2, 3, 4], [0], [5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.25f);
        Release();
        Pass(1);
        Assert.Equal([0, 1, 2, 3], Hand.myCards.Select(card => card.Object.LocalPosition.X));
    }

    [Fact]
    public void A_card_caught_on_its_way_home_is_later_heard_as_ever()
    {
        Table.dragEndAnimTime = 0.5f;
        for (var card = 2; card < 5; card++)
        {
            Press(card, 0);
            Move(card, 4);
            Release();
        }
        Pass(1);
        sounds.Heard.Clear();
        Bridge.InsideUpdateGraphics(State([0, 1, 2, 4], [3], [5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.25f);
        Pass(1);
        Assert.Equal(["leaves 0 for 1", "arrives from 0 on 1"], sounds.Heard);
    }

    [Fact]
    public void Cards_that_a_fast_finger_lets_go_before_they_move_are_later_heard_as_ever()
    {
        Tap(0, 0);
        Tap(1, 0);
        Pass(1);
        Press(2, 0);
        World.Pointer.Release(On(2, 4));
        Pass(1);
        sounds.Heard.Clear();
        Bridge.InsideUpdateGraphics(State([0, 2, 3, 4], [1], [5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.25f);
        Pass(1);
        Assert.Equal(["leaves 0 for 1", "arrives from 0 on 1"], sounds.Heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Cards_dropped_on_a_pile_are_the_games_to_move(bool previews)
    {
        game.Previews = previews;
        Press(2, 0);
        Move(2, 4);
        Move(0, -4);
        Release();
        Assert.Equal(["select 2", "drag", "over 2", "click 2 with 2"], game.Asked.Distinct());
        Assert.Equal(("0 1 3 4", "5 2", ""), (Ids(Hand), Ids(Target), Selected));
        Pass(2);
        Assert.Equal((Target.Object, false, ColliderState.ENABLED), (Card(2).Object.Parent, Card(2).isDragged, Card(2).GetTouchColliderState()));
    }

    [Fact]
    public void A_fast_finger_drops_a_card_where_it_leaves_and_taps_the_next_one_at_once()
    {
        Press(2, 0);
        World.Pointer.Release(On(0, -4));
        World.Pointer.Press(On(0, 0));
        World.Pointer.Release(On(0, 0));
        Pass(4 * Frame);
        Assert.Equal(("0 1 3 4", "5 2", "0"), (Ids(Hand), Ids(Target), Selected));
    }

    [Fact]
    public void A_finger_that_leaves_as_the_table_begins_to_take_input_taps_nothing()
    {
        Table.takeInput = false;
        Press(1, 0);
        Table.takeInput = true;
        Release();
        Assert.Equal("", Selected);
    }

    [Fact]
    public void A_possible_drop_is_shown_while_the_finger_is_over_the_pile()
    {
        game.Previews = true;
        Bridge.InsideUpdateGraphics(State([0, 1, 2, 3, 4], [], [5]), CardGraphicsInterfaceScript.UpdateType.DEAL_ALT, 0.25f);
        Pass(1);
        Press(2, 0);
        Move(2, 4);
        Move(0, -4);
        Assert.Equal(("0 1 3 4", "5 2", Hand), (Ids(Hand), Ids(Target), Card(2).myTrueOwner));
        Move(-4, 4);
        Assert.Equal(("preview ends: DRAG_OUTSIDE", "5", "0 1 2 3 4", "2"), (game.Asked[^1], Ids(Target), Ids(Hand), Selected));
        Pass(0.25f);
        Assert.Equal(dragPile.Object, Card(2).Object.Parent);
        Release();
        Pass(1);
        Assert.Equal((Hand, Hand.Object, false), (Card(2).myOwner, Card(2).Object.Parent, Card(2).isDragged));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_possible_drop_that_is_not_made_is_taken_back_whatever_the_touch_did_before(int updatesBefore)
    {
        game.Previews = true;
        Press(2, 0);
        Table.thisTouchResponseActionWasTaken = true;
        Move(2, 4);
        for (var i = 0; i < updatesBefore; i++)
            Bridge.InsideUpdateGraphics(State([0, 1, 2, 3, 4], [], [5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.2f);
        Move(0, -4);
        Pass(1);
        Assert.Equal("5 2", Ids(Target));
        Target.onSelectionCallback = false;
        Release();
        Assert.Equal("5", Ids(Target));
    }

    [Fact]
    public void A_possible_drop_is_taken_back_at_once_also_while_others_move()
    {
        game.Previews = true;
        Press(2, 0);
        Move(2, 4);
        Bridge.InsideUpdateGraphics(State([0, 1, 2, 3, 4], [5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 4);
        Move(0, -4);
        Assert.Equal("2", Ids(Target));
        Pass(2);
        Move(-4, 4);
        Assert.Equal(("0 1 2 3 4", ""), (Ids(Hand), Ids(Target)));
        Assert.InRange(Bridge.isBusyTimer, 0, 2);
        Release();
        Pass(0.5f);
        Assert.Equal(new Vector3(2, 0, -0.2f), Card(2).Object.LocalPosition);
    }

    [Fact]
    public void A_card_that_is_not_dropped_keeps_its_place_also_when_somebody_else_has_played()
    {
        game.Previews = true;
        Press(2, 0);
        Move(2, 4);
        Move(0, -4);
        Bridge.InsideUpdateGraphics(State([0, 1, 2, 3, 4], [5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.25f);
        Pass(0.5f);
        Move(-4, 4);
        Release();
        Assert.Equal("0 1 2 3 4", Ids(Hand));
    }

    [Fact]
    public void Of_possible_drops_that_have_to_wait_only_the_last_one_does_and_only_while_the_drag_lasts()
    {
        game.Previews = true;
        Press(2, 0);
        Move(2, 4);
        for (var i = 0; i < 2; i++)
            Bridge.InsideUpdateGraphics(State([0, 1, 2, 3, 4], [], [5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 1);
        for (var x = 0; x < 3; x++)
            Move(x, -4);
        Assert.Equal(
            [CardGraphicsInterfaceScript.UpdateType.MOVE, CardGraphicsInterfaceScript.UpdateType.PREVIEW],
            Bridge.pendingUpdates.Select(update => update.updateType));
        Move(-4, 4);
        Release();
        Pass(4);
        Assert.Equal(("0 1 2 3 4", "5"), (Ids(Hand), Ids(Target)));
    }

    [Fact]
    public void A_refused_drag_is_asked_for_once_and_moves_cards_within_their_pile_instead()
    {
        game.AllowsDrags = false;
        Hand.contentsCanBeReArranged = true;
        Hand.selectionReArrangeDist = new Vector3(9, 0.5f, 0);
        Press(1, 0);
        Move(1, 1);
        Assert.Equal((false, true), (Table.isDraggingCards, Table.isReArrangingCards));
        Move(3, 1);
        Assert.Equal("0 2 3 1 4", Ids(Hand));
        Move(1, 0);
        Move(0, 1);
        Assert.Equal(["select 1", "drag", "move within", "drag"], game.Asked);
        Release();
        Pass(1);
        Assert.Equal(("1 0 2 3 4", Vector3.Zero), (Ids(Hand), Card(1).Object.LocalPosition));
    }

    [Fact]
    public void The_game_is_asked_about_a_drag_at_each_touch()
    {
        // The finger comes down outside, as on the lower cards of a column.
        Hand.selectionSweepDist = new Vector3(0.4f, 0.4f, 0);
        game.AllowsDrags = false;
        Press(2, 0);
        Release();
        game.AllowsDrags = true;
        Press(2, 0);
        Assert.True(Table.isDraggingCards);
    }

    [Fact]
    public void A_finger_that_goes_on_to_another_pile_leaves_its_cards_flat_and_moves_none_there_yet()
    {
        game.AllowsDrags = false;
        foreach (var pile in (ReadOnlySpan<CardContainerScript>)[Hand, Piles[1]])
            (pile.contentsCanBeReArranged, pile.selectionReArrangeDist, pile.onCardSwipeMakeThisDragParent) = (true, new Vector3(9, 0.5f, 0), true);
        Begin([0, 1], [2, 3, 4]);
        Tap(0, -2);
        Press(0, 0);
        Move(0, 1);
        Assert.True(Hand.isReArranging);
        Move(2, -2);
        Assert.Equal("2 3 4", Ids(Piles[1]));
        Release();
        Pass(1);
        Assert.Equal((false, false, 0), (Hand.isReArranging, Piles[1].isReArranging, Card(0).Object.LocalPosition.Y));
    }

    [Fact]
    public void A_long_click_scrolls_and_the_first_one_may_find_no_pile()
    {
        Hand.forceDistinguishLongClickOnOnChildren = Hand.distinguishLongClickForChildren = true;
        Hand.forceLongClickActionOnChildren = true;
        Hand.longClickActionForChildren = TouchReactionType.ON_SWEEP_MOVE_X;
        Press(1, 0);
        Move(2, 0);
        Release();
        Hand.longClickActionForChildren = TouchReactionType.PARENT_ON_SWEEP_MOVE_X;
        Hand.scrollingMultiplier = 2;
        Press(1, 0);
        Move(2.5f, 0);
        Release();
        Assert.Equal(["scrolled 3"], ((Row)Hand).Heard.Where(what => what.StartsWith("scrolled") && what != "scrolled 0"));
    }

    [Theory]
    [InlineData(TouchReactionType.PARENT_ON_SWEEP_MOVE_X, SpecialActionType.NOTHING)]
    [InlineData(TouchReactionType.REGULAR, SpecialActionType.INIT_SWEEP_MOVE_X)]
    public void A_finger_that_rests_scrolls_nothing_also_on_a_table_seen_in_depth(TouchReactionType onLongClick, SpecialActionType onSecondCard)
    {
        (Table.isIn3D, Camera.Main!.Orthographic) = (true, false);
        Hand.forceDistinguishLongClickOnOnChildren = Hand.distinguishLongClickForChildren = Hand.forceLongClickActionOnChildren = true;
        (Hand.longClickActionForChildren, Hand.onSecondCardDragAction, Hand.contentCanBeDragged) = (onLongClick, onSecondCard, false);
        Press(3, 0);
        if (onSecondCard != SpecialActionType.NOTHING)
            Move(4, 0);
        Pass(2 * Frame);
        Assert.All(((Row)Hand).Heard.Where(what => what.StartsWith("scrolled")), what => Assert.Equal("scrolled 0", what));
        Assert.Contains("scrolled 0", ((Row)Hand).Heard);
    }

    [Fact]
    public void The_game_hears_once_of_a_tap_and_of_a_short_drag_also_where_long_clicks_differ()
    {
        (Table.applyActionsOnRelease, Table.shortTouchMaxMoveDist, Target.onSwipeAskLogicForSnap) = (true, 9, false);
        Hand.forceDistinguishLongClickOnOnChildren = Hand.distinguishLongClickForChildren = true;
        Tap(1, 0);
        Press(1, 0);
        Move(1, -4);
        Release();
        Hand.sendToLogicWhenChildClicked = true;
        Tap(0, 0);
        Assert.Equal(["select 1", "drag", "click 2 with 1", "select 0", "click 0 with 0"], game.Asked);
    }

    [Fact]
    public void Whatever_fingers_do_no_card_is_lost()
    {
        Hand.contentsCanBeReArranged = Hand.contentDeselectOnSwipeBack = Hand.contentChainSelectOnSwipe = true;
        Hand.selectionReArrangeDist = new Vector3(9, 0.5f, 0);
        (Piles[1].contentCanBeDragged, Piles[1].selectionSweepDist) = (true, new Vector3(1));
        (Target.contentCanBeDragged, Target.onNewAreaReSendSnap) = (true, true);
        var dice = new Random(5);
        for (var touch = 0; touch < 400; touch++)
        {
            game.Previews = dice.Next(2) == 0;
            game.AllowsDrags = dice.Next(4) > 0;
            Table.applyActionsOnRelease = dice.Next(2) == 0;
            Press(dice.Next(-1, 6), -dice.Next(0, 7));
            for (var move = dice.Next(6); move > 0; move--)
            {
                Move(dice.Next(-1, 6), dice.Next(-7, 3));
                if (dice.Next(8) == 0)
                    Bridge.InsideUpdateGraphics(State([0, 1], [2, 3], [4, 5]), CardGraphicsInterfaceScript.UpdateType.MOVE, 0.25f);
            }
            Release();
        }
        Pass(8);
        Assert.Equal(Enumerable.Range(0, 6), Piles.SelectMany(pile => pile.myCards).Select(card => card.index).Order());
        foreach (var card in Table.cardsList)
            Assert.Equal((card!.myOwner!.Object, card.myOwner, false, ColliderState.ENABLED), (card.Object.Parent, card.myTrueOwner, card.isDragged, card.GetTouchColliderState()));
    }

    private void Tap(float x, float y)
    {
        Press(x, y);
        Release();
    }

    private void Press(float x, float y)
    {
        World.Pointer.Press(On(x, y));
        Pass(Frame);
    }

    private void Move(float x, float y)
    {
        World.Pointer.Move(On(x, y));
        Pass(2 * Frame);
    }

    private void Release()
    {
        World.Pointer.Release(World.Pointer.Position);
        Pass(2 * Frame);
    }

    private static Vector2 On(float x, float y) => Camera.ToScreen(Camera.Main, new Vector3(x, y, 0));
}
