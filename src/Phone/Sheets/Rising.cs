namespace Phone;

/// <summary>Lets a sheet rise and sink, and darkens what is behind it.</summary>
internal sealed class Rising : Component
{
    private const float RiseSeconds = 0.28f;
    private const float SinkSeconds = 0.18f;

    private float shown;
    private Action? whenGone;

    public SceneObject? Surface { get; set; }

    /// <summary>Goes on where the surface leaves the screen.</summary>
    public SceneObject? Below { get; set; }

    public Image? Dim { get; set; }

    public float Hidden { get; set; }

    public SheetQueue? Queue { get; set; }

    public Sheet? Sheet { get; set; }

    public void Leave(Action? answer) => Sink(() =>
    {
        Object.Destroy();
        Queue!.Closed(answer);
    });

    public void Turn(Action<Sheet> build) => Sink(() =>
    {
        foreach (var part in Surface!.Children.ToArray())
        {
            part.SetActive(false);
            part.Destroy();
        }
        (whenGone, Sheet!.Escaped, Object.Get<CanvasGroup>()!.Interactable) = (null, null, true);
        Sheet.Build(build);
    });

    protected override void OnStart() => Show();

    protected override void OnFrame()
    {
        if (whenGone is null && Overlay.Keys.WentDown(Key.Escape))
            Sheet!.Escaped?.Invoke();
        var seconds = whenGone is null ? RiseSeconds : -SinkSeconds;
        shown = Math.Clamp(shown + Time.RealDelta / seconds, 0, 1);
        Show();
        if (shown == 0)
            whenGone?.Invoke();
    }

    /// <summary>Only the first answer counts: no button can be pressed any more.</summary>
    private void Sink(Action then)
    {
        whenGone ??= then;
        Object.Get<CanvasGroup>()!.Interactable = false;
    }

    private void Show()
    {
        var rest = MathF.Pow(1 - shown, 3);
        Dim!.Color = Color.Black.WithAlpha(0.6f * (1 - rest));
        var foot = -Object.Rect!.Height / 2 - Surface!.Rect!.Height * rest;
        Surface.LocalPosition = Surface.LocalPosition with { Y = foot - Hidden };
        Below!.LocalPosition = Below.LocalPosition with { Y = foot };
    }
}
