using System.Numerics;

namespace Corvane.GUI;

/// <summary>
/// A panel that comes and goes: it grows and shrinks, or is switched. Panels share the shade behind them. Derived classes fill it.
/// Its own object is always on; its <see cref="PopUp"/> is enabled while it is open.
/// </summary>
public class PanelDisplayBaseScript : Component
{
    public enum MessageType
    {
        ANIMATED = 0,
        ANIMATED_AND_DISABLE = 1,
        ANIMATED_HORIZONTAL = 2,
        ANIMATED_HORIZONTAL_AND_DISABLE = 3,
        ENABLE_DISABLE = 4,
        DONT_CHANGE = 5,
    }

    /// <summary>The shade behind it, which other panels may use too.</summary>
    public BlackoutPanelScript? blackImageScript;

    /// <summary>The shade was touched while this panel was the last to show it.</summary>
    public BoundEvent onBlackImageClickEvent = new();

    /// <summary>Moves the content, for the animated ways.</summary>
    public MoveAnimationScript? panelAnimScript;

    /// <summary>The content, for all others.</summary>
    public SceneObject? panelObj;

    public ScrollView? scrollRectToReset;
    public List<PanelDisplayBaseScript> panelsToHideWhenThisShows = [];
    public TranslationApplyScript? myTranslator;
    public float appearAnimTime = 0.2f;
    public float disappearAnimTime = 0.4f;
    public MessageType panelShowMethod;
    public bool isVisible;

    /// <summary>It has been shown or hidden before.</summary>
    public bool wasStateSet;

    public bool showDebugLogs;

    /// <summary>What waits to be called while it is open; empty for nothing.</summary>
    public string delayedActionName = "";

    public event Action? EventPanelShow;

    public event Action? EventPanelHide;

    private bool IsAnimated => panelShowMethod is not (MessageType.ENABLE_DISABLE or MessageType.DONT_CHANGE);

    private bool IsSwitchedOffWhenHidden =>
        panelShowMethod is MessageType.ANIMATED_AND_DISABLE or MessageType.ANIMATED_HORIZONTAL_AND_DISABLE or MessageType.ENABLE_DISABLE;

    protected override void OnCreated()
    {
        delayedActionName = "";
        Object.SetActive(true);
        if (!wasStateSet)
            SetVisibleStateNonAnimated(false);
    }

    public void SetVisibleState(bool newVisible)
    {
        wasStateSet = true;
        isVisible = newVisible;
        if (newVisible)
        {
            Object.SetActive(true);
            panelAnimScript.OrNone()?.Object.SetActive(true);
            Open();
        }
        else
        {
            CancelDelayedAction();
            Close();
        }
        SetOpen(newVisible);
        if (IsAnimated)
            Animate(newVisible);
        else if (panelShowMethod == MessageType.ENABLE_DISABLE)
            panelObj.OrNone()?.SetActive(newVisible);
        blackImageScript.OrNone()?.SetVisibleState(newVisible, Object.Name, false, newVisible ? onBlackImageClickEvent : null);
    }

    public void SetVisibleStateNonAnimated(bool newVisible)
    {
        wasStateSet = true;
        isVisible = newVisible;
        if (newVisible)
        {
            Object.SetActive(true);
            CancelDelayedAction();
            Open();
        }
        else
        {
            Close();
        }
        SetOpen(newVisible);
        panelAnimScript.FinishMove();
        if (panelShowMethod != MessageType.DONT_CHANGE && panelObj.OrNone() is { } content)
        {
            content.SetActive(newVisible || !IsSwitchedOffWhenHidden);
            if (IsAnimated)
                content.LocalScale = newVisible ? Vector3.One : HiddenScale;
        }
        blackImageScript.OrNone()?.SetVisibleStateNonAnimated(newVisible, Object.Name, false, newVisible ? onBlackImageClickEvent : null);
    }

    /// <summary>Calls something later, unless the panel closes before. It takes the place of what was to be called.</summary>
    public void SetActionAfterTimeTillThisCloses(Action? actionToCall, float timeDelay)
    {
        CancelDelayedAction();
        if (actionToCall is null)
            return;
        delayedActionName = GetThisPanelsDelayedMethodName();
        MoveAnimationManagerScript.Instance!.CallActionAfterTime(actionToCall, timeDelay, delayedActionName);
    }

    public string GetThisPanelsDelayedMethodName() => Object.Name + "_method";

    public virtual void UpdateContent() { }

    public virtual void UpdateMyTransator()
    {
        myTranslator.OrNone()?.UpdateNoTranslationsFields();
        myTranslator.OrNone()?.ApplyTranslations();
    }

    public virtual void ResetScrollRect()
    {
        if (scrollRectToReset.OrNone() is { } view)
            view.VerticalPosition = 1;
    }

    public virtual void HidePanelsOnThisShow()
    {
        foreach (var panel in panelsToHideWhenThisShows.ToArray())
            panel.OrNone()?.SetVisibleState(false);
    }

    public virtual void OnThisPanelShow() { }

    public virtual void OnThisPanelHide() { }

    public virtual void ResetActions() { }

    private Vector3 HiddenScale =>
        panelShowMethod is MessageType.ANIMATED_HORIZONTAL or MessageType.ANIMATED_HORIZONTAL_AND_DISABLE ? Vector3.UnitY : Vector3.Zero;

    private void Open()
    {
        HidePanelsOnThisShow();
        OnThisPanelShow();
        EventPanelShow?.Invoke();
        UpdateContent();
        ResetScrollRect();
        UpdateMyTransator();
    }

    private void Close()
    {
        OnThisPanelHide();
        EventPanelHide?.Invoke();
    }

    private void SetOpen(bool isOpen)
    {
        var popUp = Get<PopUp>() ?? Object.Add<PopUp>();
        (popUp.Enabled, popUp.GoBack) = (isOpen, () => SetVisibleState(false));
        // While it shrinks nothing on it can be pressed a second time.
        if ((panelObj.OrNone() ?? panelAnimScript.OrNone()?.Object) is { } content)
            (content.Get<CanvasGroup>() ?? content.Add<CanvasGroup>()).IsDeaf = !isOpen;
    }

    private void Animate(bool visible)
    {
        if (panelAnimScript.OrNone() is not { } content)
            return;
        if (visible)
            content.GrowTo(Vector3.One, appearAnimTime, Object);
        else
            content.GrowTo(
                panelShowMethod == MessageType.ANIMATED_AND_DISABLE ? new Vector3(0, 0.05f, 0) : HiddenScale,
                disappearAnimTime, Object, IsSwitchedOffWhenHidden ? content.SetDisabled : null);
    }

    private void CancelDelayedAction()
    {
        if (delayedActionName.Length > 0)
            MoveAnimationManagerScript.Instance?.CancelActionToCall(delayedActionName);
        delayedActionName = "";
    }
}
