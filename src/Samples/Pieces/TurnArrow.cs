namespace Samples;

/// <summary>Points where a label's "◁" or "▷" points. The label itself stays unseen.</summary>
public sealed class TurnArrow : Component
{
    private const float DegreesPerSecond = 600;

    private float turned;

    public Label Marker { get; set; } = null!;

    public static Label Build(SceneObject parent, float size)
    {
        var marker = Make.Label("Marker", parent, "");
        marker.Enabled = false;
        Make.Icon("Turn", parent, "play", size).Object.Add<TurnArrow>().Marker = marker;
        return marker;
    }

    protected override void OnStart() => OnFrame();

    protected override void OnFrame()
    {
        Get<Image>()!.Color = Theme.Accent.WithAlpha(Marker.Text.Length > 0 ? 1 : 0);
        var wanted = Marker.Text == "◁" ? 180 : 0;
        turned += Math.Clamp(wanted - turned, -DegreesPerSecond * Time.RealDelta, DegreesPerSecond * Time.RealDelta);
        Object.LocalRotation = Rotation.AboutZ(turned);
    }
}
