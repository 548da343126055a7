using System.Numerics;

namespace CardEngine;

/// <summary>Drags cards from pile to pile, and moves them within one.</summary>
public partial class CardGraphicsControllerScript
{
    public void ChangeCurrDragContainer(CardContainerScript? newDragContainer) => throw new NotImplementedException();

    public void ChangeCurrReArrContainer(CardContainerScript? newReArrContainer) => throw new NotImplementedException();

    public void RemoveFromContainersToUpdateSelected(CardContainerScript container) => throw new NotImplementedException();

    public void ClearContainersToUpdateSelected() => throw new NotImplementedException();

    public void SetDragState(bool newValue) => throw new NotImplementedException();

    public void SetReArrangingState(bool enabled) => throw new NotImplementedException();

    public void InitReArrangingMethods() => throw new NotImplementedException();

    public void UpdateCurrReArrContainersLastPosOrder() => throw new NotImplementedException();

    public void AddCardsToDragging(List<BaseItemScript>? newCards, bool force, bool updatePreviousSelectedList) => throw new NotImplementedException();

    public void AddCardsToDragging(BaseItemScript newCard) => throw new NotImplementedException();

    public void AnimateCardToDragContainer(BaseItemScript dragCard, bool updatePreviousSelectedList) => throw new NotImplementedException();

    public void RemoveCardsFromDragging(List<BaseItemScript> cards) => throw new NotImplementedException();

    public void RemoveCardFromDragging(BaseItemScript card) => throw new NotImplementedException();

    /// <summary>What happens when a dragged item arrives.</summary>
    public List<MoveAnimationScript.FrameMethod> GetEndDragAnimActionsForCard(BaseItemScript card)
    {
        List<MoveAnimationScript.FrameMethod> actions = [card.SetIsDraggedToFalse, card.SetTouchColliderActive, card.OnThisAnimEnd];
        if (card.GetCardScript() is { } it)
            actions.Add(it.UpdateSpriteInfo);
        return actions;
    }

    public void SetSweepSelectionContainerPos(Vector3 worldPos) => throw new NotImplementedException();

    public void DisplayNoSweepContainerWarning() => throw new NotImplementedException();

    public void RemoveFromItemsToMakeDragEndSound(List<SimpleCardStruct>? simpleCardsList) =>
        RemoveFromItemsToMakeDragEndSound([.. (simpleCardsList ?? []).Select(static card => card.index)]);

    public void RemoveFromItemsToMakeDragEndSound(List<int> cardIds) =>
        itemsToMakeDragEndSound.RemoveAll(item => item.Exists() && cardIds.Contains(item.index));

    public void RemoveFromItemsToMakeDragEndSound(List<BaseItemScript> items) => itemsToMakeDragEndSound.RemoveAll(items.Contains);

    public void RemoveFromItemsToMakeDragEndSound(BaseItemScript item) => itemsToMakeDragEndSound.Remove(item);
}
