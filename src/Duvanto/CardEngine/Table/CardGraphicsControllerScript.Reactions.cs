using System.Numerics;

namespace CardEngine;

/// <summary>What piles say about touches of the items on them: how clicks count, what scrolls, and what is deselected.</summary>
public partial class CardGraphicsControllerScript
{
    /// <summary>From now on the actions of this touch are looked for from that pile up.</summary>
    public void ChangeTouchActionScript(CardContainerScript? newTouchActionScript)
    {
        if (newTouchActionScript.Exists())
            touchActionScript = newTouchActionScript;
    }

    public bool GetLongClickDistinguishValue(BaseItemScript item) =>
        OutermostAbove(item, static pile => pile.forceDistinguishLongClickOnOnChildren)?.distinguishLongClickForChildren ?? item.distinguishLongClick;

    public TouchReactionType GetShortClickActionValue(BaseItemScript item) =>
        OutermostAbove(item, static pile => pile.forceShortClickActionOnChildren)?.shortClickActionForChildren ?? item.shortClickAction;

    public TouchReactionType GetLongClickActionValue(BaseItemScript item) =>
        OutermostAbove(item, static pile => pile.forceLongClickActionOnChildren)?.longClickActionForChildren ?? item.longClickAction;

    public bool GetScrollActionCanBreakToDragValue(BaseItemScript item) =>
        OutermostAbove(item, static pile => pile.forceScrollActionCanBreakToDragOnChildren)?.scrollActionCanBreakToDragForChildren
        ?? item.scrollActionCanBreakToDrag;

    public CardContainerScript? GetTouchStartActionScript(BaseItemScript? item) =>
        ActorFor(item, static pile => pile.callTouchStartActionOnCardTouched);

    public CardContainerScript? GetTouchAfterLogicActionScript(BaseItemScript? item) =>
        ActorFor(item, static pile => pile.callTouchAfterLogicActionOnCardTouched);

    public CardContainerScript? GetTouchEndActionScript(BaseItemScript? item) =>
        ActorFor(item, static pile => pile.callTouchEndActionOnCardTouched);

    /// <param name="item">Does not matter: it is the pile dragged from.</param>
    public CardContainerScript? GetOnDragFromThisEndActionScript(BaseItemScript? item) =>
        currentDragContainer.OrNone() is { callDragEndAction: true } source ? source : null;

    public void ApplyTouchActionType(CardContainerScript? containerScript, TouchActionType actionType)
    {
        if (containerScript.OrNone() is not { } pile)
            return;
        Trace($"ApplyTouchActionType called! With containerScript = {pile.Object.Name}, actionType = {actionType}");
        if (actionType is TouchActionType.DESELECT_CARDS or TouchActionType.DESELECT_CARDS_AND_MYSELF)
            pile.SetAllChildrenSelected(false, true);
        if (actionType is TouchActionType.DESELECT_MYSELF or TouchActionType.DESELECT_CARDS_AND_MYSELF)
            pile.SetSelected(false);
        if (actionType == TouchActionType.DESELECT_GLOBAL)
            DeselectAll();
    }

    /// <summary>A click that counts at once, and the scroll that a long one may become.</summary>
    public void ApplyTouchReaction(out bool objWasSelected, out bool actionWasTaken, BaseItemScript? targetScript = null)
    {
        (objWasSelected, actionWasTaken) = (false, false);
        if ((targetScript.OrNone() ?? touchedScript.OrNone()) is not { } target)
            return;
        objWasSelected = target.selected;
        if (!GetShouldActionHappenOnRelease(target))
        {
            TrySendOnChildClickToLogicFromParent(target);
            if (!touchStartActionsTaken)
            {
                TouchStartActions(target, null, out var wasAsked, out var answer);
                actionWasTaken = wasAsked && answer.responseActionWasTaken;
            }
        }
        if (!firstTouchedHasLengthDistinguish)
            return;
        currTouchReactionType = firstTouchedLongReaction;
        if (currTouchReactionType != TouchReactionType.REGULAR)
            InitSweepTouch(PlaceOf(target));
    }

    /// <summary>A scroll begins there.</summary>
    public void InitSweepTouch(Vector3 touchPos)
    {
        var scrolled = currTouchReactionType is TouchReactionType.PARENT_ON_SWEEP_MOVE_X or TouchReactionType.PARENT_ON_SWEEP_MOVE_Y
            ? firstBaseItemTouched.OrNone()?.myOwner.OrNone()
            : firstContainerScriptTouched.OrNone();
        currentScrolledContainer = scrolled ?? currentScrolledContainer;
        // In depth a place depends on how far away the pile is: it is measured as in the frames to come, or the pile would leap.
        lastSweepPos = isIn3D && currentScrolledContainer.OrNone() is { } pile ? PlaceOf(pile) : touchPos;
    }

    public void SweepTouchUpdate(Vector3 touchPos, Vector3 previousTouchPos)
    {
        if (currentScrolledContainer.OrNone() is not { } pile)
            return;
        var way = touchPos - previousTouchPos;
        var isSideways = currTouchReactionType is TouchReactionType.ON_SWEEP_MOVE_X or TouchReactionType.PARENT_ON_SWEEP_MOVE_X;
        pile.OnSweepFieldMove((isSideways ? way.X : way.Y) * pile.scrollingMultiplier);
    }

    /// <summary>The last of the piles above an item that say so without a gap.</summary>
    private static CardContainerScript? OutermostAbove(BaseItemScript item, Func<CardContainerScript, bool> says)
    {
        CardContainerScript? found = null;
        for (var owner = item.myOwner.OrNone(); owner is not null && says(owner); owner = owner.myOwner.OrNone())
            found = owner;
        return found;
    }

    private static CardContainerScript? ActorFor(BaseItemScript? item, Func<CardContainerScript, bool> says) =>
        item.OrNone() is { } it ? OutermostAbove(it, says) ?? it.GetContainerScript() : null;
}
