namespace CardEngine;

/// <summary>Tells the table what the sample game's cards and piles are.</summary>
public sealed class SampleGraphicInterfaceScript : CardGraphicsInterfaceScript
{
    private const int ValuesInSuit = 13;

    public CardContainerScript? deckScript;
    public CardContainerScript? discardScript;

    /// <summary>By player.</summary>
    public List<CardContainerScript> handScripts = [];

    /// <summary>The drag pile.</summary>
    public CardContainerScript? selectionContainer;

    /// <summary>What was sent last.</summary>
    public SampleGameState? currGameState;

    /// <param name="keepCardsInOrder">Piles take the state's order.</param>
    public bool UpdateGraphics(SampleGameState gameState, UpdateType updateType, float timeForUpdate, bool keepCardsInOrder)
    {
        var cards = SampleGameStateToCardsList(gameState);
        currGameState = gameState;
        return InsideUpdateGraphics(
            cards, null, null, new CardUpdateInfoScript(gameState.currentPlayer, keepCardsInOrder), updateType, timeForUpdate);
    }

    public List<SimpleCardStruct> SampleGameStateToCardsList(SampleGameState gameState) =>
        [.. gameState.allDecks.SelectMany(deck => SampleListToSimpleList(deck.cardsList))];

    public List<SimpleCardStruct> SampleListToSimpleList(List<SampleCardObj> cards) => cards.ConvertAll(SampleCardToSimpleCard);

    public SimpleCardStruct SampleCardToSimpleCard(SampleCardObj card) => new()
    {
        index = card.cardId,
        containerIndex = card.deckId,
        wildCard = card.wild,
        frontSpriteIndex = CalcCardFrontSpriteIndex(card),
        sortValue = card.sortValue,
        cardValue = (int)card.value,
        name = $"Card_{card.value}_{card.suit}",
    };

    public int CalcCardFrontSpriteIndex(SampleCardObj card) => (int)card.value + (int)card.suit * ValuesInSuit;

    public override bool InitContainersList()
    {
        if (currGameState is not { } state)
            return false;
        List<CardContainerScript> piles = [deckScript!, discardScript!, .. handScripts];
        List<SampleDeckScript> decks = [state.deckPile!, state.discardPile!, .. state.playerHands];
        foreach (var (pile, deck) in piles.Zip(decks))
            pile.index = deck.deckId;
        CardGraphicsControllerScript.Instance!.AddToContainersList(piles);
        return true;
    }

    public override bool InitDragContainer()
    {
        CardGraphicsControllerScript.Instance!.sweepSelectionContainer = selectionContainer;
        return true;
    }

    public override bool GameSpecificUpdate(
        List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        List<SimpleCardStruct> tempMovesList, CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate)
    {
        if (showExtraDebugLogs)
            Log.Write("SampleGraphicInterfaceScript.GameSpecificUpdate called.");
        return false;
    }

    /// <summary>Lets a layout place a pile under this name.</summary>
    public void AddContainerScriptToMapsList(List<OrientationControllerScript.ObjMapInfo> mapsList, CardContainerScript newScript, string objName) =>
        mapsList.Add(new OrientationControllerScript.ObjMapInfo { obj = newScript.Object, name = objName });
}
