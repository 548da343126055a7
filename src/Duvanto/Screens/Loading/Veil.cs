namespace Duvanto;

/// <summary>Covers the screen as long as another object is shown, and then uncovers it softly.</summary>
public sealed class Veil : Component
{
    private const float Seconds = 0.25f;

    /// <summary>The first frames of a new screen take longer: they must not swallow the movement.</summary>
    private const float LongestStep = 1 / 30f;

    public SceneObject? Over { get; set; }

    protected override void OnFrame()
    {
        var image = Get<Image>()!;
        var left = Over is { Active: true } ? 1 : image.Color.A - Math.Min(Time.RealDelta, LongestStep) / Seconds;
        image.Color = image.Color.WithAlpha(Math.Max(0, left));
    }
}
