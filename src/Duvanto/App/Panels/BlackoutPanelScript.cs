/*
 * Shows and hides a shade on behalf of named panels, animated through SetVisibleState or at once
 * through SetVisibleStateNonAnimated. Both store the click event, then ask OnPanelShowOrHideStart,
 * which updates the list of panels and decides whether anything changes. Only then does ApplyState
 * switch touch handling, after which panelShowMethod selects how the look changes. The first state
 * must be set before a panel is noted, because the initial hide empties the list.
 */
using System.Numerics;

namespace Corvane.GUI;

/// <summary>
/// The shade behind panels. It stays as long as one of them needs it, and takes every touch aimed at what lies behind.
/// </summary>
public sealed class BlackoutPanelScript : Component
{
    public enum MessageType { ANIMATED = 0, ANIMATED_HORIZONTAL = 1, ENABLE_DISABLE = 2, CHANGE_ALPHA = 3, DONT_CHANGE = 4 }

    public BoxCollider? myCollider;
    public Button? myButton;
    public MoveAnimationScript? panelAnimScript;
    public SceneObject? panelObj;
    public BlackImageScript? imageScript;
    public MessageType panelShowMethod;
    public bool isVisible;
    /// <summary>
    /// Set by the first ApplyState. It keeps OnCreated from hiding a shade that a panel has already
    /// shown.
    /// </summary>
    public bool wasStateSet;
    public float appearAnimTime = 0.2f;
    public float disappearAnimTime = 0.5f;
    public float visibleAlpha = 0.8f;
    public float notVisibleAlpha;

    /// <summary>The names of the panels that need it.</summary>
    public List<string> panelsEnabled = [];

    /// <summary>That of the panel that showed it last.</summary>
    public BoundEvent? onBlackClickEvent;

    protected override void OnCreated()
    {
        Object.SetActive(true);
        if (!wasStateSet)
            HideAtOnce();
    }

    /// <summary>
    /// The click event is replaced even if the shade is already visible, so clicks go to the latest
    /// panel. Null stores an empty event, which drops the previous panel's handler.
    /// </summary>
    public void SetVisibleState(bool newVisible, string associatedPanelName, bool force, BoundEvent? onClickEvent)
    {
        if (newVisible)
        {
            // Gives the appearance its hidden starting point. It has to precede the noting of the
            // panel's name, since a forced hide clears panelsEnabled.
            if (!wasStateSet)
                HideAtOnce();
            if (myButton.Exists())
                onBlackClickEvent = onClickEvent ?? new BoundEvent();
        }
        if (!OnPanelShowOrHideStart(newVisible, associatedPanelName, force))
            return;
        ApplyState(newVisible);
        if (panelShowMethod == MessageType.ENABLE_DISABLE)
            panelObj.OrNone()?.SetActive(newVisible);
        else if (panelShowMethod != MessageType.DONT_CHANGE)
            panelAnimScript.OrNone()?.GrowTo(
                ScaleWhen(newVisible), newVisible ? appearAnimTime : disappearAnimTime, Object,
                parameters: panelShowMethod == MessageType.CHANGE_ALPHA ? AlphaWhen(newVisible) : null);
    }

    /// <summary>
    /// Unlike the animated way, null keeps the event already stored, after RemoveAdded has been
    /// called on it.
    /// </summary>
    public void SetVisibleStateNonAnimated(bool newVisible, string associatedPanelName, bool force, BoundEvent? onClickEvent)
    {
        if (newVisible && myButton.Exists())
        {
            onBlackClickEvent?.RemoveAdded();
            onBlackClickEvent = onClickEvent ?? onBlackClickEvent;
        }
        if (!OnPanelShowOrHideStart(newVisible, associatedPanelName, force))
            return;
        ApplyState(newVisible);
        // A move still under way is finished first, so that it does not go on changing the values
        // set below.
        panelAnimScript.FinishMove();
        switch (panelShowMethod)
        {
            case MessageType.ENABLE_DISABLE:
                panelObj.OrNone()?.SetActive(newVisible);
                break;
            case MessageType.CHANGE_ALPHA:
                imageScript.OrNone()?.SetParams(AlphaWhen(newVisible));
                break;
            case MessageType.ANIMATED or MessageType.ANIMATED_HORIZONTAL when panelObj.OrNone() is { } content:
                content.LocalScale = ScaleWhen(newVisible);
                break;
        }
    }

    /// <summary>Notes who needs it. Answers whether it is to change.</summary>
    public bool OnPanelShowOrHideStart(bool newVisible, string associatedPanelName, bool force)
    {
        if (newVisible)
        {
            // A panel counts once however often it shows itself. One without a name is not noted,
            // so it cannot keep the shade up against another panel's hide.
            if (!string.IsNullOrEmpty(associatedPanelName) && !panelsEnabled.Contains(associatedPanelName))
                panelsEnabled.Add(associatedPanelName);
        }
        else if (force)
        {
            panelsEnabled.Clear();
        }
        else
        {
            panelsEnabled.Remove(associatedPanelName);
        }
        // With A and B noted, hiding A leaves one name and changes nothing; hiding B then empties
        // the list and the shade goes. Force passes even when the state is the same, and a forced
        // hide has emptied the list beforehand.
        if (!force && isVisible == newVisible || !newVisible && panelsEnabled.Count > 0)
            return false;
        isVisible = newVisible;
        return true;
    }

    public void OnBlackButtonClick() => onBlackClickEvent?.Raise();

    private void HideAtOnce() => SetVisibleStateNonAnimated(false, "", true, null);

    private void ApplyState(bool visible)
    {
        // Hiding does not deactivate the object, which leaves the disappearing animation able to
        // run. Touches are given up at once, before that animation ends.
        if (visible)
            Object.SetActive(true);
        wasStateSet = true;
        if (myCollider.OrNone() is { } collider)
            collider.Enabled = visible;
        myButton.OrNone()?.Object.SetActive(visible);
        if (imageScript.OrNone()?.myImage.OrNone() is { } image)
            image.IsTouchTarget = visible;
    }

    private Dictionary<string, float> AlphaWhen(bool visible) =>
        BlackImageScript.MakeParamsDictionary(visible ? visibleAlpha : notVisibleAlpha);

    /// <summary>
    /// ANIMATED shrinks to nothing, while ANIMATED_HORIZONTAL closes only the width, as UnitY is
    /// (0, 1, 0). Other methods keep full scale, so CHANGE_ALPHA animates nothing but the alpha.
    /// </summary>
    private Vector3 ScaleWhen(bool visible) => (visible, panelShowMethod) switch
    {
        (false, MessageType.ANIMATED) => Vector3.Zero,
        (false, MessageType.ANIMATED_HORIZONTAL) => Vector3.UnitY,
        _ => Vector3.One,
    };
}
