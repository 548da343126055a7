namespace CardEngine;

/// <summary>What a game can listen to. One that is gone hears nothing any more.</summary>
public partial class CardGraphicsInterfaceScript
{
    /// <summary>All that the game sent has been shown.</summary>
    public event Action? EventAnimationsFinished;

    public event Action? EventTouchStarted;

    /// <summary>A touch has started on an item.</summary>
    public event Action? EventTouchHitStarted;

    public event Action? EventTouchFinished;

    public event Action? EventTouchHitFinished;

    public event Action? EventDragStart;

    public event Action? EventDragEnd;

    public void InitTouchStartEvent() => Raise(EventTouchStarted);

    public void InitTouchHitStartEvent() => Raise(EventTouchHitStarted);

    public void InitTouchFinishEvent() => Raise(EventTouchFinished);

    public void InitTouchHitFinishEvent() => Raise(EventTouchHitFinished);

    public void InitDragStartEvent() => Raise(EventDragStart);

    public void InitDragEndEvent()
    {
        ForgetWaitingPreviews();
        Raise(EventDragEnd);
    }

    private void RaiseAnimationsFinished() => Raise(EventAnimationsFinished);

    private static void Raise(Action? happened)
    {
        foreach (var listener in happened?.GetInvocationList() ?? [])
            CEAnimTools.Call(listener);
    }
}
