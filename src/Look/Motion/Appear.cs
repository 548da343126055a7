using System.Numerics;

namespace Look;

/// <summary>Lets its object fade in and grow a little whenever it is shown.</summary>
public sealed class Appear : Component
{
    private CanvasGroup? group;
    private float shown;
    private float scale = 1;
    private float secondsToLeave;

    public float Seconds { get; set; } = 0.2f;

    /// <summary>Seconds before it begins, for what is only to be seen when it stays.</summary>
    public float Delay { get; set; }

    /// <summary>It stood there already, in the scene before: the first time it is simply there.</summary>
    public bool IsKnown { get; set; }

    /// <summary>The size that it grows from; 1 only fades.</summary>
    public float From { get; set; } = 0.94f;

    /// <summary>Lets it fade out in that time. Whoever asks for it hides the object then.</summary>
    public void Leave(float seconds)
    {
        secondsToLeave = seconds;
        shown = MathF.Sqrt(group!.Alpha);
    }

    protected override void OnEnabled()
    {
        secondsToLeave = 0;
        group ??= Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();
        shown = IsKnown ? 1 : -Delay / Seconds;
        IsKnown = false;
        Show();
    }

    protected override void OnFrame()
    {
        if (secondsToLeave > 0)
            shown = Math.Max(0, shown - Time.RealDelta / secondsToLeave);
        else if (shown < 1)
            shown = Math.Min(1, shown + Time.RealDelta / Seconds);
        else
            return;
        Show();
    }

    protected override void OnDisabled()
    {
        shown = 1;
        Show();
    }

    private void Show()
    {
        // Quick at first, soft at the end, both ways.
        var rest = 1 - Math.Max(0, shown);
        var share = secondsToLeave > 0 ? shown * shown : 1 - rest * rest * rest;
        group!.Alpha = share;
        var next = From + (1 - From) * share;
        Object.LocalScale *= new Vector3(next / scale, next / scale, 1);
        scale = next;
    }
}
