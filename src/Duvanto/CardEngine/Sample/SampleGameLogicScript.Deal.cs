namespace CardEngine;

/// <summary>The pack, and how it comes to the players.</summary>
public sealed partial class SampleGameLogicScript
{
    private const int Exchanges = 200;

    /// <summary>From the nine up to the ace.</summary>
    private static readonly CardValue[] ranks = [CardValue.NINE, CardValue.TEN, CardValue.JACK, CardValue.QUEEN, CardValue.KING, CardValue.ACE];

    /// <summary>All cards lie on the stock.</summary>
    public SampleGameState CreateStartGameState()
    {
        var stock = new SampleDeckScript();
        foreach (var suit in Enum.GetValues<CardSuits>())
        {
            for (var i = 0; i < ranks.Length; i++)
            {
                stock.cardsList.Add(new SampleCardObj
                {
                    value = ranks[i],
                    suit = suit,
                    cardId = stock.cardsList.Count,
                    sortValue = (int)CardValue.NINE + i,
                });
            }
        }
        var discard = new SampleDeckScript { deckId = 1 };
        List<SampleDeckScript> hands = [.. Enumerable.Range(2, playersNumber).Select(static id => new SampleDeckScript { deckId = id })];
        return new SampleGameState
        {
            allCards = [.. stock.cardsList],
            allDecks = [stock, discard, .. hands],
            deckPile = stock,
            discardPile = discard,
            playerHands = hands,
        };
    }

    /// <summary>Shuffles all cards into the stock.</summary>
    public void SetPreDealState(SampleGameState state)
    {
        List<SampleCardObj> cards = [.. state.allCards];
        for (var i = 0; i < Exchanges; i++)
        {
            var (one, other) = (Dice.Range(0, cards.Count), Dice.Range(0, cards.Count));
            (cards[one], cards[other]) = (cards[other], cards[one]);
        }
        foreach (var deck in state.allDecks)
            deck.cardsList.Clear();
        foreach (var card in cards)
            card.deckId = state.deckPile!.deckId;
        state.deckPile!.cardsList.AddRange(cards);
    }

    /// <summary>Gives the players a card each in turn until none is left.</summary>
    public void DealCardsInState(SampleGameState state)
    {
        for (var player = 0; state.deckPile!.Top is { } card; player = IncreasePlayerNr(player, null))
            SendSampleCardToDeck(state, card, state.playerHands[player].deckId);
    }

    public void SendSampleCardToDeck(SampleGameState state, SampleCardObj card, int deckId)
    {
        if (card.deckId == deckId)
            return;
        state.allDecks[card.deckId].cardsList.Remove(card);
        state.allDecks[deckId].cardsList.Add(card);
        card.deckId = deckId;
    }

    /// <param name="state">Who has no cards there is passed over; without one nobody is.</param>
    public int IncreasePlayerNr(int playerNr, SampleGameState? state) => Step(playerNr, 1, state);

    public int DecreasePlayerNr(int playerNr, SampleGameState? state) => Step(playerNr, -1, state);

    /// <summary>Who begins.</summary>
    public int GetPlayerIdWithNineHeart(SampleGameState state)
    {
        var holder = state.playerHands.Take(playersNumber).ToList().FindIndex(static hand => hand.cardsList.Exists(IsNineOfHearts));
        return holder >= 0 ? holder : state.playerHands.Count - 1;
    }

    private int Step(int player, int by, SampleGameState? state)
    {
        for (var i = 0; i < playersNumber; i++)
        {
            player = (player + by + playersNumber) % playersNumber;
            if (state is null || state.playerHands[player].cardsList.Count > 0)
                break;
        }
        return player;
    }

    private static bool IsNineOfHearts(SampleCardObj card) => card is { value: CardValue.NINE, suit: CardSuits.HEART };
}
