using System.Numerics;

namespace Duvanto.Tests.Cards;

public sealed class SampleGameTests : WorldTest
{
    private readonly SampleGameLogicScript rules;

    public SampleGameTests() => rules = new SceneObject("Rules", active: false).Add<SampleGameLogicScript>();

    [Theory]
    [InlineData(nameof(CardTableScene.BuildFlat))]
    [InlineData(nameof(CardTableScene.BuildInDepth))]
    public void A_game_is_played_to_its_end_and_the_table_always_shows_it(string view)
    {
        var game = Open(view);
        var turns = 0;
        Test.StepUntil(() => game.currGamePhase == GamePhase.GAME_END || PlayForUser(), atMost: 1000);
        Assert.InRange(turns, 6, 300);
        Assert.Equal(24, game.currGameState.discardPile!.cardsList.Count);

        bool PlayForUser()
        {
            if (!WaitsForUser(game))
                return false;
            turns++;
            foreach (var deck in game.currGameState.allDecks)
            {
                var pile = CardGraphicsControllerScript.Instance!.containersList[deck.deckId]!;
                Assert.Equal(deck.cardsList.Select(card => card.cardId).Order(), pile.myCards.Select(card => card.index).Order());
            }
            if (!game.currGameState.playerHands[0].cardsList.Exists(card => Click(game, card)))
                game.PlayerTakeCards();
            return false;
        }
    }

    [Theory]
    [InlineData(nameof(CardTableScene.BuildFlat))]
    [InlineData(nameof(CardTableScene.BuildInDepth))]
    public void The_finger_takes_a_card_to_the_table(string view)
    {
        var game = Open(view);
        Test.StepUntil(() => WaitsForUser(game) && game.currGameState.discardPile!.cardsList.Count > 0, atMost: 60);
        var hand = game.currGameState.playerHands[0];
        var highest = hand.cardsList.MaxBy(SampleGameLogicScript.GetCardPoints)!;
        var card = CardGraphicsControllerScript.Instance!.cardsList[highest.cardId]!;
        // Its left edge is not covered by others, and its lower end is part of it also where it is held up.
        var from = Camera.ToScreen(Camera.Main, card.Object.ToWorld(new Vector3(-0.4f, -0.6f, 0)));
        var to = Camera.ToScreen(Camera.Main, CardGraphicsControllerScript.Instance.containersList[1]!.Object.Position);
        World.Pointer.Press(from);
        for (var i = 1; i <= 10; i++)
        {
            World.Pointer.Move(Vector2.Lerp(from, to, i / 10f));
            Test.Step();
            if (i != 5)
                continue;
            // Half-way it has caught up with the finger.
            Test.Step(30);
            Assert.InRange(Vector2.Distance(Camera.ToScreen(Camera.Main, card.Object.Position), Vector2.Lerp(from, to, 0.5f)), 0, 1);
        }
        Assert.Contains(highest, hand.cardsList);
        World.Pointer.Release(to);
        Test.Step(2);
        Assert.Equal(highest, game.currGameState.discardPile!.cardsList[^1]);
        Assert.False(WaitsForUser(game));
    }

    [Theory]
    [InlineData(nameof(CardTableScene.BuildFlat))]
    [InlineData(nameof(CardTableScene.BuildInDepth))]
    public void A_held_card_covers_the_piles_numbers_but_not_its_own_and_comes_home_above_the_others(string view)
    {
        var game = Open(view);
        Test.StepUntil(() => WaitsForUser(game), atMost: 60);
        var piles = CardGraphicsControllerScript.Instance!.containersList;
        var (card, number) = (piles[2]!.myCards[0], piles[4]!.myCounters[0].baseObj!);
        World.Pointer.Press(Camera.ToScreen(Camera.Main, card.Object.ToWorld(new Vector3(-0.4f, 0, 0))));
        Test.Step();
        World.Pointer.Move(Camera.ToScreen(Camera.Main, number.Position));
        Test.Step(30);
        var points = CardTable.Sprite("Points", card.Object, "shadow", Vector2.One, -0.01f, CardTable.CardLayer);
        Test.Step();
        Assert.False(Covers(card, points.Object, Vector3.Zero));
        Assert.True(Covers(card, number, Vector3.Zero));
        World.Pointer.Release(World.Pointer.Position);
        Test.Step(15);
        Assert.True(Covers(card, piles[2]!.myCards[1].Object, new Vector3(0.4f, -0.5f, 0)));
    }

    [Fact]
    public void The_other_players_cards_can_not_be_chosen()
    {
        var game = Open(nameof(CardTableScene.BuildFlat));
        Test.StepUntil(() => WaitsForUser(game), atMost: 60);
        foreach (var hand in CardGraphicsControllerScript.Instance!.containersList[3..])
        {
            World.Pointer.Press(Camera.ToScreen(Camera.Main, hand!.myCards[2].Object.Position));
            Test.Step(2);
            Assert.Equal((hand, ""), (CardGraphicsControllerScript.Instance.touchedScript, string.Join(' ', CardGraphicsControllerScript.Instance.GetSelectedCardsIds(false))));
            World.Pointer.Release(World.Pointer.Position);
            Test.Step(2);
        }
    }

    [Theory]
    [InlineData(PrefsValues.YesNoValue.YES, 1)]
    [InlineData(PrefsValues.YesNoValue.NO, 0)]
    public void Cards_are_heard_as_the_settings_say(PrefsValues.YesNoValue sound, float volume)
    {
        PrefsManager.Instance.Sound = sound;
        var game = Open(nameof(CardTableScene.BuildFlat));
        Test.StepUntil(() => game.currGamePhase != GamePhase.GAME_STARTING, atMost: 60);
        Assert.All(CardSoundsControllerScript.Instance!.audioSources, source => Assert.Equal((volume, true), (source.Volume, source.Clip is not null)));
    }

    [Fact]
    public void The_next_game_is_played_with_the_deck_that_was_chosen()
    {
        Open(nameof(CardTableScene.BuildFlat));
        var decks = CardSetLoaderScript.Instance!;
        decks.currLoadedSpriteSet = 1;
        CardGraphicsControllerScript.Instance!.Restart();
        Test.Step(60);
        Assert.Equal(1, decks.currLoadedSpriteSet);
    }

    [Theory]
    [InlineData("", "9h", "9h")]
    [InlineData("", "9s 9h", null)]
    [InlineData("", "9s 9c 9h", "9h 9c 9s")]
    [InlineData("", "10h", null)]
    [InlineData("9h 13d", "13s", "9h 13d 13s")]
    [InlineData("9h 13d", "1s", "9h 13d 1s")]
    [InlineData("9h 10d", "9s", null)]
    [InlineData("9h", "11s 11c", null)]
    [InlineData("9h", "11s 11c 12d 11d", "9h 11s 11c 11d")]
    public void What_the_user_may_play(string played, string chosen, string? expected)
    {
        var state = Deal(played, chosen);
        var isPlayed = rules.TryToSendPlayerCards(state, [.. state.playerHands[0].cardsList], 0);
        Assert.Equal((expected is not null, expected ?? played), (isPlayed, Names(state.discardPile!)));
    }

    [Fact]
    public void The_card_touched_last_lies_on_top_as_the_preview_shows()
    {
        var state = Deal("9h", "11s 11c 11d");
        var hand = state.playerHands[0].cardsList;
        (state.currentPlayer, state.lastSelectedCard) = (0, hand[0]);
        (rules.currGameState, rules.currGamePhase) = (state, GamePhase.PLAYERS_MOVE);
        var bridge = rules.interfaceScript = new SceneObject("Bridge").Add<SampleGraphicInterfaceScript>();
        var touch = new LogicCallInfoHolder { selectedCards = hand.ConvertAll(card => card.cardId) };
        rules.OnContainerDragEnter(state.discardPile!.deckId, touch);
        Assert.Equal("9h 11c 11d 11s", Names(bridge.currGameState!.discardPile!));
        rules.OnContainerClicked(state.discardPile.deckId, touch);
        Assert.Equal("9h 11c 11d 11s", Names(state.discardPile));
    }

    [Theory]
    [InlineData("", "9s 10h 9h", "9h", false)]
    [InlineData("", "9s 9c 9h", "9h 9s 9c", false)]
    [InlineData("", "9s 9c", "", false)]
    [InlineData("9h 10d", "1h 11s 11c", "9h 10d 11s", true)]
    [InlineData("9h 10d", "11s 11c 11d", "9h 10d 11d 11c 11s", true)]
    // It never skips its lowest card.
    [InlineData("9h 10d 10h", "9c 1h", "9h", false)]
    public void What_the_computer_plays(string played, string hand, string expected, bool isSpade)
    {
        var state = Deal(played, hand);
        Assert.Equal(expected.Length > 0, rules.CPUMakeAMove(state, 0));
        Assert.Equal((expected, isSpade), (Names(state.discardPile!), rules.lastCardWasSpade));
    }

    [Fact]
    public void A_turn_passes_over_empty_hands_either_way()
    {
        var state = Deal("9h", "10h");
        rules.SendSampleCardToDeck(state, state.deckPile!.cardsList[0], state.playerHands[2].deckId);
        Assert.Equal((2, 2, 3, 0), (
            rules.IncreasePlayerNr(0, state), rules.DecreasePlayerNr(0, state), rules.DecreasePlayerNr(0, null), rules.IncreasePlayerNr(2, state)));
    }

    private SampleGameLogicScript Open(string view)
    {
        AppServices.Build();
        Test.Load(view == nameof(CardTableScene.BuildFlat) ? CardTableScene.BuildFlat : CardTableScene.BuildInDepth);
        return World.Find("Game")!.Get<SampleGameLogicScript>()!;
    }

    /// <summary>Whether that point of a card looks the same without something else.</summary>
    private bool Covers(BaseItemScript card, SceneObject other, Vector3 point)
    {
        var at = Camera.ToScreen(Camera.Main, card.Object.ToWorld(point));
        var seen = Look();
        other.SetActive(false);
        return seen == Look();

        Color Look() => World.Capture()[(int)at.X, (int)at.Y];
    }

    private static bool WaitsForUser(SampleGameLogicScript game) =>
        CardGraphicsInterfaceScript.Instance is { isBusyTimer: <= 0, pendingUpdates.Count: 0 } && game.IsPlayersTurn(null);

    /// <summary>A state in which these cards have been played, and the first player holds those.</summary>
    private SampleGameState Deal(string played, string hand)
    {
        var state = rules.CreateStartGameState();
        foreach (var (names, deck) in new[] { (played, state.discardPile!), (hand, state.playerHands[0]) })
        {
            foreach (var name in names.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                rules.SendSampleCardToDeck(state, state.allCards.Find(card => NameOf(card) == name)!, deck.deckId);
        }
        return state;
    }

    private static bool Click(SampleGameLogicScript game, SampleCardObj card) =>
        game.OnContainerClicked(1, new LogicCallInfoHolder { selectedCards = [card.cardId] }).responseActionWasTaken;

    private static string Names(SampleDeckScript deck) => string.Join(' ', deck.cardsList.Select(NameOf));

    private static string NameOf(SampleCardObj card) => $"{(int)card.value + 1}{char.ToLowerInvariant(card.suit.ToString()[0])}";
}
