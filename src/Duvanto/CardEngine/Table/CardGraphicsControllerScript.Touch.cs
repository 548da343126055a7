using System.Globalization;
using System.Numerics;

namespace CardEngine;

/// <summary>The way of a touch: what lies below the finger, and the order in which everything else follows from it.</summary>
public partial class CardGraphicsControllerScript
{
    private const float FpsSeconds = 0.3f;

    protected override void OnFrame()
    {
        if (!takeInput)
        {
            ClearLogicsRecords();
            return;
        }
        UpdateBasicMethods();
        touches.Clear();
        // A button's press is not the table's, and below a panel there is none.
        if (Pointer.PressedWidget is null && !PopUp.IsAnyShown)
            touches.AddRange(Pointer.Touches.Where(IsOnTable).Select(static touch => new Vector3(touch.Position, 0)));
        if (Pointer.WentUp)
        {
            // A fast finger comes far within a frame: it counts as held where it leaves, and only then as gone.
            if (touchState is TouchState.START or TouchState.MIDDLE && touches.Count > 0 && touches[0] != lastTouchPoint)
                HandleTouch();
            touches.Clear();
        }
        HandleTouch();
        ShowFrameRate();
    }

    /// <summary>Counts how long the finger stays, where that matters.</summary>
    public void UpdateBasicMethods()
    {
        if (touchState != TouchState.NONE && firstTouchedHasLengthDistinguish && currTouchTimer < shortTouchTime)
            currTouchTimer += Time.Delta;
    }

    /// <summary>Notes that a drag has been over something else.</summary>
    public void UpdatePreHit() => thisDragOtherPileWasTouched |= isDraggingCards && lastBaseItemTouched.OrNone() != touchedScript.OrNone();

    public void UpdateOnHitMethods(BaseItemScript itemHit, BaseItemScript touchedScript)
    {
        // It is on its way to somewhere else.
        if (!touchedScript.selectableDuringAnim && touchedScript.GetAnimScript() is
            { animType: MoveAnimationScript.AnimationType.TO_DECK or MoveAnimationScript.AnimationType.OTHER })
            return;
        if (touchState == TouchState.START)
            Press(itemHit, touchedScript);
        else if (touchState == TouchState.MIDDLE)
            Hold(touchedScript);
        else if (touchState == TouchState.END)
            Release(itemHit, touchedScript);
    }

    /// <summary>The finger is beside everything.</summary>
    public void UpdateOnNoHit()
    {
        if (touchState == TouchState.START)
            DeselectAll();
        if (!isDraggingCards)
            return;
        if (touchState == TouchState.MIDDLE)
        {
            if (lastBaseItemTouched.OrNone() is { } left)
                PlayObjDragLeaveSound(left);
            lastHighlighterItem.OrNone()?.SetHighlighted(false);
            lastHighlighterItem = null;
            if (IsPreview)
                RevertToPreviousUpdate(PreviewEndReason.DRAG_OUTSIDE, false);
            lastSnapContainer = null;
        }
        else if (touchState == TouchState.END)
        {
            TellOfDropBesideAll();
        }
    }

    public void UpdatePostHit()
    {
        if (touchState == TouchState.END)
        {
            TryShortClick();
            return;
        }
        if (touchState == TouchState.NONE)
            return;
        UpdateDrag();
        if (touchState == TouchState.MIDDLE)
        {
            if (!isDraggingCards)
            {
                foreach (var pile in containersToUpdateSelected.ToArray())
                    pile.OrNone()?.ReArrangeSelectedCards(false, false, 0, false, false);
            }
            if (isReArrangingCards)
                currentReArrangeContainer.OrNone()?.UpdateReArrangedCards();
            return;
        }
        CardGraphicsInterfaceScript.Instance?.InitTouchStartEvent();
        if (firstBaseItemTouched.Exists())
            CardGraphicsInterfaceScript.Instance?.InitTouchHitStartEvent();
    }

    /// <summary>Forgets the touch before.</summary>
    public void ResetTouchVars()
    {
        touchStartActionsTaken = thisTouchResponseActionWasTaken = false;
        thisTouchResponseScript = null;
        firstOnTouchReactionScript = null;
        firstTouchedWasSelected = firstTouchedHasLengthDistinguish = currTouchCanBreakIntoDrag = false;
        firstTouchedShortReaction = firstTouchedLongReaction = currTouchReactionType = TouchReactionType.REGULAR;
        thisTouchAddMovingCardsToDrag = thisDragOtherPileWasTouched = reArrangeHappenedThisTouch = false;
        deselectOnSwipeBack = chainSelectOnSwipe = false;
        nextDragShouldAskLogic = nextReArrangeShouldAskLogic = true;
        lastSnapContainer = firstContainerScriptTouched = null;
        lastBaseItemTouched = lastHighlighterItem = firstBaseItemTouched = touchActionScript = firstItemHit = null;
        cardsWaitingForDrag.Clear();
        ClearContainersToUpdateSelected();
    }

    /// <summary>Splits a fast finger's way over the screen into short steps.</summary>
    public List<Vector3> GetDragPoints(Vector3 currScreenPoint, Vector3 lastScreenPoint)
    {
        var way = currScreenPoint - lastScreenPoint;
        var steps = Math.Max(1, (int)MathF.Ceiling(Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) / maxSweepDist));
        return [.. Enumerable.Range(1, steps).Select(step => lastScreenPoint + way with { Z = 0 } * step / steps)];
    }

    private void HandleTouch()
    {
        onContainerClickedCalledThisFrame = false;
        ReadFinger();
        if (touchState != TouchState.NONE && currTouchReactionType != TouchReactionType.REGULAR)
        {
            currSweepPos = currentScrolledContainer.OrNone() is { } scrolled ? PlaceOf(scrolled) : touchWorldPos;
            SweepTouchUpdate(currSweepPos, lastSweepPos);
            lastSweepPos = currSweepPos;
        }
        if (firstBaseItemTouched.Exists() && firstOnTouchReactionScript.OrNone() is { } reacting)
        {
            if (touchState == TouchState.MIDDLE)
                reacting.OnTouchMiddle(PlaceOf(reacting));
            else if (touchState == TouchState.END)
                reacting.OnTouchEnd(PlaceOf(reacting));
        }
        foreach (var point in thisFrameTouches.ToArray())
            HandlePoint(point);
        ClearLogicsRecords();
        (lastTouchPoint, lastTouchWorldPos, lastBaseItemTouched, lastItemHit) = (touchPos, touchWorldPos, touchedScript, itemHit);
        (wasDraggingLastFrame, wasReArrangingLastFrame) = (isDraggingCards, isReArrangingCards);
    }

    private void ReadFinger()
    {
        var wasDown = touchState is TouchState.START or TouchState.MIDDLE;
        thisFrameTouches.Clear();
        if (touches.Count == 0)
        {
            // It leaves where it was last.
            (touchPos, touchWorldPos) = wasDown ? (lastTouchPoint, lastTouchWorldPos) : default;
            touchState = wasDown ? TouchState.END : TouchState.NONE;
        }
        else
        {
            touchPos = touches[0];
            touchWorldPos = isIn3D ? CardEngineTools.Get3DWorldPosUnderScreenPos(touchPos) : Camera.Main?.ScreenToWorld(touchPos) ?? Vector3.Zero;
            touchState = wasDown ? TouchState.MIDDLE : TouchState.START;
            if (!wasDown)
            {
                ResetTouchVars();
                (lastTouchPoint, lastTouchWorldPos, firstWorldTouchPos) = (touchPos, touchWorldPos, touchWorldPos);
            }
        }
        thisFrameTouches.Add(touchPos);
    }

    /// <summary>A finger that the game loses, as to a sheet of the system, ends far outside: it has left where it was last.</summary>
    private static bool IsOnTable(Touch touch) => touch.Phase != TouchPhase.Ended
        || touch.Position == Vector2.Clamp(touch.Position, Vector2.Zero, new Vector2(Screen.Width, Screen.Height));

    private void HandlePoint(Vector3 point)
    {
        touchPos = point;
        var hit = touchState == TouchState.NONE ? null : CardEngineTools.GetBaseItemUnderPos(touchPos);
        var touched = hit?.GetOnTouchScript();
        (itemHit, touchedScript, touchedContainer) = (hit, touched, touched?.GetContainerScript());
        UpdatePreHit();
        if (hit is null)
            UpdateOnNoHit();
        else if (touched is not null)
            UpdateOnHitMethods(hit, touched);
        UpdatePostHit();
        if (touchState == TouchState.END)
            EndTouch();
    }

    /// <summary>The finger, as something is told of it.</summary>
    private Vector3 PlaceOf(BaseItemScript item) => isIn3D ? CardEngineTools.CalcSweepPos(item.Object, touchPos) : touchWorldPos;

    private void ShowFrameRate()
    {
        if (fpsText.OrNone() is not { } text)
            return;
        fpsTimer -= Time.Delta;
        if (fpsTimer > 0 || Time.Delta <= 0)
            return;
        text.Text = $"FPS: {MathF.Floor(1 / Time.Delta).ToString(CultureInfo.InvariantCulture)}";
        fpsTimer = FpsSeconds;
    }
}
