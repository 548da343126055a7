using System.Numerics;

namespace Engine;

/// <summary>
/// Tells the objects of the user interface what the pointer does. Only the topmost touch target gets it,
/// or the nearest object above that in the tree which listens at all.
/// </summary>
/// <param name="isOverlay">Whether it serves the layer above the scenes instead of them.</param>
internal sealed class PointerRouter(bool isOverlay = false)
{
    /// <summary>How far a held pointer moves, in canvas units, before it drags a list instead of pressing what lies on it.</summary>
    private const float DragThreshold = 24;

    /// <summary>A press that follows another one so soon, at the same place, is the second one of a double click.</summary>
    private const float DoubleClickSeconds = 0.5f;

    private SceneObject? hovered;
    private SceneObject? pressed;
    private ScrollView? dragged;
    private Vector2 pressedAt;
    private float sincePress;
    private bool isDragging;

    public void Route(PointerInput pointer)
    {
        sincePress += World.Current.Time.RealDelta;
        var target = TargetAt(pointer.Position);
        var receiver = ReceiverAbove(target);
        var what = new PointerEvent(pointer.Position, target);
        if (hovered != receiver)
        {
            Tell(hovered, what, static (it, what) => it.OnPointerExit(what));
            hovered = receiver;
            Tell(hovered, what, static (it, what) => it.OnPointerEnter(what));
        }
        if (pointer.WentDown)
        {
            // The first click may have closed what it hit: the second one must not fall through to the world.
            var isSecond = sincePress < DoubleClickSeconds && Vector2.Distance(pointer.Position, pressedAt) < DragThreshold;
            if (target is not null || !isSecond)
                pointer.PressedWidget = target;
            Press(receiver, what);
        }
        else if (pointer.WentUp)
            Release(receiver, what);
        else if (pointer.IsHeld)
            Drag(what);
        else if (pointer.Wheel != Vector2.Zero)
            receiver?.GetAbove<ScrollView>()?.TurnBy(pointer.Wheel);
    }

    /// <summary>The widget that is touched there: the last one drawn that is a touch target.</summary>
    public SceneObject? TargetAt(Vector2 screenPoint)
    {
        var canvases = World.Current.Canvases.Ordered(isOverlay);
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            var canvas = canvases[i];
            var point = canvas.ToWorld(screenPoint);
            if (canvas.AcceptsInput && !IsClippedAbove(canvas.Object, point) && Topmost(canvas.Object, canvas, point) is { } found)
                return found;
        }
        return null;
    }

    private static SceneObject? Topmost(SceneObject it, Canvas canvas, Vector3 point)
    {
        if (!it.Active || it.ClipsChildren && it.Rect is { } clip && !clip.Contains(point))
            return null;
        if (it != canvas.Object && it.Get<Canvas>() is not (null or { IsPartOfTree: true, AcceptsInput: true }))
            return null;
        for (var i = it.Children.Count - 1; i >= 0; i--)
        {
            if (Topmost(it.Children[i], canvas, point) is { } found)
                return found;
        }
        return IsTouchTarget(it) && it.Rect!.Contains(point) ? it : null;
    }

    /// <summary>For a canvas that stands in another one's scroll view.</summary>
    private static bool IsClippedAbove(SceneObject it, Vector3 point)
    {
        for (var above = it.Parent; above is not null; above = above.Parent)
        {
            if (above.ClipsChildren && above.Rect?.Contains(point) == false)
                return true;
        }
        return false;
    }

    private static bool IsTouchTarget(SceneObject it)
    {
        for (var i = 0; i < it.Components.Count; i++)
        {
            if (it.Components[i] is Widget { IsTouchTarget: true, IsLive: true })
                return true;
        }
        return false;
    }

    private static SceneObject? ReceiverAbove(SceneObject? target)
    {
        SceneObject? receiver = null;
        for (var it = target; it is not null; it = it.Parent)
        {
            for (var i = 0; i < it.Components.Count; i++)
            {
                if (it.Components[i] is CanvasGroup { IsDeaf: true, Enabled: true })
                    return null;
                if (receiver is null && (it.Components[i].Hooks & HookSet.Pointer) != 0 && it.Components[i].IsLive)
                    receiver = it;
            }
        }
        return receiver;
    }

    private void Press(SceneObject? receiver, PointerEvent what)
    {
        pressed = receiver;
        (pressedAt, sincePress) = (what.Position, 0);
        dragged = receiver?.GetAbove<ScrollView>();
        isDragging = false;
        Tell(pressed, what, static (it, what) => it.OnPointerDown(what));
    }

    private void Drag(PointerEvent what)
    {
        if (dragged.Exists() && !isDragging)
        {
            var canvas = dragged.Object.GetAbove<Canvas>();
            if (Vector2.Distance(what.Position, pressedAt) < DragThreshold * (canvas?.ScaleFactor ?? 1))
                return;
            // The press was the beginning of a scroll: whoever got it is let go without a click.
            isDragging = true;
            if (pressed != dragged.Object)
            {
                Tell(pressed, what, static (it, what) => it.OnPointerUp(what));
                pressed = dragged.Object;
                Tell(pressed, what with { Position = pressedAt }, static (it, what) => it.OnPointerDown(what));
            }
        }
        Tell(pressed, what, static (it, what) => it.OnPointerDrag(what));
    }

    private void Release(SceneObject? receiver, PointerEvent what)
    {
        var released = pressed;
        pressed = null;
        Tell(released, what, static (it, what) => it.OnPointerUp(what));
        if (released == receiver && !isDragging)
            Tell(released, what, static (it, what) => it.OnPointerClick(what));
        dragged = null;
        isDragging = false;
    }

    private static void Tell(SceneObject? receiver, PointerEvent what, Action<Component, PointerEvent> hook)
    {
        if (!receiver.Exists())
            return;
        foreach (var component in receiver.Components.ToArray())
        {
            if ((component.Hooks & HookSet.Pointer) == 0 || !component.IsLive)
                continue;
            try
            {
                hook(component, what);
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"{component}, pointer hook");
            }
        }
    }
}
