namespace QuilloZel;

/// <summary>A panel with a name only, which is never shown.</summary>
public sealed class ZelHotSeatPlayerPanel : Component
{
    public Label playerNameText = null!;
}
