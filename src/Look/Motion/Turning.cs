namespace Look;

/// <summary>Turns its object slowly, for as long as it is shown.</summary>
public sealed class Turning : Component
{
    public float DegreesPerSecond { get; set; } = 9;

    private float angle;

    protected override void OnFrame()
    {
        angle = (angle + DegreesPerSecond * Time.Delta) % 360;
        Object.LocalRotation = Rotation.AboutZ(angle);
    }
}
