using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace CardEngine;

/// <summary>What a touch asks of it: whether the finger has left it, which card is nearest, and how far selected cards follow.</summary>
public partial class CardContainerScript
{
    /// <summary>Selected cards are being moved within it.</summary>
    public bool isReArranging;

    // Where the finger was when selected cards began to follow it.
    public bool drawStartWorldPosAssigned;
    public Vector3 drawStartWorldPos;
    public bool drawStartReArrWorldPosAssigned;
    public Vector3 drawStartReArrWorldPos;

    private const float ReArrangeSeconds = 0.2f;

    public virtual void OnDragFromThisStart() { }

    public virtual void OnSecondCardDrag() { }

    public virtual void OnSecondCardDragMethod(int firstCardId, int secondCardId) { }

    /// <summary>It is scrolled by a swipe.</summary>
    public virtual void OnSweepFieldMove(float change) { }

    public virtual bool CheckSweepDistance(Vector3 worldPos, bool includeZ) =>
        CheckSimpleDistance(worldPos - selectionSweepCenter, selectionSweepDist, includeZ);

    public virtual bool CheckSweepDistance(Vector3 worldPos1, Vector3 worldPos2, bool includeZ) =>
        CheckSimpleDistance(worldPos1, worldPos2, selectionSweepDist, includeZ);

    public virtual bool CheckReArrangeDistance(Vector3 worldPos, bool includeZ) =>
        CheckSimpleDistance(worldPos - selectionReArrangeCenter, selectionReArrangeDist, includeZ);

    public virtual bool CheckReArrangeDistance(Vector3 worldPos1, Vector3 worldPos2, bool includeZ) =>
        CheckSimpleDistance(worldPos1, worldPos2, selectionReArrangeDist, includeZ);

    /// <summary>Whether a point lies outside a box around the pile. The distances are half the box's size, in the pile's own scale.</summary>
    public virtual bool CheckSimpleDistance(Vector3 worldPos, Vector3 distVector, bool includeZ) =>
        CheckSimpleDistance(Object.Position, worldPos, distVector * Object.WorldScale, includeZ);

    public virtual bool CheckSimpleDistance(Vector3 pos1, Vector3 pos2, Vector3 distVector, bool includeZ)
    {
        var distance = Vector3.Abs(pos2 - pos1);
        return distance.X >= distVector.X || distance.Y >= distVector.Y || includeZ && distance.Z >= distVector.Z;
    }

    /// <summary>The place nearest to a point, the last one of those that are; -1 on an empty pile.</summary>
    public int GetIdOfCardClosestToPos(Vector3 worldPos)
    {
        var (low, high) = ReArrangeRange;
        var (nearest, least) = (-1, float.PositiveInfinity);
        for (var place = low; place <= high; place++)
        {
            var distance = CardEngineTools.GetSimpleDist(worldPos, CalcCardGlobalPos(place, false), false);
            if (distance <= least)
                (nearest, least) = (place, distance);
        }
        return nearest;
    }

    /// <summary>Moves the cards at these places so many places up or down. They keep their order, and stop at the pile's ends.</summary>
    public void MoveChosenCards(List<int> listOfIndexes, int indexesToMove)
    {
        if (indexesToMove == 0 || myCards.Count < 2)
            return;
        var step = Math.Sign(indexesToMove);
        // The foremost goes first, so that none runs into another.
        listOfIndexes.Sort((one, other) => step * other.CompareTo(one));
        List<int> targets = [];
        foreach (var place in listOfIndexes)
        {
            var target = Math.Clamp(place + indexesToMove, 0, myCards.Count - 1);
            for (var i = 0; i < Math.Abs(indexesToMove) && targets.Contains(target); i++)
                target -= step;
            targets.Add(target);
        }
        for (var i = 0; i < targets.Count; i++)
        {
            var place = listOfIndexes[i];
            for (var left = Math.Abs(targets[i] - place); left > 0; left--, place += step)
                SwapMyCardsIndexes(place, place + step);
        }
        ReArrangeCardsAnimated(false, reArrangeAnimationTime, true, false, true);
    }

    public void SetReArrangeState(bool newValue)
    {
        if (isReArranging == newValue)
            return;
        isReArranging = newValue;
        ReArrangeCardsAnimated(false, ReArrangeSeconds, false, false, true);
    }

    /// <summary>Keeps selected cards at their places while the finger moves them within this pile.</summary>
    public virtual void UpdateReArrangedCards()
    {
        if (CardGraphicsControllerScript.Instance is not { isReArrangingCards: true } table || table.currentReArrangeContainer != this)
            return;
        for (var i = 0; i < myCards.Count; i++)
        {
            if (myCards[i].OrNone() is not { } item || !CountsAsSelected(item))
                continue;
            if (item.GetAnimScript() is not { animType: not AnimationType.NONE } anim || anim.GetLastFrame().targetObj.OrNone() != Object)
                ReArrangeOneCard(i, true, true);
            else
                anim.SetLastFrame(anim.GetLastFrame() with { targetPos = CalcCardLocalPos(i, true) });
        }
    }

    /// <summary>How far a selected card lies from its place.</summary>
    public virtual Vector3 GetExtraCardOffset(int cardNr)
    {
        if (myCards.ElementAtOrDefault(cardNr).OrNone() is not { } item || !CountsAsSelected(item))
            return Vector3.Zero;
        var offset = (isReArranging ? reArrangeOffset : Vector3.Zero) + (useSelectionExtraOffset ? selectionExtraOffset : Vector3.Zero);
        if (!useDrawOffset || CardGraphicsControllerScript.Instance is not
            { touchState: CardGraphicsControllerScript.TouchState.START or CardGraphicsControllerScript.TouchState.MIDDLE } table
            || !table.containersToUpdateSelected.Contains(this))
            return offset;
        if (usePreReArrDrawOffset && !isReArranging)
        {
            var start = StartOf(ref drawStartWorldPosAssigned, ref drawStartWorldPos, table.touchWorldPos);
            offset += GetExtraDrawOffset(
                start, table.touchWorldPos, preReArrDrawTouchDirection, preReArrDrawOffset, preReArrDrawCanNegative, preReArrDrawCanExceed);
        }
        if (usePostReArrDrawOffset && isReArranging)
        {
            var start = StartOf(ref drawStartReArrWorldPosAssigned, ref drawStartReArrWorldPos, table.touchWorldPos);
            offset += GetExtraDrawOffset(
                start, table.touchWorldPos, postReArrDrawTouchDirection, postReArrDrawOffset, postReArrDrawCanNegative, postReArrDrawCanExceed);
        }
        return offset;
    }

    /// <summary>The share of an offset that the finger's way in a direction gives.</summary>
    public virtual Vector3 GetExtraDrawOffset(
        Vector3 firstWorldTouchPos, Vector3 currWorldTouchPos, Vector3 drawTouchDirection, Vector3 drawOffset,
        bool progressCanBeNegative, bool progressCanExceedOne)
    {
        var way = currWorldTouchPos - firstWorldTouchPos;
        var progress = Along(way.X, drawTouchDirection.X) + Along(way.Y, drawTouchDirection.Y) + Along(way.Z, drawTouchDirection.Z);
        if (!progressCanBeNegative)
            progress = Math.Max(0, progress);
        if (!progressCanExceedOne)
            progress = Math.Clamp(progress, -1, 1);
        return drawOffset * progress;

        static float Along(float change, float direction) => direction == 0 ? 0 : change / direction;
    }

    public void SetReArrWorldTouchPos(int cardNr) => SetReArrWorldTouchPos(cardNr, 0);

    /// <summary>Lets the touch that moves cards within the pile begin at this place.</summary>
    public void SetReArrWorldTouchPos(int cardNr, int extraCardNr)
    {
        if (CardGraphicsControllerScript.Instance is not { } table || myCards.Count == 0)
            return;
        var (low, high) = ReArrangeRange;
        table.reArrangeHappenedThisTouch = true;
        table.onReArrangeWorldTouchPos = CalcCardGlobalPos(myCards.Count - 1, false);
        table.currentReArrangeCardNumber = Math.Clamp(Math.Clamp(cardNr, 0, myCards.Count - 1) + extraCardNr, low, high);
        table.currReArrCardNumberWasSet = true;
        table.reArrangeWasEnabledThisPress = true;
    }

    private (int Low, int High) ReArrangeRange => cardIdCanExceedCardIds
        ? (-cardIdExceedBotValue, myCards.Count - 1 + cardIdExceedTopValue)
        : (0, myCards.Count - 1);

    private static Vector3 StartOf(ref bool isAssigned, ref Vector3 start, Vector3 now)
    {
        if (!isAssigned)
            (isAssigned, start) = (true, now);
        return start;
    }
}
