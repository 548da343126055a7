using System.Collections;
using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace CardEngine;

/// <summary>Shuffling: the order changes at once, and a few cards fly out of the stack into each other's places.</summary>
public abstract partial class StackScript
{
    /// <summary>How far they fly out of it.</summary>
    public float shuffleDistance = 2;

    private const int MostFlights = 10;

    // Shares of the whole time.
    private const float MovingShare = 0.9f;
    private const float StartsShare = 0.7f;
    private const float FlightShare = 0.3f;

    /// <summary>Makes these cards, and no others, the stack's content. They leave their piles.</summary>
    public void InitWithCards(List<BaseItemScript> cards)
    {
        myCards = [];
        foreach (var item in cards)
            item.OrNone()?.GetCardScript()?.ChangeOwner(this, false, false, false);
        ReArrangeCards(false, true);
    }

    public void InitWithCards(List<SceneObject> cards) =>
        InitWithCards([.. cards.Select(static card => card.Get<CardScript>()).OfType<BaseItemScript>()]);

    /// <summary>Lets one card fly from place to place.</summary>
    public void AnimateCardShuffle(BaseItemScript baseScript, int cardId, int targetCardId, float delayTime, float flyTime)
    {
        if (baseScript.GetAnimScript() is not { } anim)
            return;
        var start = Math.Max(0, delayTime);
        var length = flyTime > 0 ? flyTime : 1;
        var (sin, cos) = MathF.SinCos(Dice.Range(0, MathF.Tau));
        var aside = Rotation.Turn(Object.WorldRotation, new Vector3(sin, cos, 0)) * shuffleDistance;

        var leaves = KeyFrame.CreateNewInstance();
        (leaves.time, leaves.targetPos) = (start, CalcCardGlobalPos(cardId, true));
        (leaves.scale, leaves.rotation) = (baseScript.Object.WorldScale, CalcCardGlobalRotation(cardId));
        var isOut = leaves with { time = start + 0.4f * length, targetPos = leaves.targetPos + aside, smoothLeft = SmoothType.SMOOTH_COSINE };
        var returns = leaves with
        {
            time = start + 0.6f * length,
            targetPos = CalcCardGlobalPos(targetCardId, true) + aside,
            scale = CalcCardGlobalScale(targetCardId),
            smoothRight = SmoothType.SMOOTH_COSINE,
        };
        var lands = KeyFrame.CreateNewInstance();
        (lands.time, lands.targetObj, lands.targetPos) = (start + length, Object, CalcCardLocalPos(targetCardId, true));
        (lands.scale, lands.rotation) = (CalcCardLocalScale(targetCardId), CalcCardLocalRotation(targetCardId));
        lands.height = CalcCardGlobalHeight(targetCardId, true);
        // It may just be coming from another pile: then it still has to turn over, and what was to happen when it arrives happens here.
        if (anim.animType != AnimationType.NONE)
            lands.AddFrameActions(anim.GetLastFrame().frameActions);
        if (baseScript.GetCardScript() is { } card)
        {
            lands.AddFrameAction(card.UpdateSpriteInfo);
            if (card.front == GetCardHidden(targetCardId))
                (isOut.scale.X, isOut.sprite) = (0, card.front ? card.backSprite : card.frontSprite);
        }

        anim.animType = AnimationType.IN_DECK;
        anim.InitAnimation([leaves, isOut, returns, lands], 0, SmoothType.NONE, null, -1, null, true);
        SoundFlight(start);
    }

    private protected virtual void SoundFlight(float delay) => CardSoundsControllerScript.Instance?.OnCardMoveStart(delay, index, index);

    private protected virtual void SoundShuffle() { }

    /// <param name="newOrder">Goes on top of the cards that it doesn't name, and loses those that are not here. None for any order.</param>
    private protected void Shuffle(List<BaseItemScript>? newOrder, float time)
    {
        var before = myCards;
        List<BaseItemScript> after = [.. before];
        if (newOrder is null)
            Mix(after);
        else
            PutOnTop(after, newOrder);
        var seconds = time * MovingShare;
        if (before.Count > 1)
            Fly(before, after[^1], seconds);
        myCards = after;
        StartRoutine(LayOutAfter(seconds));
    }

    private static void Mix(List<BaseItemScript> cards)
    {
        for (var i = 0; i < 2 * cards.Count; i++)
        {
            var (from, to) = (Dice.Range(0, cards.Count), Dice.Range(0, cards.Count));
            var card = cards[from];
            cards.RemoveAt(from);
            cards.Insert(to, card);
        }
    }

    private void PutOnTop(List<BaseItemScript> cards, List<BaseItemScript> newOrder)
    {
        foreach (var card in newOrder.ToArray())
        {
            if (cards.Remove(card))
                continue;
            Log.Warning($"{GetType().Name}.ShuffleCards: Requested shuffle with a card, that's not present in this pile.");
            newOrder.Remove(card);
        }
        cards.AddRange(newOrder);
    }

    /// <summary>The chain of flights begins with the last card and ends with one that looks as the new last card will.</summary>
    private void Fly(List<BaseItemScript> cards, BaseItemScript newLast, float seconds)
    {
        List<int> chain = [];
        var alike = cards.FindIndex(card => card.Image?.Sprite == newLast.Image?.Sprite);
        if (alike >= 0)
            chain.Add(cards.Count - 1);
        for (var i = 0; i < MostFlights; i++)
        {
            if (Dice.Range(0, cards.Count - 1) is var place && !chain.Contains(place))
                chain.Add(place);
        }
        if (alike >= 0)
            chain.Add(alike);
        SoundShuffle();
        for (var i = 0; i < chain.Count; i++)
        {
            var isLast = i == chain.Count - 1;
            var delay = StartsShare * seconds * (isLast ? 1 : (float)i / chain.Count);
            AnimateCardShuffle(cards[chain[i]], chain[i], chain[isLast ? 0 : i + 1], delay, FlightShare * seconds);
        }
    }

    private IEnumerator LayOutAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ReArrangeCards(true, true);
    }
}
