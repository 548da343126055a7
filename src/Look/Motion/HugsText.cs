using System.Numerics;

namespace Look;

/// <summary>Keeps its object as wide as a text on it needs.</summary>
public sealed class HugsText : Component
{
    private const float Seconds = 0.15f;

    private string? measured;
    private float wanted;
    private float width;

    public Label? Text { get; set; }

    /// <summary>Beside the text, on both sides together.</summary>
    public float Room { get; set; } = 64;

    // Whatever was written before it is seen needs no movement.
    protected override void OnEnabled() => Follow(share: 1);

    protected override void OnStart() => Follow(share: 1);

    protected override void OnFrame() => Follow(Math.Min(1, Time.RealDelta * 3 / Seconds));

    private void Follow(float share)
    {
        if (measured != Text!.Text)
        {
            measured = Text.Text;
            wanted = Text.PreferredWidth + Room;
        }
        width += (wanted - width) * share;
        Object.Rect!.SizeDelta = Object.Rect.SizeDelta with { X = width };
    }
}
