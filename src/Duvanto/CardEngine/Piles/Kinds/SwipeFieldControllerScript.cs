using System.Numerics;

namespace CardEngine;

/// <summary>An area whose swipes scroll a pile. It holds no cards.</summary>
public class SwipeFieldControllerScript : CardContainerScript
{
    public CardContainerScript? connectedScript;
    public float valueMultiplier = 1;
    public bool onClickHighlightTarget = true;
    public bool onClickHighlightSelf;

    /// <summary>It tilts with the swipe, so many degrees for each unit scrolled.</summary>
    public bool onSweepRotate;

    public float sweepRotateMultiplier = 1;
    public Vector3 previousTouchPos;
    public float totalXDiff;

    public override void OnTouchStart(Vector3 touchPos)
    {
        previousTouchPos = touchPos;
        Highlight(true);
    }

    public override void OnTouchMiddle(Vector3 touchPos)
    {
        if (connectedScript.OrNone() is not { } pile)
            return;
        var change = (touchPos.X - previousTouchPos.X) * valueMultiplier;
        pile.OnSweepFieldMove(change);
        previousTouchPos = touchPos;
        totalXDiff += change;
        if (onSweepRotate)
            Object.LocalRotation = Rotation.AboutZ(totalXDiff * sweepRotateMultiplier);
    }

    public override void OnTouchEnd(Vector3 touchPos)
    {
        if (onSweepRotate)
        {
            totalXDiff = 0;
            Object.LocalRotation = Rotation.None;
        }
        Highlight(false);
    }

    private void Highlight(bool isOn)
    {
        if (onClickHighlightTarget)
            connectedScript.OrNone()?.SetHighlighted(isOn);
        if (onClickHighlightSelf)
            SetHighlighted(isOn);
    }
}
