namespace Look;

/// <summary>Lies above a screen's dialogs. When one of them closes, its shade fades: the screen doesn't light up at once.</summary>
public sealed class FadingShade : Component
{
    private const float Seconds = 0.25f;

    private readonly HashSet<SceneObject> open = [];

    public IReadOnlyList<SceneObject> Dialogs { get; set; } = [];

    protected override void OnFrame()
    {
        var image = Get<Image>()!;
        var alpha = Math.Max(0, image.Color.A - Theme.Dim.A * Time.RealDelta / Seconds);
        foreach (var dialog in Dialogs)
        {
            if (dialog.ActiveSelf)
                open.Add(dialog);
            else if (open.Remove(dialog))
                alpha = Theme.Dim.A;
        }
        image.Color = Theme.Dim.WithAlpha(alpha);
    }
}
