namespace CardEngine;

/// <summary>The sample game at a moment. Cards and piles stand at the places of their ids.</summary>
public sealed class SampleGameState
{
    public List<SampleCardObj> allCards = [];
    public List<SampleDeckScript> allDecks = [];
    public SampleDeckScript? deckPile;
    public SampleDeckScript? discardPile;

    /// <summary>This game has none.</summary>
    public SampleDeckScript? dragPile;

    public List<SampleDeckScript> playerHands = [];

    /// <summary>-1 before the first turn and after the end.</summary>
    public int currentPlayer = -1;

    public int userControllerPlayer;

    /// <summary>The one that the user touched last in the own hand.</summary>
    public SampleCardObj? lastSelectedCard;

    public SampleGameState() { }

    /// <summary>With cards and piles of its own, and nothing selected.</summary>
    public SampleGameState(SampleGameState other)
    {
        allCards = [.. other.allCards.Select(static card => new SampleCardObj(card))];
        allDecks = [.. other.allDecks.Select(deck => deck.CopyThis(other.allCards, allCards))];
        deckPile = CopyOf(other.deckPile);
        discardPile = CopyOf(other.discardPile);
        dragPile = CopyOf(other.dragPile);
        playerHands = [.. other.playerHands.Select(hand => CopyOf(hand)!)];
        (currentPlayer, userControllerPlayer) = (other.currentPlayer, other.userControllerPlayer);

        SampleDeckScript? CopyOf(SampleDeckScript? deck) => deck is null ? null : allDecks[other.allDecks.IndexOf(deck)];
    }
}
