namespace CardEngine;

/// <summary>Selects what a click means, if the game allows it, and says what is selected.</summary>
public partial class CardGraphicsControllerScript
{
    public void TouchStartActions(BaseItemScript? affectedScript = null, BaseItemScript? cardScript = null) =>
        TouchStartActions(affectedScript.OrNone() ?? touchedScript, cardScript.OrNone() ?? itemHit, out _, out _);

    public void TouchStartActions(out bool responseModified, out SelectedResponseScript responseScript) =>
        TouchStartActions(touchedScript, null, out responseModified, out responseScript);

    /// <summary>What a click does. It may tell the game of it, ask for a selection, or both.</summary>
    /// <param name="responseModified">The game was asked.</param>
    public void TouchStartActions(
        BaseItemScript? affectedScript, BaseItemScript? hitScript, out bool responseModified, out SelectedResponseScript responseScript)
    {
        touchStartActionsTaken = true;
        (responseModified, responseScript) = (false, new(true, true, true, false));
        if (affectedScript.OrNone() is not { } item)
            return;
        if (item is { onSelectionCallback: true, selected: false })
        {
            responseScript = SelectedResponseScript.MergeResponses(responseScript, SendOnContainerClickedToLogic(GetLogicSendOwner(item), null));
            responseModified = true;
            if (GetTouchAfterLogicActionScript(touchActionScript) is { } pile)
                ApplyTouchActionType(pile, pile.onTouchAfterLogicAction);
        }
        if (item is { onSelectionSelect: true, selected: false })
        {
            responseScript = SelectedResponseScript.MergeResponses(responseScript, CanItemBeSelected(GetLogicSendOwner(item), hitScript, true));
            responseModified = true;
        }
        if (!responseModified)
            return;
        thisTouchResponseScript = responseScript;
        if (responseScript.responseActionWasTaken)
        {
            thisTouchResponseActionWasTaken = true;
            PlayActionAcceptedSound(item);
        }
        else if (responseScript.canBeSelected && !item.selected)
        {
            PlayObjSelectedSound(item);
        }
        SetItemSelected(item, responseScript, true);
    }

    public void SetItemSelected(BaseItemScript? item, SelectedResponseScript selectionResponse, bool touchStart)
    {
        if (!item.Exists())
            return;
        ApplyResponseScriptLogic(item, selectionResponse, touchStart);
        // After all others were deselected, or it would be, too.
        if (selectionResponse.canBeSelected && item.onSelectionSelect)
            Choose(item, true);
    }

    public void SetItemSelected(BaseItemScript? item, bool newValue, bool touchStart) =>
        SetItemSelected(item, SelectedResponseScript.CreateAllFalseInstance(newValue), touchStart);

    /// <summary>Deselects what the game wants deselected.</summary>
    public void ApplyResponseScriptLogic(BaseItemScript? item, SelectedResponseScript selectionResponse, bool touchStart)
    {
        if (!item.Exists())
            return;
        currentSelectedContainer = CardEngineTools.GetTopOwnerScript(item);
        if (selectionResponse.deselectFromOtherPiles)
            DeselectAllFromOtherContainers();
        if (selectionResponse.deselectFromThisPile)
            DeselectAllFromCurrContainer();
    }

    public void DeselectAll()
    {
        Trace("DeselectAll just called!");
        DeselectAllCards();
        DeselectAllContainers();
        SetAllSweepSelectionCardsWereSelectedValue(false);
    }

    public void DeselectAllCards()
    {
        foreach (var pile in Deselect(cardsList))
            pile.FastReArrangeCardsAnimated(true, true);
    }

    public void DeselectAllContainers()
    {
        foreach (var pile in Deselect(containersList))
            pile.FastReArrangeCardsAnimated(false, false);
    }

    public void DeselectAllFromOtherContainers(bool includeDragged = true)
    {
        if (currentSelectedContainer.OrNone()?.GetTopOwner() is not { } current)
            return;
        foreach (var pile in containersList.ToArray())
        {
            if (!pile.Exists() || pile.myOwner.Exists() || pile == current || pile.isDragged && !includeDragged)
                continue;
            pile.SetAllChildrenSelected(false, includeDragged);
            pile.SetSelected(false);
        }
    }

    public void DeselectAllFromCurrContainer(bool includeDragged = true)
    {
        if (currentSelectedContainer.OrNone() is not { } pile || pile.isDragged && !includeDragged)
            return;
        pile.SetAllChildrenSelected(false, includeDragged);
        currentSelectedContainer = null;
    }

    public void SetCardsSelected(List<SceneObject> cards, bool newValue)
    {
        foreach (var it in cards)
            it.OrNone()?.Get<CardScript>()?.SetSelected(newValue);
    }

    public void SetCardsSelected(List<CardScript> cards, bool newValue)
    {
        foreach (var card in cards)
            card.OrNone()?.SetSelected(newValue);
    }

    /// <summary>The ids of the selected cards, those of a pile together.</summary>
    /// <param name="extraAddCardsInDrag">Dragged ones come first, selected or not.</param>
    public List<int> GetSelectedCardsIds(bool extraAddCardsInDrag)
    {
        var dragged = extraAddCardsInDrag ? sweepSelectionContainer.OrNone()?.myCards : null;
        return [.. (dragged ?? [])
            .Concat(containersList.ToArray().SelectMany(static pile => pile.OrNone()?.GetSelectedItems() ?? []))
            .Concat(cardsList.Where(static card => card.OrNone() is { selected: true }))
            .Select(static item => item.OrNone()?.GetCardScript()).OfType<CardScript>().Select(static card => card.index).Distinct()];
    }

    public List<int> GetSelectedContainersIds(bool extraAddContsInDrag)
    {
        var dragged = extraAddContsInDrag ? sweepSelectionContainer.OrNone()?.myCards : null;
        return [.. containersList.Index().Where(static it => it.Item.OrNone() is { selected: true }).Select(static it => it.Index)
            .Concat((dragged ?? []).Select(static item => item.OrNone()?.GetContainerScript()).OfType<CardContainerScript>().Select(static pile => pile.index))
            .Distinct()];
    }

    public List<int> GetDraggedCards() => isDraggingCards && sweepSelectionContainer.OrNone() is { } dragPile
        ? [.. dragPile.myCards.Where(static item => item.Exists()).Select(static item => item.index)]
        : [];

    /// <summary>Remembers whether a card was selected before it was dragged.</summary>
    public void SetSweepSelectionCardsWereSelectedValue(int cardIndex, bool newValue, bool overrideIfExists)
    {
        sweepSelectionWasSelectedDic ??= [];
        if (overrideIfExists)
            sweepSelectionWasSelectedDic[cardIndex] = newValue;
        else
            sweepSelectionWasSelectedDic.TryAdd(cardIndex, newValue);
    }

    public void SetAllSweepSelectionCardsWereSelectedValue(bool newValue)
    {
        foreach (var id in (sweepSelectionWasSelectedDic ??= []).Keys.ToArray())
            sweepSelectionWasSelectedDic[id] = newValue;
    }

    public void SetAllSweepSelectionCardsSelectedValue(bool newValue)
    {
        foreach (var id in (sweepSelectionWasSelectedDic ??= []).Keys.ToArray())
            CardOf(id)?.SetSelected(newValue);
    }

    /// <summary>Selects or deselects an item, which rises or sinks on its pile. To be highlighted would do that, too, but not every item is.</summary>
    internal static void Choose(BaseItemScript item, bool isSelected)
    {
        item.SetSelected(isSelected);
        if (!item.isDragged)
            item.myOwner.OrNone()?.ReArrangeOneCardAnimated(item, item.highlightAnimTime, (MoveAnimationScript.FrameMethod?)null, false);
    }

    /// <summary>Answers the piles on which selected items lay.</summary>
    private static List<CardContainerScript> Deselect(IEnumerable<BaseItemScript?> items)
    {
        List<CardContainerScript> piles = [];
        foreach (var item in items.ToArray())
        {
            if (!item.Exists())
                continue;
            if (item.selected && item.myOwner.OrNone() is { } owner && !piles.Contains(owner))
                piles.Add(owner);
            item.SetSelected(false);
        }
        return piles;
    }
}
