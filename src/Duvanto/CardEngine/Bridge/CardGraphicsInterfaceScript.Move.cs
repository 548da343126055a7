using static CardEngine.CardGraphicsControllerScript;

namespace CardEngine;

/// <summary>Moves the cards that an update moves, and what follows from it.</summary>
public partial class CardGraphicsInterfaceScript
{
    /// <summary>Moves cards to piles, both named by their ids.</summary>
    public virtual void MoveCards(List<int> cardIds, List<int> containerIds, CardMoveType moveType)
    {
        if (CardGraphicsControllerScript.Instance is not { } table)
            return;
        List<CardMoveData> moves = [];
        for (var i = 0; i < cardIds.Count && i < containerIds.Count; i++)
        {
            if (table.CardOf(cardIds[i])?.GetAnimScript() is { } mover && table.PileOf(containerIds[i]) is { } pile)
                moves.Add(new CardMoveData { moveType = moveType, moveScript = mover, targetContainer = pile, time = 1 });
        }
        table.MoveCards(moves, false, false, null, false, null, true);
    }

    /// <summary>A preview is over: where cards lie now, they belong.</summary>
    public void UpdateCardsTrueOwners(List<SimpleCardStruct> simpleCardsList)
    {
        if (CardGraphicsControllerScript.Instance is not { } table)
        {
            if (showErrorLogs)
                Log.Error("UpdateCardsTrueOwners called, but there's no CardGraphicsControllerScript instance!");
            return;
        }
        foreach (var given in simpleCardsList)
        {
            if (table.CardOf(given.index) is { trueOwnerChanged: true } card)
                card.SetMyOwner(card.myOwner.OrNone(), isPreview: false);
        }
    }

    /// <summary>Turns over the cards that rest with the wrong side up.</summary>
    public void AnimateCardsFacingWrongWay()
    {
        if (CardGraphicsControllerScript.Instance is not { } table)
            return;
        foreach (var item in table.cardsList.ToArray())
        {
            if (item.OrNone()?.GetCardScript() is not { isDragged: false } card || card.myOwner.OrNone() is not { } pile
                || table.itemsMovedByLogicThisFrame.Contains(card) || table.containersWithItemsMovedByLogicThisFrame.Contains(pile)
                || card.GetAnimScript() is { animType: not MoveAnimationScript.AnimationType.NONE } anim && !anim.IsLastFrameOfAnimation())
                continue;
            if (card.front == pile.GetCardHidden(card))
                pile.ReArrangeOneCardAnimated(card, table.defaultCardFlipTime, (MoveAnimationScript.FrameMethod?)null, false);
        }
    }

    /// <summary>Once for all cards that leave together.</summary>
    public void PlayMoveSound(CardMoveData moveData)
    {
        var (source, target) = IdsOf(moveData);
        if (moveData.cardScript.Exists())
            CardSoundsControllerScript.Instance?.OnCardMoveStart(moveData.delay, source, target);
        else
            CardSoundsControllerScript.Instance?.OnContainerMoveStart(moveData.delay, source, target);
    }

    public void PlaySingleMoveSound(CardMoveData moveData)
    {
        var (source, target) = IdsOf(moveData);
        if (moveData.cardScript.Exists())
            CardSoundsControllerScript.Instance?.OnSingleCardMoveStart(moveData.delay, source, target);
        else
            CardSoundsControllerScript.Instance?.OnSingleContainerMoveStart(moveData.delay, source, target);
    }

    public void InstaEndAllAnimations() => CardGraphicsControllerScript.Instance?.InstaEndAllAnimations();

    public void InstaEndAllCardAnimations() => CardGraphicsControllerScript.Instance?.InstaEndAllCardAnimations();

    public void InstaEndAllContainerAnimations() => CardGraphicsControllerScript.Instance?.InstaEndAllContainerAnimations();

    /// <summary>Somebody touches a card or a pile.</summary>
    public bool IsInputPresentInCardEngine() =>
        CardGraphicsControllerScript.Instance is { touchState: not TouchState.NONE } table && table.firstBaseItemTouched.Exists();

    /// <summary>Puts a card into a list at that place, with gaps before it.</summary>
    public void AddCardToList(BaseItemScript? card, int index, List<BaseItemScript?> list)
    {
        while (list.Count <= index)
            list.Add(null);
        list[index] = card;
    }

    private void MoveThem(in UpdateGraphicsData update, CardGraphicsControllerScript table, List<SimpleCardStruct> leaving, ref Pace pace, bool isUnPreview)
    {
        var (cards, info, type) = (update.simpleCardsList!, update.updateScript, update.updateType);
        var moves = MakeMoves(table, leaving, type, ref pace);
        var orders = new Dictionary<int, List<BaseItemScript>>();
        var shuffles = new Dictionary<int, List<BaseItemScript>>();
        if (type == UpdateType.MOVE_SHUFFLE || info is { applyCardsOrder: true })
            FindOrders(cards, table, type == UpdateType.MOVE_SHUFFLE ? shuffles : orders, orders);
        if (type == UpdateType.PREVIEW)
            Trace("Second debug message of update called with preview. Yay.");
        var deselects = type != UpdateType.PREVIEW && !isUnPreview
            && table.currentDragContainer.OrNone() is not { onThisDragTakeCardsFromLogicReactions: true };
        Trace($"InsideUpdateGraphics: shouldDeselectMovedCards is {deselects}.");
        if (table.sweepSelectionWasSelectedDic is { } dragged)
            Trace($"InsideUpdateGraphics: wereSelectedDic has {dragged.Count} elements.");

        List<BaseItemScript> named = [.. cards.Select(card => table.CardOf(card.index)).OfType<BaseItemScript>()];
        List<BaseItemScript> moved = [.. moves.Select(static move => move.cardScript).OfType<BaseItemScript>()];
        table.AddToCardsAffectedThisFrame(cards);
        table.AddToCardsMovedThisFrame(moves);
        NotePiles();
        table.MoveCards(
            moves, info is { dontAnimateDragged: true }, type != UpdateType.PREVIEW, null, info is { applyCardsOrder: true }, orders, deselects);
        // Now with those that have got cards.
        NotePiles();

        AnimateCardsFacingWrongWay();
        table.RemoveFromItemsToMakeDragEndSound(cards);
        // A drop ends the choice, perhaps one that was shown before. Somebody else's move leaves alone what the finger holds.
        if (deselects && named.Exists(card => table.sweepSelectionWasSelectedDic?.ContainsKey(card.index) == true
            && (card.trueOwnerChanged || moved.Contains(card))))
        {
            table.SetAllSweepSelectionCardsWereSelectedValue(false);
            table.SetAllSweepSelectionCardsSelectedValue(false);
        }
        if (moves.Count > 0)
            PlayMoveSound(moves[0]);
        moves.ForEach(PlaySingleMoveSound);
        if (type != UpdateType.PREVIEW)
            UpdateCardsTrueOwners(cards);
        if ((table.isDraggingCards || table.isReArrangingCards)
            && table.currentReArrangeContainer.OrNone() is { onReArrangeRestartKeepCardsIds: true } reArranged)
            reArranged.ApplyCardsLastReArrangePosOrder(true);
        foreach (var (pile, order) in shuffles)
            table.PileOf(pile)?.ShuffleCards(order, pace.Value);
        if (info is not { cardsCantGoToDrag: true } && table.thisTouchAddMovingCardsToDrag && type != UpdateType.PREVIEW
            && table.touchState is TouchState.START or TouchState.MIDDLE)
        {
            Trace("InsideUpdateGraphics: Sending moved cards to drag.");
            foreach (var card in moved)
                Choose(card, true);
            table.AddCardsToDragging(moved, false, true);
        }

        void NotePiles()
        {
            table.AddToContainersAffectedThisFrame(named);
            table.AddToContainersCardsMovedThisFrame(moved);
        }
    }

    private List<CardMoveData> MakeMoves(CardGraphicsControllerScript table, List<SimpleCardStruct> leaving, UpdateType type, ref Pace pace)
    {
        if (type == UpdateType.DEAL_ALT)
            OrderMovesOnePerContainer(leaving);
        else if (type is UpdateType.DEAL or UpdateType.MOVE_DELAY)
            OrderMovesAllPerContainer(leaving);
        var (flight, stagger) = Share(pace.Value, type, leaving.Count);
        List<CardMoveData> moves = [];
        foreach (var given in leaving)
        {
            if (table.CardOf(given.index)?.GetCardScript() is not { } card || table.PileOf(given.containerIndex) is not { } pile)
                continue;
            var move = new CardMoveData
            {
                moveType = type == UpdateType.DEAL ? CardMoveType.MIDDLE : CardMoveType.STRAIGHT,
                targetContainer = pile,
                moveScript = card.GetAnimScript(),
                cardScript = card,
                delay = moves.Count * stagger,
                time = flight,
                isPreview = thisUpdateWasPreview,
            };
            if (pace.IsSpeed)
                move.time = GetMoveTime(card, pile, move.moveType, pace.Speed);
            moves.Add(move);
        }
        if (pace.IsSpeed && moves.Count > 0)
            pace.Time = Math.Max(pace.Time, moves[^1].delay + moves[^1].time);
        return moves;
    }

    /// <summary>Files all cards by pile.</summary>
    /// <param name="shuffles">For piles that know how to shuffle.</param>
    private static void FindOrders(
        List<SimpleCardStruct> cards, CardGraphicsControllerScript table, Dictionary<int, List<BaseItemScript>> shuffles,
        Dictionary<int, List<BaseItemScript>> orders)
    {
        foreach (var given in cards)
        {
            if (table.CardOf(given.index) is not { } card || table.PileOf(given.containerIndex) is not { } pile)
                continue;
            var filed = pile.hasShuffleMethod ? shuffles : orders;
            if (!filed.TryGetValue(given.containerIndex, out var order))
                filed[given.containerIndex] = order = [];
            order.Add(card);
        }
    }

    private static (int Source, int Target) IdsOf(in CardMoveData move) =>
        (move.sourceContainer.OrNone()?.index ?? -1, move.targetContainer.OrNone()?.index ?? -1);
}
