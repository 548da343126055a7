using System.Numerics;

namespace CardEngine;

/// <summary>
/// Asks the game. It may change the table before it answers: what was read before is to be read again.
/// Without a game everything can be selected and dragged.
/// </summary>
public partial class CardGraphicsControllerScript
{
    private static ICardGraphicsLogic? Game => (CardGraphicsInterfaceScript.Instance?.cardLogicScript).OrNone();

    private static bool IsPreview => CardGraphicsInterfaceScript.Instance is { thisUpdateWasPreview: true };

    /// <param name="firstItem">Only noted in the log.</param>
    public SelectedResponseScript CanItemBeSelected(BaseItemScript item, BaseItemScript? firstItem, bool touchStart)
    {
        if (Game is not { } game)
            return new();
        if (item.GetCardScript() is { } card)
            return game.CanCardBeSelected(card.index, GetCurrLogicCallInfoHolder(touchStart, firstItem));
        if (item.GetContainerScript() is not { } pile)
            return new();
        Trace($"CardGraohicsControllerScript: About to call CanContainerBeSelected with scriptIndex = {pile.index}, "
            + $"hit item index = {firstItem.OrNone()?.index ?? -1}");
        return game.CanContainerBeSelected(pile.index, GetCurrLogicCallInfoHolder(touchStart, firstItem));
    }

    public SelectedResponseScript CanItemBeSelected(BaseItemScript item, bool touchStart) => CanItemBeSelected(item, null, touchStart);

    public SelectedResponseScript SendOnContainerClickedToLogic(BaseItemScript contClicked, BaseItemScript? cardClicked)
    {
        if (contClicked.GetContainerScript() is not { } pile || Game is not { } game)
            return new();
        Trace($"CardGraphicsControllerScript.SendOnContainerClickedToLogic: {contClicked.Object.Name} which has index {contClicked.index}");
        onContainerClickedCalledThisFrame = true;
        return game.OnContainerClicked(pile.index, GetCurrLogicCallInfoHolder(true, cardClicked));
    }

    public SelectedResponseScript SendOnNoTouchDragEndToLogic(BaseItemScript? cardClicked)
    {
        Trace("CardGraphicsControllerScript.SendOnNoTouchDragEndToLogic.");
        return Game?.OnNoTouchDragEnd(GetCurrLogicCallInfoHolder(true, cardClicked)) ?? new();
    }

    public SelectedResponseScript CanDragStart(CardContainerScript? dragContainer, BaseItemScript? firstItem, bool touchStart)
    {
        if (dragContainer.OrNone() is not { } pile || Game is not { } game)
            return new();
        var touch = GetCurrLogicCallInfoHolder(touchStart, firstItem);
        Trace($"CardGraphicsControllerScript about to call logic's CanDragStart with {touch.selectedCards.Count} selected cards. "
            + $"Current shouldDrag value is {shouldDrag}");
        return game.CanDragStart(pile.index, touch);
    }

    public SelectedResponseScript CanReArrStart(CardContainerScript? reArrContainer, BaseItemScript? firstItem, bool touchStart) =>
        reArrContainer.OrNone() is { } pile && Game is { } game
            ? game.CanReArrStart(pile.index, GetCurrLogicCallInfoHolder(touchStart, firstItem))
            : new();

    public SelectedResponseScript SendOnSnapToLogic(CardContainerScript contClicked, BaseItemScript? cardClicked) =>
        Game?.OnContainerDragEnter(contClicked.index, GetCurrLogicCallInfoHolder(false, cardClicked)) ?? new();

    /// <summary>Says that a possible state is no longer shown, if one is.</summary>
    public void TrySendOnPreviewEndToLogic(PreviewEndReason endReason, bool touchStart, bool force)
    {
        if (force || IsPreview)
            Game?.OnPreviewEnd(endReason, GetCurrLogicCallInfoHolder(touchStart, null));
    }

    /// <summary>For a game that wants to know more than it was told.</summary>
    public LogicCallInfoHolder GetCurrLogicCallInfoHolder(BaseItemScript? hitItem) =>
        GetCurrLogicCallInfoHolder(touchState is TouchState.START or TouchState.END, hitItem);

    /// <param name="hitItem">Not needed: what lies below the finger is known.</param>
    public LogicCallInfoHolder GetCurrLogicCallInfoHolder(bool touchStart, BaseItemScript? hitItem)
    {
        var hit = itemHit.OrNone();
        var card = hit?.GetCardScript();
        var info = new LogicCallInfoHolder
        {
            cardHitIndex = card?.index ?? -1,
            containerHitIndex = card is null ? hit?.GetContainerScript()?.index ?? -1 : -1,
            selectedCards = GetSelectedCardsIds(true),
            selectedContainers = GetSelectedContainersIds(false),
            draggedCards = GetDraggedCards(),
            touchStart = touchStart,
            isPreview = IsPreview,
            touchWorldPos = touchWorldPos,
            touchHorizontalPos = HorizontalTouchPosType.MIDDLE,
            touchVerticalPos = VerticalTouchPosType.MIDDLE,
            cardGameState = GetCurrGameState(),
        };
        if (touchedContainer.OrNone() is not { } pile)
            return info;
        info.touchedContainerWorldPos = pile.Object.Position;
        var place = touchWorldPos - pile.Object.Position - pile.touchCenterOffset;
        if (Math.Abs(place.X) >= pile.touchCenterWidth / 2)
            info.touchHorizontalPos = place.X < 0 ? HorizontalTouchPosType.LEFT : HorizontalTouchPosType.RIGHT;
        if (Math.Abs(place.Y) >= pile.touchCenterHeight / 2)
            info.touchVerticalPos = place.Y < 0 ? VerticalTouchPosType.BOTTOM : VerticalTouchPosType.TOP;
        return info;
    }

    public CardGameState GetCurrGameState() => new() { cardsList = [.. cardsList], containersList = [.. containersList] };

    public void SetCurrGameState(CardGameState stateToApply)
    {
        var state = CardGameState.CopyGameState(stateToApply);
        cardsList.Clear();
        containersList.Clear();
        (cardsList, containersList) = (state.cardsList, state.containersList);
    }

    /// <summary>The item that the game hears of: a card may speak for its pile.</summary>
    public BaseItemScript GetLogicSendOwner(BaseItemScript touchedScript)
    {
        var named = touchedScript;
        while (named.sendToLogicAsParent && named.myOwner.OrNone() is { } owner)
            named = owner;
        return named;
    }

    public void TrySendOnChildClickToLogicFromParent(BaseItemScript affectedScript) =>
        TrySendOnChildClickToLogicFromParent(affectedScript, out _, out _);

    /// <summary>Some piles want to hear of every click on their cards: when the finger comes, or when it leaves, as clicks count.</summary>
    public void TrySendOnChildClickToLogicFromParent(
        BaseItemScript affectedScript, out bool responseModified, out SelectedResponseScript responseScript)
    {
        (responseModified, responseScript) = (false, new(true, true, true, false));
        if (affectedScript.myOwner.OrNone() is not { sendToLogicWhenChildClicked: true } pile
            || touchState == TouchState.END != GetShouldActionHappenOnRelease(pile))
            return;
        responseScript = SelectedResponseScript.MergeResponses(responseScript, SendOnContainerClickedToLogic(pile, affectedScript));
        responseModified = true;
    }

    public bool GetShouldItemSendLogicCall(BaseItemScript touchedScript) => touchedScript is { onSelectionCallback: true, selected: false };

    private void Trace(string text)
    {
        if (showExtraDebugLogs)
            Log.Write(text);
    }
}
