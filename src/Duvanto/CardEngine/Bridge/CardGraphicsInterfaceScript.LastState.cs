namespace CardEngine;

/// <summary>The last real state of the game, to which the table returns after it has shown a possible one.</summary>
public partial class CardGraphicsInterfaceScript
{
    /// <summary>How the cards lay before the preview: a state of the game need not say it.</summary>
    private (CardContainerScript Pile, BaseItemScript[] Cards)[] ordersBeforePreview = [];

    /// <summary>Whose mark is lit, and whose would be without the preview.</summary>
    private int markedPlayer = -1, truePlayer = -1;

    /// <summary>Takes a preview back.</summary>
    public void SendGraphicUpdateWithLastState()
    {
        ForgetWaitingPreviews();
        if (!thisUpdateWasPreview || previousUpdateData.updateType == UpdateType.GAME_START)
            return;
        Trace("SendGraphicUpdateWithLastState: Sending update with last state.");
        var state = previousUpdateData;
        state.updateScript = (state.updateScript ?? new()) with
        {
            isUnPreview = true,
            dontAnimateDragged = true,
            applyWaitTimer = false,
            // What was recorded is a time, and the player's speed is in it.
            useTimeForUpdateAsCardSpeed = false,
            applyCardAnimSpeed = false,
        };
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

    /// <summary>Takes an update over into the last state.</summary>
    public void ApplyUpdateToLastUpdateData(
        List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate)
    {
        if (cardsList is not null && cardsList == previousUpdateData.simpleCardsList)
        {
            Log.Error("ApplyUpdateToLastUpdateData called, where cardsList is same, as previousUpdateData.simpleCardsList! Goddamn it!");
            return;
        }
        // It counts also where it isn't shown yet. Cards that come or go need not say it.
        if (updateScript is { currentPlayer: >= 0 and var player })
            truePlayer = player;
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
            // A copy: the game may use its own again. Sent again, it never holds up others.
            updateScript = updateScript is null ? null : updateScript with { applyWaitTimer = false },
            updateType = updateType == UpdateType.GAME_START ? UpdateType.MOVE : updateType,
            timeForUpdate = timeForUpdate,
        };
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

    /// <summary>A preview gives piles other points, and no update need have said theirs.</summary>
    private void RememberPoints(List<SimpleContainerStruct>? given, CardGraphicsControllerScript table) =>
        previousUpdateData.simpleContainersList = [.. (previousUpdateData.simpleContainersList ?? []).UnionBy(
            (given ?? []).Select(pile => table.PileOf(pile.index)).OfType<CardContainerScript>()
                .Select(static pile => new SimpleContainerStruct { index = pile.index, points = pile.points }),
            static pile => pile.index)];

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
            if (pile.myCards.SequenceEqual(order))
                continue;
            pile.myCards = [.. order];
            // Melds and sorted piles find a place for them, as when they came. No pile hears of them twice.
            if (pile is MeldControllerScript { forceWildCardsToStart: true } && newcomers.Any(static card => card.GetCardScript() is { wildCard: true }))
                pile.GetWildCardsToListStart();
            if (newcomers.Length > 0 && pile.cardsInOrder)
                pile.OrderCards();
            pile.ReArrangeCardsAnimated();
        }
        ordersBeforePreview = [];
    }

    /// <summary>An update names only some piles, or none; the others keep their points.</summary>
    private List<SimpleContainerStruct> WithKnownPoints(List<SimpleContainerStruct>? given) =>
        [.. (given ?? []).UnionBy(previousUpdateData.simpleContainersList ?? [], static pile => pile.index)];
}
