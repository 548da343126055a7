namespace Duvanto;

/// <summary>The light in the table's frame. It glides to the side of the player whose turn it is, the way that the turn goes.</summary>
public sealed class TurnLight : Component
{
    private const float GlideSeconds = 0.3f;
    private const float FadeSeconds = 0.2f;
    private const float SideDegrees = 90;

    /// <summary>Whose turn it is; negative for nobody's.</summary>
    public Func<int> Player { get; set; } = static () => -1;

    private float angle;
    private float shown;

    protected override void OnStart() => Show();

    protected override void OnFrame()
    {
        var player = Player();
        shown = Math.Clamp(shown + (player >= 0 ? 1 : -1) * Time.Delta / FadeSeconds, 0, 1);
        if (player >= 0)
        {
            // To the left for the next one, as the players sit.
            var way = MathF.IEEERemainder(-SideDegrees * player - angle, 360);
            var most = SideDegrees * Time.Delta / GlideSeconds;
            angle += Math.Clamp(way, -most, most);
        }
        Show();
    }

    private void Show()
    {
        Object.LocalRotation = Rotation.AboutZ(angle);
        Get<SpriteRenderer>()!.Color = Color.White.WithAlpha(shown);
    }
}
