namespace CardEngine;

/// <summary>The last real state of the game, to which the table returns after it has shown a possible one.</summary>
public partial class CardGraphicsInterfaceScript
{
    /// <summary>How the cards lay before the preview: a state of the game need not say it.</summary>
    private (CardContainerScript Pile, BaseItemScript[] Cards)[] ordersBeforePreview = [];

    /// <summary>Takes a preview back.</summary>
    public void SendGraphicUpdateWithLastState()
    {
        ForgetWaitingPreviews();
        if (!thisUpdateWasPreview || previousUpdateData.updateType == UpdateType.GAME_START)
            return;
        Trace("SendGraphicUpdateWithLastState: Sending update with last state.");
        var state = previousUpdateData;
        if (state.updateScript is { } info)
        {
            (info.isUnPreview, info.dontAnimateDragged) = (true, true);
            // What was recorded is a time.
            info.useTimeForUpdateAsCardSpeed = false;
        }
        // The cards only go back: none is made, taken away, shuffled or dealt again.
        state.updateType = state.updateType switch
        {
            UpdateType.ADD_CARDS or UpdateType.REMOVE_CARDS or UpdateType.CLEAR or UpdateType.MOVE_SHUFFLE => UpdateType.MOVE,
            UpdateType.DEAL or UpdateType.DEAL_ALT => UpdateType.MOVE_DELAY,
            var type => type,
        };
        // Like the preview, this does not wait for what others move.
        isNextDue = true;
        UpdateGraphics(state);
        (isNextDue, thisUpdateWasPreview) = (false, false);
    }

    /// <summary>Takes an update over into the last state. It never holds up others when it is sent again.</summary>
    public void ApplyUpdateToLastUpdateData(
        List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate)
    {
        if (IsLastState(cardsList))
        {
            Log.Error("ApplyUpdateToLastUpdateData called, where cardsList is same, as previousUpdateData.simpleCardsList! Goddamn it!");
            return;
        }
        // Cards that come or go need not say whose turn it is.
        if (updateType is UpdateType.ADD_CARDS or UpdateType.REMOVE_CARDS && updateScript is { currentPlayer: < 0 })
            updateScript.currentPlayer = previousUpdateData.updateScript?.currentPlayer ?? -1;
        var named = (cardsList ?? []).Select(static card => card.index).ToHashSet();
        var cards = previousUpdateData.simpleCardsList ?? [];
        cards.RemoveAll(card => named.Contains(card.index));
        if (updateType != UpdateType.REMOVE_CARDS)
            cards.AddRange(cardsList ?? []);
        previousUpdateData = new UpdateGraphicsData
        {
            simpleCardsList = cards,
            containersList = containersList,
            simpleContainersList = WithKnownPoints(simpleContainersList),
            updateScript = updateScript,
            updateType = updateType == UpdateType.GAME_START ? UpdateType.MOVE : updateType,
            timeForUpdate = timeForUpdate,
        };
        if (updateScript is not null)
            updateScript.applyWaitTimer = false;
    }

    /// <summary>Takes over an update that moves no cards: all that it says of them but where they lie.</summary>
    public void ApplyInterfaceElemsToLastUpdateData(
        List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate)
    {
        foreach (var card in (cardsList ?? []).ToArray())
        {
            if (previousUpdateData.simpleCardsList is { } known && known.FindIndex(it => it.index == card.index) is var place and >= 0)
                known[place] = card with { containerIndex = known[place].containerIndex };
        }
        previousUpdateData.simpleContainersList = WithKnownPoints(simpleContainersList);
        previousUpdateData.containersList = containersList ?? previousUpdateData.containersList;
        if (updateScript is { currentPlayer: >= 0 and var player } && previousUpdateData.updateScript is { } info)
            info.currentPlayer = player;
    }

    private void RememberOrders(CardGraphicsControllerScript table) => ordersBeforePreview =
        [.. table.containersList.Where(static pile => pile.Exists()).Select(static pile => (pile!, pile!.myCards.ToArray()))];

    /// <summary>Cards that are back on their pile lie between the same neighbours again, also when somebody else's move has brought them back.</summary>
    /// <param name="hasOrder">The game has just said how cards lie, and some piles take that.</param>
    /// <param name="hasShuffled">What has just been shuffled stays so.</param>
    private void RestoreOrders(bool hasOrder, bool hasShuffled)
    {
        foreach (var (pile, cards) in ordersBeforePreview)
        {
            if (!pile.Exists() || hasOrder && !pile.ignoreUpdateForcedCardOrder || hasShuffled && pile.hasShuffleMethod)
                continue;
            BaseItemScript[] newcomers = [.. pile.myCards.Except(cards)];
            BaseItemScript[] order = [.. cards.Intersect(pile.myCards), .. newcomers];
            // Sorted piles and melds have found a place for them.
            if (pile.myCards.SequenceEqual(order) || newcomers.Length > 0 && (pile.cardsInOrder || pile is MeldControllerScript))
                continue;
            pile.SetCardsOrder(order, moveIfNotPresent: false);
            pile.ReArrangeCardsAnimated();
        }
        ordersBeforePreview = [];
    }

    /// <summary>An update names only some piles, or none; the others keep their points.</summary>
    private List<SimpleContainerStruct>? WithKnownPoints(List<SimpleContainerStruct>? given) => (previousUpdateData.simpleContainersList, given) switch
    {
        (null, _) => given,
        (var known, null) => known,
        var (known, said) => [.. known.ExceptBy(said.Select(static pile => pile.index), static pile => pile.index), .. said],
    };

    private bool IsLastState(List<SimpleCardStruct>? cards) => cards is not null && cards == previousUpdateData.simpleCardsList;
}
