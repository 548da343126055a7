namespace Look;

/// <summary>While one of its buttons can't be used, its object is faded, and nothing on it can.</summary>
public sealed class FadesWhenLocked : Component
{
    private const float Seconds = 0.2f;
    private const float Locked = 0.5f;

    private CanvasGroup? group;

    public Button? Button { get; set; }

    protected override void OnEnabled()
    {
        group = group.OrNone() ?? Object.Add<CanvasGroup>();
        group.Alpha = Button!.Interactable ? 1 : Locked;
    }

    protected override void OnFrame()
    {
        var step = (1 - Locked) * Time.RealDelta / Seconds;
        group!.Interactable = Button!.Interactable;
        group.Alpha = Math.Clamp(group.Alpha + (Button.Interactable ? step : -step), Locked, 1);
    }
}
