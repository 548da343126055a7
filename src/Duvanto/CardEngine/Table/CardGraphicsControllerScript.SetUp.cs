namespace CardEngine;

/// <summary>Makes cards and takes them away.</summary>
public partial class CardGraphicsControllerScript
{
    public void AddToContainersList(List<CardContainerScript> items) => throw new NotImplementedException();

    public void InitGameScene(List<SimpleCardStruct> simpleCardsList) => throw new NotImplementedException();

    public void MakeContainersFitTheirIndex() => throw new NotImplementedException();

    public void MakeCardsFitTheirIndex() => throw new NotImplementedException();

    public void UpdateCardSpritesLists(bool alsoUpdateCards) => throw new NotImplementedException();

    public void InitCard(SimpleCardStruct cardStruct, List<int> affectedContainerIds) => throw new NotImplementedException();

    public void InitNewCardsToScene(List<SimpleCardStruct> simpleCardsList, bool setCardsOrder) => throw new NotImplementedException();

    public List<BaseItemScript?> SimpleCardsListToCardsList(List<SimpleCardStruct> simpleCardsList) => throw new NotImplementedException();

    public void RemoveCardsFromScene(List<SimpleCardStruct> simpleCardsList) => throw new NotImplementedException();

    public void RemoveCard(SimpleCardStruct cardStruct, List<int> affectedContainerIds) => throw new NotImplementedException();

    public CardScript CreateCard(int frontSpriteIndex, int backSpriteIndex, int index, int cardValue, int sortValue, bool wild, int points, string? name, int deckNumber, SceneObject? parent) => throw new NotImplementedException();

    public void DestroyItem(BaseItemScript itemScript) => throw new NotImplementedException();

    public void ClearGameScene() => throw new NotImplementedException();

    public void SetSweepSelectionContainerPos() => throw new NotImplementedException();
}
