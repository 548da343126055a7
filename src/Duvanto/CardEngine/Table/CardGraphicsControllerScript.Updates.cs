namespace CardEngine;

/// <summary>Takes over what a game says about its cards, and remembers for a frame what it named and moved.</summary>
public partial class CardGraphicsControllerScript
{
    public void UpdateCardsPoints(List<SimpleCardStruct>? simpleCardsList)
    {
        foreach (var given in simpleCardsList ?? [])
        {
            if (CardOf(given.index) is not { } card)
                continue;
            card.points = given.points;
            card.UpdateUI(false, true);
        }
    }

    public void UpdateContainersPoints(List<SimpleContainerStruct>? simpleContainersList)
    {
        foreach (var given in simpleContainersList ?? [])
        {
            if (PileOf(given.index) is not { } pile)
                continue;
            pile.points = given.points;
            pile.UpdateUI(false, true);
        }
    }

    public void UpdateCardsSprites(List<SimpleCardStruct>? simpleCardsList)
    {
        foreach (var given in simpleCardsList ?? [])
        {
            if (CardOf(given.index)?.GetCardScript() is not { } card
                || card.frontSpriteIndex == given.frontSpriteIndex && card.backSpriteIndex == given.backSpriteIndex)
                continue;
            (card.frontSpriteIndex, card.backSpriteIndex) = (given.frontSpriteIndex, given.backSpriteIndex);
            card.ForceUpdateSpriteInfo();
        }
    }

    public void UpdateCardsWildValues(List<SimpleCardStruct>? simpleCardsList)
    {
        foreach (var given in simpleCardsList ?? [])
        {
            if (CardOf(given.index)?.GetCardScript() is { } card)
                card.wildCard = given.wildCard;
        }
    }

    public void UpdateCardSprites()
    {
        foreach (var card in cardsList)
            card.OrNone()?.GetCardScript()?.ForceUpdateSpriteInfo();
    }

    public void UpdateCardsSizes(bool updateSpriteSizes, bool updateColliderSizes)
    {
        foreach (var card in cardsList)
            card.OrNone()?.GetCardScript()?.UpdateSizes(updateSpriteSizes, updateColliderSizes, true);
    }

    public void AddToCardsAffectedThisFrame(List<SimpleCardStruct>? simpleCardsList) =>
        Remember(itemsAffectedByLogicThisFrame, CardsOf(simpleCardsList));

    public void AddToContainersAffectedThisFrame(List<BaseItemScript> cardsList) =>
        Remember(containersAffectedByLogicThisFrame, cardsList.Select(static card => card.myOwner));

    public void AddToCardsMovedThisFrame(List<SimpleCardStruct>? simpleCardsList) => Remember(itemsMovedByLogicThisFrame, CardsOf(simpleCardsList));

    public void AddToCardsMovedThisFrame(List<CardMoveData> movesList) =>
        Remember(itemsMovedByLogicThisFrame, movesList.Select(static move => move.cardScript));

    public void AddToContainersCardsMovedThisFrame(List<BaseItemScript> cardsList) =>
        Remember(containersWithItemsMovedByLogicThisFrame, cardsList.Select(static card => card.myOwner));

    private void ClearLogicsRecords()
    {
        itemsAffectedByLogicThisFrame.Clear();
        containersAffectedByLogicThisFrame.Clear();
        itemsMovedByLogicThisFrame.Clear();
        containersWithItemsMovedByLogicThisFrame.Clear();
    }

    private IEnumerable<BaseItemScript?> CardsOf(List<SimpleCardStruct>? cards) => cards?.Select(card => CardOf(card.index)) ?? [];

    private static void Remember<T>(List<T> known, IEnumerable<T?> items) where T : BaseItemScript
    {
        foreach (var item in items)
        {
            if (item.Exists() && !known.Contains(item))
                known.Add(item);
        }
    }
}
