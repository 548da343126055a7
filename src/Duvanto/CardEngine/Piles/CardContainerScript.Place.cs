using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace CardEngine;

/// <summary>Brings its items to their places, at once or in a move. What moves already is led to the new place and arrives as planned.</summary>
public partial class CardContainerScript
{
    private const float UsualSeconds = 0.5f;
    private const float FastShare = 0.3f;

    private static float DefaultSeconds => CardGraphicsControllerScript.Instance?.defaultCardPosUpdateTime ?? UsualSeconds;

    /// <summary>All its items are about to be brought to their places, maybe in a new order: a kind of pile finds out here what these depend on.</summary>
    protected virtual void OnLayOut() { }

    /// <param name="ignoreAnimating">What moves goes on moving, to its place.</param>
    public virtual void ReArrangeCards(bool ignoreAnimating, bool includeExtraOffset)
    {
        OnLayOut();
        for (var i = 0; i < myCards.Count; i++)
            ReArrangeOneCard(i, ignoreAnimating, includeExtraOffset);
        // Its own, too: below a common parent it doesn't come along.
        base.UpdateShadow();
        UpdateUI(false, false);
    }

    public virtual void ReArrangeOneCard(BaseItemScript card, bool ignoreAnimating, bool includeExtraOffset)
    {
        if (myCards.IndexOf(card) is var place and >= 0)
            ReArrangeOneCard(place, ignoreAnimating, includeExtraOffset);
    }

    public virtual void ReArrangeOneCard(int cardIndex, bool ignoreAnimating, bool includeExtraOffset)
    {
        if (myCards.ElementAtOrDefault(cardIndex).OrNone() is not { } item || IsHeldElsewhere(item))
            return;
        if (item.GetAnimScript() is { animType: not AnimationType.NONE } anim)
        {
            if (ignoreAnimating)
            {
                LeadHere(anim, cardIndex);
                return;
            }
            MoveAnimationManagerScript.Instance!.SetEndAnimParams(anim);
        }
        var it = item.Object;
        it.SetParent(Object);
        it.LocalPosition = CalcCardLocalPos(cardIndex, includeExtraOffset);
        it.LocalScale = CalcCardLocalScale(cardIndex);
        it.LocalRotation = CalcCardLocalRotation(cardIndex);
        if (item.GetCardScript() is { } card && card.Image is { } image && card.front == GetCardHidden(cardIndex))
        {
            card.front = !card.front;
            image.Sprite = card.front ? card.frontSprite : card.backSprite;
            card.currHeight = CalcCardGlobalHeight(cardIndex, true);
            card.UpdateUI(false, false);
        }
        item.UpdateShadow();
    }

    public virtual void ReArrangeCardsAnimated() => ReArrangeCardsAnimated(false, DefaultSeconds, true, false, false);

    public virtual void FastReArrangeCardsAnimated(bool includeAnimated, bool includeDragged) =>
        ReArrangeCardsAnimated(includeAnimated, DefaultSeconds * FastShare, true, true, includeDragged);

    /// <param name="includeAnimatingCards">What moves starts anew.</param>
    /// <param name="time">Negative for the usual time.</param>
    /// <param name="instaApplyZ">What rests gets its depth before it moves.</param>
    /// <param name="dontChangeAnimTime">What moves arrives when it would have; the game's speed does not count.</param>
    public virtual void ReArrangeCardsAnimated(
        bool includeAnimatingCards, float time, bool instaApplyZ, bool dontChangeAnimTime, bool includeDragged)
    {
        OnLayOut();
        myOwner.OrNone()?.ReArrangeCardsAnimated();
        var usualTime = time < 0 ? DefaultSeconds : time;
        for (var i = 0; i < myCards.Count; i++)
        {
            if (myCards[i].OrNone() is not { } item)
                continue;
            var itemTime = time < 0 && item.highlightAnimTime > 0 ? item.highlightAnimTime : usualTime;
            if (!dontChangeAnimTime)
                CardsVarInterfaceScript.Instance?.ApplyPrefsAnimSpeedMultiplier(ref itemTime);
            ReArrangeOneCardAnimated(i, includeAnimatingCards, itemTime, EndActionOf(item), instaApplyZ, dontChangeAnimTime, includeDragged);
        }
        MoveSelection(usualTime);
        UpdateUI(true, false);
    }

    public virtual void ReArrangeSelectedCards(
        bool animate, bool includeAnimatingCards, float time, bool instaApplyZ, bool dontChangeAnimFrames)
    {
        CardsVarInterfaceScript.Instance?.ApplyPrefsAnimSpeedMultiplier(ref time);
        for (var i = 0; i < myCards.Count; i++)
        {
            if (myCards[i].OrNone() is not { isDragged: false } item || !CountsAsSelected(item))
                continue;
            if (animate)
                ReArrangeOneCardAnimated(i, includeAnimatingCards, time, EndActionOf(item), instaApplyZ, false, true);
            else
                ReArrangeOneCard(i, !includeAnimatingCards, true);
        }
    }

    public virtual void ReArrangeOneCardAnimated(BaseItemScript card, float animTime, FrameMethod? endAnimAction, bool instaApplyZ) =>
        ReArrangeOneCardAnimated(card, animTime, ListOf(endAnimAction), instaApplyZ);

    public virtual void ReArrangeOneCardAnimated(BaseItemScript card, float animTime, List<FrameMethod>? endAnimActions, bool instaApplyZ)
    {
        if (myCards.IndexOf(card) is var place and >= 0)
            ReArrangeOneCardAnimated(place, false, animTime, endAnimActions, instaApplyZ, false, true, false);
    }

    public virtual void ReArrangeOneCardAnimated(int cardIndex, float animTime, bool instaApplyZ) =>
        ReArrangeOneCardAnimated(cardIndex, animTime, null, instaApplyZ, false);

    public virtual void ReArrangeOneCardAnimated(
        int cardIndex, float animTime, FrameMethod? endAnimAction, bool instaApplyZ, bool dontChangeAnimTime) =>
        ReArrangeOneCardAnimated(cardIndex, false, animTime, endAnimAction, instaApplyZ, dontChangeAnimTime, true);

    public virtual void ReArrangeOneCardAnimated(
        int cardIndex, bool includeAnimatingCards, float animTime, FrameMethod? endAnimAction, bool instaApplyZ, bool dontChangeAnimTime,
        bool includeDragged) =>
        ReArrangeOneCardAnimated(
            cardIndex, includeAnimatingCards, animTime, ListOf(endAnimAction), instaApplyZ, dontChangeAnimTime, includeDragged, false);

    public virtual void ReArrangeOneCardAnimated(
        int cardIndex, bool includeAnimatingCards, float animTime, List<FrameMethod>? endAnimActions, bool instaApplyZ, bool dontChangeAnimTime,
        bool includeDragged, bool dontChangeAnimFrames)
    {
        if (myCards.ElementAtOrDefault(cardIndex).OrNone() is not { } item || item.GetAnimScript() is not { } anim)
            return;
        var card = item.GetCardScript();
        if (card is { isDragged: true } && !includeDragged)
            return;
        var isMoving = anim.animType != AnimationType.NONE;
        // What is nearly there needs time for another way.
        var time = dontChangeAnimTime && isMoving ? Math.Max(anim.GetLastFrame().time - anim.timer, animTime) : animTime;
        if (card is not null && !isMoving)
            card.UpdateSpriteInfo(true, false, null, false, false);

        var last = PlaceIn(KeyFrame.CreateNewInstance(), cardIndex);
        (last.time, last.targetObj, last.smoothLeft) = (time, Object, SmoothType.SMOOTH_COSINE);
        KeyFrame? turn = null;
        var turnsOver = card is not null && card.front == GetCardHidden(cardIndex);
        if (turnsOver && time > 0)
        {
            last.sprite = card!.front ? card.backSprite : card.frontSprite;
            turn = last with { time = time * 0.5f, scale = last.scale with { X = 0 } };
        }
        last.AddFrameActions(endAnimActions);
        if (isMoving)
            last.AddFrameActions(anim.GetLastFrame().frameActions);
        if (card is not null)
            last.AddFrameAction(card.UpdateSpriteInfo);

        if (!includeAnimatingCards && isMoving && (anim.animType == AnimationType.TO_DECK || !anim.IsLastFrameOfAnimation()))
        {
            Lead(anim, last, turn);
            return;
        }
        // A pile that has shrunk to nothing has no depth either: its items would all come to lie at one point.
        if (instaApplyZ && !isMoving && Object.WorldScale is { X: not 0, Y: not 0 })
            item.Object.Position = Object.ToWorld(Object.ToLocal(item.Object.Position) with { Z = last.targetPos.Z });
        // One that rests with the wrong side up turns over even where nothing takes time.
        if ((isMoving || !turnsOver) && EndsAt(anim, last, includeHeight: true))
            return;
        anim.animType = AnimationType.IN_DECK;
        anim.InitAnimation(turn is { } edge ? [edge, last] : [last], 0, SmoothType.SMOOTH_COSINE, null, item.currHeight, Object, true);
    }

    /// <summary>The finger holds it, and it stays there.</summary>
    private bool IsHeldElsewhere(BaseItemScript item) => item.isDragged
        && (item.GetAnimScript() is { animType: not AnimationType.NONE } anim ? anim.GetLastFrame().targetObj.OrNone() : item.Object.Parent) != Object;

    private void LeadHere(MoveAnimationScript anim, int cardIndex)
    {
        var last = PlaceIn(anim.GetLastFrame(), cardIndex);
        last.targetObj = Object;
        last.posSameAsPrevious = last.scaleSameAsPrevious = false;
        anim.SetLastFrame(last);
    }

    /// <summary>Whether something rests at this end, or is on the last way to it: a pile may be re-laid in every frame.</summary>
    private bool EndsAt(MoveAnimationScript anim, KeyFrame end, bool includeHeight)
    {
        var isMoving = anim.animType != AnimationType.NONE;
        var there = isMoving ? anim.GetLastFrame() : anim.CurrParamsToKeyFrame();
        if (there.targetObj.OrNone() != Object)
            return false;
        // A frame without a sprite or parameters leaves them as they are.
        end = end with { sprite = end.sprite ?? there.sprite, paramsDictionary = there.paramsDictionary };
        // Seen from the pile, too: in one that has shrunk to nothing everything looks right.
        return CEAnimTools.AreTwoKeyFramesClose(there, end, includeHeight, false)
            && CEAnimTools.AreTwoKeyFramesClose(there with { targetObj = null }, end with { targetObj = null }, includeHeight, false);
    }

    /// <summary>Gives a move a new end, and lets the card turn over on the way.</summary>
    private static void Lead(MoveAnimationScript anim, KeyFrame end, KeyFrame? turn)
    {
        if (turn is { } edge && anim.keyFrames.Count >= 2)
        {
            var before = anim.keyFrames[^2];
            (before.scale.X, before.sprite) = (0, edge.sprite);
            anim.keyFrames[^2] = before;
        }
        var last = anim.GetLastFrame();
        anim.SetLastFrame(last.ApplyNewFrame(end with { time = last.time }));
    }

    private KeyFrame PlaceIn(KeyFrame frame, int cardIndex)
    {
        frame.targetPos = CalcCardLocalPos(cardIndex, true);
        frame.scale = CalcCardLocalScale(cardIndex);
        frame.rotation = CalcCardLocalRotation(cardIndex);
        frame.height = CalcCardGlobalHeight(cardIndex, true);
        return frame;
    }

    private FrameMethod? EndActionOf(BaseItemScript item) => onReArrangeUpdateCardColliders ? item.UpdateTouchCollider : null;

    private static List<FrameMethod>? ListOf(FrameMethod? action) => action is null ? null : [action];

    private void MoveSelection(float seconds)
    {
        if (selectionType == SelectionType.JUST_ENABLE || selectionObj.OrNone() is not { Active: true } marker
            || marker.Get<MoveAnimationScript>() is not { } anim)
            return;
        var frame = KeyFrame.CreateNewInstance();
        (frame.time, frame.targetObj, frame.smoothLeft) = (seconds, Object, SmoothType.SMOOTH_COSINE);
        (frame.targetPos, frame.scale, frame.rotation) = (CalcSelectionPos(), CalcSelectionScale(), Rotation.None);
        if (EndsAt(anim, frame, includeHeight: false))
            return;
        anim.animType = AnimationType.IN_DECK;
        anim.InitAnimation([frame], 0, SmoothType.NONE, null, -1, null, true);
    }
}
