namespace CardEngine;

/// <summary>The finger has come from one item to another: it selects along its way.</summary>
public partial class CardGraphicsControllerScript
{
    private const float SinkSeconds = 0.2f;

    public void OnDragEnterMethods()
    {
        if (touchedScript.OrNone() is not { } item)
            return;
        if (currentDragContainer.Exists() && currentDragContainer != item && item.myOwner.Exists())
            DragFrom(item.GetOnSwipeNewDragContainer());
        if (item.selectableWithSwipe)
            SweepOver(item);
        var first = firstBaseItemTouched.OrNone();
        if (isDraggingCards && item.onSelectionCallback
            && (first is null || CardEngineTools.GetTopOwnerScript(first) != CardEngineTools.GetTopOwnerScript(item)))
        {
            HighlightOnly(item);
            PlayObjDragEnterSound(item);
        }
        if (first is not null && first != item && !isDraggingCards && !isReArrangingCards
            && first.myOwner.OrNone() is { } pile && item.myOwner == pile)
            SlideToSecondCard(pile, first, item);
    }

    public virtual bool GetCanBeSwipeSelected(BaseItemScript touchedObj, CardContainerScript? firstContainer) =>
        GetCanBeSwipeSelected(touchedObj, touchedObj.myOwner.OrNone() is { } owner && owner == firstContainer, firstContainer);

    /// <param name="fromThisContainer">The sweep began on the item's pile.</param>
    public virtual bool GetCanBeSwipeSelected(BaseItemScript touchedObj, bool fromThisContainer, CardContainerScript? firstContainer)
    {
        var owner = touchedObj.myOwner.OrNone();
        if (!touchedObj.selectableWithSwipe || isDraggingCards && !touchedObj.selectableWithSwipeWhenDrag
            || !thisDragOtherPileWasTouched && touchedObj.GetContainerScript() is { endDragLogicOnlyIfOtherPileWasTouched: true })
            return false;
        if (fromThisContainer)
            return owner is null or { contentsCanBeSweeped: true };
        return (touchedObj.selectableWithSwipeFromOtherContainersNoDrag || isDraggingCards)
            && (firstContainer.OrNone() is not { dragCardsOnlyFromThis: false } || firstContainer == owner)
            && owner is null or { contentsCanBeSweepedFromOtherPile: true };
    }

    public void OnObjSwipe(BaseItemScript touchedScript) => OnObjSwipe(touchedScript, out _);

    /// <summary>The finger sweeps over it, or has skipped it.</summary>
    public void OnObjSwipe(BaseItemScript touchedScript, out bool selectionSoundPlayed)
    {
        selectionSoundPlayed = false;
        if (!touchedScript.onSelectionSelect)
            return;
        if (firstTouchedWasSelected)
        {
            Choose(touchedScript, false);
            return;
        }
        if (touchedScript.selected)
            return;
        var answer = CanItemBeSelected(GetLogicSendOwner(touchedScript), itemHit, false);
        // Its own click was to wait for the finger to leave.
        if (answer.canBeSelected && firstBaseItemTouched.OrNone() is { } first && lastBaseItemTouched == first && GetShouldActionHappenOnRelease(first))
            Choose(first, true);
        if (answer.canBeSelected)
        {
            PlayObjDragSelectionSound(touchedScript);
            selectionSoundPlayed = true;
        }
        SetItemSelected(touchedScript, answer, false);
    }

    private void SweepOver(BaseItemScript item)
    {
        var first = firstBaseItemTouched.OrNone();
        var start = currentDragContainer.OrNone() ?? first?.myOwner.OrNone();
        if (!GetCanBeSwipeSelected(item, CardEngineTools.HasOwner(item, start), null))
            return;
        var wasSelected = item.selected;
        var isHeard = false;
        if (!isReArrangingCards)
        {
            OnObjSwipe(item, out isHeard);
            if (firstTouchedWasSelected && first is { onSelectionSelect: true } && lastBaseItemTouched == first)
                Choose(first, false);
        }
        if (item.selected)
        {
            if (currentDragContainer.Exists() && touchedContainer.OrNone() is { onThisSwipeMakeItDragParent: true } pile)
                DragFrom(pile);
            if (item != currentDragContainer && item.myOwner.Exists())
                DragFrom(item.GetOnSwipeSelectNewDragContainer());
        }
        if (first?.myOwner.OrNone() is { } common && item.myOwner == common && !isReArrangingCards && !isDraggingCards)
        {
            var place = common.myCards.IndexOf(item);
            if (deselectOnSwipeBack)
                FollowRun(common, place);
            if (chainSelectOnSwipe)
                SelectChain(common, place);
        }
        if (item.onSwipeCallback)
            SendOnContainerClickedToLogic(GetLogicSendOwner(item), itemHit);
        if (lastHighlighterItem.OrNone() is { } other && other != item)
        {
            other.SetHighlighted(false);
            lastHighlighterItem = null;
        }
        if (!isHeard)
            PlayObjDragEnterSound(item);
        if (!isReArrangingCards)
            HighlightOnly(item);
        if (wasSelected || !isDraggingCards || !item.selected)
            return;
        if (item != currentDragContainer && item.myOwner.Exists())
            cardsWaitingForDrag.Add(item);
        else if (touchedContainer.OrNone() is { useGetCardsTreatedAsSelectedWhenThisIsSelected: true } holder)
            cardsWaitingForDrag.AddRange(holder.GetCardsTreatedAsSelectedWhenThisIsSelected() ?? []);
    }

    /// <summary>What is selected is one run of cards, from the pressed one to the one below the finger: the finger can take it back.</summary>
    private void FollowRun(CardContainerScript pile, int place)
    {
        var (first, last) = (firstDeselectObjId, lastDeselectObjId);
        if (place == last)
            return;
        var step = Math.Sign(place - last);
        if (last != first && Math.Sign(first - last) == step)
        {
            var i = last;
            for (; i != place && i != first && i >= 0 && i < pile.myCards.Count; i += step)
            {
                if (pile.myCards[i].OrNone() is not { selected: true } card)
                    continue;
                card.SetSelected(false);
                pile.ReArrangeOneCardAnimated(i, false, SinkSeconds, (List<MoveAnimationScript.FrameMethod>?)null, false, false, true, false);
            }
            if (i == first)
                last = first;
        }
        if (place != last && (last == first || Math.Sign(first - last) == -step))
            SelectBetween(pile, last, place);
        lastDeselectObjId = place;
    }

    private void SelectChain(CardContainerScript pile, int place)
    {
        currChainSelectId = place;
        SelectBetween(pile, lastChainSelectId, place);
        lastChainSelectId = place;
    }

    /// <summary>Selects what a fast finger has skipped.</summary>
    private void SelectBetween(CardContainerScript pile, int from, int to)
    {
        var step = Math.Sign(to - from);
        for (var i = from + step; i != to && i >= 0 && i < pile.myCards.Count && step != 0; i += step)
        {
            if (pile.myCards[i].OrNone() is { selected: false } card)
                OnObjSwipe(card);
        }
    }

    /// <summary>A pile may want to be dragged from as soon as the finger is over it.</summary>
    private void DragFrom(CardContainerScript? pile)
    {
        if (!pile.Exists())
            return;
        ChangeCurrDragContainer(pile);
        if (pile.contentsCanBeReArranged)
            ChangeCurrReArrContainer(pile);
    }

    private void HighlightOnly(BaseItemScript item)
    {
        if (lastHighlighterItem.OrNone() is { } other && other != item)
            other.SetHighlighted(false);
        item.SetHighlighted(true);
        lastHighlighterItem = item;
    }

    private void SlideToSecondCard(CardContainerScript pile, BaseItemScript first, BaseItemScript second)
    {
        pile.onSecondCardDragEvent.Raise();
        pile.OnSecondCardDrag();
        switch (pile.onSecondCardDragAction)
        {
            case SpecialActionType.INIT_SWEEP_MOVE_X:
                currTouchReactionType = TouchReactionType.PARENT_ON_SWEEP_MOVE_X;
                InitSweepTouch(touchWorldPos);
                break;
            case SpecialActionType.INIT_SWEEP_MOVE_Y:
                currTouchReactionType = TouchReactionType.PARENT_ON_SWEEP_MOVE_Y;
                InitSweepTouch(touchWorldPos);
                break;
            case SpecialActionType.CALL_METHOD:
                pile.OnSecondCardDragMethod(pile.myCards.IndexOf(first), pile.myCards.IndexOf(second));
                break;
        }
    }
}
