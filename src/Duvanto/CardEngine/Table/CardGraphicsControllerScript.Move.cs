using System.Numerics;

namespace CardEngine;

/// <summary>Moves cards from pile to pile: they belong to the new one at once, and their pictures follow.</summary>
public partial class CardGraphicsControllerScript
{
    private const float UsualMoveSeconds = 1;

    /// <summary>Answers whether a card was placed, or left for its place.</summary>
    /// <param name="moveData">Learns where each card came from.</param>
    /// <param name="dontAnimate">Only noted in the log.</param>
    /// <param name="dontAnimateDragged">Cards that the finger holds stay there.</param>
    /// <param name="sortLists">By pile the order of its cards, for piles that let themselves be told.</param>
    public bool MoveCards(
        List<CardMoveData> moveData, bool dontAnimate, bool dontAnimateDragged, List<CardContainerScript>? extraContainersToReArrange,
        bool keepCardsOrder, Dictionary<int, List<BaseItemScript>>? sortLists, bool deselectMovedCards)
    {
        if (showExtraDebugLogs)
            Log.Write($"CardGraphicsControllerScript.MoveCards called with {moveData.Count} moves, dontAnimate = {dontAnimate}, "
                + $"{extraContainersToReArrange?.Count ?? 0} extra reArr piles, keepInOrder = {keepCardsOrder}, deselectMoved = {deselectMovedCards}.");
        var (sources, targets) = Release(moveData, dontAnimateDragged);
        foreach (var pile in sources.Concat(targets))
        {
            pile.SetSelected(false);
            pile.SetHighlighted(false);
        }
        foreach (var move in moveData)
        {
            if (ItemOf(move) is { } item)
                item.lastAnimStartContainer = move.sourceContainer;
        }
        ChangeCardOwners(moveData);
        if (deselectMovedCards)
            ForgetSelection(moveData);
        var others = extraContainersToReArrange ?? [];
        if (keepCardsOrder)
            Order(sortLists ?? [], sources, targets, others);

        var extraDelay = Math.Max(0, CardGraphicsInterfaceScript.Instance?.currMovesDelay ?? 0);
        var held = dontAnimateDragged ? sweepSelectionContainer.OrNone()?.myCards : null;
        var hasMoved = false;
        foreach (var move in moveData)
        {
            if (held is null || (move.cardScript.OrNone() ?? CardOn(move)) is not { } card || !held.Contains(card))
                hasMoved |= MoveCard(move, extraDelay);
        }
        ReArrangeContainers(sources);
        ReArrangeContainers(targets);
        others.RemoveAll(pile => sources.Contains(pile) || targets.Contains(pile));
        ReArrangeContainers(others);
        return hasMoved;
    }

    public bool MoveCards(List<MoveAnimationScript> moveScripts, List<CardContainerScript> targetContainers, List<CardMoveType> moveTypes) =>
        MoveAll([.. moveScripts.Select((it, i) => new CardMoveData
        {
            moveScript = it,
            targetContainer = targetContainers[i],
            moveType = moveTypes[i],
            time = UsualMoveSeconds,
        })]);

    public bool MoveCards(List<MoveAnimationScript> moveScripts, List<CardContainerScript> targetContainers) =>
        MoveCards(moveScripts, targetContainers, [.. moveScripts.Select(static _ => CardMoveType.STRAIGHT)]);

    public bool MoveCards(CardMoveData moveData) => MoveAll([moveData]);

    /// <summary>Lets cards belong to other piles. Each pile reacts once to what it got, and once to what it lost.</summary>
    public void ChangeCardOwners(List<CardMoveData> moveData)
    {
        foreach (var move in moveData)
        {
            if (move.targetContainer.OrNone() is not { } target || (move.cardScript.OrNone() ?? CardOn(move)) is not { } card)
                continue;
            // One that is laid anew because it became wild, or no longer is, stays between its neighbours. Only melds have another place for it.
            if (card.myOwner == target && target is not MeldControllerScript)
                card.SetMyOwner(target, move.isPreview);
            else
                card.ChangeOwner(target, gonnaAddMore: true, gonnaRemoveMore: true, move.isPreview);
        }
        for (var i = 0; i < moveData.Count; i++)
        {
            var (card, source, target) = (moveData[i].cardScript.OrNone(), moveData[i].sourceContainer.OrNone(), moveData[i].targetContainer.OrNone());
            if (target is not null && !moveData.Skip(i + 1).Any(later => later.targetContainer == target))
                target.OnCardAdded(card);
            if (source is not null && !moveData.Skip(i + 1).Any(later => later.sourceContainer == source))
                source.OnCardRemoved(card);
        }
    }

    public void ReArrangeContainers(List<CardContainerScript> containers)
    {
        foreach (var pile in containers)
            pile.OrNone()?.ReArrangeCardsAnimated();
    }

    public void ReArrangeContainers() => ReArrangeContainers([.. containersList.OfType<CardContainerScript>()]);

    public void InstaEndAllAnimations()
    {
        InstaEndAllCardAnimations();
        InstaEndAllContainerAnimations();
    }

    public void InstaEndAllCardAnimations() => EndMoves(cardsList);

    public void InstaEndAllContainerAnimations() => EndMoves(containersList);

    /// <summary>Moves three neighbours to one of these piles, to try moves out.</summary>
    public void CardsToContainer(CardContainerScript? sourceContainer, List<CardContainerScript> targetContainers)
    {
        if (sourceContainer.OrNone() is not { } source || targetContainers.Count == 0 || source.myCards.Count < 3)
            return;
        var target = targetContainers[Dice.Range(0, targetContainers.Count)];
        var first = Dice.Range(0, source.myCards.Count - 3);
        MoveAll([.. source.myCards.Skip(first).Take(3).Select(static card => card.OrNone()?.GetAnimScript()).OfType<MoveAnimationScript>()
            .Select(it => new CardMoveData { moveScript = it, targetContainer = target, time = UsualMoveSeconds })]);
    }

    public void CardsToContainer(CardContainerScript? sourceContainer, CardContainerScript targetContainer) =>
        CardsToContainer(sourceContainer, [targetContainer]);

    private bool MoveAll(List<CardMoveData> moves) => MoveCards(moves, false, false, null, false, null, true);

    private static CardScript? CardOn(in CardMoveData move) => move.moveScript.OrNone()?.Get<CardScript>();

    private static BaseItemScript? ItemOf(in CardMoveData move) => move.moveScript.OrNone()?.GetMyBaseItemScript();

    /// <summary>Finds out where cards come from, and lets go of those that leave.</summary>
    private static (List<CardContainerScript> Sources, List<CardContainerScript> Targets) Release(List<CardMoveData> moves, bool dontTouchDragged)
    {
        List<CardContainerScript> sources = [], targets = [];
        for (var i = 0; i < moves.Count; i++)
        {
            var move = moves[i];
            var found = CardOn(move);
            if ((move.cardScript.OrNone() ?? found)?.myOwner.OrNone() is { } source)
            {
                moves[i] = move with { sourceContainer = source };
                AddOnce(sources, source);
            }
            if (move.targetContainer.OrNone() is { } target)
                AddOnce(targets, target);
            // What the finger holds it goes on holding.
            if (found is null || dontTouchDragged && found.isDragged)
                continue;
            found.SetTouchColliderActive(true);
            found.SetSelected(false);
            found.SetHighlighted(false);
        }
        return (sources, targets);

        static void AddOnce(List<CardContainerScript> piles, CardContainerScript pile)
        {
            if (!piles.Contains(pile))
                piles.Add(pile);
        }
    }

    /// <summary>At the end of a drag they will not be selected again.</summary>
    private void ForgetSelection(List<CardMoveData> moves)
    {
        foreach (var move in moves)
        {
            if (move.cardScript.OrNone() is not { } card)
                continue;
            card.SetSelected(false);
            if (sweepSelectionWasSelectedDic?.ContainsKey(card.index) == true)
                sweepSelectionWasSelectedDic[card.index] = false;
        }
    }

    private void Order(
        Dictionary<int, List<BaseItemScript>> orders, List<CardContainerScript> sources, List<CardContainerScript> targets,
        List<CardContainerScript> others)
    {
        foreach (var (id, order) in orders)
        {
            if (PileOf(id) is not { } pile || !TakesOrder(pile))
                continue;
            pile.SetCardsOrder(order, moveIfNotPresent: false);
            if (!sources.Contains(pile) && !targets.Contains(pile))
                others.Add(pile);
        }
    }

    /// <summary>Others sort themselves, or keep the order that they have.</summary>
    private static bool TakesOrder(CardContainerScript pile) => pile is { cardsInOrder: false, ignoreUpdateForcedCardOrder: false };

    private static void EndMoves(IEnumerable<BaseItemScript?> items)
    {
        foreach (var item in items.ToArray())
        {
            if (item.OrNone()?.GetAnimScript() is { animType: not MoveAnimationScript.AnimationType.NONE } anim)
                anim.ForceStopAnimation(setLastFrameParams: true);
        }
    }
}
