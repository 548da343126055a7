using System.Numerics;

namespace Engine;

/// <summary>Shows a part of a larger content, which the pointer drags and which glides on when let go. A wheel moves it, too.</summary>
public sealed class ScrollView : Component
{
    /// <summary>Share of the speed that is left after a second of gliding.</summary>
    private const float Glide = 0.135f;

    /// <summary>Canvas units for each notch of a wheel.</summary>
    private const float NotchLength = 160;

    /// <summary>How fast the content follows the wheel: the share of the rest that it goes in a second, as an exponent.</summary>
    private const float WheelHaste = 16;

    private Vector2 draggedFrom;
    private Vector2 contentFrom;
    private Vector2 speed;
    private Vector2 wheelRest;
    private bool isHeld;

    /// <summary>What is moved; it stands below this object.</summary>
    public SceneObject? Content { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>0 is the bottom of the content, 1 its top.</summary>
    public float VerticalPosition
    {
        get => Range.Y <= 0 ? 1 : 1 - Offset.Y / Range.Y;
        set => Offset = new Vector2(Offset.X, (1 - value) * Math.Max(0, Range.Y));
    }

    /// <summary>How far the content goes beyond the view.</summary>
    private Vector2 Range => ContentRect is { } content ? content.Size - Object.Rect!.Size : Vector2.Zero;

    private RectArea? ContentRect => Content.OrNone()?.Rect;

    /// <summary>How far the content's top left corner lies outside the view, to the left and upwards.</summary>
    private Vector2 Offset
    {
        get
        {
            if (ContentRect is not { } content)
                return Vector2.Zero;
            var view = Object.Rect!;
            var place = Content!.LocalPosition;
            var left = place.X + content.LocalMin.X;
            var top = place.Y + content.LocalMin.Y + content.Size.Y;
            return new Vector2(view.LocalMin.X - left, top - (view.LocalMin.Y + view.Size.Y));
        }
        set
        {
            if (ContentRect is not { } content)
                return;
            var change = Vector2.Clamp(value, Vector2.Zero, Vector2.Max(Range, Vector2.Zero)) - Offset;
            if (change != Vector2.Zero)
                content.AnchoredPosition += new Vector2(-change.X, change.Y);
        }
    }

    internal override void Attached()
    {
        Object.MakeRect();
        Object.ClipsChildren = true;
    }

    protected internal override void OnPointerDown(PointerEvent pointer)
    {
        isHeld = true;
        speed = wheelRest = Vector2.Zero;
        draggedFrom = ToUnits(pointer.Position);
        contentFrom = Offset;
    }

    protected internal override void OnPointerDrag(PointerEvent pointer)
    {
        var moved = ToUnits(pointer.Position) - draggedFrom;
        var before = Offset;
        Offset = contentFrom + Along(new Vector2(-moved.X, moved.Y));
        if (World.Current.Time.RealDelta > 0)
            speed = Vector2.Lerp(speed, (Offset - before) / World.Current.Time.RealDelta, 0.5f);
    }

    protected internal override void OnPointerUp(PointerEvent pointer) => isHeld = false;

    protected internal override void OnDisabled() => (isHeld, speed, wheelRest) = (false, Vector2.Zero, Vector2.Zero);

    /// <param name="notches">As the pointer tells them.</param>
    internal void TurnBy(Vector2 notches)
    {
        speed = Vector2.Zero;
        wheelRest += Along(notches * new Vector2(1, -1)) * NotchLength;
    }

    protected internal override void OnFrame()
    {
        var seconds = World.Current.Time.RealDelta;
        if (wheelRest != Vector2.Zero)
        {
            var step = wheelRest.LengthSquared() < 1 ? wheelRest : wheelRest * (1 - MathF.Exp(-WheelHaste * seconds));
            Offset += step;
            wheelRest -= step;
        }
        if (isHeld || speed == Vector2.Zero)
            return;
        Offset += speed * seconds;
        speed *= MathF.Pow(Glide, seconds);
        if (speed.LengthSquared() < 100)
            speed = Vector2.Zero;
    }

    private Vector2 Along(Vector2 movement) => new(Horizontal ? movement.X : 0, Vertical ? movement.Y : 0);

    private Vector2 ToUnits(Vector2 pixels) => pixels / (Object.GetAbove<Canvas>()?.ScaleFactor ?? 1);
}
