using System.Globalization;
using System.Numerics;

namespace CardEngine;

/// <summary>An item's points. Their counter goes where neighbours leave the item uncovered.</summary>
public partial class BaseItemScript
{
    private const float CounterSeconds = 1;

    public List<CounterInfo> myPointDisplays = [];
    public int points;
    public bool displayPoints;
    public CounterApplyType pointsDisplayMethod;

    /// <summary>By this name the game's settings choose one of the counters.</summary>
    public string pilePointsCounterSetName = "";

    public bool applyExtraPointCountersOffset;

    /// <summary>The covered share of it, from -1 to 1: negative when it is covered from the right.</summary>
    public float notVisibleHor;

    /// <summary>Negative when it is covered from below.</summary>
    public float notVisibleVer;

    /// <param name="justApplyTexts">Writes the number anew and changes nothing else.</param>
    public virtual void UpdateUI(bool animated, bool justApplyTexts)
    {
        var chosen = ChooseCounter(out var offset);
        var text = points.ToString(CultureInfo.InvariantCulture);
        if (justApplyTexts)
        {
            if (chosen >= 0 && chosen < myPointDisplays.Count && myPointDisplays[chosen].counter.OrNone() is { } counter)
                counter.Text = text;
            return;
        }
        for (var i = 0; i < myPointDisplays.Count; i++)
            myPointDisplays[i].baseObj.OrNone()?.SetActive(i == chosen);
        if (chosen >= 0 && chosen < myPointDisplays.Count)
            SetCounterParams(myPointDisplays[chosen], text, offset, animated);
        UpdateSelectionSprite();
        if (CardGraphicsControllerScript.Instance is not { } table)
            return;
        if (table.setCardsSweepSelections && !dontUpdateSweepSelectionValueFromInterface)
            selectableWithSwipe = CardEngineTools.GetCardSweepingValue();
        if (table.setCardsOnTouchActions && !dontUpdateForceOnTouchValueFromInterface)
            forceActionOnTouch = CardEngineTools.GetForceOnTouchActionValue();
    }

    public virtual void SetCounterParams(CounterInfo counter, string textValue, Vector3 extraOffset, bool animated)
    {
        if (counter.counter.OrNone() is { } text)
            text.Text = textValue;
        if (counter.baseObj.OrNone() is not { } it)
            return;
        var position = GetPointsCounterLocalPos(counter) + extraOffset;
        var anim = counter.moveScript.OrNone() ?? it.Get<MoveAnimationScript>();
        var isMoving = anim is { animType: not MoveAnimationScript.AnimationType.NONE };
        if (anim is null || !isMoving && !animated)
        {
            (it.LocalPosition, it.LocalScale, it.LocalRotation) = (position, Vector3.One, Rotation.None);
            return;
        }
        var frame = MoveAnimationScript.KeyFrame.CreateNewInstance();
        (frame.time, frame.targetObj, frame.targetPos, frame.scale, frame.rotation) = (CounterSeconds, Object, position, Vector3.One, Rotation.None);
        frame.smoothLeft = MoveAnimationScript.SmoothType.SMOOTH_COSINE;
        if (isMoving)
        {
            anim.SetLastFrame(frame);
            return;
        }
        anim.animType = MoveAnimationScript.AnimationType.IN_DECK;
        anim.InitAnimation([frame], 0, MoveAnimationScript.SmoothType.NONE, null, -1, null, true);
    }

    public virtual Vector3 GetPointsCounterLocalPos(CounterInfo counter)
    {
        var size = GetBaseSize() * counter.counterMoveMultiplier;
        return new Vector3(
            counter.counterMove is CounterMoveType.MOVE_HORIZONTALLY or CounterMoveType.MOVE_BOTH ? size.X * notVisibleHor : 0,
            counter.counterMove is CounterMoveType.MOVE_VERTICALLY or CounterMoveType.MOVE_BOTH ? size.Y * notVisibleVer : 0,
            0);
    }

    /// <summary>One of its corners; the plus side is right and up.</summary>
    public virtual Vector3 GetCornerLocalCoord(bool xPlus, bool yPlus, Quaternion rotation, Vector3 centerPos, Vector3 scale) =>
        CardEngineTools.GetCornerLocalCoord(new Vector2(xPlus ? 1 : -1, yPlus ? 1 : -1), rotation, centerPos, scale, GetBaseSize());

    /// <summary>A neighbour covers it from that side, so far.</summary>
    public virtual void OnPartGetOvershadowed(DirectionEnum partDirection, float distanceHidden)
    {
        var isVertical = partDirection is DirectionEnum.UP or DirectionEnum.DOWN;
        var length = isVertical ? GetBaseSize().Y : GetBaseSize().X;
        if (length == 0)
            return;
        var share = Math.Clamp(distanceHidden / length, 0, 1);
        if (isVertical)
            notVisibleVer = partDirection == DirectionEnum.UP ? share : -share;
        else
            notVisibleHor = partDirection == DirectionEnum.LEFT ? share : -share;
        UpdateUI(true, false);
    }

    /// <summary>The index of the counter to show; -1 for none.</summary>
    private int ChooseCounter(out Vector3 offset)
    {
        offset = Vector3.Zero;
        int chosen;
        if (GetContainerScript() is null)
        {
            chosen = CardEngineTools.GetPointsDisplay(pilePointsCounterSetName) - 1;
        }
        else
        {
            chosen = CardEngineTools.GetPilePointsDisplay(pilePointsCounterSetName) - 1;
            if (applyExtraPointCountersOffset)
                offset = CardEngineTools.GetPilePointsDisplayOffset(chosen, pilePointsCounterSetName);
        }
        var isForbidden = myOwner.OrNone() is { } owner
            && (owner.childrenCantDisplayPoints || owner.useCanMyCardDisplayCounter && !owner.CanMyCardDisplayCounter(this));
        return pointsDisplayMethod switch
        {
            CounterApplyType.DONT_DISPLAY_COUNTER => -1,
            CounterApplyType.ALWAYS_USE_FIRST_COUNTER when myPointDisplays.Count > 0 => 0,
            _ => displayPoints && !isForbidden ? chosen : -1,
        };
    }
}
