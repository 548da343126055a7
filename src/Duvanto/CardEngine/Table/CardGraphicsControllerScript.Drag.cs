using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace CardEngine;

/// <summary>Lets cards follow the finger in the drag pile, and brings them home.</summary>
public partial class CardGraphicsControllerScript
{
    private const float Tolerance = 0.01f;

    public void SetDragState(bool newValue)
    {
        Trace($"SetDragState called with newValue = {newValue}");
        isDraggingCards = newValue;
        if (sweepSelectionContainer.OrNone() is not { } dragPile)
            DisplayNoSweepContainerWarning();
        else if (newValue)
            StartDrag(dragPile);
        else
            EndDrag(dragPile);
        if (newValue)
            CardGraphicsInterfaceScript.Instance?.InitDragStartEvent();
        else
            CardGraphicsInterfaceScript.Instance?.InitDragEndEvent();
    }

    public void AddCardsToDragging(BaseItemScript newCard) => AddCardsToDragging([newCard], false, true);

    /// <summary>Without a drag they wait for one.</summary>
    /// <param name="updatePreviousSelectedList">It counts whether they are selected now.</param>
    public void AddCardsToDragging(List<BaseItemScript>? newCards, bool force, bool updatePreviousSelectedList)
    {
        if (newCards is not { Count: > 0 } || sweepSelectionContainer.OrNone() is not { } dragPile)
            return;
        BaseItemScript[] cards = [.. newCards.Where(static card => card.Exists())];
        if (!isDraggingCards)
        {
            BaseItemScript[] waiting = [.. cards.Except(cardsWaitingForDrag)];
            thisTouchAddMovingCardsToDrag |= waiting.Length > 0;
            cardsWaitingForDrag.AddRange(waiting);
            return;
        }
        var hadCards = dragPile.myCards.Count > 0;
        foreach (var card in cards)
        {
            cardsWaitingForDrag.Remove(card);
            ForgetLanding(card);
            card.SetHighlighted(false);
            if (!dragPile.myCards.Contains(card))
                dragPile.myCards.Add(card);
        }
        foreach (var card in cards)
        {
            AnimateCardToDragContainer(card, updatePreviousSelectedList);
            card.SetIsDragged(true);
        }
        if (hadCards)
            dragPile.ReArrangeCardsAnimated(false, dragStartAnimTime, false, false, true);
    }

    /// <summary>Lets an item fly to its place in the drag pile, turning over if that shows its other side.</summary>
    public void AnimateCardToDragContainer(BaseItemScript dragCard, bool updatePreviousSelectedList)
    {
        if (sweepSelectionContainer.OrNone() is not { } dragPile || dragCard.GetAnimScript() is not { } anim)
            return;
        if (!dragPile.myCards.Contains(dragCard))
            dragPile.myCards.Add(dragCard);
        var (it, card, slot) = (dragCard.Object, dragCard.GetCardScript(), dragPile.myCards.IndexOf(dragCard));
        if (card is not null)
            SetSweepSelectionCardsWereSelectedValue(card.index, card.selected, updatePreviousSelectedList);
        if (!dragCard.selected)
            dragCard.SetSelected(true);
        card?.UpdateSpriteInfo(true, false, dragPile, false, false);

        var keepsDepth = dragCard.myOwner.OrNone() is { onDragStartKeepZ: true };
        var last = KeyFrame.CreateNewInstance();
        (last.time, last.targetObj, last.smoothLeft) = (dragStartAnimTime, dragPile.Object, SmoothType.SMOOTH_COSINE);
        (last.targetPos, last.scale) = (dragPile.CalcCardLocalPos(slot, true), dragPile.CalcCardLocalScale(slot));
        (last.rotation, last.height) = (dragPile.CalcCardLocalRotation(slot), dragPile.CalcCardGlobalHeight(slot, true));
        List<KeyFrame> way = [];
        if (card is not null && card.front == dragPile.GetCardHidden(slot))
        {
            var turn = KeyFrame.CreateNewInstance();
            (turn.time, turn.height) = (dragStartAnimTime / 2, last.height);
            turn.targetPos = calcMiddleVector(it.Position, dragPile.CalcCardGlobalPos(slot, true), calcZ: !keepsDepth);
            (turn.scale, turn.sprite) = (it.WorldScale with { X = 0 }, card.front ? card.backSprite : card.frontSprite);
            turn.rotation = calcMiddleQuaternion(it.WorldRotation, dragPile.CalcCardGlobalRotation(slot));
            (turn.avgXPosBetweenFrames, turn.avgYPosBetweenFrames, turn.avgZPosBetweenFrames) = (true, !isIn3D, isIn3D);
            way.Add(turn);
            if (!keepsDepth)
                last.sprite = turn.sprite;
        }
        if (keepsDepth)
            way.Add(last with { time = dragStartAnimTime * 0.95f, targetPos = last.targetPos with { Z = dragPile.Object.ToLocal(it.Position).Z } });
        if (card is not null)
            last.AddFrameAction(card.UpdateSpriteInfoWithSweepContainer);
        anim.animType = AnimationType.TO_DECK;
        anim.InitAnimation([.. way, last], 0, SmoothType.NONE, null, dragCard.currHeight, null, true);
        // The ray is to find what lies below the finger.
        dragCard.SetTouchColliderActive(false);
    }

    public void RemoveCardsFromDragging(List<BaseItemScript> cards)
    {
        foreach (var card in cards.ToArray())
            RemoveCardFromDragging(card);
    }

    /// <summary>Sends a card home while others are still dragged.</summary>
    public void RemoveCardFromDragging(BaseItemScript card)
    {
        if (!isDraggingCards || !currentDragContainer.Exists() || sweepSelectionContainer.OrNone()?.myCards.Remove(card) != true)
            return;
        StopWhereItIs(card);
        if (card.myOwner.OrNone() is { } home)
            FlyHome(card, home, applyZ: false);
    }

    /// <summary>What happens when a dragged item arrives.</summary>
    public List<FrameMethod> GetEndDragAnimActionsForCard(BaseItemScript card)
    {
        List<FrameMethod> actions = [card.SetIsDraggedToFalse, card.SetTouchColliderActive, card.OnThisAnimEnd];
        if (card.GetCardScript() is { } it)
            actions.Add(it.UpdateSpriteInfo);
        return actions;
    }

    public void SetSweepSelectionContainerPos(Vector3 worldPos)
    {
        if (sweepSelectionContainer.OrNone() is not { } dragPile)
            return;
        dragPile.Object.Position = isIn3D ? worldPos with { Y = cardDefaultZ } : worldPos with { Z = cardDefaultZ };
        dragPile.UpdateShadow();
    }

    public void DisplayNoSweepContainerWarning()
    {
        if (showErrorLogs)
            Log.Error("CardGraphicsControllerScript: sweepSelectionContainer is not assigned. Find a proper container and assign it as value.");
    }

    public void RemoveFromItemsToMakeDragEndSound(List<SimpleCardStruct>? simpleCardsList) =>
        RemoveFromItemsToMakeDragEndSound([.. (simpleCardsList ?? []).Select(static card => card.index)]);

    public void RemoveFromItemsToMakeDragEndSound(List<int> cardIds) =>
        RemoveFromItemsToMakeDragEndSound([.. cardIds.Select(CardOf).OfType<BaseItemScript>()]);

    public void RemoveFromItemsToMakeDragEndSound(List<BaseItemScript> items) => itemsToMakeDragEndSound.RemoveAll(items.Contains);

    public void RemoveFromItemsToMakeDragEndSound(BaseItemScript item) => itemsToMakeDragEndSound.Remove(item);

    private void StartDrag(CardContainerScript dragPile)
    {
        lastHighlighterItem.OrNone()?.SetHighlighted(false);
        firstTouchedWasSelected = deselectOnSwipeBack = false;
        lastBaseItemTouched = lastHighlighterItem = null;
        dragPile.Object.SetActive(true);
        SetSweepSelectionContainerPos();
        dragPile.myCards.Clear();

        var source = currentDragContainer.OrNone();
        List<BaseItemScript> cards = source?.GetSelectedItems() ?? [];
        Trace($"SetDragState: There are {cards.Count} cards from current drag container.");
        if (source is not { dragCardsOnlyFromThis: true })
        {
            foreach (var pile in containersList)
            {
                if (pile.OrNone() is { contentCanBeDraggedFromOtherContainer: true } other && other != source)
                    cards.AddRange(other.GetSelectedItems().Except(cards));
            }
            Trace($"SetDragState: There are {cards.Count} cards after adding selected cards from other piles.");
        }
        if (thisTouchAddMovingCardsToDrag)
        {
            cards.AddRange(cardsWaitingForDrag.Except(cards));
            cardsWaitingForDrag.Clear();
            Trace($"SetDragState: There are {cards.Count} cards after adding cards waiting for drag.");
        }
        AddCardsToDragging(cards, false, true);
        if (touchedScript.OrNone() is { } touched && source is not null && touched != source)
        {
            thisDragOtherPileWasTouched = true;
            OnDragEnterMethods();
        }
        if (AnswersWithinItself)
            GeneralSendSnapToLogic();
    }

    /// <summary>The game is asked about the pile below the finger although the drag has not been elsewhere.</summary>
    private bool AnswersWithinItself => touchedContainer.OrNone() is { endDragLogicOnlyIfOtherPileWasTouched: false }
        || touchedScript.OrNone()?.myOwner.OrNone() is { endDragLogicOnlyIfOtherPileWasTouched: false };

    private void EndDrag(CardContainerScript dragPile)
    {
        foreach (var item in dragPile.myCards)
        {
            if (item.OrNone()?.GetCardScript() is { } card && sweepSelectionWasSelectedDic?.TryGetValue(card.index, out var wasSelected) == true)
                card.SetSelected(wasSelected);
        }
        sweepSelectionWasSelectedDic?.Clear();
        var isHeard = false;
        BaseItemScript[] dragged = [.. dragPile.myCards];
        foreach (var (place, item) in dragged.Index())
        {
            if (item.Exists())
                SendHome(item, isFirst: place == 0, ref isHeard);
        }
        dragPile.Object.SetActive(false);
        foreach (var item in dragged)
            item.OrNone()?.GetAnimScript()?.UpdateAnimPos();
        dragPile.myCards.Clear();
    }

    /// <param name="isHeard">One card lets the end of the drag be heard, the others are silent. What the game moved sounds as ever.</param>
    private void SendHome(BaseItemScript item, bool isFirst, ref bool isHeard)
    {
        if (item.isDragged)
            StopWhereItIs(item);
        if (item.myOwner.OrNone() is not { } home)
            return;
        if (home.DoesCardHaveProperValues(item, Tolerance, Tolerance, Tolerance))
        {
            home.ReArrangeOneCard(item, false, true);
            LetGo(item);
            return;
        }
        if (item.GetCardScript() is { } card)
        {
            if (isHeard)
                itemsToMakeNoEndSound.Add(card);
            else if (isFirst && !itemsAffectedByLogicThisFrame.Contains(card))
            {
                itemsToMakeDragEndSound.Add(card);
                isHeard = true;
            }
            card.UpdateSpriteInfo(true, false, null, false, false);
        }
        FlyHome(item, home, home.onDragEndInstaApplyZ);
    }

    private void FlyHome(BaseItemScript item, CardContainerScript home, bool applyZ)
    {
        // It leaves from here, wherever the drag pile goes with the next finger.
        item.Object.SetParent(home.Object);
        home.ReArrangeOneCardAnimated(item, dragEndAnimTime, GetEndDragAnimActionsForCard(item), applyZ);
        // Its pile may be laid out anew before it arrives, and leads only what no finger holds.
        item.SetIsDraggedToFalse();
        if (item.GetAnimScript() is not { animType: not AnimationType.NONE })
            LetGo(item);
    }

    /// <summary>Caught again on its way home, or there already: how it lands is no longer said.</summary>
    private void ForgetLanding(BaseItemScript item)
    {
        itemsToMakeDragEndSound.Remove(item);
        itemsToMakeNoEndSound.Remove(item);
    }

    /// <summary>No arrival will do it.</summary>
    private void LetGo(BaseItemScript item)
    {
        ForgetLanding(item);
        item.SetIsDraggedToFalse();
        item.SetTouchColliderActive(true);
    }

    private static void StopWhereItIs(BaseItemScript item)
    {
        if (item.GetAnimScript() is { animType: not AnimationType.NONE } anim)
            anim.ForceStopAnimation(setLastFrameParams: false);
    }
}
