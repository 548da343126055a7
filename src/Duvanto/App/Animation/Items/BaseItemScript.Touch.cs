using System.Numerics;

namespace CardEngine;

/// <summary>What touches do to an item, to its pile and to the items on it. Most of it is for those who handle the touches.</summary>
public partial class BaseItemScript
{
    /// <summary>The area that rays hit; the one on the same object unless it is set.</summary>
    public BoxCollider? myCollider;

    public bool selectableWithSwipe;
    public bool selectableWithSwipeFromOtherContainersNoDrag = true;
    public bool selectableWithSwipeWhenDrag = true;

    /// <summary>It answers touches itself.</summary>
    public bool selectableAsSingle = true;

    /// <summary>It answers the touches of the items on it.</summary>
    public bool selectableAsGroup;

    public bool selectableDuringAnim;
    public bool onSelectionSelect;
    public bool onSelectionCallback;
    public bool onSwipeCallback;
    public bool sendToLogicAsParent;

    /// <summary>Its own switches hold, whatever the game's settings say.</summary>
    public bool dontUpdateSweepSelectionValueFromInterface;

    public bool dontUpdateForceOnTouchValueFromInterface;
    public bool hasOnTouchReaction;
    public bool stealTouchReactionFromChildren;
    public bool thisCantBeReArranged;
    public bool thisCantBeDragged;
    public bool canMakePressSound = true;
    public bool canMakeReleaseSound = true;
    public bool canMakeDragEnterSound = true;
    public bool canMakeDragLeaveSound = true;
    public bool canMakeSelectionSound = true;

    /// <summary>The middle of it, as shares of its size.</summary>
    public float touchCenterWidth = 1;

    public float touchCenterHeight = 1;
    public Vector3 touchCenterOffset;

    public bool distinguishLongClick;
    public TouchReactionType shortClickAction;
    public TouchReactionType longClickAction;
    public bool scrollActionCanBreakToDrag;
    public bool forceActionOnTouch;
    public BoundEvent onThisClickedEvent = new();
    public bool isDragged;

    internal BoxCollider? Collider => myCollider.OrNone() ?? (myCollider = Get<BoxCollider>());

    /// <summary>The item that answers a touch of this one.</summary>
    public virtual BaseItemScript? GetOnTouchScript() =>
        myOwner.OrNone() is { selectableAsGroup: true } owner ? owner.GetOnTouchScript() : selectableAsSingle ? this : null;

    public virtual BaseItemScript? GetTouchReactionScript() =>
        myOwner.OrNone() is { stealTouchReactionFromChildren: true } owner ? owner.GetTouchReactionScript() : hasOnTouchReaction ? this : null;

    /// <summary>The pile that a swipe over this item drags from: the outermost that wants to.</summary>
    public virtual CardContainerScript? GetOnSwipeNewDragContainer() => myOwner.OrNone()?.GetOnSwipeNewDragContainer()
        ?? (GetContainerScript() is { onCardSwipeMakeThisDragParent: true } own ? own : null);

    public virtual CardContainerScript? GetOnSwipeSelectNewDragContainer() => myOwner.OrNone()?.GetOnSwipeSelectNewDragContainer()
        ?? (GetContainerScript() is { onCardSwipeSelectMakeThisDragParent: true } own ? own : null);

    public virtual void OnTouchStart(Vector3 touchPos) { }

    public virtual void OnTouchMiddle(Vector3 touchPos) { }

    public virtual void OnTouchEnd(Vector3 touchPos) { }

    public virtual void OnTouchReaction() { }

    public virtual void SetTouchColliderActive() => SetTouchColliderActive(true);

    public virtual void SetTouchColliderActive(bool newActive)
    {
        if (Collider is { } collider)
            collider.Enabled = newActive;
    }

    /// <summary>It can be touched, unless the finger holds it.</summary>
    public virtual void UpdateTouchCollider()
    {
        var held = CardGraphicsControllerScript.Instance?.sweepSelectionContainer.OrNone()?.Object;
        SetTouchColliderActive(held is null || Object.Parent != held);
    }

    public virtual ColliderState GetTouchColliderState() => Collider switch
    {
        null => ColliderState.MISSING,
        { Enabled: true } => ColliderState.ENABLED,
        _ => ColliderState.DISABLED,
    };

    public virtual void SetIsDragged(bool newValue) => isDragged = newValue;

    public virtual void SetIsDraggedToFalse() => isDragged = false;
}
