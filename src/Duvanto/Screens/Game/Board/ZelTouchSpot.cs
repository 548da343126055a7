namespace QuilloZel;

/// <summary>The touch target of one cell.</summary>
public sealed class ZelTouchSpot : Component
{
    /// <summary>The running number of the cell.</summary>
    public int touchSpotID;

    public int rowX;
    public int columnY;

    public CircleCollider? TouchCollider2d { get; private set; }

    protected override void OnStart() => TouchCollider2d = Get<CircleCollider>();
}
