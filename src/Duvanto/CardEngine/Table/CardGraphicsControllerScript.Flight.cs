using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace CardEngine;

/// <summary>The way of one card: half-way it comes by a point above the table, and turns over if the new pile shows its other side.</summary>
public partial class CardGraphicsControllerScript
{
    public bool MoveCard(CardMoveData moveData, float extraDelay)
    {
        if (moveData.moveScript.OrNone() is not { } mover || moveData.targetContainer.OrNone() is not { } target)
            return false;
        var takesPicturesThere = target is { applySpriteVersionToCards: true, applySpriteVersionOnAnimEnd: true };
        List<FrameMethod>? endActions = takesPicturesThere && CardOn(moveData) is { } card ? [card.UpdateSpriteInfo] : null;
        return MoveCard(mover, null, target, moveData.moveType, moveData.time, moveData.delay + extraDelay, endActions);
    }

    public bool MoveCard(MoveAnimationScript moveScript, CardContainerScript targetContainer, CardMoveType moveType, float time, float delay) =>
        MoveCard(moveScript, null, targetContainer, moveType, time, delay, null);

    /// <summary>Answers whether the card was placed, or left for its place; not when it is on its way there.</summary>
    public bool MoveCard(
        MoveAnimationScript moveScript, CardContainerScript? sourceContainer, CardContainerScript targetContainer, CardMoveType moveType,
        float time, float delay, List<FrameMethod>? endAnimActions)
    {
        if (moveScript.Get<CardScript>() is not { } card || targetContainer.myCards.IndexOf(card) is var slot && slot < 0)
            return false;
        Trace("called", moveScript, card);
        card.SetTouchColliderActive(false);
        card.UpdateSpriteInfo(true, false, null, false, false);

        var isHidden = targetContainer.GetCardHidden(slot);
        var turns = card.front == isHidden;
        var face = isHidden ? card.backSprite : card.frontSprite;
        var last = KeyFrame.CreateNewInstance();
        last.time = Math.Max(0, time);
        last.targetObj = targetContainer.Object;
        last.targetPos = targetContainer.CalcCardLocalPos(slot, true);
        last.scale = targetContainer.CalcCardLocalScale(slot);
        last.rotation = targetContainer.CalcCardLocalRotation(slot);
        last.height = targetContainer.CalcCardGlobalHeight(slot, true);
        if (card.isDragged)
            last.AddFrameActions(GetEndDragAnimActionsForCard(card));
        last.AddFrameActions(endAnimActions);
        last.AddFrameAction(card.UpdateTouchCollider);
        if (time <= 0)
        {
            last.sprite = face;
            if (IsOnTheWayTo(moveScript, last, card))
                return false;
            MoveAnimationManagerScript.Instance!.SetEndAnimParams(moveScript, last);
            return true;
        }

        last.time += delay;
        last.sprite = turns ? face : null;
        last.AddFrameAction(card.OnThisAnimEnd);
        if (IsOnTheWayTo(moveScript, last, card))
        {
            moveScript.animType = AnimationType.TO_DECK;
            return false;
        }
        var end = (Position: targetContainer.CalcCardGlobalPos(slot, true), Rotation: targetContainer.CalcCardGlobalRotation(slot));
        if (turns)
            Trace("applied rotate keyframe", moveScript, card);
        List<KeyFrame> way = moveType == CardMoveType.MIDDLE
            ? WayByDealPoint(card, end, time, delay, turns ? face : null)
            : [MiddleOfWay(card, end, time, delay, turns ? face : null)];
        var staysOnPile = moveScript.Object.Parent?.Get<CardContainerScript>() is not { onMoveKeepCardsParented: false };
        moveScript.animType = AnimationType.TO_DECK;
        moveScript.InitAnimation([.. way, last], delay, SmoothType.NONE, null, card.currHeight, null, staysOnPile);
        return true;
    }

    /// <summary>Overwrites the axes on which all straight ways have the same middle.</summary>
    public void ApplyCardMidPos(ref Vector3 pos) => pos = new Vector3(
        cardsGeneralMidPosApplyX ? cardsGeneralMidPos.X : pos.X,
        cardsGeneralMidPosApplyY ? cardsGeneralMidPos.Y : pos.Y,
        cardsGeneralMidPosApplyZ ? cardsGeneralMidPos.Z : pos.Z);

    public Vector3 calcMiddleVector(Vector3 vec1, Vector3 vec2, bool calcZ) => (vec1 + (calcZ ? vec2 : vec2 with { Z = vec1.Z })) / 2;

    public Quaternion calcMiddleQuaternion(Quaternion rot1, Quaternion rot2) => Quaternion.Lerp(rot1, rot2, 0.5f);

    private static bool IsOnTheWayTo(MoveAnimationScript mover, KeyFrame end, CardScript card)
    {
        var last = mover.GetLastFrame();
        if (last.targetObj.OrNone() != end.targetObj.OrNone()
            || !mover.IsLastAnimFrameCloseToKeyFrame(end with { sprite = last.sprite }, true, false))
            return false;
        // It can't be touched until then.
        mover.AddLastFrameActions([card.UpdateTouchCollider]);
        return true;
    }

    /// <param name="newFace">None for a card that doesn't turn over.</param>
    private KeyFrame MiddleOfWay(CardScript card, (Vector3 Position, Quaternion Rotation) end, float time, float delay, Sprite? newFace)
    {
        var it = card.Object;
        var frame = KeyFrame.CreateNewInstance();
        frame.time = delay + time * 0.5f;
        frame.targetPos = calcMiddleVector(it.Position, end.Position, isIn3D);
        ApplyCardMidPos(ref frame.targetPos);
        frame.scale = newFace is null ? it.WorldScale : it.WorldScale with { X = 0 };
        frame.rotation = calcMiddleQuaternion(it.WorldRotation, end.Rotation);
        frame.height = cardDefaultHeight;
        frame.sprite = newFace;
        // Piles may move meanwhile, and the middle with them.
        frame.avgXPosBetweenFrames = !cardsGeneralMidPosApplyX;
        frame.avgYPosBetweenFrames = !isIn3D && !cardsGeneralMidPosApplyY;
        frame.avgZPosBetweenFrames = isIn3D && !cardsGeneralMidPosApplyZ;
        return frame;
    }

    private List<KeyFrame> WayByDealPoint(CardScript card, (Vector3 Position, Quaternion Rotation) end, float time, float delay, Sprite? newFace)
    {
        var it = card.Object;
        var middle = KeyFrame.CreateNewInstance();
        (middle.time, middle.targetPos, middle.scale, middle.height) = (delay + time * 0.5f, cardDealMidPos, it.WorldScale, cardDealMidHeight);
        (middle.smoothLeft, middle.smoothRight) = (SmoothType.SMOOTH_COSINE, SmoothType.SMOOTH_COSINE);
        if (newFace is null)
            return [middle];
        var turn = KeyFrame.CreateNewInstance();
        (turn.time, turn.targetPos, turn.height) = (delay + time * 0.75f, calcMiddleVector(end.Position, cardDealMidPos, true), cardDealMidHeight);
        (turn.scale, turn.sprite) = (it.WorldScale with { X = 0 }, newFace);
        turn.rotation = calcMiddleQuaternion(it.WorldRotation, end.Rotation);
        return [middle, turn];
    }

    private void Trace(string what, MoveAnimationScript mover, CardScript card)
    {
        if (showExtraDebugLogs)
            Log.Write($"CardGraphicsControllerScript.MoveCard {what} for {mover.Object.Name} with front = {card.front}. "
                + $"Its moveScript has timer equal to {mover.timer} and keyframes number {mover.keyFrames.Count}");
    }
}
