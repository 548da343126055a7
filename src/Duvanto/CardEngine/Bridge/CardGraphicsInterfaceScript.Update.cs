namespace CardEngine;

/// <summary>Shows what the game sends, or lets it wait.</summary>
public partial class CardGraphicsInterfaceScript
{
    public virtual bool UpdateGraphics(List<SimpleCardStruct>? cardsList, UpdateType updateType, float timeForUpdate) => throw new NotImplementedException();

    public virtual bool UpdateGraphics(UpdateGraphicsData updateData) => throw new NotImplementedException();

    public virtual bool InsideUpdateGraphics(List<SimpleCardStruct>? cardsList, UpdateType updateType, float timeForUpdate) => throw new NotImplementedException();

    public virtual bool InsideUpdateGraphics(List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList, UpdateType updateType, float timeForUpdate) => throw new NotImplementedException();

    public virtual bool InsideUpdateGraphics(List<SimpleCardStruct>? simpleCardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList, CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate) => throw new NotImplementedException();

    public virtual void DelayCurrUpdate(float delayTime, bool revertToStart, bool onlyCardsBetweenDecks) => throw new NotImplementedException();

    public virtual bool InitContainersList() => throw new NotImplementedException();

    public virtual bool InitDragContainer() => throw new NotImplementedException();

    public virtual bool GameSpecificUpdate(List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList, List<SimpleCardStruct> tempMovesList, CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate) => throw new NotImplementedException();

    public virtual void MoveCards(List<int> cardIds, List<int> containerIds, CardGraphicsControllerScript.CardMoveType moveType) => throw new NotImplementedException();

    public virtual void ApplyDefaultTimeForUpdate(ref float timeForUpdate, UpdateType updateType, int cardsMoving) => throw new NotImplementedException();

    public virtual void ApplyDefaultSpeedForUpdate(ref float cardSpeed, UpdateType updateType, int cardsMoving) => throw new NotImplementedException();

    public void SendGraphicUpdateWithLastState() => throw new NotImplementedException();

    public void SelectCurrPlayerMarkObj(int currPlayerNr) => throw new NotImplementedException();

    public void UpdateCurrPlayerMarkObj() => throw new NotImplementedException();

    public void UpdateCardsTrueOwners(List<SimpleCardStruct> simpleCardsList) => throw new NotImplementedException();

    public void AnimateCardsFacingWrongWay() => throw new NotImplementedException();

    public bool IsInputPresentInCardEngine() => throw new NotImplementedException();

    public void InstaEndAllAnimations() => throw new NotImplementedException();
}
