using System.Numerics;
using static CardEngine.CardGraphicsControllerScript;

namespace CardEngine;

/// <summary>How long updates take, when each card leaves, and in which order.</summary>
public partial class CardGraphicsInterfaceScript
{
    private const float UsualCardSeconds = 1;

    /// <summary>The usual time of this kind of update, unless one is given. A few cards are dealt faster.</summary>
    public virtual void ApplyDefaultTimeForUpdate(ref float timeForUpdate, UpdateType updateType, int cardsMoving)
    {
        if (timeForUpdate <= 0)
        {
            var card = CardGraphicsControllerScript.Instance?.defaultCardAnimTime ?? UsualCardSeconds;
            timeForUpdate = updateType switch
            {
                UpdateType.MOVE => card,
                UpdateType.MOVE_SHUFFLE => 2 * card,
                UpdateType.MOVE_DELAY or UpdateType.DEAL or UpdateType.DEAL_ALT => 3 * card,
                UpdateType.GAME_START or UpdateType.DELAY => 1,
                UpdateType.ADD_CARDS or UpdateType.REMOVE_CARDS or UpdateType.UPDATE_UI => 0,
                UpdateType.PREVIEW => 0.2f,
                _ => timeForUpdate,
            };
        }
        if (IsStaggered(updateType))
            timeForUpdate *= CalcDealMoveTimeMult(cardsMoving, minCardsForDealMoves);
    }

    public virtual void ApplyDefaultSpeedForUpdate(ref float cardSpeed, UpdateType updateType, int cardsMoving)
    {
        if (cardSpeed <= 0 && updateType <= UpdateType.PREVIEW)
            cardSpeed = updateType == UpdateType.PREVIEW ? 1 : 2;
    }

    /// <summary>The share of the full time that dealing so many cards takes.</summary>
    public float CalcDealMoveTimeMult(int cardsUsed, int minCards) => cardsUsed >= minCards ? 1 : Math.Max(0, (float)cardsUsed / minCards);

    /// <summary>Lets later updates wait. A preview does so only for those that wait already.</summary>
    public void TrySetIsBusyTimer(UpdateType updateType, float newValue, float minValue)
    {
        if (updateType == UpdateType.PREVIEW && pendingUpdates.Count == 0)
            return;
        isBusyTimer = updateType is UpdateType.PREVIEW or UpdateType.UPDATE_UI ? newValue : Math.Max(newValue, minValue);
        Trace($"InsideUpdateGraphics: Just set the busy timer to {isBusyTimer}");
    }

    /// <summary>Seconds that a card needs at that speed.</summary>
    public float GetMoveTime(BaseItemScript movingItem, CardContainerScript targetContainer, CardMoveType moveType, float moveSpeed)
    {
        var start = movingItem.Object.Position;
        var slot = targetContainer.myCards.IndexOf(movingItem);
        var end = slot >= 0 ? targetContainer.CalcCardGlobalPos(slot, true) : targetContainer.Object.Position;
        if (moveType == CardMoveType.STRAIGHT)
            return GetMoveTime(start, end, moveSpeed, true);
        var middle = CardGraphicsControllerScript.Instance?.cardDealMidPos ?? Vector3.Zero;
        return GetMoveTime(start, middle, moveSpeed, true) + GetMoveTime(middle, end, moveSpeed, true);
    }

    public float GetMoveTime(int cardIndex, CardContainerScript targetContainer, CardMoveType moveType, float moveSpeed) =>
        CardGraphicsControllerScript.Instance?.CardOf(cardIndex) is { } card ? GetMoveTime(card, targetContainer, moveType, moveSpeed) : 0;

    /// <summary>Without a speed, none.</summary>
    public float GetMoveTime(Vector3 startPos, Vector3 endPos, float speed, bool includeZ) =>
        speed > 0 ? MathF.Sqrt(GetDistSquared(startPos, endPos, includeZ)) / speed : 0;

    public float GetDistSquared(Vector3 pos1, Vector3 pos2, bool includeZ) =>
        Sqr(pos1.X - pos2.X) + Sqr(pos1.Y - pos2.Y) + (includeZ ? Sqr(pos1.Z - pos2.Z) : 0);

    public float Sqr(float value) => CardEngineTools.Sqr(value);

    /// <summary>One pile gets all its cards, then the next.</summary>
    public void OrderMovesAllPerContainer(List<SimpleCardStruct> tempMovesList) =>
        Replace(tempMovesList, [.. tempMovesList.OrderBy(static card => card.containerIndex)]);

    /// <summary>Each pile gets a card in turn. The first ones lie on top of the piles that they leave.</summary>
    public void OrderMovesOnePerContainer(List<SimpleCardStruct> tempMovesList)
    {
        var rounds = tempMovesList.GroupBy(static card => card.containerIndex)
            .SelectMany(static pile => pile.Select(static (card, round) => (Card: card, Round: round)))
            .OrderBy(static it => it.Round).ThenBy(static it => it.Card.containerIndex);
        Replace(tempMovesList, [.. rounds.Select(static it => it.Card)]);
        for (var i = tempMovesList.Count - 1; i >= 0; i--)
        {
            if (CardGraphicsControllerScript.Instance?.CardOf(tempMovesList[i].index) is { } card
                && card.myOwner.OrNone() is { } pile && pile.index != tempMovesList[i].containerIndex)
                pile.GetCardToTop(card, animatedReArrange: false);
        }
    }

    /// <summary>Holds up all that moves, and what will until the next update.</summary>
    public virtual void DelayCurrUpdate(float delayTime, bool revertToStart, bool onlyCardsBetweenDecks)
    {
        currMovesDelay = delayTime;
        if (isBusyTimer > 0)
            isBusyTimer += delayTime;
        foreach (var mover in MoveAnimationManagerScript.Instance?.objsToMove.ToArray() ?? [])
        {
            if (mover.Exists() && mover.GetMyBaseItemScript() is not null)
                mover.DelayAnimation(delayTime);
        }
    }

    private static bool IsStaggered(UpdateType type) => type is UpdateType.MOVE_DELAY or UpdateType.DEAL or UpdateType.DEAL_ALT;

    /// <summary>How long each card flies, and how much later than the one before it leaves: the last one arrives in time.</summary>
    private (float Flight, float Stagger) Share(float whole, UpdateType type, int cards)
    {
        if (cards < 2 || !IsStaggered(type))
            return (whole, 0);
        var flight = whole * (type == UpdateType.DEAL_ALT ? 0.1f : 0.3f) * (2 - CalcDealMoveTimeMult(cards, minCardsForDealMoves));
        return (flight, (whole - flight) / (cards - 1));
    }

    private static void Replace(List<SimpleCardStruct> list, List<SimpleCardStruct> cards)
    {
        list.Clear();
        list.AddRange(cards);
    }
}
