namespace CardEngine;

/// <summary>Takes over what a game says about its cards, and remembers for a frame what it named and moved.</summary>
public partial class CardGraphicsControllerScript
{
    public void UpdateCardsPoints(List<SimpleCardStruct>? simpleCardsList) => throw new NotImplementedException();

    public void UpdateContainersPoints(List<SimpleContainerStruct>? simpleContainersList) => throw new NotImplementedException();

    public void UpdateCardsSprites(List<SimpleCardStruct>? simpleCardsList) => throw new NotImplementedException();

    public void UpdateCardsWildValues(List<SimpleCardStruct>? simpleCardsList) => throw new NotImplementedException();

    public void UpdateCardSprites() => throw new NotImplementedException();

    public void UpdateCardsSizes(bool updateSpriteSizes, bool updateColliderSizes) => throw new NotImplementedException();

    public void AddToCardsAffectedThisFrame(List<SimpleCardStruct>? simpleCardsList) => throw new NotImplementedException();

    public void AddToContainersAffectedThisFrame(List<BaseItemScript> cardsList) => throw new NotImplementedException();

    public void AddToCardsMovedThisFrame(List<SimpleCardStruct>? simpleCardsList) => throw new NotImplementedException();

    public void AddToCardsMovedThisFrame(List<CardMoveData> movesList) => throw new NotImplementedException();

    public void AddToContainersCardsMovedThisFrame(List<BaseItemScript> cardsList) => throw new NotImplementedException();

    public void AddItemScriptToList(List<CardContainerScript?> list, CardContainerScript scriptToAdd, int index, bool addToLast) => throw new NotImplementedException();

    public void AddItemScriptToList(List<BaseItemScript?> list, BaseItemScript scriptToAdd, int index, bool addToLast) => throw new NotImplementedException();

    public void Restart() => throw new NotImplementedException();
}
