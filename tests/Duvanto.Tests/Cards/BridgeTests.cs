using System.Numerics;
using static CardEngine.CardGraphicsInterfaceScript;

namespace Duvanto.Tests.Cards;

public sealed class BridgeTests : TableTest
{
    private int quietSpells;

    [Fact]
    public void Updates_are_shown_one_after_another_whenever_they_come()
    {
        Begin([0, 1], []);
        Bridge.EventAnimationsFinished += () => quietSpells++;
        Send([1], [0]);
        Send([], [0, 1]);
        Assert.Equal("1 | 0 |  | ", AllIds);
        Test.StepUntil(() => Bridge.isBusyTimer <= 0);
        Send([0, 1], []);
        Assert.Equal((2, "1 | 0 |  | "), (Bridge.pendingUpdates.Count, AllIds));
        Test.Step();
        Assert.Equal((" | 0 1 |  | ", 0), (AllIds, quietSpells));
        Pass(2.5f);
        Assert.Equal(("0 1 |  |  | ", 1), (AllIds, quietSpells));
    }

    [Fact]
    public void An_update_put_into_the_queue_while_nothing_moves_is_shown_and_holds_up_none()
    {
        Begin([0, 1], []);
        Bridge.AddUpdateToPendingList(State([1], [0]), null, null, null, UpdateType.MOVE, -1, -1);
        Send([], [0, 1]);
        Pass(2.5f);
        Assert.Equal((" | 0 1 |  | ", 0), (AllIds, Bridge.pendingUpdates.Count));
    }

    [Fact]
    public void Without_a_table_an_update_waits()
    {
        Table.Object.Destroy();
        Test.Step();
        Bridge.InsideUpdateGraphics(State([0]), Piles, null, UpdateType.GAME_START, -1);
        Assert.Single(Bridge.pendingUpdates);
        var later = new SceneObject("Table").Add<CardGraphicsControllerScript>();
        (later.cardTemplate, later.cardSprites) = (Table.cardTemplate, Table.cardSprites);
        Pass(1 + 2 * Frame);
        Assert.Equal("0", Ids(Piles[0]));
    }

    [Theory]
    [InlineData(UpdateType.MOVE)]
    [InlineData(UpdateType.REMOVE_CARDS)]
    [InlineData(UpdateType.ADD_CARDS)]
    public void A_preview_is_taken_back_to_the_last_real_state(UpdateType before)
    {
        Begin([0, 1, 2], []);
        var change = before switch { UpdateType.MOVE => State([0, 1, 2]), UpdateType.ADD_CARDS => State([3]), _ => State([2]) };
        Bridge.InsideUpdateGraphics(change, before, -1);
        Pass(2);
        var expected = AllIds;
        Card(0).SetSelected(true);
        Bridge.InsideUpdateGraphics(State([1], [0]), UpdateType.PREVIEW, -1);
        Assert.Equal((Piles[1], Piles[0], true), (Card(0).myOwner, Card(0).myTrueOwner, Bridge.thisUpdateWasPreview));
        Bridge.InsideUpdateGraphics(null, UpdateType.UN_PREVIEW, -1);
        Assert.Equal((Piles[0], false, false), (Card(0).myOwner, Card(0).trueOwnerChanged, Bridge.thisUpdateWasPreview));
        Assert.Equal(expected, AllIds);
    }

    [Theory]
    [InlineData(UpdateType.DELAY)]
    [InlineData(UpdateType.ADD_CARDS)]
    public void A_preview_can_be_taken_back_also_after_what_moves_no_cards(UpdateType meanwhile)
    {
        Begin([0, 1], []);
        Bridge.InsideUpdateGraphics(State([1], [0]), UpdateType.PREVIEW, -1);
        Bridge.InsideUpdateGraphics(State([], [], [2]), meanwhile, -1);
        Pass(2);
        Bridge.InsideUpdateGraphics(null, UpdateType.UN_PREVIEW, -1);
        Assert.Equal("0 1", Ids(Piles[0]));
    }

    [Fact]
    public void A_preview_that_is_taken_back_while_it_waits_is_never_shown()
    {
        Begin([0, 1], []);
        for (var i = 0; i < 2; i++)
            Bridge.InsideUpdateGraphics(State([1, 0], []), UpdateType.MOVE, 0.5f);
        Bridge.InsideUpdateGraphics(State([1], [0]), UpdateType.PREVIEW, -1);
        Bridge.InsideUpdateGraphics(null, UpdateType.UN_PREVIEW, -1);
        Pass(3);
        Assert.Equal("0 1", Ids(Piles[0]));
    }

    [Fact]
    public void A_preview_that_is_taken_back_leaves_points_and_whose_turn_it_is_as_they_were_said_last()
    {
        // One for all updates.
        var info = new CardUpdateInfoScript();
        Begin([0], []);
        Say(UpdateType.MOVE, 0, player: 1, points: 3, pilePoints: [5]);
        Say(UpdateType.UPDATE_UI, 0, player: 2, points: 7);
        var said = Bridge.previousUpdateData.updateScript!;
        Assert.Equal((2, false, true), (said.currentPlayer, said.applyWaitTimer, info.applyWaitTimer));
        Say(UpdateType.ADD_CARDS, 1, player: -1, points: 0);
        ShowAndTakeBack();
        Assert.Equal((2, 7, 5, 0), (Bridge.currentActivePlayer, Card(0).points, Piles[0].points, Piles[1].points));
        Say(UpdateType.MOVE, 0, player: 1, points: 4);
        ShowAndTakeBack();
        Assert.Equal((1, 4, 5, 0), (Bridge.currentActivePlayer, Card(0).points, Piles[0].points, Piles[1].points));

        void ShowAndTakeBack()
        {
            Say(UpdateType.PREVIEW, 0, player: 0, points: 8, pilePoints: [9, 9]);
            Bridge.InsideUpdateGraphics(null, UpdateType.UN_PREVIEW, -1);
        }

        void Say(UpdateType type, int card, int player, int points, params int[] pilePoints)
        {
            info.currentPlayer = player;
            Bridge.InsideUpdateGraphics(
                [new SimpleCardStruct { index = card, points = points }], null,
                [.. pilePoints.Select(static (it, pile) => new SimpleContainerStruct { index = pile, points = it })], info, type, -1);
            Pass(1 + 2 * Frame);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_preview_that_is_taken_back_leaves_the_turn_to_whom_the_game_begins_with(int player)
    {
        Bridge.InsideUpdateGraphics(State([0], []), Piles, null, new CardUpdateInfoScript(player, false), UpdateType.GAME_START, -1);
        Bridge.InsideUpdateGraphics(State([], [0]), null, null, new CardUpdateInfoScript(2, false), UpdateType.PREVIEW, -1);
        Bridge.InsideUpdateGraphics(null, UpdateType.UN_PREVIEW, -1);
        Assert.Equal(player, Bridge.currentActivePlayer);
    }

    [Theory]
    [InlineData(UpdateType.MOVE)]
    [InlineData(UpdateType.UN_PREVIEW)]
    public void A_preview_leaves_points_and_whose_turn_it_is_to_a_game_that_sets_them_itself(UpdateType end)
    {
        Begin([0, 1], []);
        // It said them once.
        Bridge.InsideUpdateGraphics(State([0, 1]), null, [new SimpleContainerStruct { index = 1, points = 3 }], UpdateType.MOVE, -1);
        Pass(2);
        Send(UpdateType.PREVIEW, [0], [1]);
        (Piles[1].points, Bridge.currentActivePlayer) = (5, 1);
        Bridge.UpdateCurrPlayerMarkObj();
        Send(end, [0], [1]);
        Assert.Equal((5, 1), (Piles[1].points, Bridge.currentActivePlayer));
    }

    [Theory]
    [InlineData(UpdateType.MOVE)]
    [InlineData(UpdateType.MOVE_SHUFFLE)]
    public void After_a_preview_a_card_lies_between_its_neighbours_again_also_where_another_one_has_come(UpdateType type)
    {
        Begin([0, 1, 2], [3]);
        Send(UpdateType.PREVIEW, [1, 2], [3, 0]);
        Send(type, [0, 1, 2, 3], []);
        Assert.Equal("0 1 2 3", Ids(Piles[0]));
        Assert.Single(((Row)Piles[0]).Heard, "+3");
    }

    [Theory]
    [InlineData(UpdateType.REMOVE_CARDS)]
    [InlineData(UpdateType.DEAL_ALT)]
    public void A_card_on_its_way_home_flies_on_while_another_one_leaves_there(UpdateType type)
    {
        Begin([0, 1], []);
        Send(UpdateType.PREVIEW, [1], [0]);
        Pass(0.5f);
        Bridge.InsideUpdateGraphics(null, UpdateType.UN_PREVIEW, -1);
        Send(type, [], [1]);
        Assert.Equal(MoveAnimationScript.AnimationType.TO_DECK, Card(0).GetAnimScript()!.animType);
    }

    [Fact]
    public void Cards_are_dealt_one_to_each_pile_in_turn_and_land_in_time()
    {
        Begin([0, 1, 2, 3], []);
        Send(UpdateType.DEAL_ALT, [], [], [0, 1, 2], [3]);
        // Three fifths of the usual three seconds would be for three cards; for four it is four fifths.
        Assert.Equal(2.4f, Bridge.isBusyTimer, 3);
        Assert.Equal("0 3 1 2", string.Join(' ', Table.cardsList.OrderBy(card => card!.GetAnimScript()!.GetLastFrame().time).Select(card => card!.index)));
        Assert.Equal(2.4f, Card(2).GetAnimScript()!.GetLastFrame().time, 3);
    }

    [Theory]
    [InlineData(UpdateType.MOVE, -1, 3, 1)]
    [InlineData(UpdateType.MOVE, 2.5f, 3, 2.5f)]
    [InlineData(UpdateType.DEAL, -1, 3, 1.8f)]
    [InlineData(UpdateType.DEAL, 1, 10, 1)]
    [InlineData(UpdateType.DEAL_ALT, -1, -1, 0)]
    [InlineData(UpdateType.PREVIEW, -1, 3, 0.2f)]
    [InlineData(UpdateType.OTHER, 0, 3, 0)]
    public void Each_kind_of_update_has_its_time(UpdateType type, float given, int cards, float expected)
    {
        Bridge.ApplyDefaultTimeForUpdate(ref given, type, cards);
        Assert.Equal(expected, given, 4);
    }

    [Fact]
    public void At_a_given_speed_the_far_card_takes_longer_and_holds_up_the_next_update()
    {
        Begin([0, 1], [], []);
        var info = new CardUpdateInfoScript { useTimeForUpdateAsCardSpeed = true };
        Bridge.InsideUpdateGraphics(State([1], [], [0]), null, null, info, UpdateType.MOVE, 0.5f);
        Assert.Equal((8, 8), (Card(0).GetAnimScript()!.GetLastFrame().time, Bridge.isBusyTimer));
    }

    [Fact]
    public void An_order_goes_to_the_piles_that_take_one_and_a_wild_card_is_laid_anew()
    {
        Begin([0, 1, 2], [3]);
        Piles[0].ignoreUpdateForcedCardOrder = false;
        var state = State([2, 1, 0], [3]);
        state[3] = state[3] with { wildCard = true };
        Bridge.InsideUpdateGraphics(state, null, null, new CardUpdateInfoScript(0, newApplyCardsOrder: true), UpdateType.MOVE, -1);
        Assert.Equal(("2 1 0", true, true), (Ids(Piles[0]), Card(3).wildCard, Card(3).GetAnimScript()!.animType != MoveAnimationScript.AnimationType.NONE));
    }

    [Theory]
    [InlineData(UpdateType.MOVE)]
    [InlineData(UpdateType.DEAL_ALT)]
    public void A_card_that_becomes_wild_stays_between_its_neighbours(UpdateType type)
    {
        Begin([0, 1, 2]);
        var state = State([0, 1, 2]);
        state[1] = state[1] with { wildCard = true };
        Bridge.InsideUpdateGraphics(state, null, null, new CardUpdateInfoScript(), type, -1);
        Assert.Equal(("0 1 2", true), (Ids(Piles[0]), Card(1).wildCard));
    }

    [Theory]
    [InlineData(true, "1 2 3 4")]
    [InlineData(false, "4 1 3 2")]
    public void A_card_that_is_added_to_a_hand_leaves_the_order_of_the_others(bool isSorted, string expected)
    {
        Piles[1].cardsInOrder = isSorted;
        Begin([0], [4, 1, 3]);
        Send(UpdateType.ADD_CARDS, [0], [1, 3, 4, 2]);
        Assert.Equal(expected, Ids(Piles[1]));
    }

    private void Send(params int[][] piles) => Send(UpdateType.MOVE, piles);

    private void Send(UpdateType type, params int[][] piles) => Bridge.InsideUpdateGraphics(State(piles), type, -1);
}
