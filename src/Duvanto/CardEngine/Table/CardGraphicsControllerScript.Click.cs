namespace CardEngine;

/// <summary>A finger comes down on an item, stays, and leaves.</summary>
public partial class CardGraphicsControllerScript
{
    private const float SettleSeconds = 0.2f;

    /// <summary>Clicks on this item count when the finger leaves. Who tells long clicks from short ones acts at once.</summary>
    public bool GetShouldActionHappenOnRelease(BaseItemScript touchedObject) => applyActionsOnRelease && !touchedObject.forceActionOnTouch
        && touchedObject.GetContainerScript() is not { distinguishLongClick: true };

    private void Press(BaseItemScript hit, BaseItemScript touched)
    {
        firstBaseItemTouched = touchActionScript = lastBaseItemTouched = touched;
        (firstItemHit, thisDragOtherPileWasTouched, firstContainerScriptTouched) = (hit, false, touchedContainer);
        firstTouchedWasSelected = touched.selected;
        firstOnTouchReactionScript = touched.GetTouchReactionScript();
        var owner = touched.myOwner.OrNone();
        if ((touchedContainer.OrNone() ?? owner) is { useDrawOffset: true } follower)
            containersToUpdateSelected.Add(follower);
        if (owner is not null && !touched.selected)
        {
            var place = owner.myCards.IndexOf(touched);
            if (owner.contentDeselectOnSwipeBack)
                (deselectOnSwipeBack, firstDeselectObjId, lastDeselectObjId) = (true, place, place);
            if (owner.contentChainSelectOnSwipe)
                (chainSelectOnSwipe, currChainSelectId, lastChainSelectId) = (true, place, place);
        }
        firstTouchedHasLengthDistinguish = GetLongClickDistinguishValue(touched);
        firstTouchedShortReaction = GetShortClickActionValue(touched);
        firstTouchedLongReaction = GetLongClickActionValue(touched);
        currTouchCanBreakIntoDrag = GetScrollActionCanBreakToDragValue(touched);
        currTouchTimer = 0;
        if (GetTouchStartActionScript(touchActionScript) is { } actor)
            ApplyTouchActionType(actor, actor.onTouchStartAction);
        ChooseSources(touched, owner);

        ApplyTouchReaction(out var wasSelected, out var wasActionTaken, touched);
        if ((wasSelected || !touched.selected) && !wasActionTaken)
            PlayObjPressSound(touched);
        if (firstOnTouchReactionScript.OrNone() is { } reacting)
            reacting.OnTouchStart(PlaceOf(reacting));
        touched.onThisClickedEvent.Raise();
        touched.myOwner.OrNone()?.onCardInThisClickedEvent.Raise();
        touched.SetHighlighted(true);
        lastHighlighterItem = touched;
    }

    /// <summary>From which pile this touch may drag, and within which it may move cards.</summary>
    private void ChooseSources(BaseItemScript touched, CardContainerScript? owner)
    {
        if (owner is { contentCanBeDragged: true } && !touched.thisCantBeDragged)
            ChangeCurrDragContainer(owner);
        if (owner is { contentsCanBeReArranged: true, cardsInOrder: false } && !touched.thisCantBeReArranged)
            currentReArrangeContainer = owner;
        if (touchedContainer.OrNone() is { contentsCanBeSweeped: true, onThisTouchMakeItDragParent: true })
            ChangeCurrDragContainer(touchedContainer);
    }

    private void Hold(BaseItemScript touched)
    {
        if (lastBaseItemTouched.OrNone() != touched)
            OnDragEnterMethods();
        if (!isDraggingCards)
            return;
        if (lastSnapContainer.OrNone() is { } snapped && IsPreview && touched.myOwner != snapped && touchedContainer != snapped)
            RevertToPreviousUpdate(PreviewEndReason.DRAG_OUTSIDE, false);
        if (thisDragOtherPileWasTouched || AnswersWithinItself)
            GeneralSendSnapToLogic();
    }

    private void Release(BaseItemScript hit, BaseItemScript touched)
    {
        var mayDrop = touchedContainer.OrNone() is not { endDragLogicOnlyIfOtherPileWasTouched: true } || thisDragOtherPileWasTouched;
        var isSame = touched == firstBaseItemTouched.OrNone();
        if (GetShouldActionHappenOnRelease(touched) && !touchStartActionsTaken && isSame && (!isDraggingCards || mayDrop))
            TouchStartActions(touched, hit);
        Trace($"UpdateOnHit's touch end reached with firstItemHit = {firstItemHit} and itemHit = {itemHit}!");
        if (isDraggingCards || firstItemHit.OrNone() == hit)
            TrySendOnChildClickToLogicFromParent(touched);
        if (isSame)
        {
            if (firstTouchedWasSelected && touched.onSelectionSelect && !isDraggingCards && !isReArrangingCards)
                Choose(touched, false);
            PlayObjReleaseSound(touched);
        }
        if (isDraggingCards)
            Drop(hit, touched, mayDrop);
        touched.SetHighlighted(false);
    }

    private void Drop(BaseItemScript hit, BaseItemScript touched, bool mayDrop)
    {
        var named = GetLogicSendOwner(touched);
        if (GetShouldItemSendLogicCall(touched) && named.GetContainerScript() is not null && mayDrop)
        {
            thisTouchAddMovingCardsToDrag = false;
            var answer = SendOnContainerClickedToLogic(named, hit);
            if (answer.responseActionWasTaken)
            {
                thisTouchResponseActionWasTaken = true;
                PlayActionAcceptedSound(-1);
            }
            SetItemSelected(hit, answer, false);
        }
        TellOfDropBesideAll();
    }

    /// <summary>Unless the game has heard of this drop already.</summary>
    private void TellOfDropBesideAll()
    {
        if (onContainerClickedCalledThisFrame)
            return;
        thisTouchAddMovingCardsToDrag = false;
        SendOnNoTouchDragEndToLogic(itemHit);
    }

    private void TryShortClick()
    {
        if (!firstTouchedHasLengthDistinguish || currTouchTimer >= shortTouchTime
            || CardEngineTools.GetSimpleDist(firstWorldTouchPos, touchWorldPos, false) >= shortTouchMaxMoveDist)
            return;
        currTouchReactionType = firstTouchedShortReaction;
        // The game may have heard of it already, as the finger left.
        if (touchedScript.OrNone() is not { } touched || currTouchReactionType != TouchReactionType.REGULAR || onContainerClickedCalledThisFrame)
            return;
        if (!touchStartActionsTaken)
            TouchStartActions(touched, itemHit);
        TrySendOnChildClickToLogicFromParent(touched);
    }

    private void EndTouch()
    {
        if (isDraggingCards)
        {
            SetDragState(false);
            if (GetOnDragFromThisEndActionScript(touchActionScript) is { } source)
                ApplyTouchActionType(source, source.onDragEndAction);
        }
        else if (isReArrangingCards && currentReArrangeContainer.OrNone() is { } pile)
        {
            PlayReArrangeEndSound(pile);
        }
        if (isReArrangingCards)
            SetReArrangingState(false);
        lastHighlighterItem.OrNone()?.SetHighlighted(false);
        firstBaseItemTouched.OrNone()?.SetHighlighted(false);
        CardGraphicsInterfaceScript.Instance?.InitTouchFinishEvent();
        if (firstBaseItemTouched.Exists())
            CardGraphicsInterfaceScript.Instance?.InitTouchHitFinishEvent();
        lastHighlighterItem = null;
        reArrangeWasEnabledThisPress = false;
        currentDragContainer = currentReArrangeContainer = null;
        sweepSelectionContainer.OrNone()?.Object.SetActive(false);
        if (!thisTouchResponseActionWasTaken && IsPreview)
            RevertToPreviousUpdate(PreviewEndReason.TOUCH_END, false);
        foreach (var follower in containersToUpdateSelected.ToArray())
            follower.OrNone()?.ReArrangeSelectedCards(true, false, SettleSeconds, false, false);
        if (GetTouchEndActionScript(touchActionScript) is { } actor)
            ApplyTouchActionType(actor, actor.onTouchEndAction);
        lastBaseItemTouched = touchedScript;
    }
}
