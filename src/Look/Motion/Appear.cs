using System.Numerics;

namespace Look;

/// <summary>
/// Lets its object fade in and grow a little whenever it is switched on. <see cref="Hide"/> lets it go as softly.
/// </summary>
public sealed class Appear : Component
{
    private const float LeaveSeconds = 0.25f;

    /// <summary>The first frames of a new screen take longer: they must not swallow the movement.</summary>
    private const float LongestStep = 1 / 30f;

    private CanvasGroup? group;
    private float shown;
    private float scale = 1;

    /// <summary>0 to be there at once, and still leave softly.</summary>
    public float Seconds { get; set; } = 0.2f;

    /// <summary>Seconds before it begins, for what is only to be seen when it stays.</summary>
    public float Delay { get; set; }

    /// <summary>It stood there already, in the scene before: the first time it is simply there.</summary>
    public bool IsKnown { get; set; }

    /// <summary>The size that it grows from; 1 only fades.</summary>
    public float From { get; set; } = 0.94f;

    public bool IsLeaving { get; private set; }

    /// <summary>It is there, and not about to go.</summary>
    public static bool IsShown(SceneObject it) => it.Active && it.Get<Appear>() is not { IsLeaving: true };

    /// <summary>Switches an object on. One that is just fading out comes back from there.</summary>
    public static void Show(SceneObject it)
    {
        it.SetActive(true);
        if (it.Get<Appear>() is { IsLeaving: true } appear)
            appear.Turn(isLeaving: false, 1 - MathF.Cbrt(1 - appear.group!.Alpha));
    }

    /// <summary>Lets an object fade out and switches it off then; at once when it can't fade. Meanwhile nothing on it can be pressed.</summary>
    public static void Hide(SceneObject it)
    {
        if (it.Get<Appear>() is not { IsLive: true } appear)
            it.SetActive(false);
        else if (!appear.IsLeaving)
            appear.Turn(isLeaving: true, MathF.Sqrt(appear.group!.Alpha));
    }

    public static void Switch(SceneObject it, bool isShown)
    {
        if (isShown)
            Show(it);
        else
            Hide(it);
    }

    protected override void OnEnabled()
    {
        group = group.OrNone() ?? Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();
        group.FadesAsOne = true;
        shown = IsKnown || Seconds <= 0 ? 1 : -Delay / Seconds;
        IsKnown = false;
        Show();
    }

    protected override void OnFrame()
    {
        var step = Math.Min(Time.RealDelta, LongestStep);
        if (IsLeaving)
            shown = Math.Max(0, shown - step / LeaveSeconds);
        else if (shown < 1)
            shown = Math.Min(1, shown + step / Seconds);
        else
            return;
        Show();
        if (IsLeaving && shown == 0)
            Object.SetActive(false);
    }

    protected override void OnDisabled()
    {
        // Its screen may have gone before it: it isn't there when the screen comes back.
        if (IsLeaving)
            Object.SetActive(false);
        Turn(isLeaving: false, 1);
        Show();
    }

    private void Turn(bool isLeaving, float from)
    {
        IsLeaving = group!.IsDeaf = isLeaving;
        shown = from;
    }

    private void Show()
    {
        // Quick at first, soft at the end, both ways.
        var rest = 1 - Math.Max(0, shown);
        var share = IsLeaving ? shown * shown : 1 - rest * rest * rest;
        group!.Alpha = share;
        // From nothing no factor would lead back.
        var next = Math.Max(0.001f, From + (1 - From) * share);
        Object.LocalScale *= new Vector3(next / scale, next / scale, 1);
        scale = next;
    }
}
