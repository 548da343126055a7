using System.Numerics;

namespace CardEngine;

/// <summary>Whether the finger drags cards away, moves them within their pile, or neither. The game is asked once before either begins.</summary>
public partial class CardGraphicsControllerScript
{
    public void ChangeCurrDragContainer(CardContainerScript? newDragContainer)
    {
        if (!newDragContainer.Exists())
            return;
        if (currentDragContainer.OrNone() is { } before && before != newDragContainer)
            RemoveFromContainersToUpdateSelected(before);
        currentDragContainer = lastDragContainer = newDragContainer;
        if (touchedContainer.Exists() && newDragContainer.useDrawOffset && !containersToUpdateSelected.Contains(newDragContainer))
            containersToUpdateSelected.Add(newDragContainer);
    }

    public void ChangeCurrReArrContainer(CardContainerScript? newReArrContainer)
    {
        if (!newReArrContainer.Exists())
            return;
        if (newReArrContainer != currentReArrangeContainer.OrNone())
        {
            // The place below the finger was one in the pile before, which lets its cards down.
            currReArrCardNumberWasSet = false;
            currentReArrangeContainer.OrNone()?.SetReArrangeState(false);
            newReArrContainer.SetReArrangeState(isReArrangingCards);
        }
        currentReArrangeContainer = newReArrContainer;
        newReArrContainer.UpdateCardsLastReArrangePosNr();
    }

    /// <summary>Its cards no longer follow the finger, and go back to their places.</summary>
    public void RemoveFromContainersToUpdateSelected(CardContainerScript container)
    {
        if (!containersToUpdateSelected.Remove(container))
            return;
        ForgetDrawStart(container);
        container.ReArrangeSelectedCards(true, false, SettleSeconds, false, false);
    }

    public void ClearContainersToUpdateSelected()
    {
        containersToUpdateSelected.ForEach(ForgetDrawStart);
        containersToUpdateSelected.Clear();
    }

    public void SetReArrangingState(bool enabled)
    {
        if (currentReArrangeContainer.OrNone() is { onReArrangeRestartKeepCardsIds: true } keeper)
            keeper.UpdateCardsLastReArrangePosNr();
        if (enabled)
        {
            deselectOnSwipeBack = false;
            if (!reArrangeHappenedThisTouch)
                (reArrangeHappenedThisTouch, onReArrangeWorldTouchPos) = (true, touchWorldPos);
            lastHighlighterItem.OrNone()?.SetHighlighted(false);
            lastHighlighterItem = null;
        }
        isReArrangingCards = enabled;
        currentReArrangeContainer.OrNone()?.SetReArrangeState(enabled);
        if (enabled && !reArrangeWasEnabledThisPress)
            InitReArrangingMethods();
    }

    /// <summary>Cards move within the pile from the place below the finger on.</summary>
    public void InitReArrangingMethods()
    {
        if (currentReArrangeContainer.OrNone() is not { } pile)
            return;
        currentReArrangeCardNumber = pile.GetIdOfCardClosestToPos(PointAt(pile));
        currReArrCardNumberWasSet = reArrangeWasEnabledThisPress = true;
    }

    public void UpdateCurrReArrContainersLastPosOrder() => currentReArrangeContainer.OrNone()?.UpdateCardsLastReArrangePosNr();

    private void UpdateDrag()
    {
        var isBeyondReArrange = TestBoxes();
        if (isReArrangingCards && !shouldReArrange && !shouldDrag && !isDraggingCards)
            shouldReArrange = true;
        // Swept back onto the pile.
        if (!shouldDrag && isDraggingCards && currentReArrangeContainer.OrNone() is { } pile && !pile.CheckReArrangeDistance(touchWorldPos, isIn3D))
            shouldReArrange = true;
        AskGame(isBeyondReArrange);
        if (isDraggingCards && shouldDrag)
        {
            if (sweepSelectionContainer.Exists())
                SetSweepSelectionContainerPos();
            else
                DisplayNoSweepContainerWarning();
        }
        if (isReArrangingCards && shouldReArrange)
            MoveWithinPile();
        if (isDraggingCards && currentDragContainer.Exists() && !shouldDrag)
            SetDragState(false);
        if (isReArrangingCards && currentReArrangeContainer.Exists() && !shouldReArrange)
            SetReArrangingState(false);
        if (!isDraggingCards && shouldDrag && currentDragContainer.OrNone() is { } source)
            TryStartDrag(source);
        if (!isReArrangingCards && shouldReArrange && currentReArrangeContainer.OrNone() is { } reArranged)
        {
            SetReArrangingState(true);
            if (!wasDraggingLastFrame && reArranged.GetSelectedItems().Count > 0)
                PlayReArrangeStartSound(reArranged);
        }
        // So that a drag swept back begins at the right place.
        if (shouldDrag && !shouldReArrange && !reArrangeWasEnabledThisPress)
            InitReArrangingMethods();
        if (isDraggingCards || isReArrangingCards)
            currTouchReactionType = TouchReactionType.REGULAR;
        if (isDraggingCards && sweepSelectionContainer.Exists() && cardsWaitingForDrag.Count > 0)
        {
            AddCardsToDragging([.. cardsWaitingForDrag], false, true);
            cardsWaitingForDrag.Clear();
        }
    }

    /// <summary>Whether the finger has left its piles far enough. Answers so for moving cards within one, which a drag overrules.</summary>
    private bool TestBoxes()
    {
        shouldDrag = shouldReArrange = false;
        if (currTouchReactionType != TouchReactionType.REGULAR && !currTouchCanBreakIntoDrag)
            return false;
        if (currentDragContainer.OrNone() is { } source)
        {
            if (isIn3D && debugBall.OrNone() is { } ball)
                ball.Position = source.Object.Position;
            shouldDrag = isDraggingCards && !source.dragCanEndBySweepingBack || source.CheckSweepDistance(PointAt(source), isIn3D);
        }
        var isBeyond = !isIn3D && isReArrangingCards
            || currentReArrangeContainer.OrNone() is { } pile && pile.CheckReArrangeDistance(PointAt(pile), isIn3D);
        shouldReArrange = isBeyond && !shouldDrag;
        return isBeyond;
    }

    /// <summary>Once for each time that the finger wants it; the answer holds until then.</summary>
    private void AskGame(bool isBeyondReArrange)
    {
        nextDragShouldAskLogic |= !shouldDrag;
        if (shouldDrag)
        {
            if (nextDragShouldAskLogic)
            {
                nextDragShouldAskLogic = false;
                var answer = CanDragStart(currentDragContainer, itemHit, false);
                ApplyResponseScriptLogic(currentDragContainer, answer, false);
                logicDragResponse = answer.canBeSelected;
            }
            if (!logicDragResponse)
                (shouldDrag, shouldReArrange) = (false, shouldReArrange || isBeyondReArrange);
        }
        nextReArrangeShouldAskLogic |= !shouldReArrange;
        if (!shouldReArrange)
            return;
        if (nextReArrangeShouldAskLogic)
        {
            nextReArrangeShouldAskLogic = false;
            var answer = CanReArrStart(currentReArrangeContainer, itemHit, false);
            ApplyResponseScriptLogic(currentReArrangeContainer, answer, false);
            logicReArrangeResponse = answer.canBeSelected;
        }
        shouldReArrange = logicReArrangeResponse;
    }

    private void MoveWithinPile()
    {
        if (currentReArrangeContainer.OrNone() is not { } pile)
            return;
        var place = pile.GetIdOfCardClosestToPos(PointAt(pile));
        if (currReArrCardNumberWasSet && place != currentReArrangeCardNumber)
        {
            pile.MoveChosenCards(pile.GetSelectedItemIds(), place - currentReArrangeCardNumber);
            UpdateCurrReArrContainersLastPosOrder();
        }
        (currentReArrangeCardNumber, currReArrCardNumberWasSet) = (place, true);
    }

    private void TryStartDrag(CardContainerScript source)
    {
        thisTouchAddMovingCardsToDrag |= source.onThisDragTakeCardsFromLogicReactions;
        if (source.onDragStartDoTouchStartActions && !touchStartActionsTaken)
            TouchStartActions(firstBaseItemTouched, itemHit);
        source.onDragFromThisStartEvent.Raise();
        source.OnDragFromThisStart();
        if (!source.dragOnlyIfLogicTakenAction || thisTouchResponseScript is { responseActionWasTaken: true })
            SetDragState(true);
        if (sweepSelectionContainer.OrNone() is { myCards.Count: > 0 })
            PlayDragStartSound(source);
    }

    /// <summary>The point below the finger; on a table seen at an angle, as deep as that pile.</summary>
    private Vector3 PointAt(CardContainerScript pile) =>
        isIn3D ? CardEngineTools.ScreenPosToWorldWithObjDistFromCamera(pile.Object, touchPos) : touchWorldPos;

    private static void ForgetDrawStart(CardContainerScript pile) => pile.drawStartWorldPosAssigned = pile.drawStartReArrWorldPosAssigned = false;
}
