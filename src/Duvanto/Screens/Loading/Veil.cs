namespace Duvanto;

/// <summary>Covers the screen as long as another object is shown, and then uncovers it softly.</summary>
public sealed class Veil : Component
{
    private const float Seconds = 0.25f;

    /// <summary>The first frames of a new screen take longer: they must not swallow the movement.</summary>
    private const float LongestStep = 1 / 30f;

    private CanvasGroup group = null!;

    public SceneObject? Over { get; set; }

    protected override void OnCreated()
    {
        group = Object.Add<CanvasGroup>();
        group.Alpha = 0;
    }

    protected override void OnFrame() => group.Alpha =
        Over.OrNone() is { Active: true } ? 1 : Math.Max(0, group.Alpha - Math.Min(Time.RealDelta, LongestStep) / Seconds);
}
