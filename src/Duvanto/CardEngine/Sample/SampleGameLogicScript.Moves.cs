namespace CardEngine;

/// <summary>What may be played, and what the computer plays.</summary>
public sealed partial class SampleGameLogicScript
{
    private const int MostTaken = 3;

    /// <summary>What cards are worth against each other: the ace is the highest.</summary>
    public static int GetCardPoints(CardValue value) => value == CardValue.ACE ? (int)CardValue.KING + 1 : (int)value;

    public static int GetCardPoints(SampleCardObj card) => GetCardPoints(card.value);

    /// <summary>Answers whether the player made a move.</summary>
    public bool CPUMakeAMove(SampleGameState state, int playerId)
    {
        if (state.discardPile!.cardsList.Count == 0)
        {
            var opening = GetStartPlayList(state, playerId);
            if (opening.Count == 0)
                return false;
            Play(state, opening);
        }
        else
        {
            if (state.playerHands[playerId].cardsList.Count == 0)
                return false;
            if (HowBehindIsPlayer(state, playerId) < 0)
            {
                SetPlayerTakesThreeState(state, playerId);
                return true;
            }
            SetPlayerSendsCardsState(state, playerId, GetValuesListInHand(state, playerId)[0], true);
        }
        UpdateWasLastCardSpade(state);
        return true;
    }

    /// <summary>The nine of hearts, with all other nines if there are two or more of them.</summary>
    public List<SampleCardObj> GetStartPlayList(SampleGameState state, int playerId)
    {
        var nines = state.playerHands[playerId].cardsList.FindAll(static card => card.value == CardValue.NINE);
        if (nines.Find(IsNineOfHearts) is not { } first)
            return [];
        return nines.Count >= 3 ? [first, .. nines.Where(card => card != first)] : [first];
    }

    /// <summary>Each value once, the lowest first.</summary>
    public List<CardValue> GetValuesListInHand(SampleGameState state, int playerId) =>
        [.. state.playerHands[playerId].cardsList.Select(static card => card.value).Distinct().OrderBy(GetCardPoints)];

    /// <summary>By how much the player's lowest card beats the one on top; negative when it doesn't.</summary>
    public int HowBehindIsPlayer(SampleGameState state, int playerId) =>
        GetValuesListInHand(state, playerId) is [var lowest, ..] ? GetCardPoints(lowest) - PointsToBeat(state) : 0;

    /// <param name="havSpadeOnTop">A spade among them comes last; otherwise it doesn't.</param>
    public List<SampleCardObj> GetOrderedCardsListWithValue(SampleGameState state, int playerId, CardValue value, bool havSpadeOnTop)
    {
        var cards = state.playerHands[playerId].cardsList.FindAll(card => card.value == value);
        var spade = cards.FindIndex(static card => card.suit == CardSuits.SPADE);
        var last = cards.Count - 1;
        if (spade < 0 || last < 1 || havSpadeOnTop == (spade == last))
            return cards;
        var other = havSpadeOnTop ? last : last - 1;
        (cards[spade], cards[other]) = (cards[other], cards[spade]);
        return cards;
    }

    /// <summary>Plays the cards of a value; of two only one.</summary>
    public bool SetPlayerSendsCardsState(SampleGameState state, int playerId, CardValue value, bool havSpadeOnTop)
    {
        var cards = GetOrderedCardsListWithValue(state, playerId, value, havSpadeOnTop);
        Play(state, cards.Count < 3 ? cards.TakeLast(1) : cards);
        return cards.Count > 0;
    }

    public bool SetPlayerSendsOneCardState(SampleGameState state, int playerId, CardValue value, bool havSpadeOnTop)
    {
        var cards = GetOrderedCardsListWithValue(state, playerId, value, havSpadeOnTop);
        Play(state, cards.TakeLast(1));
        return cards.Count > 0;
    }

    /// <summary>The lowest of the played cards always stays.</summary>
    public bool SetPlayerTakesThreeState(SampleGameState state, int playerId)
    {
        var taken = 0;
        for (; taken < MostTaken && state.discardPile!.cardsList.Count > 1; taken++)
            SendSampleCardToDeck(state, state.discardPile.Top!, state.playerHands[playerId].deckId);
        return taken > 0;
    }

    /// <summary>Plays what the user has chosen, if the rules allow it.</summary>
    /// <param name="playerId">Negative for the one who holds the first card.</param>
    public bool TryToSendPlayerCards(SampleGameState state, List<SampleCardObj> cardsList, int playerId)
    {
        if (playerId < 0)
            playerId = state.playerHands.FindIndex(hand => cardsList.Count > 0 && hand.cardsList.Contains(cardsList[0]));
        var cards = playerId < 0 ? [] : cardsList.FindAll(state.playerHands[playerId].cardsList.Contains);
        if (cards.Count == 0)
            return false;
        var value = cards[0].value;
        cards.RemoveAll(card => card.value != value);
        if (GetCardPoints(value) < PointsToBeat(state) || cards.Count == 2)
            return false;
        if (state.lastSelectedCard is { } last && cards.Remove(last))
            cards.Add(last);
        if (state.discardPile!.cardsList.Count == 0)
        {
            var nine = cards.FindIndex(IsNineOfHearts);
            if (nine < 0)
                return false;
            (cards[0], cards[nine]) = (cards[nine], cards[0]);
        }
        Play(state, cards);
        return true;
    }

    private void UpdateWasLastCardSpade(SampleGameState state) => lastCardWasSpade = state.discardPile!.Top is { suit: CardSuits.SPADE };

    private void Play(SampleGameState state, IEnumerable<SampleCardObj> cards)
    {
        foreach (var card in cards)
            SendSampleCardToDeck(state, card, state.discardPile!.deckId);
    }

    private static int PointsToBeat(SampleGameState state) => GetCardPoints(state.discardPile!.Top?.value ?? CardValue.NINE);
}
