using System.Numerics;

namespace Engine;

/// <summary>Can be pressed. It answers the finger at once, and raises <see cref="Clicked"/> when let go over itself.</summary>
public sealed class Button : Component
{
    private const float PressSeconds = 0.08f;

    private static readonly PerRun<List<Button>> live = new(() => []);

    private Image? image;
    private bool isHeld;
    private bool isOver;
    private float depth;

    public bool Interactable { get; set; } = true;

    /// <summary>The picture that shows its state; the one on the same object unless set.</summary>
    public Image? Image { get => image.OrNone() ?? Get<Image>(); set => image = value; }

    public ButtonLooks Looks { get; set; }

    /// <summary>How small it becomes under the finger.</summary>
    public float PressedScale { get; set; } = 0.96f;

    /// <summary>Raised by a press only when it is interactable. Code can raise it at any time.</summary>
    public BoundEvent Clicked { get; set; } = new();

    /// <summary>Interactable itself, and so are the groups around it.</summary>
    public bool CanBePressed => Interactable && CanvasGroup.Allows(Object);

    protected internal override void OnPointerDown(PointerEvent pointer) => isHeld = isOver = true;

    protected internal override void OnPointerUp(PointerEvent pointer) => isHeld = false;

    protected internal override void OnPointerEnter(PointerEvent pointer) => isOver = true;

    protected internal override void OnPointerExit(PointerEvent pointer) => isOver = false;

    protected internal override void OnPointerClick(PointerEvent pointer)
    {
        if (CanBePressed)
            Clicked.Raise();
    }

    protected internal override void OnFrame()
    {
        var step = World.Current.Time.RealDelta / PressSeconds;
        Sink(Math.Clamp(depth + (isHeld && isOver && CanBePressed ? step : -step), 0, 1));
    }

    protected internal override void OnEnabled() => live.Value!.Add(this);

    protected internal override void OnDisabled()
    {
        live.Value!.Remove(this);
        isHeld = isOver = false;
        Sink(0);
        if (Image is { } shown)
            shown.StateSprite = null;
    }

    /// <summary>Just before drawing, so that a button that appears never shows the picture of another state first.</summary>
    internal static void ShowStates()
    {
        foreach (var button in live.Value!)
        {
            if (button.Image is { } shown)
                shown.StateSprite = button.StateSprite;
        }
    }

    private Sprite? StateSprite =>
        !CanBePressed ? Looks.Disabled : isHeld && isOver ? Looks.Pressed : isOver ? Looks.Highlighted : null;

    /// <summary>Scales by the change only, so that it goes along with whatever else moves the button.</summary>
    private void Sink(float to)
    {
        if (depth == to)
            return;
        var change = ScaleAt(to) / ScaleAt(depth);
        depth = to;
        Object.LocalScale *= new Vector3(change, change, 1);
    }

    private float ScaleAt(float share) => 1 + (PressedScale - 1) * share;
}
