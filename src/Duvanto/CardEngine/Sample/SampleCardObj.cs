namespace CardEngine;

public enum CardValue
{
    ACE = 0, TWO = 1, THREE = 2, FOUR = 3, FIVE = 4, SIX = 5, SEVEN = 6, EIGHT = 7, NINE = 8, TEN = 9, JACK = 10, QUEEN = 11, KING = 12,

    /// <summary>Not in the pack: it stands for no value.</summary>
    JOKER = 13,
}

public enum CardSuits { CLUB = 0, DIAMOND = 1, HEART = 2, SPADE = 3 }

/// <summary>A card of the sample game.</summary>
public sealed class SampleCardObj
{
    public CardValue value;
    public CardSuits suit;
    public int points;
    public bool wild;
    public int sortValue;

    /// <summary>Its place among all cards.</summary>
    public int cardId;

    /// <summary>The pile that holds it.</summary>
    public int deckId;

    public SampleCardObj() { }

    public SampleCardObj(SampleCardObj other)
    {
        (value, suit, points, wild) = (other.value, other.suit, other.points, other.wild);
        (sortValue, cardId, deckId) = (other.sortValue, other.cardId, other.deckId);
    }
}
