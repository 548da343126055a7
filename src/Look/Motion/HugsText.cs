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

    protected override void OnEnabled() => width = 0;

    protected override void OnFrame()
    {
        if (measured != Text!.Text)
        {
            measured = Text.Text;
            wanted = Text.PreferredWidth + Room;
        }
        width = width == 0 ? wanted : width + (wanted - width) * Math.Min(1, Time.RealDelta * 3 / Seconds);
        Object.Rect!.SizeDelta = Object.Rect.SizeDelta with { X = width };
    }
}
