namespace CardEngine;

/// <summary>Selects what the finger touches and sweeps over, if the game allows it.</summary>
public partial class CardGraphicsControllerScript
{
    public void TouchStartActions(BaseItemScript? affectedScript, BaseItemScript? hitScript, out bool responseModified, out SelectedResponseScript responseScript) => throw new NotImplementedException();

    public void TouchStartActions(BaseItemScript? affectedScript = null, BaseItemScript? cardScript = null) => throw new NotImplementedException();

    public void TouchStartActions(out bool responseModified, out SelectedResponseScript responseScript) => throw new NotImplementedException();

    public void SetItemSelected(BaseItemScript? item, SelectedResponseScript selectionResponse, bool touchStart) => throw new NotImplementedException();

    public void SetItemSelected(BaseItemScript? item, bool newValue, bool touchStart) => throw new NotImplementedException();

    public void ApplyResponseScriptLogic(BaseItemScript? item, SelectedResponseScript selectionResponse, bool touchStart) => throw new NotImplementedException();

    public void OnDragEnterMethods() => throw new NotImplementedException();

    public virtual bool GetCanBeSwipeSelected(BaseItemScript touchedObj, bool fromThisContainer, CardContainerScript? firstContainer) => throw new NotImplementedException();

    public virtual bool GetCanBeSwipeSelected(BaseItemScript touchedObj, CardContainerScript? firstContainer) => throw new NotImplementedException();

    public void OnObjSwipe(BaseItemScript touchedScript, out bool selectionSoundPlayed) => throw new NotImplementedException();

    public void OnObjSwipe(BaseItemScript touchedScript) => throw new NotImplementedException();

    public void SetSweepSelectionCardsWereSelectedValue(int cardIndex, bool newValue, bool overrideIfExists) => throw new NotImplementedException();

    public void SetAllSweepSelectionCardsWereSelectedValue(bool newValue)
    {
        foreach (var id in sweepSelectionWasSelectedDic?.Keys.ToArray() ?? [])
            sweepSelectionWasSelectedDic![id] = newValue;
    }

    public void SetAllSweepSelectionCardsSelectedValue(bool newValue)
    {
        foreach (var id in sweepSelectionWasSelectedDic?.Keys.ToArray() ?? [])
            CardOf(id)?.SetSelected(newValue);
    }

    public void DeselectAll() => throw new NotImplementedException();

    public void DeselectAllCards() => throw new NotImplementedException();

    public void DeselectAllContainers() => throw new NotImplementedException();

    public void DeselectAllFromOtherContainers(bool includeDragged = true) => throw new NotImplementedException();

    public void DeselectAllFromCurrContainer(bool includeDragged = true) => throw new NotImplementedException();

    public void SetCardsSelected(List<SceneObject> cards, bool newValue) => throw new NotImplementedException();

    public void SetCardsSelected(List<CardScript> cards, bool newValue) => throw new NotImplementedException();

    public List<int> GetSelectedCardsIds(bool extraAddCardsInDrag) => throw new NotImplementedException();

    public List<int> GetSelectedContainersIds(bool extraAddContsInDrag) => throw new NotImplementedException();

    public List<int> GetDraggedCards() => throw new NotImplementedException();
}
