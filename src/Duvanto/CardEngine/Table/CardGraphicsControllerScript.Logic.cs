namespace CardEngine;

/// <summary>Asks the game, and tells it what it needs to know for an answer.</summary>
public partial class CardGraphicsControllerScript
{
    public SelectedResponseScript CanItemBeSelected(BaseItemScript item, BaseItemScript? firstItem, bool touchStart) => throw new NotImplementedException();

    public SelectedResponseScript CanItemBeSelected(BaseItemScript item, bool touchStart) => throw new NotImplementedException();

    public SelectedResponseScript SendOnContainerClickedToLogic(BaseItemScript contClicked, BaseItemScript? cardClicked) => throw new NotImplementedException();

    public SelectedResponseScript SendOnNoTouchDragEndToLogic(BaseItemScript? cardClicked) => throw new NotImplementedException();

    public SelectedResponseScript CanDragStart(CardContainerScript? dragContainer, BaseItemScript? firstItem, bool touchStart) => throw new NotImplementedException();

    public SelectedResponseScript CanReArrStart(CardContainerScript? reArrContainer, BaseItemScript? firstItem, bool touchStart) => throw new NotImplementedException();

    public SelectedResponseScript SendOnSnapToLogic(CardContainerScript contClicked, BaseItemScript? cardClicked) => throw new NotImplementedException();

    public void TrySendOnPreviewEndToLogic(PreviewEndReason endReason, bool touchStart, bool force) => throw new NotImplementedException();

    public LogicCallInfoHolder GetCurrLogicCallInfoHolder(bool touchStart, BaseItemScript? hitItem) => throw new NotImplementedException();

    public LogicCallInfoHolder GetCurrLogicCallInfoHolder(BaseItemScript? hitItem) => throw new NotImplementedException();

    public CardGameState GetCurrGameState() => throw new NotImplementedException();

    public void SetCurrGameState(CardGameState stateToApply) => throw new NotImplementedException();

    public BaseItemScript GetLogicSendOwner(BaseItemScript touchedScript) => throw new NotImplementedException();

    public void TrySendOnChildClickToLogicFromParent(BaseItemScript affectedScript, out bool responseModified, out SelectedResponseScript responseScript) => throw new NotImplementedException();

    public void TrySendOnChildClickToLogicFromParent(BaseItemScript affectedScript) => throw new NotImplementedException();

    public bool GetShouldItemSendLogicCall(BaseItemScript touchedScript) => throw new NotImplementedException();
}
