using System.Numerics;

namespace CardEngine;

/// <summary>Scrolling: by a swipe, or by itself to a meld that has changed. Several rows go up and down, a single one sideways.</summary>
public partial class MeldFieldScript
{
    // They show on which side melds are hidden.
    public SceneObject? rightArrowObj;
    public SceneObject? leftArrowObj;

    /// <summary>The more is hidden, the wider is an arrow.</summary>
    public bool scaleArrowObjs;

    public float arrowMaxScaleSize = 1;
    public float arrowMaxScaleDist = 5;

    /// <summary>So much may be hidden without an arrow.</summary>
    public float arrowShowBorder = 0.7f;

    /// <summary>From the field's edge.</summary>
    public float arrowObjsOffset = 0.5f;

    /// <summary>The height in the field's middle where a changed meld is left alone.</summary>
    public float autoScrollSpaceHeight = 4;

    public float scrollXMultiplier = 1;
    public float scrollYMultiplier = 1;

    // When it scrolls by itself: in a second.
    public float scrollXOffsetAnimationSpeed = 2;
    public float scrollYOffsetAnimationSpeed = 2;
    public float scrollXOffsetCurrentAnimationSpeed = 2;
    public float scrollYOffsetCurrentAnimationSpeed = 2;

    public float scrollXOffset;
    public float scrollXMinOffset;
    public float scrollXMaxOffset;
    public float targetScrollXOffset;
    public bool scrollXOffsetAnimated;
    public float scrollYOffset;
    public float scrollYMinOffset;
    public float scrollYMaxOffset;
    public float targetScrollYOffset;
    public bool scrollYOffsetAnimated;

    public override void OnSweepFieldMove(float change)
    {
        if (multipleRows)
        {
            scrollYOffsetAnimated = false;
            scrollYOffset += scrollYMultiplier * change;
            KeepValueInScrollYOffsetBounds(ref scrollYOffset);
        }
        else
        {
            scrollXOffsetAnimated = false;
            scrollXOffset += scrollXMultiplier * change;
            KeepValueInScrollXOffsetBounds(ref scrollXOffset);
        }
        ReArrangeCards(true, true);
    }

    public void KeepValueInScrollXOffsetBounds(ref float value) => value = Math.Clamp(value, scrollXMinOffset, scrollXMaxOffset);

    public void KeepValueInScrollYOffsetBounds(ref float value) => value = Math.Clamp(value, scrollYMinOffset, scrollYMaxOffset);

    public void CalcScrollBoundaries()
    {
        filledContainers = CountFilled(0, myCards.Count);
        if (multipleRows)
        {
            var lastRow = InfoOf(myCards.Count - 1).rowNr;
            (scrollYMinOffset, scrollYMaxOffset) = (0, Math.Max(0, rowsMaxDiff * lastRow + LowestRow));
        }
        else
        {
            (scrollXMinOffset, scrollXMaxOffset) =
                (Math.Min(0, containersSpaceWidth - containersMaxDiffWidth * (filledContainers + 1)), 0);
        }
        KeepValueInScrollXOffsetBounds(ref scrollXOffset);
        KeepValueInScrollYOffsetBounds(ref scrollYOffset);
    }

    /// <summary>Scrolls to a meld.</summary>
    public virtual void ScrollToTargetPile(int senderId)
    {
        if (multipleRows)
        {
            var half = -LowestRow / 2;
            var below = InfoOf(senderId).verticalOffset;
            var fromMiddle = below - half - scrollYOffset;
            if (Math.Abs(fromMiddle) <= Math.Abs((autoScrollSpaceHeight - containersExpectedSize.Y) / 2))
                return;
            targetScrollYOffset = below - half - half * Math.Sign(fromMiddle);
            KeepValueInScrollYOffsetBounds(ref targetScrollYOffset);
            UpdateCurrYAnimationSpeed();
            return;
        }
        targetScrollXOffset = containersSpaceWidth / 2 - containersMaxDiffWidth * (1 + CountFilled(0, senderId));
        KeepValueInScrollXOffsetBounds(ref targetScrollXOffset);
        Begin(ref scrollXOffset, targetScrollXOffset, out scrollXOffsetAnimated, ref scrollXOffsetCurrentAnimationSpeed, scrollXOffsetAnimationSpeed);
    }

    /// <summary>Sets off for the vertical target, as fast as the player's settings say; or is there at once.</summary>
    public virtual void UpdateCurrYAnimationSpeed() =>
        Begin(ref scrollYOffset, targetScrollYOffset, out scrollYOffsetAnimated, ref scrollYOffsetCurrentAnimationSpeed, scrollYOffsetAnimationSpeed);

    public void UpdateSweepArrows()
    {
        var isOn = IsScrollableMeldsEnabled();
        var place = containersSpaceWidth / 2 - arrowObjsOffset;
        Show(leftArrowObj, isOn, scrollXMaxOffset - scrollXOffset, -place);
        Show(rightArrowObj, isOn, scrollXOffset - scrollXMinOffset, place);
    }

    protected override void OnLayOut()
    {
        UpdateItemsInfoList();
        CalcScrollBoundaries();
        UpdateSweepArrows();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!scrollXOffsetAnimated && !scrollYOffsetAnimated)
            return;
        KeepValueInScrollYOffsetBounds(ref targetScrollYOffset);
        GoOn(ref scrollXOffset, targetScrollXOffset, ref scrollXOffsetAnimated, scrollXOffsetCurrentAnimationSpeed * scrollXMultiplier);
        GoOn(ref scrollYOffset, targetScrollYOffset, ref scrollYOffsetAnimated, scrollYOffsetCurrentAnimationSpeed * scrollYMultiplier);
        ReArrangeCards(true, true);
    }

    private void Show(SceneObject? arrow, bool isOn, float hidden, float place)
    {
        if (!arrow.Exists())
            return;
        var excess = hidden - arrowShowBorder;
        arrow.SetActive(isOn && excess > 0);
        if (!isOn)
            return;
        arrow.LocalPosition = arrow.LocalPosition with { X = place };
        if (scaleArrowObjs)
            arrow.LocalScale = arrow.LocalScale with { X = arrowMaxScaleSize * Math.Clamp(excess, 0, arrowMaxScaleDist) / arrowMaxScaleDist };
    }

    private static void Begin(ref float offset, float target, out bool isAnimated, ref float currentSpeed, float speed)
    {
        var slowness = CardsVarInterfaceScript.Instance?.GetPrefsAnimSpeedMultiplier() ?? 1;
        isAnimated = slowness > 0;
        if (isAnimated)
            currentSpeed = speed / slowness;
        else
            offset = target;
    }

    private static void GoOn(ref float offset, float target, ref bool isAnimated, float speed)
    {
        if (!isAnimated)
            return;
        var step = speed * Time.Delta;
        isAnimated = Math.Abs(target - offset) >= step;
        offset = isAnimated ? offset + step * Math.Sign(target - offset) : target;
    }
}
