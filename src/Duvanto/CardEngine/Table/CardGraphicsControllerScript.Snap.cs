namespace CardEngine;

/// <summary>Lets the game show what would become of dragged cards, and takes it back.</summary>
public partial class CardGraphicsControllerScript
{
    /// <summary>Whether the finger has the speed for it.</summary>
    public bool CheckSnapConditions(SnapConditions conditions)
    {
        if (conditions.maxSpeed <= 0)
            return true;
        var way = CardEngineTools.GetSimpleDist(touchPos, lastTouchPoint, false) / Math.Min(Screen.Width, Screen.Height);
        return way >= conditions.minSpeed * Time.Delta && way <= conditions.maxSpeed * Time.Delta;
    }

    /// <summary>Asks the game what would happen on the pile below the finger.</summary>
    public void GeneralSendSnapToLogic()
    {
        if (!CheckSnapConditions(generalSnapConditions))
            return;
        var pile = touchedContainer.OrNone() is { onSwipeAskLogicForSnap: true } touched ? touched
            : touchedScript.OrNone()?.myOwner.OrNone() is { onChildSwipeAskLogicForSnap: true } owner ? owner
            : null;
        if (pile is null)
            return;
        var isNew = pile != lastSnapContainer || !IsPreview;
        SnapStartActions(pile, itemHit, out var wasAsked, out var answer, isNew, false);
        if (!isNew)
            return;
        if (wasAsked && answer.responseActionWasTaken)
            // Only a drop makes the preview last, also one that still waits, and not what the same touch did before, as drawing the card.
            thisTouchResponseActionWasTaken = false;
        else if (IsPreview)
            RevertToPreviousUpdate(PreviewEndReason.NO_LOGIC_RESPONSE, false);
    }

    /// <summary>Answers whether the game was asked.</summary>
    public bool SnapStartActions(
        CardContainerScript affectedContainer, BaseItemScript? hitScript, out bool responseModified, out SelectedResponseScript responseScript,
        bool newSnap, bool includeDragCards)
    {
        touchStartActionsTaken = true;
        (responseModified, responseScript) = (false, new(true, true, true, false));
        if (affectedContainer is { onSwipeAskLogicForSnap: false, onChildSwipeAskLogicForSnap: false })
            return false;
        var touch = GetCurrLogicCallInfoHolder(false, hitScript);
        if (Game is { } game && (newSnap || IsElsewhere(affectedContainer, hitScript.OrNone(), touch, includeDragCards)))
        {
            responseScript = SelectedResponseScript.MergeResponses(responseScript, game.OnContainerDragEnter(affectedContainer.index, touch));
            responseModified = true;
        }
        (lastSnapCallInfoHolder, lastSnapContainer) = (touch, affectedContainer);
        if (!responseModified)
            return false;
        thisTouchResponseScript = responseScript;
        SetItemSelected(affectedContainer, responseScript, true);
        return true;
    }

    /// <summary>Shows the last real state again.</summary>
    public void RevertToPreviousUpdate(PreviewEndReason endReason, bool touchStart)
    {
        if (isDraggingCards)
            RefreshDragContainerCards();
        TrySendOnPreviewEndToLogic(endReason, touchStart, false);
        CardGraphicsInterfaceScript.Instance?.SendGraphicUpdateWithLastState();
    }

    /// <summary>Dragged cards fly to the finger again.</summary>
    public void RefreshDragContainerCards()
    {
        if (isDraggingCards && sweepSelectionContainer.OrNone() is { } dragPile)
            AddCardsToDragging(dragPile.myCards, false, false);
    }

    /// <summary>On the same pile as before, but at a place that may make a difference.</summary>
    private bool IsElsewhere(CardContainerScript pile, BaseItemScript? hit, in LogicCallInfoHolder touch, bool includeDragged)
    {
        var last = lastItemHit.OrNone();
        if (pile.onNewCardIdReSendSnap && hit != last
            && (includeDragged || sweepSelectionContainer.OrNone() is { } dragPile && !IsOn(dragPile, hit) && !IsOn(dragPile, last)))
            return true;
        return pile.onNewAreaReSendSnap && (touch.touchHorizontalPos != lastSnapCallInfoHolder.touchHorizontalPos
            || touch.touchVerticalPos != lastSnapCallInfoHolder.touchVerticalPos);

        static bool IsOn(CardContainerScript pile, BaseItemScript? item) => item is not null && pile.myCards.Contains(item);
    }
}
