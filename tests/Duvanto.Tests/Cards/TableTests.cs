using System.Numerics;
using static CardEngine.CardGraphicsControllerScript;
using static CardEngine.MoveAnimationScript;

namespace Duvanto.Tests.Cards;

public sealed class TableTests : TableTest
{
    [Fact]
    public void Cards_stand_at_the_places_of_their_ids_and_are_made_once()
    {
        Test.Expect("No container with id 3 for card with id: 0");
        Piles.RemoveAt(3);
        var gap = new SceneObject("Last").Add<CardContainerScript>();
        (gap.index, gap.cardsHidden) = (4, true);
        Piles.Add(gap);
        Begin([5], [3], [], [0], [1]);
        Assert.Equal([0, 1, null, 3, null, 5], Table.cardsList.Select(card => card?.index));
        Assert.Equal((Table.cardBackSprites![0].GetSpriteWithIndex(0), false), (Card(1).Image!.Sprite, Card(1).front));
        var first = Card(5);
        Table.InitNewCardsToScene(State([5, 6]), setCardsOrder: true);
        Assert.Equal((first, "5 6"), (Card(5), Ids(Piles[0])));
        Table.RemoveCardsFromScene(State([6, 5, 9]));
        Test.Step();
        Assert.Equal((4, "", 3), (Table.cardsList.Count, Ids(Piles[0]), World.FindAll<CardScript>().Count));
    }

    [Fact]
    public void A_card_that_is_listed_twice_or_again_in_the_next_game_is_there_once()
    {
        Begin([0, 1], [1]);
        Begin([0], [1, 1]);
        Table.InitNewCardsToScene(State([2], [2]), setCardsOrder: false);
        Test.Step();
        Assert.Equal(("0 2 | 1 |  | ", 3), (AllIds, World.FindAll<CardScript>().Count));
    }

    [Fact]
    public void The_table_keeps_its_pictures_while_the_game_fills_its_lists_anew()
    {
        var game = new SceneObject("Settings").Add<Pictures>();
        Begin([0]);
        game.Faces.Clear();
        Table.InitNewCardsToScene(State([1]), setCardsOrder: false);
        Assert.Equal("0 1", Ids(Piles[0]));
    }

    [Fact]
    public void A_batch_is_owned_at_once_and_each_pile_hears_of_it_once()
    {
        Begin([0, 1, 2, 3], [4]);
        Piles[0].SetSelected(true);
        ((Row)Piles[0]).Heard.Clear();
        ((Row)Piles[1]).Heard.Clear();
        List<CardMoveData> moves = [.. new[] { 0, 1, 3 }.Select(id => new CardMoveData
        {
            moveScript = Card(id).GetAnimScript(),
            cardScript = Card(id),
            targetContainer = Piles[1],
            time = 1,
        })];
        Assert.True(Table.MoveCards(moves, false, false, null, false, null, true));
        Assert.Equal(("2", "4 0 1 3", Piles[0], false), (Ids(Piles[0]), Ids(Piles[1]), moves[0].sourceContainer, Piles[0].selected));
        Assert.Equal(["-3", "+3"], [.. ((Row)Piles[0]).Heard, .. ((Row)Piles[1]).Heard]);
        Assert.Equal(new Vector3(3, 0, -0.3f), Card(3).Object.Position);
        Assert.Equal(ColliderState.DISABLED, Card(3).GetTouchColliderState());
        Pass(1 + 2 * Frame);
        Assert.Equal((new Vector3(3, 0, -0.3f), ColliderState.ENABLED), (Card(3).Object.LocalPosition, Card(3).GetTouchColliderState()));
    }

    [Fact]
    public void A_card_on_its_way_is_not_sent_again_until_it_has_arrived()
    {
        Begin([0], []);
        Piles[1].cardsHidden = true;
        var mover = Card(0).GetAnimScript()!;
        Card(0).ChangeOwner(Piles[1], false, false, false);
        Assert.True(Table.MoveCard(mover, Piles[1], CardMoveType.STRAIGHT, 1, 0));
        Pass(0.25f);
        var frames = mover.keyFrames;
        Assert.False(Table.MoveCard(mover, Piles[1], CardMoveType.STRAIGHT, 1, 0));
        Pass(0.25f);
        Assert.Same(frames, mover.keyFrames);
        Assert.Equal(0, Card(0).Object.LocalScale.X);
        Pass(0.5f + Frame);
        Assert.Equal((false, Card(0).backSprite, ColliderState.ENABLED), (Card(0).front, Card(0).Image!.Sprite, Card(0).GetTouchColliderState()));
        Assert.True(Table.MoveCard(mover, Piles[1], CardMoveType.STRAIGHT, 1, 0));
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.75f)]
    public void A_deck_switched_during_a_flight_is_seen_at_once_on_both_sides(float switchedAt)
    {
        Piles[0].cardsHidden = true;
        Begin([0], []);
        Table.MoveCards(new CardMoveData { moveScript = Card(0).GetAnimScript(), targetContainer = Piles[1], time = 1 });
        Pass(switchedAt);
        var (face, back) = (new Sprite(new Picture(1, 1)), new Sprite(new Picture(1, 1)));
        (Table.cardSprites, Table.cardBackSprites) = ([new([face])], [new([back])]);
        Table.UpdateCardSprites();
        for (var time = switchedAt; time < 1.25f; time += Frame)
        {
            Assert.Equal(time <= 0.5f ? back : face, Card(0).Image!.Sprite);
            Pass(Frame);
        }
    }

    [Fact]
    public void Dealt_cards_come_by_the_deal_point_and_turn_over_behind_it()
    {
        Begin([0, 1], []);
        Table.cardDealMidPos = new Vector3(0, 5, -4);
        Piles[1].cardsHidden = true;
        Table.MoveCards([Card(0).GetAnimScript()!, Card(1).GetAnimScript()!], [Piles[0], Piles[1]], [CardMoveType.MIDDLE, CardMoveType.MIDDLE]);
        Assert.Equal([0, 0.5f, 1], Card(0).GetAnimScript()!.keyFrames.Select(frame => frame.time));
        Assert.Equal([0, 0.5f, 0.75f, 1], Card(1).GetAnimScript()!.keyFrames.Select(frame => frame.time));
        Pass(0.5f);
        Assert.Equal(Table.cardDealMidPos, Card(1).Object.Position);
        Table.InstaEndAllAnimations();
        Assert.Equal((AnimationType.NONE, Piles[1].Object), (Card(1).GetAnimScript()!.animType, Card(1).Object.Parent));
    }

    private sealed class Pictures : CardsVarInterfaceScript
    {
        public List<CardSpriteSetInfo> Faces { get; } = [new([new Sprite(new Picture(1, 1))])];

        public override List<CardSpriteSetInfo> GetCardGraphicsList() => Faces;
    }
}
